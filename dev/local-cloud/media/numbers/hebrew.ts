import type { WriteOutRule } from '../writeOut';

export const hebrewNumbers: readonly WriteOutRule[] = [];
