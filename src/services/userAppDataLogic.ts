/*
 * Ties store actions to the sync of the user's app data: signing into Firebase starts the mirror,
 * an upstream update writes its payload to the cloud, and a reset of the app stops listening.
 */
import { resetApp } from '#/state/commonActions';
import { signedIntoFirebase } from '#/state/firebaseState';
import { createLogic, type Logic } from '#/state/logic';
import { updateUserAppDataUpstream } from '#/state/userAppData';
import {
  endUserAppDataListener,
  subscribeToUserAppDataStore,
  updateUserAppDataToStore,
} from './userAppDataSync';

export const userAppDataLogic: readonly Logic[] = [
  createLogic({
    type: signedIntoFirebase.type,
    latest: true,
    process: subscribeToUserAppDataStore,
  }),
  createLogic({
    type: updateUserAppDataUpstream.type,
    latest: true,
    process: ({ action }) => updateUserAppDataToStore(action.payload),
  }),
  createLogic({ type: resetApp.type, process: endUserAppDataListener }),
];
