/*
 * Gathers the German beginner, intermediate and advanced topic lists into the one guide object
 * this module exports.
 */
import type { GrammarData } from '../grammarTopic';
import { advanced } from './german/advanced';
import { beginner } from './german/beginner';
import { intermediate } from './german/intermediate';

/**
 * The three properties point at the imported arrays themselves, with no copying, so a topic added
 * to one of those lists shows up here without an edit, and a change made to an array at run time
 * is visible through both names. Which property a topic lands under depends on the list it was
 * imported from; the level string inside a topic is not consulted here. The GrammarData annotation
 * makes the type checker reject a list whose type does not fit its property.
 */
export const guide: GrammarData = {
  beginnerTopics: beginner,
  intermediateTopics: intermediate,
  advancedTopics: advanced,
};
