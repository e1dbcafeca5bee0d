import type { WriteOutRule } from '../writeOut';

export const portugueseNumbers: readonly WriteOutRule[] = [];
