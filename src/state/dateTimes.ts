import { toISOWithOffset } from '@tavrel/utils/dates';
import { DateTime, type DurationUnit, Settings } from 'luxon';

// Else the library builds a formatter at the start, only to ask it for the browser's language.
Settings.defaultLocale = 'en-US';

/** The present time as the services want it: local, with milliseconds and offset. */
export const currentDateTime = (): string => toISOWithOffset(DateTime.local() as DateTime<true>);

/** A day time is "HH:mm" on the 24-hour clock. */
export const isValidDayTime = (text: string): boolean => /^([01]\d|2[0-3]):[0-5]\d$/.test(text);

export const getCurrentDayTime = (): string => DateTime.local().toFormat('HH:mm');

/** The next time, now included, in a series that starts today at a day time. */
export const getNextMoment = (dayTime: string, amount: number, unit: DurationUnit): DateTime => {
  if (!isValidDayTime(dayTime)) throw new Error("Invalid 'dayTime' provided");
  const [hour, minute] = dayTime.split(':').map(Number);
  const now = DateTime.local();
  const first = now.set({ hour, minute, second: 0, millisecond: 0 });
  let next = first;
  for (let steps = 1; next < now; steps += 1) next = first.plus({ [unit]: amount * steps });
  return next;
};

/**
 * Whether a day that began at `windowStart` is over. It may be an hour shorter or longer where summer
 * time begins or ends. In another time zone it lasts until the same time of day has come there too.
 */
export const dateExceedsDayWindow = ({
  windowStart,
  currentTimestamp,
}: {
  windowStart: string;
  currentTimestamp: string;
}): boolean => {
  const start = DateTime.fromISO(windowStart, { setZone: true });
  const hasBegunHere = start.toLocal().offset === start.offset;
  const end = (hasBegunHere ? start.toLocal() : start).plus({ days: 1 });
  const current = DateTime.fromISO(currentTimestamp, { setZone: true });
  return current >= end && current >= end.setZone(current.zone, { keepLocalTime: true });
};

export const isCurrentMomentWithinTheseTimestamps = (start: string, end: string): boolean => {
  const [from, to] = [DateTime.fromISO(start), DateTime.fromISO(end)];
  if (!from.isValid || !to.isValid) throw new Error('Invalid timestamp');
  const now = DateTime.local();
  return from <= now && now <= to;
};

/** For chains of promises: hands a value on after a pause. */
export const wait =
  <Value>(value: Value, milliseconds = 1000) =>
  (): Promise<Value> =>
    new Promise((resolve) => setTimeout(resolve, milliseconds, value));
