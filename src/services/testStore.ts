/*
 * Builds a fresh store for a test and wraps its reducer, so that the type of each action is noted
 * before the slices handle it.
 */
import { combineReducers } from 'redux';
import { codePushReducer } from '#/state/codePush';
import { coverReducer } from '#/state/cover';
import type { Action } from '#/state/createDynamicReducer';
import { mainReducer } from '#/state/main';
import { preferencesReducer } from '#/state/preferences';
import { createStore } from '#/state/store';
import { authReducer } from './auth';
import { credentialsReducer } from './credentials';
import { firebaseReducer } from './firebaseState';
import { realTimeConfigReducer } from './realTimeConfig';

/**
 * The keys have to be the ones that selectors read: the credentials, for example, sit under
 * `secure`.
 */
const reducer = combineReducers({
  auth: authReducer,
  codePush: codePushReducer,
  cover: coverReducer,
  firebaseState: firebaseReducer,
  main: mainReducer,
  preferences: preferencesReducer,
  realTimeConfig: realTimeConfigReducer,
  secure: credentialsReducer,
} as never);

/** A new store with the slices that the services work on, and the types of all actions it saw. */
export const startTestStore = () => {
  const seen: string[] = [];
  const store = createStore(((state: never, action: Action) => {
    // Noted even when no slice has a handler for it. The caller holds this same array, so it grows
    // with later dispatches.
    seen.push(action.type);
    return reducer(state, action as never);
  }) as never);
  return { store, seen };
};
