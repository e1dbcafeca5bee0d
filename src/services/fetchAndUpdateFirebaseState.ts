/*
 * Fetches the remote configuration and replaces the stored copy with what it holds.
 */
import { selectFirebaseIsSignedIn, updateFirebaseState } from '#/state/firebaseState';
import { store } from '#/state/store';
import { firebaseApp } from './firebaseApp';
import { getHomeNotifications } from './homeNotifications';

export const fetchAndUpdateFirebaseState = async (): Promise<void> => {
  // A failed fetch rejects here, before the dispatch, so the former copy stays.
  await firebaseApp.updateRemoteConfig();
  // The payload replaces the whole slice, hence the sign-in is carried over.
  store.dispatch(
    updateFirebaseState({
      flags: { testMode: firebaseApp.getRemoteConfigBool('testMode') },
      isSignedIn: selectFirebaseIsSignedIn(store.getState()),
      notifications: getHomeNotifications(),
    }),
  );
};
