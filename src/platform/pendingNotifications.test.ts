/*
 * Checks `getNextTime` for daily and single notifications; times without a zone are read as local
 * ones.
 */
import { getNextTime } from './pendingNotifications';

const at = (text: string) => new Date(text).getTime();
const notify = (time: string, repeat?: 'day') => ({
  id: '0',
  title: '',
  message: '',
  userData: {},
  time: at(time),
  repeat,
});

test('a daily one keeps its time by the clock and never comes early', () => {
  const daily = notify('2024-03-01T10:00:00', 'day');
  expect(getNextTime(daily, at('2024-02-20T12:00:00'))).toBe(at('2024-03-01T10:00:00'));
  expect(getNextTime(daily, at('2024-04-15T09:59:00'))).toBe(at('2024-04-15T10:00:00'));
  // A time that is just reached counts as past: at 10:00 on 31 March the next is 1 April, across
  // the month's end.
  expect(getNextTime(daily, at('2024-03-31T10:00:00'))).toBe(at('2024-04-01T10:00:00'));
});

test('one that fires once is over after its time', () => {
  expect(getNextTime(notify('2024-03-01T10:00:00'), at('2024-03-01T10:00:00'))).toBeUndefined();
});
