import { isHomeWithDailyGoals } from '@tavrel/models/lessons';
import { selectCurrentTasks } from '#/state/dailyGoalsSelectors';
import {
  selectUserLanguagePairCode,
  selectUserLanguagePreferences,
} from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { t } from '#/texts/i18n';
import { getDailyGoalTaskTitle } from '../goals/getDailyGoalTaskTitle';

/** What keeps a streak alive. Who doesn't see the day's goals on Home reads here which one does. */
export const getStreakExplanation = () => {
  const state = store.getState();
  const pair = selectUserLanguagePairCode(state);
  const streakTask = selectCurrentTasks(state).find(({ isDailyStreakTask }) => isDailyStreakTask);
  const isGoalOnHome =
    !pair || isHomeWithDailyGoals(pair, selectUserLanguagePreferences(state) ?? {});
  return isGoalOnHome || !streakTask
    ? t('CEFR_INFO_TEXT_HIGH_STREAKS')
    : t('STREAK_INFO_TEXT_WITH_LESSONS', { goal: getDailyGoalTaskTitle(streakTask) });
};
