/*
 * Tests the guards and defaults of the account preferences, the language preferences and the app
 * data. The tables lay a small change over complete defaults, so that a refusal can only come from
 * that change.
 */
import { Level, PronunciationLevel } from './levels';
import { isUserAppDataSchema } from './userAppData';
import {
  isUserLanguagePreferences,
  UserLanguagePreferencesDefaults,
  UserLanguagePreferencesSchema,
} from './userLanguagePreferences';
import {
  isUserPreferences,
  UserPreferencesDefaults,
  UserPreferencesSchema,
} from './userPreferences';

// The preference guards log each refusal, and the tables below cause many on purpose.
beforeAll(() => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
});
afterAll(() => jest.restoreAllMocks());

test('the defaults are whole records, and no key of them is unknown', () => {
  // `strict` turns an unknown key into an error, where the plain schema would strip it. `parse`
  // throws on a missing field.
  expect(UserPreferencesSchema.strict().parse(UserPreferencesDefaults)).toEqual(
    UserPreferencesDefaults,
  );
  expect(UserLanguagePreferencesSchema.strict().parse(UserLanguagePreferencesDefaults)).toEqual(
    UserLanguagePreferencesDefaults,
  );
  expect(UserPreferencesDefaults.qelBootcampLastViewed).toBe('1970-01-01T00:00:00.000Z');
});

// An unknown key passes, since the guard is not strict. Null is refused even for the optional
// `avatarUrl`, and an explicit undefined overwrites the default of a required field.
test.each([
  [{ currentUserLanguageCode: 'en-US_ja-JP', howDidYouHear: 'AppStore', unknown: 1 }, true],
  [{ seenOneTimeModals: ['offer_help_new_user'], weekdaysToLearn: ['Monday'] }, true],
  [{ currentUserLanguageCode: 'en-US_sv-SE' }, false],
  [{ avatarUrl: null }, false],
  [{ seenOneTimeModals: ['other'] }, false],
  [{ weekdaysToLearn: ['monday'] }, false],
  [{ userGuidance: undefined }, false],
])('account preferences with %p are valid: %p', (change, isValid) => {
  expect(isUserPreferences({ ...UserPreferencesDefaults, ...change })).toBe(isValid);
});

// Levels are checked as numbers of their enum: 0 is a `Level` but not a `PronunciationLevel`, and
// the name 'Beginner' is neither.
test.each([
  [{ learnReasons: ['Travel'], speakingFluencyGoal: 'order food', userLevel: 0 }, true],
  [{ wordOfTheDayVotes: [{ dismissed: false, imageId: 'i', wordId: 'w' }] }, true],
  [{ learnReasons: ['travel'] }, false],
  [{ userLevel: 4 }, false],
  [{ userLevel: 'Beginner' }, false],
  [{ userLevelPronunciation: 0 }, false],
])('language preferences with %p are valid: %p', (change, isValid) => {
  expect(isUserLanguagePreferences({ ...UserLanguagePreferencesDefaults, ...change })).toBe(
    isValid,
  );
});

test('the two scales of levels count in opposite directions', () => {
  // Numeric enums map back from number to name, which is what the index does here.
  expect([Level[1], PronunciationLevel[1]]).toEqual(['Beginner', 'Advanced']);
});

test('one faulty field voids the app data', () => {
  expect(isUserAppDataSchema({ homeReviewTileTaps: 3, seenGuidedLearningChapters: [1] })).toBe(
    true,
  );
  expect(isUserAppDataSchema({ homeReviewTileTaps: '3' })).toBe(false);
});
