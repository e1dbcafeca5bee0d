import type { WriteOutRule } from '../writeOut';

export const italianNumbers: readonly WriteOutRule[] = [];
