import type { WriteOutRule } from '../writeOut';

export const frenchNumbers: readonly WriteOutRule[] = [];
