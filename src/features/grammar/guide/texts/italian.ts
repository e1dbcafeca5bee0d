/*
 * Bundles the Italian beginner, intermediate and advanced topic lists into one object, one
 * property per level.
 */
import type { GrammarData } from '../grammarTopic';
import { advanced } from './italian/advanced';
import { beginner } from './italian/beginner';
import { intermediate } from './italian/intermediate';

export const guide: GrammarData = {
  beginnerTopics: beginner,
  intermediateTopics: intermediate,
  advancedTopics: advanced,
};
