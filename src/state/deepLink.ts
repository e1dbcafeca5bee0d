/*
 * Holds what is known of one opened link: its path, the sentence it leads to and the errors met on
 * the way. The detecting and simulating actions carry no reducer, so they only announce something.
 * A path starts the state afresh, sentence and errors are added to it, and removal or `resetApp`
 * empties it.
 */
import type { AnySentence } from '@tavrel/models';
import { resetApp } from './commonActions';
import { createDynamicReducer, type Slice } from './createDynamicReducer';

/** A link to a sentence, from its arrival until the learner has seen where it leads. */
export type DeepLinkState = {
  deepLinkPath?: string;
  deepLinkSentence?: AnySentence;
  errors: string[];
};

const INITIAL_STATE: DeepLinkState = { errors: [] };

export const deepLinkReducer: Slice<DeepLinkState> = createDynamicReducer(
  'DEEP_LINK',
  INITIAL_STATE,
);

export const deepLinkDetected = deepLinkReducer.createAction<string>('DEEP_LINK_DETECTED');
export const simulateDeepLink = deepLinkReducer.createAction('SIMULATE_DEEP_LINK');
export const simulateInvalidDeepLink = deepLinkReducer.createAction('SIMULATE_INVALID_DEEP_LINK');

/**
 * Drops the sentence and errors of an earlier link, so the path has to be stored before its own
 * sentence or errors.
 */
export const updateDeepLinkPath = deepLinkReducer.createAction<string>(
  'UPDATE_DEEP_LINK_PATH',
  (_state, { payload }) => ({ deepLinkPath: payload, errors: [] }),
);
export const updateDeepLinkSentence = deepLinkReducer.createAction<AnySentence>(
  'UPDATE_DEEP_LINK_SENTENCE',
  (state, { payload }) => ({ ...state, deepLinkSentence: payload }),
);
export const addDeepLinkErrors = deepLinkReducer.createAction<readonly string[]>(
  'ADD_DEEP_LINK_ERRORS',
  (state, { payload }) => ({ ...state, errors: [...state.errors, ...payload] }),
);
export const removeDeepLinkData = deepLinkReducer.createAction(
  'REMOVE_DEEP_LINK_DATA',
  () => INITIAL_STATE,
);
deepLinkReducer.createReducer(resetApp, () => INITIAL_STATE);

/**
 * These take the slice itself, not the root state.
 */
export const deepLinkSelectors = {
  selectDeepLinkErrors: (state: DeepLinkState) => state.errors,
  selectDeepLinkPath: (state: DeepLinkState) => state.deepLinkPath,
  selectDeepLinkSentence: (state: DeepLinkState) => state.deepLinkSentence,
};
