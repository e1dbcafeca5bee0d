/*
 * Keeps the progress reports of each language pair in one slice. A successful fetch replaces the
 * whole list of its pair, a reset empties that list, and `resetApp` drops the entries of all pairs
 * at once.
 */
import type { LanguagePairCode, ProgressReport } from '@tavrel/models';
import { resetApp } from './commonActions';
import { createDynamicReducer } from './createDynamicReducer';

/** The reports of each pair, as the service sent them. */
export type ProgressReportsState = Partial<Record<LanguagePairCode, ProgressReport[]>>;

export const INITIAL_PROGRESS_REPORTS_STATE: ProgressReportsState = {};

export const progressReportsReducer = createDynamicReducer<ProgressReportsState>(
  'PROGRESS_REPORTS',
  INITIAL_PROGRESS_REPORTS_STATE,
);
progressReportsReducer.createReducer(resetApp, () => INITIAL_PROGRESS_REPORTS_STATE);

export const fetchProgressReportsSuccess = progressReportsReducer.createAction<{
  langPairCode: LanguagePairCode;
  reports: ProgressReport[];
}>('FETCH_PROGRESS_REPORTS_SUCCESS', (state, { payload }) => ({
  ...state,
  [payload.langPairCode]: payload.reports,
}));
/**
 * The pair keeps its key with an empty array, whereas a pair that was never fetched has no entry.
 */
export const resetLanguageProgressReports = progressReportsReducer.createAction<{
  langPairCode: LanguagePairCode;
}>('RESET_LANGUAGE_PROGRESS_REPORTS', (state, { payload }) => ({
  ...state,
  [payload.langPairCode]: [],
}));
