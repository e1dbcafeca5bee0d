/*
 * Tests the calendar helpers: dates relative to now, time slots, event overlaps and recurrence
 * rules. Tests that depend on the current time pin luxon's clock, and expected times are compared
 * in UTC, so results don't hang on the machine's zone.
 */
import {
  formatISODateShort,
  getIn24HoursSchedulableTime,
  getIntersectionOfTimeSlots,
  getNextMonday,
  getNextWednesday,
  getStartingMondayOfThisWeek,
  isTimeInsideAnAvailableSlot,
  time,
} from '@tavrel/utils';
import { DateTime, Settings } from 'luxon';
import {
  brokenRRuleDateToDateTime,
  dateTimeToRRuleSetString,
  getOverlappingEventEndDateTime,
  getParsedRRuleSetAndTimezone,
  isValidCalendarEventDate,
  utcDateTimeToBrokenRRuleDate,
} from './calendarEvents';

/**
 * Text without an offset is read as UTC.
 */
const at = (text: string) => DateTime.fromISO(text, { zone: 'utc' });
const short = (dateTime?: DateTime) => dateTime?.toUTC().toFormat('yyyy-MM-dd HH:mm');

// Puts the real clock back, so a pinned time can't leak into the next test.
afterEach(() => {
  Settings.now = () => Date.now();
});

// 2024-01-01 is a Monday.
test.each([
  ['2024-01-01T00:00:00.000Z', getNextMonday, '2024-01-01 00:00'],
  ['2024-01-01T00:00:00.001Z', getNextMonday, '2024-01-08 00:00'],
  ['2024-01-02T15:00:00Z', getNextWednesday, '2024-01-03 15:00'],
  ['2024-01-03T15:00:00Z', getNextWednesday, '2024-01-10 15:00'],
  ['2024-01-07T15:00:00Z', () => at(getStartingMondayOfThisWeek()), '2024-01-01 00:00'],
  ['2024-01-01T10:07:30Z', getIn24HoursSchedulableTime, '2024-01-02 10:15'],
  ['2024-01-01T10:50:00Z', getIn24HoursSchedulableTime, '2024-01-02 11:00'],
  ['2024-01-01T10:00:45Z', getIn24HoursSchedulableTime, '2024-01-02 10:00'],
])('at %s %p gives %s', (now, getTime, expected) => {
  // Monday at exactly midnight is still the next Monday, while one millisecond later gives the
  // following week. Schedulable times are a day ahead on quarter hours: 10:07:30 moves up to
  // 10:15, but 10:00:45 stays at 10:00.
  Settings.now = () => Date.parse(now);
  expect(short(getTime())).toBe(expected);
});

test.each([
  ['09:00', 60, undefined],
  ['09:30', 60, ['10:00', 30]],
  ['11:30', 60, ['11:30', 30]],
  ['09:00', 240, ['10:00', 120]],
  ['10:30', 30, ['10:30', 30]],
  ['12:00', 30, undefined],
])('of a slot from %s for %d minutes, the window keeps %j', (start, duration, expected) => {
  // The window runs from 10:00 to 12:00. A slot from 09:00 for 240 minutes is cut at both ends to
  // 120, and one that merely touches an edge, such as 09:00 for 60 minutes, yields nothing.
  const slot = { coachIds: ['c'], duration, timezone: 'UTC', utcTime: `2024-01-05T${start}:00Z` };
  const [part] = getIntersectionOfTimeSlots({
    fromUTC: at('2024-01-05T10:00'),
    toUTC: at('2024-01-05T12:00'),
    timeSlots: [slot],
  });
  // Characters 11 to 16 of the ISO text are the hours and minutes.
  expect(part && [part.utcTime.slice(11, 16), part.duration]).toEqual(expected);
  if (part) expect(part.coachIds).toEqual(['c']);
});

test('a slot holds both its ends, and only available ones count', () => {
  // The time is read in the slot's zone: 11:00 in Berlin is 10:00 UTC in January, so the slot ends
  // at 10:30 UTC.
  const slot = { duration: 30, timezone: 'Europe/Berlin', utcTime: '2024-01-05T11:00' };
  const isInside = (text: string, type = 'available') =>
    isTimeInsideAnAvailableSlot({ dateTime: at(text), timeSlots: [{ ...slot, type }] });
  expect(isInside('2024-01-05T10:00')).toBe(true);
  expect(isInside('2024-01-05T10:30')).toBe(true);
  expect(isInside('2024-01-05T10:30:00.001')).toBe(false);
  expect(isInside('2024-01-05T10:00', 'unavailable')).toBe(false);
});

const weekly = 'RRULE:FREQ=WEEKLY;BYDAY=MO;BYHOUR=10;BYMINUTE=0;BYSECOND=0';
const inUTC = `DTSTART:20240101T100000Z\n${weekly}`;
/**
 * The same wall-clock hour in Berlin falls at 09:00 UTC in January.
 */
const inBerlin = `DTSTART;TZID=Europe/Berlin:20240101T100000\n${weekly}`;

test.each([
  ['session', inUTC, '10:15', '10:40'],
  ['session', inUTC, '10:40', undefined],
  ['session', inUTC, '09:31', '10:40'],
  ['session', inUTC, '09:30', undefined],
  ['session', inBerlin, '09:15', '09:40'],
  ['coach_availability', inUTC, '10:15', '11:30'],
  ['coach_availability', inUTC, '11:45', undefined],
] as const)('a %s of %s blocks a start at %s until %s', (type, rruleset, start, end) => {
  // A session from 10:00 lasts 30 minutes and with the margin of 10 blocks until 10:40. A proposal
  // at 09:31 runs into it by a minute, but one at 09:30 ends just as it begins and is free. For
  // availability until 12:00 the result is 11:30, the last start at which 30 minutes still fit.
  const proposal = {
    date: at(`2024-01-15T${start}`),
    duration: 30,
    event: { duration: type === 'session' ? 30 : 120, rruleset, type },
    margin: 10,
  };
  expect(short(getOverlappingEventEndDateTime(proposal))?.slice(11)).toBe(end);
  // The two entries cover the UTC and the Berlin occurrence, and show that both strings and Date
  // objects are accepted.
  const cancelledDates = ['2024-01-15T10:00:00Z', new Date('2024-01-15T09:00:00Z')];
  expect(getOverlappingEventEndDateTime({ ...proposal, cancelledDates })).toBeUndefined();
});

// The one-off flag wins over the course flag: with both set, the rule has a count of 1, not 2.
test.each([
  [false, false, /FREQ=WEEKLY/, ['2024-01-05 09:30', '2024-01-12 09:30', '2024-01-19 09:30']],
  [false, true, /COUNT=2/, ['2024-01-05 09:30', '2024-01-12 09:30']],
  [true, true, /COUNT=1/, ['2024-01-05 09:30']],
])('one-off %s, course %s', (isForOneOff, isBootcamp, rule, expected) => {
  const text = dateTimeToRRuleSetString({
    isBootcamp,
    isForOneOff,
    timezone: 'Europe/Berlin',
    utcDateTime: at('2024-01-05T09:30'),
  });
  // The start is written as Berlin wall time, so 09:30 UTC appears as 10:30.
  expect(text).toMatch(/^DTSTART;TZID=Europe\/Berlin:20240105T103000\nRRULE:/);
  expect(text).toMatch(rule);
  expect(/FREQ/.test(text)).toBe(!isForOneOff);
  const { rRuleSet, timezone } = getParsedRRuleSetAndTimezone(text);
  // The callback stops after three dates, since the plain weekly rule has no end of its own.
  const occurrences = rRuleSet.all((_, index) => index < 3);
  expect(occurrences.map((date) => short(brokenRRuleDateToDateTime({ date, timezone })))).toEqual(
    expected,
  );
  const isOccurrence = (date: string) =>
    isValidCalendarEventDate({ date: at(date), event: { rruleset: text } });
  // One minute off the start is no occurrence.
  expect([isOccurrence('2024-01-05T09:30'), isOccurrence('2024-01-05T09:31')]).toEqual([
    true,
    false,
  ]);
});

test('dates survive the way into the recurrence library and back', () => {
  const date = utcDateTimeToBrokenRRuleDate(at('2024-07-05T10:00'));
  // The converted date carries the machine's local hour in its UTC fields, so it must be turned
  // back before use as a real instant.
  expect(date.getUTCHours()).toBe(new Date('2024-07-05T10:00:00Z').getHours());
  expect(short(brokenRRuleDateToDateTime({ date, timezone: 'Asia/Tokyo' }))).toBe(
    '2024-07-05 10:00',
  );
});

test('small time helpers', async () => {
  expect(formatISODateShort('2024-01-05')).toBe('Jan 5');
  // The elapsed milliseconds vary between runs, so just their type is checked.
  expect(await time(async () => 'done')).toEqual({ ms: expect.any(Number), result: 'done' });
});
