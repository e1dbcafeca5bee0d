/*
 * Checks which topics a search finds and under which level they end up, using three small topics.
 */
import { findTopics } from './findTopics';
import type { GrammarTopic } from './grammarTopic';

/**
 * The content is the same word everywhere, so a search for it shows that content is not searched.
 */
const topic = (level: GrammarTopic['level'], title: string, introduction = ''): GrammarTopic => ({
  level,
  title,
  introduction,
  content: 'hidden',
});
const topics = [
  topic('Beginner', 'The dative', 'To whom?'),
  topic('Beginner', 'Articles'),
  topic('Advanced', 'Verbs with the Dative case'),
];

// With the space at its end, 'dative ' misses 'The dative', which ends there, but finds 'Dative
// case': the query is not trimmed. 'beginner' finds nothing, as levels are not searched either.
test.each([
  ['', { Beginner: ['The dative', 'Articles'], Advanced: ['Verbs with the Dative case'] }],
  ['DATIVE', { Beginner: ['The dative'], Advanced: ['Verbs with the Dative case'] }],
  ['dative ', { Advanced: ['Verbs with the Dative case'] }],
  ['to whom', { Beginner: ['The dative'] }],
  ['hidden', {}],
  ['beginner', {}],
])('"%s" finds topics by title and introduction', (query, found) => {
  // Reduced to level and titles. Comparing them as an object checks the order of topics within a
  // level, but not the order of the levels.
  const sections = findTopics(topics, query).map(
    ({ level, topics: list }) => [level, list.map(({ title }) => title)] as const,
  );
  expect(Object.fromEntries(sections)).toEqual(found);
});
