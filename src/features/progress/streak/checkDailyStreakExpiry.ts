import { analytics } from '#/services/analytics';
import { EPOCH_DATE } from '#/state/dailyGoals';
import { selectDailyGoalsForCurrentLanguageOrDefault } from '#/state/dailyGoalsSelectors';
import { formatPronunciationLevel, formatUserLevel } from '#/state/preferenceRecords';
import {
  selectUserLanguagePairCode,
  selectUserLanguagePreferences,
} from '#/state/preferencesSelectors';
import type { RootState } from '#/state/rootReducer';
import type { Dispatch } from '#/state/storeTypes';
import { userProgressActions } from '#/state/userProgress';
import { selectUserProgressForCurrentLanguage } from '#/state/userProgressSelectors';
import { isWithinOneDay } from '../goals/studyDay';

/**
 * Ends the streak when a study day has passed without a streak day. The stored days decide, not the
 * clock: a new day counts once its goals are there.
 */
export const checkDailyStreakExpiry = (dispatch: Dispatch, state: RootState): void => {
  const langPairCode = selectUserLanguagePairCode(state);
  const userProgress = selectUserProgressForCurrentLanguage(state);
  if (!langPairCode || !userProgress) return;
  const { date } = selectDailyGoalsForCurrentLanguageOrDefault(state);
  const { currentStreak, dailyStreakDate } = userProgress;
  if (currentStreak <= 0 || !dailyStreakDate || date === EPOCH_DATE) return;
  if (isWithinOneDay(date, dailyStreakDate)) return;

  const preferences = selectUserLanguagePreferences(state);
  if (preferences) {
    analytics.track('Streak Break', {
      currentStreak,
      language: langPairCode,
      userLevel: formatUserLevel(preferences.userLevel),
      userLevelPronunciation: formatPronunciationLevel(preferences.userLevelPronunciation),
    });
  }
  dispatch(userProgressActions.dailyStreakReset({ langPairCode }));
  dispatch(userProgressActions.save());
  dispatch(userProgressActions.dailyStreakBroken({ langPairCode, userProgress }));
};
