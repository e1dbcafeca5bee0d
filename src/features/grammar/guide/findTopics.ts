/*
 * Filters topics by a text and groups the matches by level, for the guide's list to draw as
 * sections.
 */
import type { GrammarTopic } from './grammarTopic';

/**
 * Has at least one topic, since a level gets a section only when one of its topics matches.
 */
type Section = { level: GrammarTopic['level']; topics: GrammarTopic[] };

/** The topics whose title or introduction has the text in it, by level. */
export const findTopics = (topics: readonly GrammarTopic[], query: string): Section[] => {
  // Spaces are kept, so they must match too. An empty query is part of any text and finds all
  // topics.
  const wanted = query.toLowerCase();
  // A Map keeps the order of insertion: levels come in the order of their first match, and topics
  // in the order given.
  const sections = new Map<GrammarTopic['level'], GrammarTopic[]>();
  for (const topic of topics) {
    // Each text is searched by itself, so a phrase can't match across the end of the title and the
    // start of the introduction.
    const isFound = [topic.title, topic.introduction].some((text) =>
      text.toLowerCase().includes(wanted),
    );
    if (isFound) sections.set(topic.level, [...(sections.get(topic.level) ?? []), topic]);
  }
  return [...sections].map(([level, found]) => ({ level, topics: found }));
};
