import type { Logic } from '#/state/logic';

export const reviewSessionLogic: readonly Logic[] = [];
