/*
 * Decides whether an action makes the day a streak day and what that does to the progress of the
 * language. One of the two process functions gives the task events, the streak events and the
 * updated day, from which computeLanguageProgress makes the new progress. Both steps build on the
 * progress from before the action. A streak broken by a missed day is not set back here: the
 * current streak is taken as it is passed in.
 */
import type { Action } from '#/state/createDynamicReducer';
import type { DailyGoalsLanguageState } from '#/state/dailyGoals';
import type { UserLanguageProgress } from '#/state/userProgress';
import { type DailyTaskEvents, getUpdatedDailyGoalsAndEvents } from './dailyTaskEvents';
import { isImpossibleDay, isNewerDate } from './studyDay';

export type StreakEvents = {
  /** The day has just become a streak day. */
  dailyStreakAchieved?: boolean;
  /** The streak is now the longest ever. */
  newMaxStreakAchieved?: boolean;
};

export type TaskCompletion = {
  dailyTaskEvents: DailyTaskEvents;
  streakEvents: StreakEvents;
  updatedDailyGoals: DailyGoalsLanguageState;
};

type Before = {
  currentStreakInfo: UserLanguageProgress;
  dailyGoals: DailyGoalsLanguageState;
};

/**
 * A second completion on the same day finds equal dates and achieves nothing more. A stored date
 * that isImpossibleDay accepts doesn't stand in the way, whichever of the two is newer.
 */
const hasAchievedDailyStreak = (
  { dailyStreakTaskCompleted }: DailyTaskEvents,
  { date }: DailyGoalsLanguageState,
  { dailyStreakDate }: UserLanguageProgress,
): boolean =>
  Boolean(dailyStreakTaskCompleted) &&
  (isNewerDate(date, dailyStreakDate) || isImpossibleDay(dailyStreakDate));

/**
 * Compares the streak as it will be after this day. With 4 and a longest of 9, 5 is not enough,
 * and reaching 9 only equals the record. From 9 the next day gives 10, which is a new one.
 */
export const hasAchievedNewMaxStreak = (
  dailyStreakAchieved: boolean,
  { currentStreak, maxStreak }: UserLanguageProgress,
): boolean => dailyStreakAchieved && currentStreak + 1 > maxStreak;

const identifyStreakAchievementEvents = (
  dailyTaskEvents: DailyTaskEvents,
  updatedDailyGoals: DailyGoalsLanguageState,
  currentStreakInfo: UserLanguageProgress,
): StreakEvents => {
  const dailyStreakAchieved = hasAchievedDailyStreak(
    dailyTaskEvents,
    updatedDailyGoals,
    currentStreakInfo,
  );
  return {
    dailyStreakAchieved,
    newMaxStreakAchieved: hasAchievedNewMaxStreak(dailyStreakAchieved, currentStreakInfo),
  };
};

export const processTaskCompletionLogic = ({
  action,
  currentStreakInfo,
  dailyGoals,
}: Before & { action: Action }): TaskCompletion => {
  const { dailyGoals: updatedDailyGoals, events } = getUpdatedDailyGoalsAndEvents({
    action,
    dailyGoals,
  });
  return {
    dailyTaskEvents: events,
    streakEvents: identifyStreakAchievementEvents(events, updatedDailyGoals, currentStreakInfo),
    updatedDailyGoals,
  };
};

/** A finished lesson makes the day a streak day, though no task asks for it. */
export const processLessonCompletedTaskLogic = ({
  currentStreakInfo,
  dailyGoals,
}: Before): TaskCompletion => {
  // The event is set by hand and the counting of tasks is skipped, so amounts and progress stay
  // the same. The date still decides whether the streak grows.
  const dailyTaskEvents = { dailyStreakTaskCompleted: true };
  return {
    dailyTaskEvents,
    streakEvents: identifyStreakAchievementEvents(dailyTaskEvents, dailyGoals, currentStreakInfo),
    updatedDailyGoals: { ...dailyGoals },
  };
};

/**
 * Without a streak day the progress is copied unchanged. Otherwise a streak of 4 becomes 5 and
 * takes over the date of the day's goals, which keeps a later completion on that day from counting
 * again. When streak and record both stand at 9, both become 10.
 */
export const computeLanguageProgress = (
  { dailyStreakAchieved, newMaxStreakAchieved }: StreakEvents,
  currentStreakInfo: UserLanguageProgress,
  updatedDailyGoals: DailyGoalsLanguageState,
): UserLanguageProgress => ({
  ...currentStreakInfo,
  ...(dailyStreakAchieved && {
    currentStreak: currentStreakInfo.currentStreak + 1,
    dailyStreakDate: updatedDailyGoals.date,
  }),
  ...(newMaxStreakAchieved && { maxStreak: currentStreakInfo.maxStreak + 1 }),
});
