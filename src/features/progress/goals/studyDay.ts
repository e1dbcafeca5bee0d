import { getCurrentWindowForDailyReset } from '@tavrel/utils/getCurrentWindowForDailyReset';
import { DateTime } from 'luxon';
import type { DailyGoalsLanguageState } from '#/state/dailyGoals';
import { currentDateTime, dateExceedsDayWindow } from '#/state/dateTimes';
import type { UserLanguageProgress } from '#/state/userProgress';

export const getTodayDailyStreakStartTime = (): string =>
  getCurrentWindowForDailyReset(DateTime.utc().toISO()).from;

export const areDailyGoalsExpired = ({ date }: Pick<DailyGoalsLanguageState, 'date'>): boolean =>
  dateExceedsDayWindow({ windowStart: date, currentTimestamp: currentDateTime() });

/** Whole days are counted, so a night in which the clock changes is a night like any other. */
export const isWithinOneDay = (first?: string, second?: string): boolean => {
  if (!first || !second) return false;
  const { days } = DateTime.fromISO(first).diff(DateTime.fromISO(second), 'days');
  return Math.abs(Math.trunc(days)) <= 1;
};

/** The date that a text names, wherever the learner was then. */
const toCalendarDay = (text: string) => DateTime.fromISO(text.slice(0, 10), { zone: 'utc' });

/** How many study days `last` is later than `first`; without a first there is no end to them. */
export const countStudyDays = (first: string | undefined, last: string): number =>
  first ? toCalendarDay(last).diff(toCalendarDay(first)).as('days') : Number.POSITIVE_INFINITY;

export const isNewerDate = (first?: string, second?: string): boolean => {
  if (!first) return false;
  return !second || DateTime.fromISO(first) > DateTime.fromISO(second);
};

type Dated = Partial<Pick<UserLanguageProgress, 'dailyStreakDate'>>;

export const isNewerState = (first: Dated, second: Dated): boolean =>
  isNewerDate(first.dailyStreakDate, second.dailyStreakDate);
