/*
 * An empty list of logics, which by itself adds no behaviour.
 */
import type { Logic } from '#/state/logic';

export const developerLogic: readonly Logic[] = [];
