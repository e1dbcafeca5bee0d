/*
 * Turns the completion flags into one translated sentence. The daily streak task wins over
 * today's, which wins over a bonus; with no flag set, undefined lets callers use their own text.
 */
import { t } from '#/texts/i18n';
import type { DailyTaskEvents } from '../goals/dailyTaskEvents';

/** Names the most important task that was completed. */
export const getTaskCompletedSubheading = ({
  bonusTaskCompleted,
  dailyStreakTaskCompleted,
  todayTaskCompleted,
}: DailyTaskEvents): string | undefined => {
  if (dailyStreakTaskCompleted) return t('TASK_COMPLETED', { task: t('DAILY_STREAK_TASK') });
  if (todayTaskCompleted) return t('TASK_COMPLETED', { task: t('TODAY_TASK') });
  if (bonusTaskCompleted) return t('TASK_COMPLETED', { task: t('BONUS_TASK') });
  return undefined;
};
