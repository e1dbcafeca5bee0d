/*
 * Gives the current language pair's progress, falling back on the zero-count initial state when
 * there is no pair or no entry.
 */
import { INITIAL_LANGUAGE_PROGRESS_STATE } from './languageProgress';
import { selectUserLanguagePairCode } from './preferencesSelectors';
import type { RootState } from './rootReducer';

export const getCurrentLanguageProgress = (state: RootState) => {
  const code = selectUserLanguagePairCode(state);
  return (code && state.languageProgress[code]) ?? INITIAL_LANGUAGE_PROGRESS_STATE;
};
