import { legacy_createStore, type Reducer, type Store, type StoreEnhancer } from 'redux';
import type { Action } from './createDynamicReducer';
import { type PersistConfig, type Persistor, persistStore } from './persistence';
import type { RootState } from './rootReducer';
import type { Dispatch } from './storeTypes';

export type AppStore = Omit<Store<RootState, Action>, 'dispatch'> & { dispatch: Dispatch };

/** The one store and its stored copies; both are there once the entry has called `initialize`. */
export let store: AppStore;
export let persistor: Persistor;

export const createStore = (
  reducer: Reducer<RootState, Action>,
  enhancer?: StoreEnhancer,
): AppStore => {
  store = legacy_createStore(reducer, enhancer) as unknown as AppStore;
  return store;
};

export const createPersistor = (
  appStore: AppStore,
  copies: readonly PersistConfig[],
): Persistor => {
  persistor = persistStore(appStore as never, copies);
  return persistor;
};

const mask = (secret: string | undefined) => (secret ? 'present' : undefined);

/** The state as it may be logged: whoever reads it learns that there are tokens, not which. */
export const getSanitizedState = (): RootState => {
  const state = store.getState();
  const { accessToken, idToken, refreshToken, ...secure } = state.secure;
  const masked = Object.fromEntries(
    Object.entries({ accessToken, idToken, refreshToken })
      .map(([name, secret]) => [name, mask(secret)])
      .filter(([, text]) => text),
  );
  return { ...state, secure: { ...secure, ...masked } } as RootState;
};
