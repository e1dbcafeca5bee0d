/*
 * Gathers the three Japanese topic lists, one per level, into a single guide object.
 */
import type { GrammarData } from '../grammarTopic';
import { advanced } from './japanese/advanced';
import { beginner } from './japanese/beginner';
import { intermediate } from './japanese/intermediate';

/**
 * Holds references to the imported arrays, so editing one in place at run time shows here too.
 */
export const guide: GrammarData = {
  beginnerTopics: beginner,
  intermediateTopics: intermediate,
  advancedTopics: advanced,
};
