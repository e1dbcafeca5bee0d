/*
 * Gathers the beginner, intermediate and advanced topics for Mexican Spanish into one guide
 * object, leaving their text untouched.
 */
import type { GrammarData } from '../grammarTopic';
import { advanced } from './spanishOfMexico/advanced';
import { beginner } from './spanishOfMexico/beginner';
import { intermediate } from './spanishOfMexico/intermediate';

/**
 * The GrammarData annotation lets the compiler check these keys and the imported arrays, so a
 * renamed key fails at build time.
 */
export const guide: GrammarData = {
  beginnerTopics: beginner,
  intermediateTopics: intermediate,
  advancedTopics: advanced,
};
