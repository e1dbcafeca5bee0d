import type { Logic } from '#/state/logic';

export const remotePushNotificationsLogic: readonly Logic[] = [];
