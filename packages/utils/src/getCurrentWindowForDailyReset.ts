/*
 * Finds the window from 03:00 to 03:00, in the device's zone, around an instant. At 02:00 it began
 * yesterday, at 04:00 today. Its ends are one calendar day apart, not 24 hours, so they stay at
 * 03:00 when the clocks change.
 */
import type { StudyDayWindow } from '@tavrel/models';
import { isIsoDateString } from '@tavrel/models/isoDates';
import { DateTime } from 'luxon';
import { toISOWithOffset } from './dates';

const STUDY_DAY_START = { hour: 3, minute: 0, second: 0, millisecond: 0 };

/** The study day that holds an instant. 03:00 sharp still belongs to the day that ends then. */
export const getCurrentWindowForDailyReset = (isoDate: string): StudyDayWindow => {
  // Has to come first, because the cast below takes the parsed time as valid without checking.
  if (!isIsoDateString(isoDate, true)) throw new Error(`${isoDate} is not a valid ISO date string`);
  const time = DateTime.fromISO(isoDate) as DateTime<true>;
  const anchor = time.set(STUDY_DAY_START);
  const isBeforeDailyWindowStart = time <= anchor;
  const from = isBeforeDailyWindowStart ? anchor.minus({ days: 1 }) : anchor;
  const to = isBeforeDailyWindowStart ? anchor : anchor.plus({ days: 1 });
  return { from: toISOWithOffset(from), isBeforeDailyWindowStart, to: toISOWithOffset(to) };
};
