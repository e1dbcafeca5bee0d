import type { Logic } from '#/state/logic';

export const dailyGoalsLogic: readonly Logic[] = [];
