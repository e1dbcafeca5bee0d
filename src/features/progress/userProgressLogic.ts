import type { Logic } from '#/state/logic';

export const userProgressLogic: readonly Logic[] = [];
