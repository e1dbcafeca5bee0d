/*
 * Ties the document's sync to three actions: signing in starts the mirroring, an upstream update
 * is written to the document, and a reset ends the listening.
 */
import { signedIntoFirebase } from '#/services/firebaseState';
import { resetApp } from './commonActions';
import { createLogic, type Logic } from './logic';
import { updateUserAppDataUpstream } from './userAppData';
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
    // The action carries no user id, so the write goes to whoever is signed in when this runs.
    process: ({ action }) => updateUserAppDataToStore(action.payload),
  }),
  createLogic({ type: resetApp.type, process: endUserAppDataListener }),
];
