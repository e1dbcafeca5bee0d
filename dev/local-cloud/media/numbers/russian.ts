import type { WriteOutRule } from '../writeOut';

export const russianNumbers: readonly WriteOutRule[] = [];
