/*
 * Models the coaching calendar: recurring events, who attends or subscribes to them, and single
 * sessions as shown to a learner. The type lists are the source from which the schemas, static
 * types and guards follow. The event schemas grow by extension, from the bare event to one with
 * its user, its cancelled dates and at last its coach. The learner's view is a separate schema, so
 * a field added to the event does not appear there by itself.
 */
import { z } from 'zod';
import { CoachPreferencesSchema } from './coaches';
import { mapArrayToLiteralTuple } from './mapArrayToLiteralTuple';
import { getTypeValidationFunction } from './typeValidation';

/**
 * `as const` keeps the four literal names in the type; without it the array would be a `string[]`
 * and the derived type could no longer tell them apart.
 */
export const calendarEventTypes = [
  'coach_availability',
  'session',
  'unavailable',
  'one_off',
] as const;
export const CalendarEventTypeSchema = z.union(mapArrayToLiteralTuple(calendarEventTypes));
export type CalendarEventType = z.infer<typeof CalendarEventTypeSchema>;
export const isCalendarEventType = getTypeValidationFunction(CalendarEventTypeSchema);

/**
 * The `Record` type demands a label for each event type, so adding a name to `calendarEventTypes`
 * stops this from compiling until it has a label too.
 */
export const eventTypesMap: Record<CalendarEventType, string> = {
  coach_availability: 'Coach Availability',
  one_off: 'One Off Session',
  session: 'Session',
  unavailable: 'Unavailable',
};

export const attendanceTypes = ['attended', 'missed', 'cancelled', 'late'] as const;
export const AttendanceTypeSchema = z.union(mapArrayToLiteralTuple(attendanceTypes));
export type AttendanceType = z.infer<typeof AttendanceTypeSchema>;
export const isAttendanceType = getTypeValidationFunction(AttendanceTypeSchema);

/** `duration` is in minutes, `rruleset` the occurrences as an RFC 5545 recurrence rule set. */
export const CalendarEventSchema = z.object({
  deletedAt: z.string().optional(),
  duration: z.number(),
  id: z.string(),
  rruleset: z.string(),
  title: z.string(),
  type: CalendarEventTypeSchema,
});
export type CalendarEvent = z.infer<typeof CalendarEventSchema>;
export const isCalendarEvent = getTypeValidationFunction(CalendarEventSchema);

export const EventAttendanceSchema = z.object({
  date: z.string(),
  eventId: z.string(),
  type: AttendanceTypeSchema,
  userId: z.string(),
});
export type EventAttendance = z.infer<typeof EventAttendanceSchema>;

export const EventSubscriptionSchema = z.object({ eventId: z.string(), userId: z.string() });
export type EventSubscription = z.infer<typeof EventSubscriptionSchema>;

export const CalendarEventWithUserSchema = CalendarEventSchema.extend({ userId: z.string() });
export type CalendarEventWithUser = z.infer<typeof CalendarEventWithUserSchema>;

/**
 * The rule set describes the whole series, so dates that were called off are listed beside it. The
 * list is required and is empty when there are none.
 */
export const CalendarEventWithUserAndCancelledDatesSchema = CalendarEventWithUserSchema.extend({
  cancelledDates: z.array(z.string()),
});
export type CalendarEventWithUserAndCancelledDates = z.infer<
  typeof CalendarEventWithUserAndCancelledDatesSchema
>;

/**
 * Both coach fields are optional and independent, so a `coachId` may come without preferences.
 */
export const FullInfoSessionCalendarEventSchema =
  CalendarEventWithUserAndCancelledDatesSchema.extend({
    coachId: z.string().optional(),
    coachPreferences: CoachPreferencesSchema.optional(),
  });
export type FullInfoSessionCalendarEvent = z.infer<typeof FullInfoSessionCalendarEventSchema>;

/**
 * With one argument `z.record` checks the values and leaves the keys as free strings. The keys are
 * dates in use, as in `{ '2024-03-02': 'attended' }`.
 */
export const AttendanceRecordSchema = z.record(AttendanceTypeSchema);
export type AttendanceRecord = z.infer<typeof AttendanceRecordSchema>;

/** A session as the learner sees it. */
export const UserFacingCalendarEventSchema = z.object({
  attendance: AttendanceRecordSchema,
  duration: z.number(),
  eventId: z.string(),
  meetingLink: z.string().optional(),
  timezone: z.string(),
  title: z.string(),
  type: CalendarEventTypeSchema,
  utcTime: z.string(),
});
export type UserFacingCalendarEvent = z.infer<typeof UserFacingCalendarEventSchema>;
export const isUserFacingCalendarEvent = getTypeValidationFunction(UserFacingCalendarEventSchema);

export const CoachingSessionDetailsSchema = z.object({
  lastCoachingSentencesIngestionTime: z.string().optional(),
  userCoachingCollaborationDocument: z.string().optional(),
});
export type CoachingSessionDetails = z.infer<typeof CoachingSessionDetailsSchema>;
export const isCoachingSessionDetails = getTypeValidationFunction(CoachingSessionDetailsSchema);
