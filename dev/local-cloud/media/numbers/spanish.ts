import type { WriteOutRule } from '../writeOut';

export const spanishNumbers: readonly WriteOutRule[] = [];
