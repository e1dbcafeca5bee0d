/*
 * Builds the language and level properties that trackers spread into their events, read from the
 * store at the moment of the call. Values that are not known become blank strings, so the keys are
 * present in every event.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { Level, PronunciationLevel } from '@tavrel/models/levels';
import { selectGetUserLevel, selectGetUserPronunciationLevel } from '#/state/learnSelectors';
import { formatPronunciationLevel, formatUserLevel } from '#/state/preferenceRecords';
import {
  selectUserLanguagePairCode,
  selectUserLevel,
  selectUserPronunciationLevel,
} from '#/state/preferencesSelectors';
import { store } from '#/state/store';

export const getLanguageForAnalyticsEvent = () => ({
  language: selectUserLanguagePairCode(store.getState()) ?? '',
});

export const getUserLevelAndPronunciationLevelForAnalyticsEvent = () => {
  const state = store.getState();
  // Without a language pair there are no levels to tell, and the fallbacks below would report
  // 'beginner' for pronunciation.
  if (!selectUserLanguagePairCode(state)) return { userLevel: '', userPronunciationLevel: '' };
  const level = selectUserLevel(state) ?? Level.Unknown;
  // An unknown level is left blank here; the variant for a given pair formats it like any other
  // level.
  return {
    userLevel: level === Level.Unknown ? '' : formatUserLevel(level),
    userPronunciationLevel: formatPronunciationLevel(
      selectUserPronunciationLevel(state) ?? PronunciationLevel.Beginner,
    ),
  };
};

/** The levels of any language pair of the learner. */
export const getLevelsOfPairForAnalyticsEvent = (code: LanguagePairCode) => {
  const state = store.getState();
  // Both selectors answer a function that takes the pair, hence the double call.
  return {
    userLevel: formatUserLevel(selectGetUserLevel(state)(code)),
    userPronunciationLevel: formatPronunciationLevel(selectGetUserPronunciationLevel(state)(code)),
  };
};

/** What most events of the app start with. */
export const getLanguageAndUserLevelAndUserPronunciationLevelForAnalyticsEvent = () => ({
  ...getLanguageForAnalyticsEvent(),
  ...getUserLevelAndPronunciationLevelForAnalyticsEvent(),
});
