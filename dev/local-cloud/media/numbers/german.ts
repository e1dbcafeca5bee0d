import type { WriteOutRule } from '../writeOut';

export const germanNumbers: readonly WriteOutRule[] = [];
