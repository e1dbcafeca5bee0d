/*
 * Joins four lists of beginner topics into a single array, keeping their order.
 */
import type { GrammarTopic } from '../../grammarTopic';
import { beginner1 } from './beginner1';
import { beginner2 } from './beginner2';
import { beginner3 } from './beginner3';
import { beginner4 } from './beginner4';

/**
 * Spreading copies references into a new array, so the topic objects stay shared with the source
 * lists: editing one object shows up in both, while pushing to this array leaves the sources
 * alone. The operand order sets the topic order, so everything in beginner1 precedes beginner2,
 * and an empty part simply adds nothing. Duplicates would be kept, since nothing filters them. The
 * array is built once at module load, so a later push to a part does not reach it.
 */
export const beginner: GrammarTopic[] = [...beginner1, ...beginner2, ...beginner3, ...beginner4];
