import { analytics } from '#/services/analytics';
import type { DailyGoalsLanguageState } from '#/state/dailyGoals';
import { selectDailyGoalsForCurrentLanguageOrDefault } from '#/state/dailyGoalsSelectors';
import { formatPronunciationLevel, formatUserLevel } from '#/state/preferenceRecords';
import {
  selectUserLanguagePairCode,
  selectUserLanguagePreferences,
} from '#/state/preferencesSelectors';
import type { RootState } from '#/state/rootReducer';
import type { Dispatch } from '#/state/storeTypes';
import { type UserLanguageProgress, userProgressActions } from '#/state/userProgress';
import { selectUserProgressForCurrentLanguage } from '#/state/userProgressSelectors';
import { countStudyDays, isDayMissedSince } from '../goals/studyDay';

/**
 * Whether a study day has passed without a streak day. The server may tell of a streak day that is
 * newer than the goals on this phone: then nothing was missed. Nor was it when only the goals are of a
 * later day, from a time zone that the learner has left or a clock that was ahead.
 */
export const isStreakInterrupted = (
  {
    currentStreak,
    dailyStreakDate,
  }: Pick<UserLanguageProgress, 'currentStreak' | 'dailyStreakDate'>,
  { date }: DailyGoalsLanguageState,
): boolean =>
  currentStreak > 0 &&
  Boolean(dailyStreakDate) &&
  countStudyDays(dailyStreakDate, date) > 1 &&
  isDayMissedSince(dailyStreakDate);

export const trackStreakBreak = (state: RootState, currentStreak: number): void => {
  const language = selectUserLanguagePairCode(state);
  const preferences = selectUserLanguagePreferences(state);
  if (!language || !preferences) return;
  analytics.track('Streak Break', {
    currentStreak,
    language,
    userLevel: formatUserLevel(preferences.userLevel),
    userLevelPronunciation: formatPronunciationLevel(preferences.userLevelPronunciation),
  });
};

/**
 * Ends the streak when a study day has passed without a streak day, on this device or another. The
 * stored days decide, not the clock: a new day counts once its goals are there.
 */
export const checkDailyStreakExpiry = (dispatch: Dispatch, state: RootState): void => {
  const langPairCode = selectUserLanguagePairCode(state);
  const userProgress = selectUserProgressForCurrentLanguage(state);
  if (!langPairCode || !userProgress?.isMatchedWithServer) return;
  const goals = selectDailyGoalsForCurrentLanguageOrDefault(state);
  if (!isStreakInterrupted(userProgress, goals)) return;
  trackStreakBreak(state, userProgress.currentStreak);
  dispatch(userProgressActions.dailyStreakReset({ langPairCode }));
  dispatch(userProgressActions.save());
  dispatch(userProgressActions.dailyStreakBroken({ langPairCode, userProgress }));
};
