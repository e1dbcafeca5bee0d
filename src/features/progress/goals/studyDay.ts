import { toISOWithOffset } from '@tavrel/utils/dates';
import { getCurrentWindowForDailyReset } from '@tavrel/utils/getCurrentWindowForDailyReset';
import { DateTime } from 'luxon';
import type { DailyGoalsLanguageState } from '#/state/dailyGoals';
import { currentDateTime, dateExceedsDayWindow } from '#/state/dateTimes';
import type { UserLanguageProgress } from '#/state/userProgress';

export const getTodayDailyStreakStartTime = (): string =>
  getCurrentWindowForDailyReset(DateTime.utc().toISO()).from;

/** Devices of one learner differ by this much at most, unless one of their clocks is wrong. */
const CLOCK_TOLERANCE = { hours: 1 };

/** Whether a study day was written down while the clock was ahead. */
export const isYetToCome = (date = ''): boolean =>
  DateTime.fromISO(date) > DateTime.now().plus(CLOCK_TOLERANCE);

export const areDailyGoalsExpired = ({ date }: Pick<DailyGoalsLanguageState, 'date'>): boolean =>
  isYetToCome(date) ||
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
export const countStudyDays = (first: string | undefined, last: string): number => {
  if (!first) return Number.POSITIVE_INFINITY;
  const dates = toCalendarDay(last).diff(toCalendarDay(first)).as('days');
  // A flight east may skip a date, but no day.
  return Math.abs(dates) === 2 && isWithinOneDay(first, last) ? dates / 2 : dates;
};

/** Whether nobody can have gone on since this day but on a phone whose clock is wrong. */
export const isDayMissedSince = (date: string): boolean =>
  countStudyDays(date, getTodayDailyStreakStartTime()) > 1;

/** By the calendar: a date that began here and in another time zone is one study day. */
export const isNewerDate = (first?: string, second?: string): boolean =>
  Boolean(first) && countStudyDays(second, first!) > 0;

/**
 * Whether the clock must have been ahead when this was made a streak day. The next day may well have
 * been reached, with a clock that is a day behind by now: it stays, and holds the streak.
 */
export const isImpossibleDay = (date = ''): boolean =>
  isYetToCome(date) && countStudyDays(getTodayDailyStreakStartTime(), date) > 1;

type Dated = Partial<Pick<UserLanguageProgress, 'dailyStreakDate'>>;

/**
 * Nobody can tell any more on which day the clock was ahead. Yesterday is the latest that leaves
 * today to be reached.
 */
export const withPossibleDay = <Progress extends Dated>(progress: Progress): Progress =>
  isImpossibleDay(progress.dailyStreakDate)
    ? {
        ...progress,
        dailyStreakDate: toISOWithOffset(
          DateTime.fromISO(getTodayDailyStreakStartTime()).minus({ days: 1 }) as DateTime<true>,
        ),
      }
    : progress;

export const isNewerState = (first: Dated, second: Dated): boolean =>
  isNewerDate(first.dailyStreakDate, second.dailyStreakDate);
