/*
 * Sets the clock and the default zone of luxon to chosen moments, then checks when a study day
 * begins, when its goals run out and how many study days lie between two dates. The moments are
 * written with their offsets, so nights with a clock change and flights between zones can be told
 * apart. setClock relies on the fake timers that are installed before each test.
 */
import { Settings } from 'luxon';
import {
  areDailyGoalsExpired,
  countStudyDays,
  getTodayDailyStreakStartTime,
  isNewerDate,
  isWithinOneDay,
} from './studyDay';

/**
 * The zone matters as much as the moment: three o'clock in Berlin on 2 May 2024 is 01:00 in UTC.
 */
const setClock = (zone: string, time: string) => {
  Settings.defaultZone = zone;
  jest.setSystemTime(new Date(time));
};

beforeEach(() => jest.useFakeTimers());
// The default zone is global to luxon, so one left over would decide the results of the next test.
afterEach(() => {
  jest.useRealTimers();
  Settings.defaultZone = 'system';
});

const BERLIN = 'Europe/Berlin';

test.each([
  ['at night', BERLIN, '2024-05-02T02:59:00+02:00', '2024-05-01T03:00:00.000+02:00'],
  ['at three sharp', BERLIN, '2024-05-02T03:00:00+02:00', '2024-05-01T03:00:00.000+02:00'],
  ['after three', BERLIN, '2024-05-02T03:00:01+02:00', '2024-05-02T03:00:00.000+02:00'],
  ['after the clock went on', BERLIN, '2024-03-31T08:00:00+02:00', '2024-03-31T03:00:00.000+02:00'],
  ['after it went back', BERLIN, '2024-10-27T02:30:00+01:00', '2024-10-26T03:00:00.000+02:00'],
])('a study day %s began at three o’clock', (_when, zone, now, start) => {
  setClock(zone, now);
  expect(getTodayDailyStreakStartTime()).toBe(start);
});

test.each([
  ['a usual night', BERLIN, '2024-05-01T03:00:00.000+02:00', '2024-05-02T03:00:00+02:00'],
  ['the clock goes back', BERLIN, '2024-10-26T03:00:00.000+02:00', '2024-10-27T03:00:00+01:00'],
  ['the clock goes on', BERLIN, '2024-03-30T03:00:00.000+01:00', '2024-03-31T03:00:00+02:00'],
  // Not before 24 hours have passed, so the day of a learner who flies east isn't cut short.
  [
    'a flight east',
    'Europe/Helsinki',
    '2024-05-01T03:00:00.000+01:00',
    '2024-05-02T05:00:00+03:00',
  ],
  [
    'a flight west',
    'America/New_York',
    '2024-05-01T03:00:00.000+02:00',
    '2024-05-02T03:00:00-04:00',
  ],
])('the goals expire in time: %s', (_night, zone, date, end) => {
  setClock(zone, end);
  expect(areDailyGoalsExpired({ date })).toBe(true);
  // The fake clock stands still, so Date.now() is still `end`, and one second less must leave the
  // goals valid.
  jest.setSystemTime(Date.now() - 1000);
  expect(areDailyGoalsExpired({ date })).toBe(false);
});

test('neighbouring study days are within one day, also when the clock changes between them', () => {
  setClock(BERLIN, '2024-11-01T12:00:00+01:00');
  const days = [
    '2024-10-25T03:00:00.000+02:00',
    '2024-10-26T03:00:00.000+02:00',
    '2024-10-27T03:00:00.000+01:00',
  ] as const;
  // 25 hours lie between these two, yet counted in Berlin they are exactly 1 day.
  expect(isWithinOneDay(days[2], days[1])).toBe(true);
  expect(isWithinOneDay(days[0], days[1])).toBe(true);
  expect(isWithinOneDay(days[2], days[0])).toBe(false);
  expect(isWithinOneDay(days[2], '')).toBe(false);
});

test.each([
  ['Los Angeles to Tokyo', '2024-05-01T03:00:00.000-07:00', '2024-05-02T03:00:00.000+09:00'],
  ['Tokyo to Los Angeles', '2024-05-01T03:00:00.000+09:00', '2024-05-02T03:00:00.000-07:00'],
])('the next date is the next study day, also after a flight from %s', (_way, first, last) => {
  // The first pair is 8 hours apart and the second 40, but the dates in the texts differ by 1 in
  // both.
  expect(countStudyDays(first, last)).toBe(1);
});

test('a flight that skips a date skips no study day', () => {
  // The dates differ by 2 but the moments by only 32 hours, which is within one day, so 2 is
  // halved to 1.
  const [losAngeles, tokyo] = ['2024-05-01T03:00:00.000-07:00', '2024-05-03T03:00:00.000+09:00'];
  expect(countStudyDays(losAngeles, tokyo)).toBe(1);
});

test('a date that began in Berlin and in New York is one study day', () => {
  // New York's three o'clock comes six hours after Berlin's, yet the same date gives a difference
  // of 0.
  const [berlin, newYork] = ['2024-05-01T03:00:00.000+02:00', '2024-05-01T03:00:00.000-04:00'];
  expect(isNewerDate(newYork, berlin)).toBe(false);
});
