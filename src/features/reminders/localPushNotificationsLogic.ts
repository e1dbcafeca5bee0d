import type { Logic } from '#/state/logic';

export const localPushNotificationsLogic: readonly Logic[] = [];
