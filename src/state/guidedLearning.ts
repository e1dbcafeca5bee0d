/*
 * Holds the guided learning data from the server together with the state of its request. A fetch
 * sets `loading`, and success or failure ends it; the quote inside the data can then be changed on
 * its own. The actions for completed tasks and videos, and for being shown in home, carry no
 * reducer, so they leave this state as it is.
 */
import type { GuidedLearningChapterUserQuote, GuidedLearningTasksResponse } from '@tavrel/models';
import { resetApp } from './commonActions';
import { createDynamicReducer, type StateWith } from './createDynamicReducer';

export type GuidedLearningState = {
  /**
   * Absent until a load succeeds, and again after one has failed.
   */
  data?: GuidedLearningTasksResponse;
  loading: boolean;
  errorFetchingData: boolean;
};

const INITIAL_STATE: GuidedLearningState = { loading: false, errorFetchingData: false };

export const guidedLearningReducer = createDynamicReducer(
  'GUIDED_LEARNING',
  INITIAL_STATE,
  // A load that the last run of the app didn't finish will never end.
  (state, { guidedLearning }: Partial<StateWith<'guidedLearning', GuidedLearningState>>) => ({
    ...state,
    ...guidedLearning,
    loading: false,
  }),
);
guidedLearningReducer.createReducer(resetApp, () => INITIAL_STATE);

/**
 * The old data stay in place during a reload, so `loading` doesn't mean that there is nothing to
 * show.
 */
export const fetchGuidedLearningData = guidedLearningReducer.createAction(
  'FETCH_DATA',
  (state) => ({ ...state, loading: true, errorFetchingData: false }),
);
export const fetchGuidedLearningDataSucceeded = guidedLearningReducer.createAction<{
  data: GuidedLearningTasksResponse;
}>('FETCH_DATA_SUCCEEDED', (_state, { payload }) => ({ ...INITIAL_STATE, data: payload.data }));
/**
 * Builds the state without `data`, so a failed reload also drops what an earlier one had brought.
 */
export const fetchGuidedLearningDataErrored = guidedLearningReducer.createAction(
  'FETCH_DATA_ERRORED',
  () => ({ loading: false, errorFetchingData: true }),
);

/** The payload is the id of the task, respectively of the video. */
export const updateCompletedGuidedLearningTask =
  guidedLearningReducer.createAction<string>('UPDATE_COMPLETED_TASK');
export const updateCompletedGuidedLearningTaskVideo =
  guidedLearningReducer.createAction<string>('UPDATE_COMPLETED_VIDEO');
export const shownGuidedLearningInHome = guidedLearningReducer.createAction(
  'SHOWN_GUIDED_LEARNING_IN_HOME',
);

/**
 * Without a quote the same state object is returned, so a late clap or dismissal can't create a
 * half-filled quote. Otherwise each level down to the quote is copied and the rest is shared.
 */
const withQuote = (
  state: GuidedLearningState,
  changes: Partial<GuidedLearningChapterUserQuote>,
): GuidedLearningState =>
  state.data?.quote
    ? { ...state, data: { ...state.data, quote: { ...state.data.quote, ...changes } } }
    : state;
/**
 * The payload is the new total, not an increase: 3 followed by 5 leaves 5.
 */
export const updateGuidedLearningQuoteClaps = guidedLearningReducer.createAction<number>(
  'UPDATE_QUOTE_CLAPS',
  (state, { payload }) => withQuote(state, { claps: payload }),
);
/**
 * The quote stays in the data, so whoever shows it has to look at `dismissed`.
 */
export const dismissGuidedLearningQuote = guidedLearningReducer.createAction(
  'DISMISS_QUOTE',
  (state) => withQuote(state, { dismissed: true }),
);

type State = StateWith<'guidedLearning', GuidedLearningState>;

export const selectGetGuidedLearningState = (state: State) => state.guidedLearning;
export const selectGuidedLearningData = (state: State) => state.guidedLearning.data;
export const selectGetGuidedLearningTasks = (state: State) => state.guidedLearning.data?.tasks;
export const selectGetGuidedLearningProgress = (state: State) =>
  state.guidedLearning.data?.progress;
export const selectGetGuidedLearningQuote = (state: State) => state.guidedLearning.data?.quote;
/**
 * The chapter is taken from the first task; without data or with an empty task list it is
 * undefined.
 */
export const selectGetGuidedLearningChapter = (state: State) =>
  state.guidedLearning.data?.tasks[0]?.chapter;
