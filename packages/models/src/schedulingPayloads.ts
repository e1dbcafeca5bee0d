/*
 * Defines the request bodies for scheduling, cancelling and recording coaching sessions, plus the
 * scheduling data handed back. Most are thin wrappers around schemas from the calendar, coach and
 * time-slot modules, so a change there changes what is accepted here. Each payload has an inferred
 * type and a guard, while the scheduling data exports its schema instead.
 */
import { z } from 'zod';
import { AttendanceTypeSchema } from './calendarEvents';
import { CoachPreferencesSchema, CoachSchema } from './coaches';
import { CoachingSurveyDataSchema } from './coachingSurvey';
import {
  ExistingTimeSlotWithParticipantsSchema,
  RequestedSessionEventTimeSlotSchema,
  TimeSlotWithTypeSchema,
  UserCoachingScheduleSchema,
} from './timeSlots';
import { getTypeValidationFunction } from './typeValidation';

const CreateCoachEventsPayloadSchema = z.object({ events: z.array(TimeSlotWithTypeSchema) });
export type CreateCoachEventsPayload = z.infer<typeof CreateCoachEventsPayloadSchema>;
export const isCreateCoachEventsPayload = getTypeValidationFunction(CreateCoachEventsPayloadSchema);

/**
 * All the lists are optional, so `{}` is valid. Readers must tell a missing list from an empty
 * one.
 */
export const GetSchedulingDataDataSchema = z.object({
  availableCoaches: z.array(CoachSchema).optional(),
  futureCoachEvents: z.array(ExistingTimeSlotWithParticipantsSchema).optional(),
  previousCoachEvents: z.array(ExistingTimeSlotWithParticipantsSchema).optional(),
  userCoachingOnboardingSurveys: z.array(CoachingSurveyDataSchema).optional(),
  userCoachingSchedules: z.array(UserCoachingScheduleSchema).optional(),
});
export type GetSchedulingDataData = z.infer<typeof GetSchedulingDataDataSchema>;

const ScheduleSessionEventsPayloadSchema = z.object({
  timeSlots: z.array(RequestedSessionEventTimeSlotSchema),
});
export type ScheduleSessionEventsPayload = z.infer<typeof ScheduleSessionEventsPayloadSchema>;
/**
 * Also accepts the coach's variant, because Zod objects ignore keys they don't know. It can't be
 * used to tell the two payloads apart.
 */
export const isScheduleSessionEventsPayload = getTypeValidationFunction(
  ScheduleSessionEventsPayloadSchema,
);

/** A coach schedules for a learner. */
const ScheduleUserSessionEventsAsCoachPayloadSchema = ScheduleSessionEventsPayloadSchema.extend({
  userId: z.string(),
});
export type ScheduleUserSessionEventsAsCoachPayload = z.infer<
  typeof ScheduleUserSessionEventsAsCoachPayloadSchema
>;
/**
 * Needs `userId` besides the slots, so a learner's own payload fails here. To distinguish the two,
 * ask this guard first.
 */
export const isScheduleUserSessionEventsAsCoachPayload = getTypeValidationFunction(
  ScheduleUserSessionEventsAsCoachPayloadSchema,
);

/**
 * `note` may be left out, but `timezone` may not. The strings are checked for type only, not for
 * format.
 */
const CancelEventPayloadSchema = z.object({
  eventId: z.string(),
  note: z.string().optional(),
  timezone: z.string(),
});
export type CancelEventPayload = z.infer<typeof CancelEventPayloadSchema>;
export const isCancelEventPayload = getTypeValidationFunction(CancelEventPayloadSchema);

/** Calls off the one occurrence at `utcTime`. */
const CancelSessionEventPayloadSchema = CancelEventPayloadSchema.extend({ utcTime: z.string() });
export type CancelSessionEventPayload = z.infer<typeof CancelSessionEventPayloadSchema>;
/**
 * A payload without `utcTime` fails here yet passes `isCancelEventPayload`, while one with it
 * passes both. Testing the general guard first would therefore lose the information that a single
 * occurrence was meant.
 */
export const isCancelSessionEventPayload = getTypeValidationFunction(
  CancelSessionEventPayloadSchema,
);

/**
 * The preferences are nested under `newPreferences`; a bare preferences object is refused.
 */
const UpdateCoachPreferencesPayloadSchema = z.object({ newPreferences: CoachPreferencesSchema });
export type UpdateCoachPreferencesPayload = z.infer<typeof UpdateCoachPreferencesPayloadSchema>;
export const isUpdateCoachPreferencesPayload = getTypeValidationFunction(
  UpdateCoachPreferencesPayloadSchema,
);

/**
 * All four fields are required, so the learner, the event and the time must be given along with
 * the attendance.
 */
const MarkUserAttendancePayloadSchema = z.object({
  attendance: AttendanceTypeSchema,
  eventId: z.string(),
  userId: z.string(),
  utcTime: z.string(),
});
export type MarkUserAttendancePayload = z.infer<typeof MarkUserAttendancePayloadSchema>;
export const isMarkUserAttendancePayload = getTypeValidationFunction(
  MarkUserAttendancePayloadSchema,
);

const UpdateCoachingDocPayloadSchema = z.object({ docLink: z.string(), eventId: z.string() });
export type UpdateCoachingDocPayload = z.infer<typeof UpdateCoachingDocPayloadSchema>;
export const isUpdateCoachingDocPayload = getTypeValidationFunction(UpdateCoachingDocPayloadSchema);
