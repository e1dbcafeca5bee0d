/*
 * Exports an empty list, which adds no logic to the app.
 */
import type { Logic } from '#/state/logic';

export const guidedLearningLogic: readonly Logic[] = [];
