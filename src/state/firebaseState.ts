/*
 * Keeps the flags, the sign-in state and the published announcements in one slice, which the
 * selectors expect under `firebaseState` in the root state. The updates replace their part as a
 * whole and merge nothing, so a payload has to be complete.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { createDynamicReducer, type Slice, type StateWith } from './createDynamicReducer';

/** An announcement that the makers publish for everybody. */
export type PublishedNotification = {
  title: string;
  description: string;
  url?: string;
  /** Absent: from now on. */
  startDate?: string;
  endDate?: string;
  languages?: LanguagePairCode[];
  /** The lowest app version that shows it. */
  minVersion?: string;
};

export type FirebaseFlags = {
  /** Shows diagnostic details on the notifications screen. */
  testMode: boolean;
  /**
   * A flag that was never sent is undefined at run time, which counts as off in a condition.
   */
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
 * Replaces the sign-in state too, so the payload must carry the present one.
 */
export const updateFirebaseState = firebaseReducer.createAction<FirebaseState>(
  'UPDATE_STATE',
  (_state, { payload }) => payload,
);
/**
 * An empty list takes down all announcements; flags and sign-in state stay.
 */
export const updateFirebaseHomeNotifications = firebaseReducer.createAction<
  PublishedNotification[]
>('UPDATE_HOME_NOTIFICATIONS', (state, { payload }) => ({ ...state, notifications: payload }));
/**
 * Flags that the payload leaves out are gone, not kept at their last value.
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

type State = StateWith<'firebaseState', FirebaseState>;

export const selectFirebaseFlags = (state: State) => state.firebaseState.flags;
export const selectIsTestMode = (state: State) => state.firebaseState.flags.testMode;
/**
 * `Boolean` turns a missing value into false, so callers always get a real boolean.
 */
export const selectFirebaseIsSignedIn = (state: State) => Boolean(state.firebaseState.isSignedIn);
