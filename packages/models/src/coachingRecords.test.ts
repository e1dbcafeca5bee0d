/*
 * Checks the coaching, scheduling and contact form schemas with small sample records. The tests
 * parse a valid record and compare it with the input, then spoil one field to see it refused. A
 * shared `slot` supplies the time fields for several samples.
 */
import { isCalendarEventType } from './calendarEvents';
import { CoachingSentencesIngestionExecutorSchema } from './coachingSentencesIngestion';
import {
  isSubmitEducatorsContactFormData,
  isSubmitEducatorsContactFormPayload,
} from './educatorsContactForm';
import { GetSchedulingDataDataSchema } from './schedulingPayloads';
import { UserFacingTimeSlotSchema } from './timeSlots';

const slot = { duration: 30, timezone: 'America/New_York', utcTime: '2024-03-02T15:00:00Z' };

test("a learner's time slot is free, with its coaches, or taken", () => {
  const free = { ...slot, coachIds: ['coach-1'], type: 'available' };
  expect(UserFacingTimeSlotSchema.parse(free)).toEqual(free);
  // Each fault overwrites one field of the valid slot, so a refusal can be put down to that field:
  // first a type that is not the free one, then missing coaches.
  for (const fault of [{ type: 'session' }, { coachIds: undefined }]) {
    expect(UserFacingTimeSlotSchema.safeParse({ ...free, ...fault }).success).toBe(false);
  }
  // The underscore is part of the name: 'one_off' passes and 'one-off' does not.
  expect(['one_off', 'one-off'].map((type) => isCalendarEventType(type))).toEqual([true, false]);
});

test('scheduling data arrives without a loss', () => {
  const coach = {
    email: 'coach@example.com',
    id: 'coach-1',
    name: 'Ana',
    preferences: { langPairCodes: ['en-US_es-MX'], meetingUrl: 'https://meet.example.com/ana' },
  };
  const event = {
    ...slot,
    id: 'event-1',
    participants: [{ attendance: 'late', id: 'user-1', name: 'Sam' }],
    type: 'session',
  };
  const session = {
    ...slot,
    attendance: { '2024-03-02': 'attended' },
    eventId: 'event-1',
    title: 'Session',
    type: 'session',
  };
  const data = {
    availableCoaches: [coach],
    futureCoachEvents: [event],
    userCoachingOnboardingSurveys: [{ isComplete: true, surveyData: [{ question: 'Why?' }] }],
    userCoachingSchedules: [
      {
        pastSessions: [session],
        remainingOneOffsToSchedule: 1,
        remainingSessionsToSchedule: 3,
        sessionDuration: 30,
        upcomingSessions: [],
      },
    ],
  };
  // Zod objects drop undeclared keys by default, so comparing the output with the input reveals a
  // field that a schema has lost, which a mere success check would miss.
  expect(GetSchedulingDataDataSchema.parse(data)).toEqual(data);
});

test('a partly successful run needs no summary', () => {
  const run = {
    coachId: 'coach-1',
    executionStatus: 'partial_success',
    executorId: 'run-1',
    langPairCode: 'en-US_es-MX',
    playerId: 'user-1',
    sentences: { sentences: [{ sentence_learn_txt: 'Hola.', word_learn_txt: 'hola' }] },
    submissionId: 'submission-1',
  };
  // `executionSummary`, `errors` and `notes` are left out on purpose of this sample, so parsing
  // proves them optional even for a partial success.
  expect(CoachingSentencesIngestionExecutorSchema.parse(run)).toEqual(run);
  const withoutWord = { ...run, sentences: { sentences: [{ sentence_learn_txt: 'Hola.' }] } };
  expect(CoachingSentencesIngestionExecutorSchema.safeParse(withoutWord).success).toBe(false);
});

test('the contact form is all text and answered with nothing', () => {
  const form = {
    email: 'a@example.com',
    firstName: 'Ana',
    lastName: 'Ruiz',
    message: 'Hello',
    nameOfInstitution: 'School',
    numberOfStudents: '25',
  };
  expect(isSubmitEducatorsContactFormPayload(form)).toBe(true);
  expect(isSubmitEducatorsContactFormPayload({ ...form, numberOfStudents: 25 })).toBe(false);
  // The empty object is refused, so a reply with any body, even an empty one, does not count as no
  // data.
  expect([null, undefined, {}].map(isSubmitEducatorsContactFormData)).toEqual([true, true, false]);
});
