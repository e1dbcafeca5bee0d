import type { Logic } from '#/state/logic';

export const languageProgressLogic: readonly Logic[] = [];
