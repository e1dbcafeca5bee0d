/*
 * Answers questions that several slices decide together, mainly which screen or hint to show. Deep
 * links, the choice of language and its level, guidance and vocabulary counts are read from the
 * root state, with the current language pair coming from the preferences.
 */
import {
  selectCanUserAutomaticallyLogIn,
  selectIsLanguageFullyConfigured,
  selectUserGuidance,
  selectUserLanguagePairCode,
  selectUserLanguagePreferences,
} from './preferencesSelectors';
import type { RootState } from './rootReducer';

export const selectDeepLinkPath = (state: RootState) => state.deepLink.deepLinkPath;
export const selectDeepLinkSentence = (state: RootState) => state.deepLink.deepLinkSentence;
export const selectDeepLinkErrors = (state: RootState) => state.deepLink.errors;
/**
 * Errors alone are enough, so a link that yielded no sentence can still show what went wrong.
 */
export const selectShouldShowDeepLinkContent = (state: RootState) =>
  Boolean(selectDeepLinkSentence(state)) || selectDeepLinkErrors(state).length > 0;

export const selectShouldShowSelectLanguageWizard = (state: RootState) =>
  !selectUserLanguagePairCode(state);
/**
 * Says no while no pair is chosen, so this and the wizard are never both due.
 */
export const selectShouldShowSelectLanguageLevel = (state: RootState) => {
  const code = selectUserLanguagePairCode(state);
  return code !== undefined && !selectIsLanguageFullyConfigured(state, code);
};
export const selectShouldShowGetStarted = (state: RootState) =>
  selectShouldShowSelectLanguageWizard(state) || selectShouldShowSelectLanguageLevel(state);

export const selectShouldUserManuallyLogIn = (state: RootState) =>
  !selectCanUserAutomaticallyLogIn(state);

/**
 * A deep link path holds the guidance back.
 */
export const selectShouldShowUserGuidance = (state: RootState) =>
  selectUserGuidance(state) && !selectDeepLinkPath(state);
export const selectShouldHideLanguageReadingText = (state: RootState) =>
  Boolean(selectUserLanguagePreferences(state)?.hideReadingText);

/**
 * Throws instead of returning undefined, so use the two selectors below only once the sets are
 * loaded.
 */
const selectExistingBaseVocabSetsData = (state: RootState) => {
  const { baseVocabSetsData } = state.learn;
  if (!baseVocabSetsData) throw new Error("baseVocabSetsData isn't set");
  return baseVocabSetsData;
};
export const selectExistingIncompleteBaseVocabSets = (state: RootState) =>
  selectExistingBaseVocabSetsData(state).incompleteSets;
export const selectExistingTotalIncompleteSetCount = (state: RootState) =>
  selectExistingBaseVocabSetsData(state).totalIncompleteSetCount;

/**
 * Undefined means no pair or no progress entry, while 0 is a real count; don't test it for
 * truthiness.
 */
export const selectKnownWordsCount = (state: RootState): number | undefined => {
  const code = selectUserLanguagePairCode(state);
  return code && state.languageProgress[code]?.knownWordsCount;
};
