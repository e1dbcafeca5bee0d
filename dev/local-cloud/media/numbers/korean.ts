import type { WriteOutRule } from '../writeOut';

export const koreanNumbers: readonly WriteOutRule[] = [];
