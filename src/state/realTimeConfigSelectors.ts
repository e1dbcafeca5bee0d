/*
 * Sets the languages in the `main` slice against the switches in `realTimeConfig`. One check
 * splits them into enabled and disabled, so that each available language is in exactly one of the
 * two lists.
 */
import { isLanguagePairCode } from '@tavrel/models/languages';
import { selectUserLanguagePairCode } from './preferencesSelectors';
import type { RootState } from './rootReducer';

/**
 * A code that isn't a known pair counts as disabled.
 */
const isEnabled = (state: RootState, code: string): boolean =>
  isLanguagePairCode(code) && Boolean(state.realTimeConfig.languagePairs[code]?.enabled);

export const selectAvailableLanguages = (state: RootState) => state.main.availableLanguages;

export const selectAvailableLanguageCodes = (state: RootState) =>
  selectAvailableLanguages(state).map(({ code }) => code);

export const selectGetAvailableLanguage = (state: RootState) => (wanted: string) =>
  selectAvailableLanguages(state).find(({ code }) => code === wanted);

/**
 * `filter` builds a new array at each call, so two results are never equal by reference.
 */
export const selectEnabledLanguages = (state: RootState) =>
  selectAvailableLanguages(state).filter(({ code }) => isEnabled(state, code));

export const selectDisabledLanguages = (state: RootState) =>
  selectAvailableLanguages(state).filter(({ code }) => !isEnabled(state, code));

/** Also true before the first server login, when no language is known. */
export const selectShouldShowMaintenance = (state: RootState): boolean =>
  selectEnabledLanguages(state).length === 0;

export const selectIsUserLanguageDisabled = (state: RootState): boolean => {
  const current = selectUserLanguagePairCode(state);
  // Without a chosen pair the answer is no, as there is nothing to be disabled.
  return current !== undefined && !isEnabled(state, current);
};
