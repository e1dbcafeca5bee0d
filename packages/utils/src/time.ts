import { DateTime } from 'luxon';

/** Runs an operation and says how many milliseconds it took. */
export const time = async <Result>(operation: () => Promise<Result>) => {
  const start = Date.now();
  const result = await operation();
  return { ms: Date.now() - start, result };
};

/** Weeks start on Monday here and below. */
export const getNextWednesday = () => {
  const now = DateTime.utc();
  return now.set({ weekday: 3 }).plus({ weeks: now.weekday < 3 ? 0 : 1 });
};

export const getStartingMondayOfThisWeek = (): string => DateTime.utc().startOf('week').toISODate();

export const getNextMonday = () => {
  const now = DateTime.utc();
  const monday = now.startOf('week');
  return monday < now ? monday.plus({ weeks: 1 }) : monday;
};

/** Tomorrow at this time, moved on to the next quarter of an hour. */
export const getIn24HoursSchedulableTime = () => {
  const minute = DateTime.utc().startOf('minute');
  return minute.plus({ days: 1, minutes: (60 - minute.minute) % 15 });
};

export const secondsToDate = (seconds: number) => new Date(seconds * 1000);

export const formatISODateShort = (isoDate: string) => DateTime.fromISO(isoDate).toFormat('LLL d');

export type FuzzyDate = DateTime | Date | string;

export const fuzzyDateToDateTime = (date: FuzzyDate): DateTime => {
  if (typeof date === 'string') return DateTime.fromISO(date, { setZone: true });
  return date instanceof Date ? DateTime.fromJSDate(date) : date;
};

export const areFuzzyDatesEqual = (a: FuzzyDate, b: FuzzyDate) =>
  fuzzyDateToDateTime(a).toMillis() === fuzzyDateToDateTime(b).toMillis();
