/*
 * Describes the times at which coaching sessions are held, requested or offered. The schemas grow
 * by extension from a basic slot: one branch adds an event type, an id and participants for
 * sessions that exist, the other adds an 'available' or 'unavailable' mark for slots shown to
 * learners. The marked slots are then gathered into availability lists and into the learner's
 * whole schedule. A change to the basic slot therefore reaches both branches.
 */
import { z } from 'zod';
import {
  AttendanceTypeSchema,
  CalendarEventTypeSchema,
  UserFacingCalendarEventSchema,
} from './calendarEvents';
import { CoachSchema } from './coaches';

export const RequestedSessionEventTimeSlotSchema = z.object({
  coachId: z.string(),
  isOneOff: z.boolean(),
  timezone: z.string(),
  utcTime: z.string(),
});
export type RequestedSessionEventTimeSlot = z.infer<typeof RequestedSessionEventTimeSlotSchema>;

export const BasicTimeSlotSchema = z.object({
  duration: z.number(),
  timezone: z.string(),
  utcTime: z.string(),
});
export type BasicTimeSlot = z.infer<typeof BasicTimeSlotSchema>;

/**
 * Carries no `duration`, so it cannot stand in for a `BasicTimeSlot`.
 */
export const UnavailableDaySchema = z.object({
  isAvailableForOneOffs: z.boolean(),
  timezone: z.string(),
  utcTime: z.string(),
});
export type UnavailableDay = z.infer<typeof UnavailableDaySchema>;

export const TimeSlotWithTypeSchema = BasicTimeSlotSchema.extend({ type: CalendarEventTypeSchema });
export type TimeSlotWithType = z.infer<typeof TimeSlotWithTypeSchema>;

export const ExistingTimeSlotSchema = TimeSlotWithTypeSchema.extend({ id: z.string() });
export type ExistingTimeSlot = z.infer<typeof ExistingTimeSlotSchema>;

/**
 * `attendance` may be missing for a participant, but `participants` itself is required, if only as
 * an empty list.
 */
export const ExistingTimeSlotWithParticipantsSchema = ExistingTimeSlotSchema.extend({
  participants: z.array(
    z.object({
      attendance: AttendanceTypeSchema.optional(),
      id: z.string(),
      name: z.string(),
    }),
  ),
});
export type ExistingTimeSlotWithParticipants = z.infer<
  typeof ExistingTimeSlotWithParticipantsSchema
>;

export const UnavailableUserFacingTimeSlotSchema = BasicTimeSlotSchema.extend({
  type: z.literal('unavailable'),
});
export type UnavailableUserFacingTimeSlot = z.infer<typeof UnavailableUserFacingTimeSlotSchema>;

/** `coachIds` are the coaches who are free then. */
export const AvailableUserFacingTimeSlotSchema = BasicTimeSlotSchema.extend({
  coachIds: z.array(z.string()),
  type: z.literal('available'),
});
export type AvailableUserFacingTimeSlot = z.infer<typeof AvailableUserFacingTimeSlotSchema>;

/**
 * `type` decides which member judges the slot. An 'available' slot without `coachIds` fails, and
 * one with an empty `coachIds` passes. Any other `type` is refused.
 */
export const UserFacingTimeSlotSchema = z.discriminatedUnion('type', [
  UnavailableUserFacingTimeSlotSchema,
  AvailableUserFacingTimeSlotSchema,
]);
export type UserFacingTimeSlot = z.infer<typeof UserFacingTimeSlotSchema>;

/**
 * The schema and its inferred type share one name, which TypeScript allows because values and
 * types have separate namespaces.
 */
export const SchedulingAvailability = z.object({
  availableCoaches: z.array(CoachSchema),
  timeSlots: z.array(UserFacingTimeSlotSchema),
});
export type SchedulingAvailability = z.infer<typeof SchedulingAvailability>;

/**
 * Parsing a full `SchedulingAvailability` with this schema succeeds and drops `availableCoaches`
 * from the result, as zod objects strip unknown keys by default.
 */
export const CoachAvailability = SchedulingAvailability.pick({ timeSlots: true });
export type CoachAvailability = z.infer<typeof CoachAvailability>;

/**
 * The two availability lists may be left out, but the past and upcoming sessions may not: a
 * learner without sessions needs empty lists there.
 */
export const UserCoachingScheduleSchema = z.object({
  coachingCollaborationDocumentLink: z.string().optional(),
  oneOffAvailability: z.array(UserFacingTimeSlotSchema).optional(),
  pastSessions: z.array(UserFacingCalendarEventSchema),
  remainingOneOffsToSchedule: z.number(),
  remainingSessionsToSchedule: z.number(),
  sessionAvailability: z.array(UserFacingTimeSlotSchema).optional(),
  sessionDuration: z.number(),
  upcomingSessions: z.array(UserFacingCalendarEventSchema),
});
export type UserCoachingSchedule = z.infer<typeof UserCoachingScheduleSchema>;
