import { DateTime } from 'luxon';

/** ISO 8601 with the offset in digits: the services don't read a "Z" as local time. */
export const toISOWithOffset = (dateTime: DateTime<true>) =>
  dateTime.toISO().replace(/Z$/, '+00:00');

export const isoDateStringToIsoDateOnlyString = (text: string): string => {
  const dateTime = DateTime.fromISO(text);
  if (!dateTime.isValid) throw new Error('Invalid datetime');
  return dateTime.toISODate();
};

export const isoDateStringToDbDate = isoDateStringToIsoDateOnlyString;
