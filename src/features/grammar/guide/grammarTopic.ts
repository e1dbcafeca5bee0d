export type GrammarTopic = {
  /** Names the topic within its language: no two are alike. */
  title: string;
  introduction: string;
  level: 'Beginner' | 'Intermediate' | 'Advanced';
  /** Markdown. */
  content: string;
};

export type GrammarData = {
  beginnerTopics: readonly GrammarTopic[];
  intermediateTopics: readonly GrammarTopic[];
  advancedTopics: readonly GrammarTopic[];
};
