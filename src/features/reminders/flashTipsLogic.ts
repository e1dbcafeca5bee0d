import type { Logic } from '#/state/logic';

export const flashTipsLogic: readonly Logic[] = [];
