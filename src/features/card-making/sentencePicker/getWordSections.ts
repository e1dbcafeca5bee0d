import { t } from '#/texts/i18n';
import type { CategorizedSentenceWord, SentenceWordStatus } from './categorizedSentenceWords';

/** A row stands for one word, in one or several places. */
export type WordGroup = [CategorizedSentenceWord, ...CategorizedSentenceWord[]];

export type WordSection = { status: SentenceWordStatus; title?: string; data: WordGroup[] };

const groupByWord = (words: readonly CategorizedSentenceWord[]): WordGroup[] => {
  const groups = new Map<string, WordGroup>();
  for (const word of words) {
    const group = groups.get(word.learn_word_id);
    if (group) group.push(word);
    else groups.set(word.learn_word_id, [word]);
  }
  return [...groups.values()];
};

/** The words by what the learner has done with them; those that wait come first. */
export const getWordSections = (words: readonly CategorizedSentenceWord[]): WordSection[] => {
  const withStatus = (wanted: SentenceWordStatus) =>
    words.filter(({ status }) => status === wanted);
  const sections: WordSection[] = [
    { status: 'pending', data: groupByWord(withStatus('pending')) },
    {
      status: 'known',
      title: t('SENTENCE_PICKER_KNOWN_WORDS'),
      data: withStatus('known').map((word): WordGroup => [word]),
    },
    {
      status: 'skipped',
      title: t('SENTENCE_PICKER_SKIPPED_WORDS'),
      data: groupByWord(withStatus('skipped')),
    },
  ];
  return sections.filter(({ data }) => data.length > 0);
};
