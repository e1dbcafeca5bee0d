/*
 * Joins two topic arrays in order, so advanced1's topics precede advanced2's.
 */
import type { GrammarTopic } from '../../grammarTopic';
import { advanced1 } from './advanced1';
import { advanced2 } from './advanced2';

export const advanced: GrammarTopic[] = [...advanced1, ...advanced2];
