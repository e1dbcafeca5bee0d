/*
 * Gathers the beginner, intermediate and advanced topic lists into one guide object, keyed by
 * level.
 */
import type { GrammarData } from '../grammarTopic';
import { advanced } from './spanishOfSpain/advanced';
import { beginner } from './spanishOfSpain/beginner';
import { intermediate } from './spanishOfSpain/intermediate';

/**
 * The arrays are referenced, not copied, so each list's own module decides its topics and their
 * order.
 */
export const guide: GrammarData = {
  beginnerTopics: beginner,
  intermediateTopics: intermediate,
  advancedTopics: advanced,
};
