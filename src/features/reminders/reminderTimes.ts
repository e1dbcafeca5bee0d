import { UserPreferencesDefaults } from '@tavrel/models/userPreferences';
import { DateTime } from 'luxon';

/** The half hours of a day, as "HH:mm". */
export const HALF_HOUR_TIME_SLOTS: readonly string[] = Array.from({ length: 48 }, (_, slot) => {
  const hour = String(Math.floor(slot / 2)).padStart(2, '0');
  return `${hour}:${slot % 2 === 0 ? '00' : '30'}`;
});

export const isValidTime = (time: string): boolean => HALF_HOUR_TIME_SLOTS.includes(time);

/** What a wheel shows for a stored time: another app may have stored one between the half hours. */
export const toTimeOnWheel = (time: string): string =>
  isValidTime(time) ? time : UserPreferencesDefaults.localPushNotificationsTime;

/** "13:30" becomes "1:30 pm", wherever the phone is. */
export const from24To12HourTimeString = (time: string): string => {
  const moment = DateTime.fromISO(`2000-01-01T${time}Z`, { zone: 'utc', locale: 'en-US' });
  if (!moment.isValid) throw new Error('Invalid time');
  return moment.toFormat('h:mm a').toLowerCase();
};
