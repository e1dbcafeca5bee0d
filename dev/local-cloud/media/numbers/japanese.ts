import type { WriteOutRule } from '../writeOut';

export const japaneseNumbers: readonly WriteOutRule[] = [];
