import type { LanguagePairCode, ProgressReport } from '@tavrel/models';
import { resetApp } from './commonActions';
import { createDynamicReducer } from './createDynamicReducer';

/** Holds the pair whose reports were loaded last. */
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
}>('FETCH_PROGRESS_REPORTS_SUCCESS', (_state, { payload }) => ({
  [payload.langPairCode]: payload.reports,
}));
export const resetLanguageProgressReports = progressReportsReducer.createAction<{
  langPairCode: LanguagePairCode;
}>('RESET_LANGUAGE_PROGRESS_REPORTS', (_state, { payload }) => ({ [payload.langPairCode]: [] }));
