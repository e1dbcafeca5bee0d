/*
 * Reports newly completed daily goals and a new highest streak to analytics. It compares the goals
 * before and after an activity, sends one event for each task that has just become complete, then
 * handles the high streak separately. The user and language come from the earlier state, the
 * streak numbers from the updated progress.
 */
import { analytics } from '#/services/analytics';
import { getLevelsOfPairForAnalyticsEvent } from '#/services/analyticsProperties';
import { selectExistingUserId } from '#/state/accountSelectors';
import type { DailyGoalsLanguageState } from '#/state/dailyGoals';
import {
  selectExistingUserLanguageCode,
  selectUserLanguagePairCode,
} from '#/state/preferencesSelectors';
import type { RootState } from '#/state/rootReducer';
import type { UserLanguageProgress } from '#/state/userProgress';
import type { StreakEvents } from '../goals/streakEvents';

type Input = {
  oldDailyGoals: DailyGoalsLanguageState;
  /** As it was before the activity counted. */
  state: RootState;
  /**
   * Its streak numbers are therefore old, which is why the new ones are passed separately as
   * updatedStreakInfo.
   */
  streakEvents: StreakEvents;
  updatedDailyGoals: DailyGoalsLanguageState;
  updatedStreakInfo: UserLanguageProgress;
};

const trackCompletedDailyGoals = ({
  oldDailyGoals,
  state,
  updatedDailyGoals,
  updatedStreakInfo,
}: Input) => {
  // Old and new tasks are matched by position, so both lists must keep the same order. A task
  // complete in both is skipped; one without an old counterpart counts as newly completed.
  const completed = updatedDailyGoals.dailyGoalsTasks.filter(
    ({ isCompleted }, index) => isCompleted && !oldDailyGoals.dailyGoalsTasks[index]?.isCompleted,
  );
  const language = selectUserLanguagePairCode(state);
  // Ends only the reporting of goals; the caller still goes on to the high streak.
  if (!language) {
    console.error('Could not find a language for the current user');
    return;
  }
  const levels = getLevelsOfPairForAnalyticsEvent(language);
  for (const { bonus, isDailyStreakTask, type } of completed) {
    // The streak flag is tested first, so a task that carries it is never reported as bonus or
    // today.
    if (isDailyStreakTask) {
      analytics.identify(selectExistingUserId(state), {
        'best current streak': updatedStreakInfo.currentStreak,
      });
      analytics.track('Daily Streak Task Achieved', {
        'daily streak task name': type,
        language,
        ...levels,
      });
    } else {
      analytics.track('Daily Task Achieved', {
        language,
        name: type,
        type: bonus ? 'bonus' : 'today',
        ...levels,
      });
    }
  }
};

export const trackProgressAnalyticsEventsIfNeeded = (input: Input): void => {
  trackCompletedDailyGoals(input);
  const { state, streakEvents, updatedStreakInfo } = input;
  if (!streakEvents.newMaxStreakAchieved) return;
  const { maxStreak } = updatedStreakInfo;
  analytics.identify(selectExistingUserId(state), { 'best high streak': maxStreak });
  analytics.track('High Streak Set', {
    'daily streak': maxStreak,
    language: selectExistingUserLanguageCode(state),
  });
};
