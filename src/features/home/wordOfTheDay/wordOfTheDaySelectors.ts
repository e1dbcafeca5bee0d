/*
 * Reads the dismissal date and votes from the language preferences, undefined where there are
 * none, and the debug date from the user's general preferences.
 */
import { selectUserLanguagePreferences, selectUserPreferences } from '#/state/preferencesSelectors';
import type { RootState } from '#/state/rootReducer';

export const selectLastWordOfTheDayDismissedDate = (state: RootState) =>
  selectUserLanguagePreferences(state)?.lastWordOfTheDayDismissedDate;
export const selectWordOfTheDayVotes = (state: RootState) =>
  selectUserLanguagePreferences(state)?.wordOfTheDayVotes;
export const selectDebugDateOverwrite = (state: RootState) =>
  selectUserPreferences(state).debugDateOverwrite;
