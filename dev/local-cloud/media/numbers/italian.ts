/*
 * Gives Italian its list of write-out rules, which is empty.
 */
import type { WriteOutRule } from './WriteOutRule';

export const italianNumbers: readonly WriteOutRule[] = [];
