/*
 * Copies the signed-in learner's document into the state and writes updates to it. Subscribing
 * reads the document once and merges it, then listens for later changes, with one listener kept
 * for the whole module.
 */
import type { UserAppData } from '@tavrel/models';
import { selectExistingUserId, selectUserId } from './accountSelectors';
import { store } from './store';
import { UserAppDataFirebaseService } from './UserAppDataFirebaseService';
import { mergeUserAppData, selectUserAppData } from './userAppData';

/**
 * Stops the running listener; undefined while there is none.
 */
let endListening: (() => void) | undefined;

export const endUserAppDataListener = (): void => {
  endListening?.();
  endListening = undefined;
};

/** Mirrors the document of whoever is signed in now, until that learner leaves. */
export const subscribeToUserAppDataStore = async (): Promise<() => void> => {
  const userId = selectExistingUserId(store.getState());
  const isStillSignedIn = () => selectUserId(store.getState()) === userId;
  const merge = (data: UserAppData) => {
    // Data can arrive after the learner has changed, and would then land in someone else's state.
    if (isStillSignedIn()) store.dispatch(mergeUserAppData(data));
  };
  merge(await UserAppDataFirebaseService.getUserAppData(userId));
  // The sign-in may have ended during the read, so it is checked again. The old listener is ended
  // first, since overwriting its stop function would leave it running.
  if (isStillSignedIn()) {
    endUserAppDataListener();
    endListening = UserAppDataFirebaseService.subscribe(userId, merge);
  }
  return endUserAppDataListener;
};

export const updateUserAppDataToStore = async (data: UserAppData): Promise<void> => {
  const userId = selectExistingUserId(store.getState());
  await UserAppDataFirebaseService.updateUserAppDataInStore({ userId, data });
};

export const getUserAppDataFieldFromLocalStore = <Field extends keyof UserAppData>(
  field: Field,
): UserAppData[Field] => selectUserAppData(store.getState())[field];
