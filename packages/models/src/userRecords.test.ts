/*
 * Tests guards and schemas for events, surveys, achievements, reports and notifications against
 * small sample records. A table pairs each guard with a record it must accept and a close variant
 * it must refuse, which pins down the field that matters. Further tests cover what a yes or no
 * cannot show: logging, free-form properties and entries that parsing drops. The stored events
 * share one base row, so a change to that row affects many cases at once.
 */
import { isAchievementEvent } from './achievementEvents';
import { isAchievementDefinition, UserAchievementsDataSchema } from './achievements';
import {
  isAnalyticsEvent,
  isAnalyticsTrackEvent,
  isAnalyticsUserTrackEvent,
} from './analyticsEvents';
import {
  isCompletedReviewEvent,
  isUndoReviewAnswerEvent,
  isVocabSetCompletedEvent,
} from './appEvents';
import { isCollectorUserTrackEvent } from './collectorEvents';
import { isPortalToServerAnalyticsEvent } from './portalEvents';
import {
  isLanguageProgressTrackerSurvey,
  isProductMarketFitSurvey,
  validateSurveyDataList,
} from './surveys';
import { isUserSpecificNotificationListResponse } from './userSpecificNotificationListResponse';
import { isUserWeeklyReportsDocument } from './weeklyReports';

/**
 * The fields common to the stored events, without `type`, `event` or `user_id`, so that cases can
 * add or omit those.
 */
const row = {
  message_id: 'message-1',
  original_timestamp: '2024-03-02T08:15:00.000Z',
  received_at: '2024-03-02T08:15:02.000Z',
  sent_at: '2024-03-02T08:15:01.000Z',
  tavrel_time: '2024-03-02T08:15:02.000Z',
  timestamp: '2024-03-02T08:15:00.000Z',
};
/**
 * `properties` is spread last so that a case can overwrite the base fields. `track('any', {
 * user_id: undefined })` is thus an event without a usable user id.
 */
const track = (event: string, properties = {}) => ({
  ...row,
  event,
  type: 'track',
  user_id: 'user-1',
  ...properties,
});

// The valid and faulty records differ as little as possible. The completed review needs
// `properties_language_code`, while the completed vocab set reads `properties_language`; mixing up
// the two keys is what the faulty review shows. The event without a user is refused by the user
// guard but accepted by the general track guard. Portal properties may be strings or numbers, but
// not booleans.
test.each([
  [
    'isUndoReviewAnswerEvent',
    isUndoReviewAnswerEvent,
    track('rev_answer_undone_v05'),
    track('rev_answer_undone'),
  ],
  [
    'isCompletedReviewEvent',
    isCompletedReviewEvent,
    track('rev_session_completed_v05', {
      properties_language_code: 'en-US_fr-FR',
      properties_percentage_of_correct_flashcards: 80,
    }),
    track('rev_session_completed_v05', {
      properties_language: 'en-US_fr-FR',
      properties_percentage_of_correct_flashcards: 80,
    }),
  ],
  [
    'isVocabSetCompletedEvent',
    isVocabSetCompletedEvent,
    track('gen_vocab_set_complete_v05', { properties_language: 'en-US_fr-FR', properties_set: 1 }),
    track('gen_vocab_set_complete_v05', { properties_language: 'en-US_sv-SE', properties_set: 1 }),
  ],
  [
    'isAnalyticsUserTrackEvent',
    isAnalyticsUserTrackEvent,
    track('any'),
    track('any', { user_id: undefined }),
  ],
  [
    'isAnalyticsTrackEvent',
    isAnalyticsTrackEvent,
    track('any', { user_id: undefined }),
    { ...row, type: 'identify' },
  ],
  [
    'isPortalToServerAnalyticsEvent',
    isPortalToServerAnalyticsEvent,
    { properties: { page: 'home', visits: 2 }, title: 'Visit' },
    { properties: { isNew: true }, title: 'Visit' },
  ],
  [
    'isAchievementEvent',
    isAchievementEvent,
    { eventName: 'CompletedVocabSet', set: 1, userId: 'user-1' },
    { eventName: 'CompletedReview', percentageOfCorrectFlashcards: 80, userId: 'user-1' },
  ],
  ['isProductMarketFitSurvey', isProductMarketFitSurvey, { langPairCode: 'en-US_fr-FR' }, {}],
  [
    'isLanguageProgressTrackerSurvey',
    isLanguageProgressTrackerSurvey,
    { activity: 'Read something', time: 20, topic: 'News' },
    { activity: 'Select an activity ...', time: 20, topic: 'News' },
  ],
  [
    'isUserWeeklyReportsDocument',
    isUserWeeklyReportsDocument,
    { reports: { '2024-03-03': [{ day: 'Mon', minutes: 12 }] } },
    { reports: { '2024-03-03': [{ day: 'Mon' }] } },
  ],
  [
    'isUserSpecificNotificationListResponse',
    isUserSpecificNotificationListResponse,
    [{ endDate: '2024-03-09', startDate: '2024-03-02', type: 'one_week_check_in' }],
    [{ endDate: 'soon', startDate: '2024-03-02', type: 'one_week_check_in' }],
  ],
])('%s accepts a whole record and refuses a faulty one', (_, isOfKind, valid, faulty) => {
  // The name in the first column only fills the `%s` of the title, so the callback ignores it.
  expect(isOfKind(valid)).toBe(true);
  expect(isOfKind(faulty)).toBe(false);
});

// This guard logs without being asked to, as it is called with the value alone.
test('a stored event of an unknown kind is logged', () => {
  const consoleError = jest.spyOn(console, 'error').mockImplementation(() => {});
  expect(isAnalyticsEvent({ ...row, type: 'identify' })).toBe(true);
  // Checked before the faulty call, so that the one logged error below can only come from the
  // refusal.
  expect(consoleError).not.toHaveBeenCalled();
  expect(isAnalyticsEvent({ ...row, type: 'click' })).toBe(false);
  expect(consoleError).toHaveBeenCalledTimes(1);
  // Puts the real `console.error` back for the tests that follow.
  consoleError.mockRestore();
});

// The collector's events use camel case, unlike the stored rows above, and their properties may
// hold arrays, null and nested objects.
test('a collected event may carry properties of any kind', () => {
  const event = {
    event: 'rev_answer_undone',
    messageId: 'message-1',
    originalTimestamp: row.timestamp,
    projectId: 'project-1',
    properties: { count: 1, list: [null], nested: {} },
    receivedAt: row.timestamp,
    sentAt: row.timestamp,
    timestamp: row.timestamp,
    type: 'track',
    userId: 'user-1',
    version: 2,
    writeKey: 'key',
  };
  expect(isCollectorUserTrackEvent(event)).toBe(true);
  // Only `version` changes, from the number 2 to the string '2', so the refusal shows that numbers
  // are not read out of strings.
  expect(isCollectorUserTrackEvent({ ...event, version: '2' })).toBe(false);
});

// Both groups of achievements are optional, so a user who has earned nothing can have an empty
// record.
test('earned achievements may be missing, are kept by language pair, and are dated by number', () => {
  const earned = [{ id: 'first-review', timestamp: 1709367300000 }];
  expect(UserAchievementsDataSchema.parse({})).toEqual({});
  // 'en-US_sv-SE' is not a supported pair. Its entry is dropped from the result and the parse
  // still succeeds, so one unsupported language does not cost the user the other achievements.
  expect(
    UserAchievementsDataSchema.parse({
      accountAchievements: earned,
      languageAchievements: { 'en-US_fr-FR': earned, 'en-US_sv-SE': earned },
    }),
  ).toEqual({ accountAchievements: earned, languageAchievements: { 'en-US_fr-FR': earned } });
  // A date string in place of the number is refused, and here the whole record fails instead of
  // losing one entry.
  const faulty = { accountAchievements: [{ id: 'first-review', timestamp: '2024-03-02' }] };
  expect(UserAchievementsDataSchema.safeParse(faulty).success).toBe(false);
});

// The second check swaps in an event name that is not allowed for achievements and leaves the rest
// as it was, so the name alone causes the refusal.
test('an achievement is tied to events of its own list', () => {
  const definition = {
    associatedEvents: ['CompletedGuidedLearningWeek1'],
    category: 1,
    hiddenUntilEarned: false,
    id: 'first-week',
    orderInSubCategory: 1,
    perLanguage: true,
    subCategoryId: 2,
  };
  expect(isAchievementDefinition(definition)).toBe(true);
  expect(isAchievementDefinition({ ...definition, associatedEvents: ['ResetLanguageData'] })).toBe(
    false,
  );
});

// The validator returns zod's result, so the test reads `data` for the good list and `success` for
// the bad one.
test('surveys on offer come as a list', () => {
  const survey = {
    answers: ['Yes', 'No'],
    createdAt: '2024-03-02',
    id: 'survey-1',
    question: 'OK?',
  };
  expect(validateSurveyDataList([survey]).data).toEqual([survey]);
  // An explicit undefined counts as missing for the required `createdAt`, and this one entry fails
  // the whole list.
  expect(validateSurveyDataList([{ ...survey, createdAt: undefined }]).success).toBe(false);
});
