/*
 * Keeps the cloud's flags, sign-in and home notifications in one slice of the store. One action
 * replaces the whole slice and the others change a single field. The fetch at the end renews the
 * remote configuration first and then builds a complete new state from it.
 */
import { createDynamicReducer, type Slice } from '#/state/createDynamicReducer';
import type { RootState } from '#/state/rootReducer';
import { store } from '#/state/store';
import { firebaseApp } from './firebaseApp';
import { getHomeNotifications, type PublishedNotification } from './homeNotifications';

export type FirebaseFlags = {
  /** Shows diagnostic details on the notifications screen. */
  testMode: boolean;
  [name: string]: boolean;
};

export type FirebaseState = {
  flags: FirebaseFlags;
  isSignedIn: boolean;
  notifications: PublishedNotification[];
};

export const FIREBASE_INITIAL_STATE: FirebaseState = {
  flags: { testMode: false },
  isSignedIn: false,
  notifications: [],
};

export const firebaseReducer: Slice<FirebaseState> = createDynamicReducer(
  'FIREBASE',
  FIREBASE_INITIAL_STATE,
);

/**
 * The payload becomes the state as it is, so it must carry every field.
 */
export const updateFirebaseState = firebaseReducer.createAction<FirebaseState>(
  'UPDATE_STATE',
  (_state, { payload }) => payload,
);
export const updateFirebaseHomeNotifications = firebaseReducer.createAction<
  PublishedNotification[]
>('UPDATE_HOME_NOTIFICATIONS', (state, { payload }) => ({ ...state, notifications: payload }));
/**
 * Replaces the set and does not merge: after { testMode: false, other: true }, an update with {
 * testMode: true } leaves no 'other'.
 */
export const updateFirebaseFlags = firebaseReducer.createAction<FirebaseFlags>(
  'UPDATE_FLAGS',
  (state, { payload }) => ({ ...state, flags: { ...payload } }),
);
export const signedIntoFirebase = firebaseReducer.createAction('SIGNED_IN', (state) => ({
  ...state,
  isSignedIn: true,
}));
export const signedOutOfFirebase = firebaseReducer.createAction('SIGNED_OUT', (state) => ({
  ...state,
  isSignedIn: false,
}));

export const selectFirebaseFlags = (state: RootState) => state.firebaseState.flags;
export const selectIsTestMode = (state: RootState) => state.firebaseState.flags.testMode;
export const selectFirebaseIsSignedIn = (state: RootState) =>
  Boolean(state.firebaseState.isSignedIn);

export const fetchAndUpdateFirebaseState = async (): Promise<void> => {
  await firebaseApp.updateRemoteConfig();
  // The sign-in is read after the fetch, so one that happened meanwhile is kept.
  store.dispatch(
    updateFirebaseState({
      flags: { testMode: firebaseApp.getRemoteConfigBool('testMode') },
      isSignedIn: selectFirebaseIsSignedIn(store.getState()),
      notifications: getHomeNotifications(),
    }),
  );
};
