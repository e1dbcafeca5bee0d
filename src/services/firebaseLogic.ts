/*
 * Copies each flag to the cloud's analytics as a user property, 'true' or 'false', when
 * updateFirebaseFlags is dispatched; replacing the whole state does not trigger it.
 */
import { updateFirebaseFlags } from '#/state/firebaseState';
import { createLogic } from '#/state/logic';
import { firebaseApp } from './firebaseApp';

export const firebaseLogic = [
  createLogic({
    type: updateFirebaseFlags.type,
    process: ({ action }) => {
      for (const [name, isOn] of Object.entries(action.payload)) {
        void firebaseApp.setUserProperty(name, isOn === true ? 'true' : 'false');
      }
    },
  }),
];
