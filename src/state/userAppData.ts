/*
 * Holds the learner's document as one slice, which begins with the defaults and goes back to them
 * on a reset.
 */
import type { UserAppData } from '@tavrel/models';
import { UserAppDataDefaults } from '@tavrel/models/userAppData';
import { resetApp } from './commonActions';
import { createDynamicReducer, type StateWith } from './createDynamicReducer';

/** Mirrors the learner's document in the cloud: it changes only when the document does. */
export const userAppDataReducer = createDynamicReducer<UserAppData>(
  'USER_APP_DATA',
  UserAppDataDefaults,
);
userAppDataReducer.createReducer(resetApp, () => UserAppDataDefaults);

/**
 * The merge is shallow: keys absent from the payload keep their value, and a nested object is
 * replaced whole.
 */
export const mergeUserAppData = userAppDataReducer.createAction<UserAppData>(
  'MERGE_USER_APP_DATA',
  (state, { payload }) => ({ ...state, ...payload }),
);
/**
 * No handler is given here: the logic that listens for this type writes to the document instead.
 */
export const updateUserAppDataUpstream = userAppDataReducer.createAction<UserAppData>(
  'UPDATE_USER_APP_DATA_UPSTREAM',
);

export const selectUserAppData = (state: StateWith<'userAppData', UserAppData>): UserAppData =>
  state.userAppData;
