/*
 * Gives French its list of write-out rules, which is empty.
 */
import type { WriteOutRule } from './WriteOutRule';

export const frenchNumbers: readonly WriteOutRule[] = [];
