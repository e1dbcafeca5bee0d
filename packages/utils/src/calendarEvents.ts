/*
 * Answers from the recurrence rules of calendar events whether a proposed time collides with an
 * occurrence and whether a date is one of an event's days, and writes the rules of new sessions.
 * Both questions go through getOccurrences, which parses the rule set and wraps the library's
 * searches, so that the code around it compares real instants only. Writing goes the other way:
 * the start is moved to the session's zone first and its wall-clock time is put into the rule.
 */
import type { CalendarEvent } from '@tavrel/models';
import { DateTime } from 'luxon';
import { RRule, RRuleSet, rrulestr } from 'rrule';
import { areFuzzyDatesEqual, type FuzzyDate } from './time';

/**
 * In the order of Luxon's weekday numbers, 1 for Monday to 7 for Sunday, so that weekday - 1 is
 * the index.
 */
const WEEKDAYS = [RRule.MO, RRule.TU, RRule.WE, RRule.TH, RRule.FR, RRule.SA, RRule.SU];

/**
 * The recurrence library gives and takes dates whose UTC fields hold the device's wall-clock time.
 * These two turn them into real instants and back.
 */
export const brokenRRuleDateToDateTime = ({ date, timezone }: { date: Date; timezone: string }) =>
  DateTime.fromJSDate(date, { zone: 'utc' })
    .setZone('system', { keepLocalTime: true })
    .setZone(timezone);

/**
 * On a device at UTC+2, 15:00 UTC becomes a Date whose UTC fields read 17:00.
 */
export const utcDateTimeToBrokenRRuleDate = (dateTime: DateTime) =>
  dateTime.setZone('system').setZone('utc', { keepLocalTime: true }).toJSDate();

export const getParsedRRuleSetAndTimezone = (rruleset: string) => {
  const rRuleSet = rrulestr(rruleset, { forceset: true }) as RRuleSet;
  return { rRuleSet, timezone: rRuleSet.tzid() ?? 'UTC' };
};

/** The library leaves the dates of rule sets in UTC as they are, and breaks all others. */
const getOccurrences = (rruleset: string) => {
  const { rRuleSet, timezone } = getParsedRRuleSetAndTimezone(rruleset);
  const isUTC = timezone.toUpperCase() === 'UTC';
  const toLibrary = (dateTime: DateTime) =>
    isUTC ? dateTime.toJSDate() : utcDateTimeToBrokenRRuleDate(dateTime);
  const fromLibrary = (date: Date) =>
    isUTC
      ? DateTime.fromJSDate(date, { zone: 'utc' })
      : brokenRRuleDateToDateTime({ date, timezone });
  return {
    lastUntil: (dateTime: DateTime) => {
      // The true includes an occurrence that starts at the given moment itself.
      const date = rRuleSet.before(toLibrary(dateTime), true);
      return date ? fromLibrary(date) : undefined;
    },
    between: (from: DateTime, to: DateTime) =>
      rRuleSet.between(toLibrary(from), toLibrary(to), true).map(fromLibrary),
  };
};

const sessionEventMargins = new Map([
  [20, 10],
  [30, 0],
]);

/**
 * A duration of 20 gets 10 and one of 30 gets 0, which ?? keeps where || would turn it into 5.
 */
export const getSessionEventMarginForDuration = (duration: number) =>
  sessionEventMargins.get(duration) ?? 5;

/** Until when the occurrence that a proposed session collides with blocks the time, if one does. */
export const getOverlappingEventEndDateTime = ({
  date,
  event,
  margin = 0,
  duration = 0,
  cancelledDates = [],
}: {
  date: DateTime;
  event: Pick<CalendarEvent, 'duration' | 'rruleset' | 'type'>;
  margin?: number;
  duration?: number;
  cancelledDates?: readonly FuzzyDate[];
}): DateTime | undefined => {
  // The search runs to the end of the proposed session, so an occurrence that starts while the
  // session is running is found too.
  const occurrence = getOccurrences(event.rruleset).lastUntil(date.plus({ minutes: duration }));
  if (!occurrence || cancelledDates.some((day) => areFuzzyDatesEqual(day, occurrence))) {
    return undefined;
  }
  // For an event at 10:00 of 30 minutes, a session of 20 and a margin of 10, the window runs from
  // 09:40 to 10:40. For a coach_availability of 60 minutes it also ends at 10:40, the last start
  // from which 20 minutes end by 11:00.
  const windowStart = occurrence.minus({ minutes: duration });
  const windowEnd = windowStart.plus({
    minutes:
      event.type === 'coach_availability' ? event.duration : event.duration + duration + margin,
  });
  // Both ends are open: a session from 09:40 that ends just as the event starts at 10:00 is no
  // collision.
  return date > windowStart && date < windowEnd ? windowEnd : undefined;
};

export const isValidCalendarEventDate = ({
  date,
  event,
}: {
  date: DateTime;
  event: Pick<CalendarEvent, 'rruleset'>;
}) =>
  getOccurrences(event.rruleset)
    .between(date.minus({ days: 3 }), date.plus({ days: 3 }))
    .some((occurrence) => areFuzzyDatesEqual(occurrence, date));

/** The rule set of a new session: weekly, twice for a course, or once. */
export const dateTimeToRRuleSetString = ({
  utcDateTime,
  timezone,
  isForOneOff,
  isBootcamp,
}: {
  utcDateTime: DateTime;
  timezone: string;
  isForOneOff: boolean;
  isBootcamp: boolean;
}) => {
  // Hour, minute and weekday must be those of the session's zone: Monday 23:30 UTC is Tuesday
  // 00:30 in Berlin in winter, so the rule has to say Tuesday.
  const start = utcDateTime.setZone(timezone);
  const rRuleSet = new RRuleSet();
  rRuleSet.rrule(
    new RRule({
      ...(isForOneOff ? { count: 1 } : { freq: RRule.WEEKLY, ...(isBootcamp && { count: 2 }) }),
      byhour: start.hour,
      byminute: start.minute,
      bysecond: 0,
      byweekday: WEEKDAYS[start.weekday - 1],
      dtstart: start.setZone('utc', { keepLocalTime: true }).toJSDate(),
      tzid: timezone,
    }),
  );
  return rRuleSet.toString();
};
