/*
 * Exports an empty list, so registering it adds no behaviour.
 */
import type { Logic } from '#/state/logic';

export const progressReportsLogic: readonly Logic[] = [];
