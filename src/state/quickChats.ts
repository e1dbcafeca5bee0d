/*
 * Holds the quick chat scenarios together with the flags of their load. A fetch goes back to the
 * initial state, then success brings the data or failure sets the error. An update replaces the
 * data without touching the flags.
 */
import type { QuickChatsScenario } from '@tavrel/models';
import { resetApp } from './commonActions';
import { createDynamicReducer, type StateWith } from './createDynamicReducer';

export type QuickChatsScenarioListItem = QuickChatsScenario & {
  /** How often the learner has practised it. */
  practiced?: number;
};

export type QuickChatsState = {
  /** In the service's order; missing until a load has ended well. */
  data?: QuickChatsScenarioListItem[];
  /** A load is due or running. */
  loading: boolean;
  error: boolean;
};

type WithData = {
  data: QuickChatsScenarioListItem[];
};

/**
 * Counts as loading from the start, so that a state before the first fetch isn't taken for an
 * empty list.
 */
const INITIAL_STATE: QuickChatsState = { loading: true, error: false };

export const quickChatsReducer = createDynamicReducer<QuickChatsState>(
  'QUICK_CHATS',
  INITIAL_STATE,
);
quickChatsReducer.createReducer(resetApp, () => INITIAL_STATE);

export const fetchQuickChatsData = quickChatsReducer.createAction(
  'FETCH_QUICK_CHATS_DATA',
  () => INITIAL_STATE,
);
export const fetchQuickChatsDataSucceeded = quickChatsReducer.createAction<WithData>(
  'FETCH_QUICK_CHATS_DATA_SUCCEEDED',
  (_state, { payload }) => ({ data: payload.data, loading: false, error: false }),
);
/**
 * Keeps what `data` there is. The fetch action has dropped the old list, so a failure straight
 * after it leaves `data` missing.
 */
export const fetchQuickChatsDataFailed = quickChatsReducer.createAction(
  'FETCH_QUICK_CHATS_DATA_FAILED',
  (state) => ({ ...state, loading: false, error: true }),
);
export const updateQuickChatsData = quickChatsReducer.createAction<WithData>(
  'UPDATE_QUICK_CHATS_DATA',
  (state, { payload }) => ({ ...state, data: payload.data }),
);
/**
 * Leaves `loading` true and `data` missing, the same state as before a first load.
 */
export const deleteQuickChatsData = quickChatsReducer.createAction(
  'DELETE_QUICK_CHATS_DATA',
  () => INITIAL_STATE,
);
export const quickChatsScreenFocused = quickChatsReducer.createAction('QUICK_CHATS_SCREEN_FOCUSED');
export const practicedQuickChatsScenario = quickChatsReducer.createAction<{
  scenarioId: number;
  practicedTimes: number;
}>('PRACTICED_QUICK_CHATS_SCENARIO');

export const selectQuickChatsData = (state: StateWith<'quickChats', QuickChatsState>) =>
  state.quickChats;
