/*
 * Checks which slices outlive `resetApp`, by filling all of them through a restore and comparing
 * them with the initial state after a log-out.
 */
import { resetApp } from './commonActions';
import { RESTORE_STATE } from './createDynamicReducer';
import type { RootState } from './rootReducer';
import { startAppStore } from './testStore';

jest.mock('#/services/analytics');

test('a log-out empties all slices but those that belong to the device', () => {
  const { store } = startAppStore();
  const initial = store.getState();
  const payload = Object.fromEntries(Object.keys(initial).map((key) => [key, { used: key }]));
  store.dispatch({ type: RESTORE_STATE, payload });
  store.dispatch(resetApp());
  const state = store.getState();
  const rootKeys = Object.keys(state) as (keyof RootState)[];
  // Compares by reference, so a reset slice must return its very initial object; an equal copy
  // would be listed here. The names follow the key order of the root state.
  expect(rootKeys.filter((key) => state[key] !== initial[key])).toEqual([
    'asyncState',
    'codePush',
    'firebaseState',
    'realTimeConfig',
    'reviewOutbox',
    'secure',
    'sequentialScreen',
  ]);
});
