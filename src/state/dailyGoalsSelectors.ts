/*
 * Reads the daily goals of the current language pair from the root state, sorts them and splits
 * them into open and finished tasks. Most selectors here go through one default, so before
 * anything is loaded they give no tasks and 0 percent.
 */
import { type DailyGoalsLanguageState, INITIAL_DAILY_GOALS_LANGUAGE_STATE } from './dailyGoals';
import {
  calculateDailyGoalsProgressPercentage,
  type DailyGoalTask,
  getSortedDailyGoals,
} from './dailyGoalsTasks';
import { selectExistingUserLanguageCode, selectUserLanguagePairCode } from './preferencesSelectors';
import type { RootState } from './rootReducer';

export const selectDailyGoalsForCurrentLanguageOrDefault = (
  state: RootState,
): DailyGoalsLanguageState => {
  const code = selectUserLanguagePairCode(state);
  // Without a pair, or without an entry for it, the shared constant itself is returned, so callers
  // must not change the result.
  return (code && state.dailyGoals[code]) ?? INITIAL_DAILY_GOALS_LANGUAGE_STATE;
};

/**
 * For callers that can't go on without an entry: it throws where the selector above falls back,
 * and keeps the stored order.
 */
export const selectExistingDailyGoals = (state: RootState): DailyGoalTask[] => {
  const entry = state.dailyGoals[selectExistingUserLanguageCode(state)];
  if (!entry) throw new Error('Daily goals not found');
  return entry.dailyGoalsTasks;
};

/**
 * Sorting copies the list, so each call returns a new array even when the state hasn't changed.
 */
export const selectCurrentTasks = (state: RootState): DailyGoalTask[] =>
  getSortedDailyGoals(selectDailyGoalsForCurrentLanguageOrDefault(state).dailyGoalsTasks);

const selectOpenTasks = (state: RootState) =>
  selectCurrentTasks(state).filter(({ isCompleted }) => !isCompleted);

export const selectTodaysGuidedLearningTask = (state: RootState): DailyGoalTask | undefined =>
  selectOpenTasks(state)[0];
export const selectUpNextTasks = (state: RootState): DailyGoalTask[] =>
  selectOpenTasks(state).slice(1);
export const selectCompletedTasks = (state: RootState): DailyGoalTask[] =>
  selectCurrentTasks(state).filter(({ isCompleted }) => isCompleted);

/**
 * Uses the stored sums and not the tasks, so whoever stores changed tasks has to store matching
 * progress with them.
 */
export const selectCurrentDailyTaskProgress = (state: RootState): number =>
  calculateDailyGoalsProgressPercentage(
    selectDailyGoalsForCurrentLanguageOrDefault(state).progress,
  );
export const selectCurrentRandomNumberForDailyGoals = (state: RootState): number =>
  selectDailyGoalsForCurrentLanguageOrDefault(state).randomNumberOnCreation ?? 0;

export const selectShouldBlockOverDailyGoalsLoading = (state: RootState) =>
  state.dailyGoals.isLoadingAndBlocking;
export const selectIsDailyGoalsLoading = (state: RootState) => state.dailyGoals.isLoading;
