/*
 * Mirrors the signed-in user's app data into the store and writes updates back. A single read
 * comes first, then a live subscription; both feed the same merge, which marks the data as known
 * and wakes whoever waits. The listener's handle and the known flag are shared by the whole
 * module, so they serve one user at a time and are cleared together.
 */
import type { UserAppData } from '@tavrel/models';
import { createListeners } from '#/platform/listeners';
import { selectExistingUserId, selectUserId } from '#/state/accountSelectors';
import { store } from '#/state/store';
import { mergeUserAppData, selectUserAppData } from '#/state/userAppData';
import { UserAppDataFirebaseService } from './UserAppDataFirebaseService';

let endListening: (() => void) | undefined;
let isKnown = false;
const onceKnown = createListeners<[]>();

export const endUserAppDataListener = (): void => {
  endListening?.();
  endListening = undefined;
  isKnown = false;
};

/** Right after a login the store doesn't hold yet what the learner did on other devices. */
export const waitForUserAppData = (): Promise<void> =>
  new Promise((resolve) => {
    if (isKnown) {
      resolve();
      return;
    }
    const stop = onceKnown.add(() => {
      stop();
      resolve();
    });
  });

/** Mirrors the document of whoever is signed in now, until that learner leaves. */
export const subscribeToUserAppDataStore = async (): Promise<() => void> => {
  const userId = selectExistingUserId(store.getState());
  // The id is fixed at the start and compared with the store's current one, so data that arrives
  // after a change of user is dropped and not merged into the next learner's state.
  const isStillSignedIn = () => selectUserId(store.getState()) === userId;
  const merge = (data: UserAppData) => {
    if (!isStillSignedIn()) return;
    store.dispatch(mergeUserAppData(data));
    isKnown = true;
    onceKnown.call();
  };
  merge(await UserAppDataFirebaseService.getUserAppData(userId));
  // Asked again because the user may have left during the read. The former listener must end
  // before its handle is overwritten, or nothing could stop it any more.
  if (isStillSignedIn()) {
    endListening?.();
    endListening = UserAppDataFirebaseService.subscribe(userId, merge);
  }
  return endUserAppDataListener;
};

export const updateUserAppDataToStore = async (data: UserAppData): Promise<void> => {
  // Throws when there is no user id, so the promise rejects before anything is written.
  const userId = selectExistingUserId(store.getState());
  await UserAppDataFirebaseService.updateUserAppDataInStore({ userId, data });
};

export const getUserAppDataFieldFromLocalStore = <Field extends keyof UserAppData>(
  field: Field,
): UserAppData[Field] => selectUserAppData(store.getState())[field];
