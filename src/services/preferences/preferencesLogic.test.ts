/*
 * Runs the preference logics in a test store against a mocked server, and compares what the store
 * holds with what was requested. Changes and their requests happen within the dispatch, so many
 * checks follow it directly; `settle` is awaited where an answer has to arrive first. The later
 * tests cover changes that the server hasn't confirmed, and how they fare at the next login.
 */
import { Level, PronunciationLevel } from '@tavrel/models';
import { resetApp } from '#/state/commonActions';
import {
  addLanguage,
  resetLanguagePreferences,
  selectLanguage,
  setEnabledWordOrderFlashcards,
  togglePreferenceFlag,
  tooltipWatched,
  updateIsQelBootcampParticipant,
  updateLanguagePreferences,
  updateLocalPushNotificationsDuringOnboarding,
  updateUserGuidance,
  updateUserLocalPreferences,
  updateUserPreferences,
  userPreferencesResetData,
  userPreferencesUpdated,
} from '#/state/preferences';
import {
  selectIsLanguageFullyConfigured,
  selectUserLanguagePairCode,
} from '#/state/preferencesSelectors';
import { settle, startAppStore } from '#/state/testStore';
import { analytics } from '../analytics';
import { invokeInServer } from '../serviceClient';
import { handleLoginPreferences } from './handleLoginPreferences';
import { preferencesLogic } from './preferencesLogic';

// Jest hoists these calls above the imports, so the logics get the mocks as well.
jest.mock('../analytics');
jest.mock('../serviceClient', () => ({ invokeInServer: jest.fn() }));

const server = jest.mocked(invokeInServer) as unknown as jest.Mock;
const german = 'en-US_de-DE';
const french = 'en-US_fr-FR';
const italian = 'en-US_it-IT';

let app: ReturnType<typeof startAppStore>;
/**
 * The helpers look up `app` when they are called, because each test gets a new store.
 */
const { dispatch, pair, prefs } = {
  dispatch: (action: Parameters<typeof app.store.dispatch>[0]) => app.store.dispatch(action),
  pair: () => selectUserLanguagePairCode(app.store.getState()),
  prefs: () => app.store.getState().preferences,
};
/**
 * The pair is undefined for account requests, and the preferences are undefined for requests that
 * only ask.
 */
const sent = () =>
  server.mock.calls.map(([method, { params }]) => [method, params.langPairCode, params.prefs]);

beforeEach(() => {
  jest.clearAllMocks();
  // `clearAllMocks` forgets calls but keeps implementations. Without this reset, an answer that
  // never comes or a leftover one-time rejection would reach the next test.
  server.mockReset().mockResolvedValue(undefined);
  app = startAppStore(preferencesLogic);
});

/**
 * The first code becomes the current pair. The update is local and sends nothing, and `seen` is
 * emptied, so a test finds only its own requests and actions.
 */
const learn = (...codes: (typeof german | typeof french | typeof italian)[]) => {
  dispatch(
    updateUserLocalPreferences({
      currentUserLanguageCode: codes[0],
      everUsedUserLanguageCodes: codes,
    }),
  );
  app.seen.length = 0;
};

test('two quick changes both reach the phone and the server, also when the server fails', async () => {
  const report = jest.spyOn(console, 'error').mockImplementation();
  // Only the first request fails. The avatar must stay in the store all the same, and the second
  // change must go out without waiting for the first.
  server.mockRejectedValueOnce(new Error('offline'));
  dispatch(updateUserPreferences({ avatarUrl: 'me.png' }));
  dispatch(updateUserGuidance(false));
  expect(prefs().appPreferences).toMatchObject({ avatarUrl: 'me.png', userGuidance: false });
  expect(sent()).toEqual([
    ['setUserPreferences', undefined, { avatarUrl: 'me.png' }],
    ['setUserPreferences', undefined, { userGuidance: false }],
  ]);
  await settle();
  expect(prefs().appPreferences.avatarUrl).toBe('me.png');
  report.mockRestore();
});

// An unknown tooltip still makes a request, with no fields in it. Dismissing the word order modal
// goes along with the switch, in the same request.
test.each([
  [tooltipWatched('toolTipsCreateWordSwipe'), { toolTipsCreateWordSwipe: false }],
  [tooltipWatched('somethingElse'), {}],
  [
    updateLocalPushNotificationsDuringOnboarding({ enabled: true, time: '09:30' }),
    {
      hasEverSetStudyReminderTime: true,
      localPushNotificationsEnabled: true,
      localPushNotificationsTime: '09:30',
    },
  ],
  [
    setEnabledWordOrderFlashcards({ source: 'settings', value: false }),
    { areWordOrderFlashcardsEnabled: false, hasDismissedWordOrderFlashcardsModal: true },
  ],
])('%j becomes one change for the server', (action, changes) => {
  learn(german);
  dispatch(action);
  expect(sent()).toEqual([['setUserPreferences', undefined, changes]]);
  expect(app.seen.map(({ type }) => type)).toContain(userPreferencesUpdated.type);
});

test('switching word order flashcards off is tracked with the learner’s levels', () => {
  learn(german);
  dispatch(setEnabledWordOrderFlashcards({ source: 'settings', value: true }));
  expect(analytics.track).not.toHaveBeenCalled();
  dispatch(setEnabledWordOrderFlashcards({ source: 'settings', value: false }));
  // Nothing has set levels for this pair, so these are the ones reported when none are stored.
  expect(analytics.track).toHaveBeenCalledWith('Word Order toggled off', {
    source: 'settings',
    userLevel: 'unknown',
    userPronunciationLevel: 'beginner',
  });
});

// German is already first in the list and is added again: `[german, french]` becomes `[french,
// german]`, without a duplicate. The chosen level Advanced beats the Beginner of
// `existingPreferences`, while `learnReasons` survives from the store.
test('a new language becomes current and the last in the list, with the levels that were chosen', () => {
  learn(german, french);
  dispatch(updateLanguagePreferences({ code: german, preferences: { learnReasons: ['Travel'] } }));
  // Forgets the request made by the setup, but keeps the mock answering.
  server.mockClear();
  dispatch(
    addLanguage({
      code: german,
      existingPreferences: { hideReadingText: true, userLevel: Level.Beginner },
      userLevel: Level.Advanced,
      userLevelPronunciation: PronunciationLevel.Advanced,
    }),
  );
  const entry = prefs().languagePreferences[german]!;
  expect(entry).toMatchObject({
    hideReadingText: true,
    learnReasons: ['Travel'],
    readGrammarArticles: [],
    userLevel: Level.Advanced,
  });
  // The account goes first, then the whole entry of the pair and not just the fields that changed.
  expect(sent()).toEqual([
    [
      'setUserPreferences',
      undefined,
      { currentUserLanguageCode: german, everUsedUserLanguageCodes: [french, german] },
    ],
    ['setUserLanguagePreferences', german, entry],
  ]);
});

test('selecting: the current pair does nothing, a new one is added, a known one is switched to', async () => {
  learn(german, french);
  dispatch(selectLanguage(german));
  expect(server).not.toHaveBeenCalled();

  // The invalid level must be stripped: it reaches neither the store nor the request that follows.
  server.mockResolvedValueOnce({ hideReadingText: true, userLevel: 'nonsense' });
  dispatch(selectLanguage(french));
  // A known pair becomes current only when its preferences have arrived.
  expect(pair()).toBe(german);
  await settle();
  expect(pair()).toBe(french);
  expect(prefs().languagePreferences[french]).toEqual({ hideReadingText: true });
  // The list of used languages isn't sent again, since French was in it already.
  expect(sent()).toEqual([
    ['getUserLanguagePreferences', french, undefined],
    ['setUserLanguagePreferences', french, { hideReadingText: true }],
    ['setUserPreferences', undefined, { currentUserLanguageCode: french }],
  ]);

  // Italian isn't in the learner's list, so it is added and current without any wait. Its level is
  // unknown, which leaves it not fully configured.
  dispatch(selectLanguage(italian));
  expect(pair()).toBe(italian);
  expect(selectIsLanguageFullyConfigured(app.store.getState(), italian)).toBe(false);
});

test.each([
  ['another known one', french, french],
  ['the one that is still current', german, german],
  ['a new one', 'en-US_ja-JP', 'en-US_ja-JP'],
] as const)('of overlapping choices the last wins: %s', async (_name, lastChoice, expected) => {
  learn(german, french, italian);
  const answers: (() => void)[] = [];
  server.mockImplementation(
    (method: string) =>
      new Promise<void>((resolve) => {
        // Only the requests for preferences are held back; the others resolve at once.
        if (method === 'getUserLanguagePreferences') answers.push(resolve);
        else resolve();
      }),
  );
  dispatch(selectLanguage(italian));
  dispatch(selectLanguage(lastChoice));
  // Answers come in reverse. In the first case French is answered before Italian, so the older
  // choice arrives last and must still lose. In the other two only Italian has asked, and its
  // answer comes after the later choice.
  for (const answer of answers.reverse()) answer();
  await settle();
  expect(pair()).toBe(expected);
});

test('a switch that fails, or ends after the learner has left, changes nothing', async () => {
  const report = jest.spyOn(console, 'error').mockImplementation();
  learn(german, french);
  server.mockRejectedValueOnce(new Error('offline'));
  dispatch(selectLanguage(french));
  await settle();
  expect(pair()).toBe(german);

  // The server answers this time, but the reset comes before the answer does. A switch that went
  // on would put French into the store of nobody.
  dispatch(selectLanguage(french));
  dispatch(resetApp());
  await settle();
  expect(pair()).toBeUndefined();
  expect(prefs().languagePreferences).toEqual({});
  expect(analytics.track).not.toHaveBeenCalled();
  report.mockRestore();
});

test('a reset keeps what the learner has told, and drops what they have learned', () => {
  learn(german);
  dispatch(
    updateLanguagePreferences({
      code: german,
      preferences: {
        learnReasons: ['Travel'],
        readGrammarArticles: ['1'],
        userLevel: Level.Advanced,
      },
    }),
  );
  dispatch(userPreferencesResetData());
  expect(prefs().languagePreferences[german]).toMatchObject({
    learnReasons: ['Travel'],
    readGrammarArticles: [],
    userLevel: Level.Unknown,
  });
  // French was never given preferences, and a reset refuses such a pair instead of creating an
  // entry.
  expect(() => dispatch(resetLanguagePreferences({ langPairCode: french }))).toThrow(
    'Language preferences not set',
  );
});

// `learn` isn't called here, so there is no pair that the changes could belong to.
test('without a current pair, changes for it are dropped', () => {
  dispatch(updateIsQelBootcampParticipant(true));
  dispatch(userPreferencesResetData());
  expect(server).not.toHaveBeenCalled();
  expect(prefs().languagePreferences).toEqual({});
});

test('a flag without a value is switched on', () => {
  dispatch(updateUserLocalPreferences({ hasOfferedToHelp: undefined }));
  dispatch(togglePreferenceFlag('hasOfferedToHelp'));
  expect(prefs().appPreferences.hasOfferedToHelp).toBe(true);
});

test('preferences that come with the login go to the pair that they name', () => {
  // Empty account preferences end the function before any dispatch, so the language preferences
  // are ignored too.
  handleLoginPreferences({}, { hideReadingText: true });
  expect(app.seen).toEqual([]);

  // No pair is named and none is current, so onboarding starts and the language preferences are
  // dropped.
  handleLoginPreferences({ userGuidance: false }, { hideReadingText: true });
  expect(app.seen.at(-1)!.type).toContain('NEW_USER_ONBOARDING_STARTED');
  expect(prefs().languagePreferences).toEqual({});

  handleLoginPreferences({ currentUserLanguageCode: german }, { hideReadingText: true });
  expect(prefs().languagePreferences).toEqual({ [german]: { hideReadingText: true } });
});

test('what was changed offline outlives the next login, and reaches the server with it', async () => {
  const report = jest.spyOn(console, 'error').mockImplementation();
  learn(german, french);
  server.mockRejectedValue(new Error('offline'));
  dispatch(updateUserGuidance(false));
  dispatch(updateLanguagePreferences({ code: french, preferences: { hideReadingText: true } }));
  await settle();
  // The server works again, and the failed requests are forgotten, so `sent` shows just those of
  // the login.
  server.mockReset().mockResolvedValue(undefined);

  const known = {
    avatarUrl: 'me.png',
    currentUserLanguageCode: german,
    userGuidance: true,
  } as const;
  // `userGuidance` is true on the server but false in the unsent change, and the unsent one wins.
  // French goes out although the login doesn't name it, because it has an unsent field.
  handleLoginPreferences(known, { learnReasons: ['Travel'] });
  expect(prefs().appPreferences).toMatchObject({ avatarUrl: 'me.png', userGuidance: false });
  expect(sent()).toEqual([
    ['setUserPreferences', undefined, { userGuidance: false }],
    ['setUserLanguagePreferences', german, { learnReasons: ['Travel'] }],
    ['setUserLanguagePreferences', french, { hideReadingText: true }],
  ]);

  await settle();
  // The change has arrived by now and nothing is unsent, so this time the server's value is taken.
  handleLoginPreferences(known);
  expect(prefs().appPreferences.userGuidance).toBe(true);
  report.mockRestore();
});

test('an app that is closed amid the request keeps the change; what the server told is none', async () => {
  learn(german);
  // A promise that never settles stands for the closed app: the change counts as unsent from the
  // moment it is made, not from a failure.
  server.mockReturnValue(new Promise(() => {}));
  dispatch(updateUserGuidance(false));
  const known = { currentUserLanguageCode: german, userGuidance: true } as const;
  handleLoginPreferences(known, { hideReadingText: true });
  expect(prefs().appPreferences.userGuidance).toBe(false);
  // The first login passed `hideReadingText: true` as `known`, so it isn't an unsent change,
  // though its request never ended. The second login can therefore replace it with false.
  handleLoginPreferences(known, { hideReadingText: false });
  expect(prefs().languagePreferences[german]?.hideReadingText).toBe(false);
});

test('a field that changes again is unsent until its last change has arrived', async () => {
  const answers: (() => void)[] = [];
  server.mockImplementation(() => new Promise<void>((resolve) => answers.push(resolve)));
  dispatch(updateUserGuidance(false));
  dispatch(updateUserGuidance(true));
  // The first request is answered while the second is open. Clearing the field now would let a
  // login overwrite the newer value.
  answers[0]!();
  await settle();
  expect(prefs().unsent?.account).toEqual(['userGuidance']);
  answers[1]!();
  await settle();
  // The list stays as an empty array, so code that looks for unsent fields has to check its
  // length.
  expect(prefs().unsent?.account).toEqual([]);
});
