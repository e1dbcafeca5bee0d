/*
 * Checks how preferences of unknown shape are reduced to valid ones. Language preferences lose
 * what is invalid and fall back to an empty object, whereas account preferences can also be
 * refused as a whole, with undefined as their data.
 */
import { UserLanguagePreferencesUtils, UserPreferencesUtils } from '@tavrel/utils';

// An invalid field goes alone and leaves its neighbours: level 7 is dropped but the reasons stay.
// A list with one invalid entry goes entirely, as with "Fun".
test.each([
  [null, {}],
  ['text', {}],
  [{ learnReasons: ['Travel'], userLevel: 7 }, { learnReasons: ['Travel'] }],
  [{ hideReadingText: true, learnReasons: ['Travel', 'Fun'] }, { hideReadingText: true }],
  [{ future: 1, userLevel: 2 }, { userLevel: 2 }],
])('language preferences %j are stripped to %j', (value, expected) => {
  expect(UserLanguagePreferencesUtils.stripInvalidUserLanguagePreferences(value)).toEqual(expected);
});

// The first three rows lose just their invalid fields, while the others are refused entirely. A
// text in place of the weekday list is dropped, but a list with an unknown weekday refuses
// everything.
test.each([
  [{ future: 1, toolTipsEnabled: 'yes', userGuidance: false }, { userGuidance: false }],
  [{ dismissedFlashTipIds: ['a', 1], weekdaysToLearn: 'Monday' }, {}],
  [{ userGuidance: null }, {}],
  [{ weekdaysToLearn: ['Someday'] }, undefined],
  [{ future: 1, howDidYouHear: 5 }, undefined],
  [{ howDidYouHear: null }, undefined],
  [{ currentUserLanguageCode: 'en-US_sv-SE' }, undefined],
  [null, undefined],
])('account preferences %j are cleaned to %j', (value, expected) => {
  const error = jest.fn();
  const result = UserPreferencesUtils.validateAndCleanUserPreferences(value, { error });
  expect(result.data).toEqual(expected);
  // The error is logged once per call, with the value as it came in, even where cleaning
  // succeeded.
  expect(error.mock.calls).toEqual([[`Found invalid preferences \n ${JSON.stringify(value)}`]]);
});

test('the current language pair is one of those ever used', () => {
  const ensure = UserPreferencesUtils.ensureValidUserLanguagesInPreferences;
  const current = { currentUserLanguageCode: 'en-US_de-DE' } as const;
  // The current pair is added at the end, behind the pairs already there.
  expect(ensure({ ...current, everUsedUserLanguageCodes: ['en-US_fr-FR'] })).toEqual({
    ...current,
    everUsedUserLanguageCodes: ['en-US_fr-FR', 'en-US_de-DE'],
  });
  const listed = { ...current, everUsedUserLanguageCodes: ['en-US_de-DE' as const] };
  expect(ensure(listed)).toEqual(listed);
  // Without a list of used pairs, none is created.
  expect(ensure(current)).toEqual(current);
});
