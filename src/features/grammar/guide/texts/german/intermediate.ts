/*
 * Joins two lists of intermediate topics into one, keeping intermediate1's entries first.
 */
import type { GrammarTopic } from '../../grammarTopic';
import { intermediate1 } from './intermediate1';
import { intermediate2 } from './intermediate2';

export const intermediate: GrammarTopic[] = [...intermediate1, ...intermediate2];
