/*
 * Reads the current language's reports from the state and picks the newest of a list.
 */
import type { ProgressReport } from '@tavrel/models';
import { sortProgressReportsByReportedDateDesc } from '@tavrel/utils/sortProgressReportsByReportedDateDesc';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import type { RootState } from '#/state/rootReducer';

/**
 * One shared array keeps the selector's result identical between calls, which spares subscribers
 * needless renders. It must not be modified.
 */
const NO_REPORTS: ProgressReport[] = [];

export const selectProgressReports = (state: RootState): ProgressReport[] => {
  const code = selectUserLanguagePairCode(state);
  return (code && state.progressReports[code]) ?? NO_REPORTS;
};

/**
 * Sorts a copy; an empty list gives undefined.
 */
export const getNewestProgressReportFromList = (
  reports: readonly ProgressReport[],
): ProgressReport | undefined => sortProgressReportsByReportedDateDesc([...reports])[0];
