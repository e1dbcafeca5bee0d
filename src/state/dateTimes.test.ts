/*
 * Pins down the edges of the date helpers: strict formats, moments exactly on a limit and clock
 * changes. Tests that depend on the present freeze it with fake timers, which are taken off after
 * each test.
 */
import {
  dateExceedsDayWindow,
  getNextMoment,
  isCurrentMomentWithinTheseTimestamps,
  isValidDayTime,
} from './dateTimes';

afterEach(() => jest.useRealTimers());

test.each([
  ['07:30', true],
  ['23:59', true],
  ['7:30', false],
  ['24:00', false],
  ['12:60', false],
  ['07:30 ', false],
])('isValidDayTime %j: %s', (text, expected) => {
  expect(isValidDayTime(text)).toBe(expected);
});

// Timestamps without an offset are read as local time, so the rows hold in whatever zone the tests
// run.
test.each([
  ['2024-05-01T06:59:30', '2024-05-01T07:00'],
  ['2024-05-01T07:00:00', '2024-05-01T07:00'],
  ['2024-05-01T07:00:30', '2024-05-02T07:00'],
])('at %s the next 07:00 is %s', (now, expected) => {
  jest.useFakeTimers({ now: new Date(now) });
  expect(getNextMoment('07:00', 1, 'day').toFormat("yyyy-MM-dd'T'HH:mm")).toBe(expected);
});

// The window ends at 08:00 UTC. 03:30-04:00 is 07:30 UTC, too early; 02:00-08:00 is 10:00 UTC, but
// 03:00 hasn't come on that clock.
test.each([
  ['after 24 hours', '2024-03-11T03:00:00-05:00', true],
  ['before 24 hours, by a clock put forward', '2024-03-11T03:30:00-04:00', false],
  ['after 24 hours, by a clock put forward', '2024-03-11T04:00:00-04:00', true],
  ['after 24 hours, but before 03:00 further west', '2024-03-11T02:00:00-08:00', false],
])('a study day is over %s', (_name, currentTimestamp, expected) => {
  const windowStart = '2024-03-10T03:00:00-05:00';
  expect(dateExceedsDayWindow({ currentTimestamp, windowStart })).toBe(expected);
});

test('a span of time holds both of its ends', () => {
  jest.useFakeTimers({ now: new Date('2024-05-01T12:00:00Z') });
  const isWithin = isCurrentMomentWithinTheseTimestamps;
  expect(isWithin('2024-05-01T12:00:00Z', '2024-05-01T12:00:00Z')).toBe(true);
  expect(isWithin('2024-05-01T12:00:01Z', '2024-05-02T12:00:00Z')).toBe(false);
  expect(() => isWithin('yesterday', '2024-05-02')).toThrow('Invalid timestamp');
});
