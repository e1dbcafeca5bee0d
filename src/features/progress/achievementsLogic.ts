/*
 * Exports an empty list, so it adds no logic by itself.
 */
import type { Logic } from '#/state/logic';

export const achievementsLogic: readonly Logic[] = [];
