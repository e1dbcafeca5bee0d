/*
 * An empty, read-only list of `Logic` entries, so it contributes none.
 */
import type { Logic } from '#/state/logic';

export const homeUserSpecificNotificationsLogic: readonly Logic[] = [];
