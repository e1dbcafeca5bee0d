import type { WriteOutRule } from '../writeOut';

export const chineseNumbers: readonly WriteOutRule[] = [];
