import type { WriteOutRule } from '../writeOut';

export const dutchNumbers: readonly WriteOutRule[] = [];
