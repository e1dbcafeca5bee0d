import { keepVerdicts } from '@tavrel/models/typeValidation';
import { applyMiddleware, compose } from 'redux';
import { thunk } from 'redux-thunk';
import { resetApp } from '#/state/commonActions';
import { createLogicMiddleware } from '#/state/logic';
import { rootReducer } from '#/state/rootReducer';
import { createPersistor, createStore } from '#/state/store';
import { config } from '#/ui-kit/config';
import { persistedCopies } from './persistedCopies';
import { rootLogics } from './rootLogics';

type Compose = typeof compose;

/** The browser extension or desktop tool that follows actions and states, where there is one. */
const developmentCompose = (): Compose | undefined =>
  (globalThis as { __REDUX_DEVTOOLS_EXTENSION_COMPOSE__?: Compose })
    .__REDUX_DEVTOOLS_EXTENSION_COMPOSE__;

export const initialize = (): void => {
  // Faces ask for the kind of their card on every drawing.
  keepVerdicts();
  const middleware = applyMiddleware(thunk, createLogicMiddleware(rootLogics(), resetApp.type));
  const composeEnhancers = (config.isDevMode && developmentCompose()) || compose;
  createPersistor(createStore(rootReducer, composeEnhancers(middleware)), persistedCopies());
};
