/*
 * Joins the French topics of the three levels into the guide that the loader fetches on demand.
 */
import type { GrammarData } from '../grammarTopic';
import { advanced } from './french/advanced';
import { beginner } from './french/beginner';
import { intermediate } from './french/intermediate';

/**
 * The loader reads this export by its name, guide, so it must keep it. The three levels are
 * imported statically and therefore arrive together with it.
 */
export const guide: GrammarData = {
  beginnerTopics: beginner,
  intermediateTopics: intermediate,
  advancedTopics: advanced,
};
