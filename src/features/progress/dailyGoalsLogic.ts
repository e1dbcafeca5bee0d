/*
 * Collects the logics that load and refresh the day's goals, count finished tasks and clear
 * one-time tasks from other languages in one read-only list, so that they can be taken over
 * together.
 */
import type { Logic } from '#/state/logic';
import {
  fetchDailyGoalsLogic,
  handleHomeScreenLoadedLogic,
  handleUserPreferencesChangeLogic,
  refreshDailyGoalsLogic,
} from './goals/fetchDailyGoalsLogic';
import {
  deleteLocalPushNotificationTaskFromInactiveLanguages,
  onboardingCompletionLogic,
} from './goals/oneTimeTasksLogic';
import { taskCompletionLogic } from './goals/taskCompletionLogic';

export const dailyGoalsLogic: readonly Logic[] = [
  fetchDailyGoalsLogic,
  handleHomeScreenLoadedLogic,
  handleUserPreferencesChangeLogic,
  onboardingCompletionLogic,
  refreshDailyGoalsLogic,
  deleteLocalPushNotificationTaskFromInactiveLanguages,
  taskCompletionLogic,
];
