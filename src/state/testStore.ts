import { applyMiddleware } from 'redux';
import { thunk } from 'redux-thunk';
import { resetApp } from './commonActions';
import type { Action } from './createDynamicReducer';
import { createLogicMiddleware, type Logic } from './logic';
import { rootReducer } from './rootReducer';
import { createPersistor, createStore } from './store';

/** A new store of the whole app, without stored copies. `seen` lists what reached the reducers. */
export const startAppStore = (logics: readonly Logic[] = []) => {
  const seen: Action[] = [];
  const store = createStore(
    (state, action) => {
      seen.push(action);
      return rootReducer(state, action);
    },
    applyMiddleware(thunk, createLogicMiddleware(logics, resetApp.type)),
  );
  createPersistor(store, []);
  seen.length = 0;
  return { store, seen };
};

/** Lets answered requests take their course. */
export const settle = () => new Promise((resolve) => setTimeout(resolve, 0));
