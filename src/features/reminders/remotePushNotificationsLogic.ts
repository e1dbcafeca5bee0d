/*
 * Ties two store actions to push work: a sign-in to Firebase looks up this device's push token and
 * stores it for the user, and an opening through a remote push hands the action's payload to its
 * procedure.
 */
import { signedIntoFirebase } from '#/state/firebaseState';
import { createLogic, type Logic } from '#/state/logic';
import { openedAppViaRemotePushNotification } from '#/state/main';
import { openedAppViaRemotePushNotificationProcedure } from './openedAppViaRemotePushNotificationProcedure';
import { updateUserFCMTokenToStore } from './pushPermissions';

export const remotePushNotificationsLogic: readonly Logic[] = [
  createLogic({
    type: signedIntoFirebase.type,
    latest: true,
    process: updateUserFCMTokenToStore,
  }),
  createLogic({
    type: openedAppViaRemotePushNotification.type,
    latest: true,
    process: ({ action }) => openedAppViaRemotePushNotificationProcedure(action.payload),
  }),
];
