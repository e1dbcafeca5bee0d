/*
 * Joins the five partial topic lists into one intermediate list for Spanish of Spain, keeping the
 * order of the parts and of the topics inside them.
 */
import type { GrammarTopic } from '../../grammarTopic';
import { intermediate1 } from './intermediate1';
import { intermediate2 } from './intermediate2';
import { intermediate3 } from './intermediate3';
import { intermediate4 } from './intermediate4';
import { intermediate5 } from './intermediate5';

/**
 * Spread order is reading order: the eight topics of intermediate1 take indexes 0 to 7 and the
 * eleven of intermediate2 take 8 to 18, so swapping two lines moves whole blocks of lessons. The
 * spreads build a new array but share the topic objects, so changing an object here also changes
 * it in its part.
 */
export const intermediate: GrammarTopic[] = [
  ...intermediate1,
  ...intermediate2,
  ...intermediate3,
  ...intermediate4,
  ...intermediate5,
];
