/*
 * Runs each endpoint of the client against a mocked `fetch` and looks at both ends: the request
 * that went out and what the caller gets back. A table fixes verb, path and failure mode for each
 * endpoint; the later groups take one or two endpoints as examples for rules that they share, such
 * as logging out on 401 or refreshing a token. Store, current language pair and auth service are
 * set up anew before each test, because requests read the pair and the token from the store.
 */
import { selectCodePushLabel, updateLocalPackage } from '#/state/codePush';
import { clearTokens, setRefreshToken, setTokens } from '#/state/credentials';
import { endErrands } from '#/state/errand';
import { updateUserLocalPreferences } from '#/state/preferences';
import { startAppStore } from '#/state/testStore';
import { dummyAuthService } from './authServiceTypes';
import * as client from './olderServiceClient';

jest.mock('#/services/analytics');
// Whatever setting is asked for, the answer is the same base address, which `sent` later strips
// off.
jest.mock('./firebaseApp', () => ({
  firebaseApp: { getRemoteConfigString: () => 'https://api.test' },
}));

/**
 * What remains in `endpoints` is compared with the table by name, so the two exports that are no
 * endpoints have to be taken out here.
 */
const { getStatus, setAuthService, ...endpoints } = client;

/**
 * Builds a new Response for each call, since a body can be read just once and some tests send two
 * requests. Text goes out as it is, which allows bodies that are not JSON.
 */
const answer = (status: number, body: unknown) =>
  jest
    .fn<Promise<Response>, Parameters<typeof fetch>>()
    .mockImplementation(
      async () => new Response(typeof body === 'string' ? body : JSON.stringify(body), { status }),
    );

/**
 * Takes the latest request apart; call it after the endpoint has settled. `body` stays undefined
 * when the request had none.
 */
const sent = () => {
  const [address, init] = jest.mocked(fetch).mock.lastCall!;
  const url = new URL(String(address));
  return {
    verb: init!.method,
    path: url.pathname,
    query: Object.fromEntries(url.searchParams),
    body: init!.body && JSON.parse(String(init!.body)),
    headers: init!.headers as Record<string, string>,
  };
};

/**
 * Puts a new mock in place, so the count of calls starts again from zero as well.
 */
const respond = (status: number, body: unknown) => {
  global.fetch = answer(status, body) as typeof fetch;
};

let store: ReturnType<typeof startAppStore>['store'];
/**
 * The two functions that the client is watched for become mocks; the rest of the dummy stays.
 */
const authService = { ...dummyAuthService, logOut: jest.fn(), refreshToken: jest.fn() };

beforeEach(() => {
  ({ store } = startAppStore());
  // This pair fills the path of requests whose payload names none, and `P` below has to match it.
  store.dispatch(updateUserLocalPreferences({ currentUserLanguageCode: 'en-US_de-DE' }));
  // The mocks outlive a single test, so their counts and behaviour from the one before are dropped
  // here.
  authService.logOut.mockReset().mockResolvedValue(undefined);
  authService.refreshToken.mockReset().mockResolvedValue(undefined);
  setAuthService(authService);
});

/**
 * `expiration` is in milliseconds, on the same clock as `Date.now()`.
 */
const signIn = (accessToken: string, expiration: number) =>
  store.dispatch(setTokens({ accessToken, expiration, idToken: 'id', type: 'auth0' }));

const P = '/v1/en-US_de-DE';

/**
 * The mode tells what becomes of a failure: 'throws' rejects, 'lenient' resolves and leaves the
 * caller to look at the result.
 */
const table: [
  name: keyof typeof endpoints,
  verb: string,
  path: string,
  mode: 'throws' | 'lenient',
][] = [
  ['appLogin', 'GET', '/v1/app_login', 'throws'],
  ['getWordsListSet', 'GET', `${P}/word_list`, 'lenient'],
  ['getBaseVocabSets', 'GET', `${P}/base_vocab_sets`, 'lenient'],
  ['createImage', 'POST', `${P}/images`, 'throws'],
  ['getPronunciationFeedbackV2', 'POST', `${P}/pronunciation/feedback`, 'throws'],
  ['getPronunciationAudioFeedback', 'POST', `${P}/pronunciation/audio_feedback`, 'throws'],
  ['getPronunciationFeedbackExample', 'GET', `${P}/pronunciation/sentence`, 'throws'],
  ['getStreakLeaderboardData', 'GET', `${P}/streak_leaderboard`, 'lenient'],
  ['getBotWordGameLeaderboardData', 'GET', `${P}/wordgame_leaderboard`, 'lenient'],
  ['checkImageExistence', 'POST', `${P}/image_exists`, 'throws'],
  ['getOnboardingWord', 'GET', `${P}/onboarding_word`, 'lenient'],
  [
    'getUserLessonsProgressWithMetadata',
    'GET',
    `${P}/lessons/lessons_metadata_with_progress`,
    'lenient',
  ],
  ['getLessonData', 'GET', `${P}/lessons/lesson_by_id/7`, 'lenient'],
  ['postLessonProgress', 'POST', `${P}/lessons/user_completed_lesson_activities`, 'throws'],
  ['imageSearch', 'GET', `${P}/image_search`, 'throws'],
  ['getAllQuickChatScenarios', 'GET', `${P}/quick_chats/scenarios`, 'throws'],
  ['getQuickChatScenarioInfo', 'GET', `${P}/quick_chats/scenario_info/7`, 'throws'],
  [
    'markPracticedQuickChatScenario',
    'POST',
    `${P}/quick_chats/scenario/mark_practiced/7`,
    'throws',
  ],
  [
    'getSpecialWordFlashcardCreationFlowData',
    'GET',
    `${P}/word/flashcard_creation_flow/7`,
    'throws',
  ],
  ['getSentencesByWord', 'GET', `${P}/sentences/word/7`, 'throws'],
  ['getSentence', 'GET', `${P}/sentences/7`, 'throws'],
  ['getSentenceGrammar', 'GET', `${P}/sentence_grammar/7`, 'throws'],
  ['getBootcampSentencesForUser', 'GET', `${P}/ugc/sentences`, 'throws'],
  ['createFlashcardsFromSet', 'POST', `${P}/flashcards/flashcard_set/7`, 'throws'],
  ['createFlashcardsFromWordEntry', 'POST', `${P}/flashcards/word_entry/7`, 'throws'],
  ['createFlashcardsFromWord', 'POST', `${P}/flashcards/word/7`, 'lenient'],
  ['createFlashcardsFromWordOrFail', 'POST', `${P}/flashcards/word/7`, 'throws'],
  ['createFlashcardsFromSentenceWord', 'POST', `${P}/flashcards/sentence_word/7`, 'throws'],
  ['publishProductMarketFitSurveyResponse', 'POST', '/v1/product_market_fit_survey', 'lenient'],
  ['createFlashcardsFromExtendedWord', 'POST', `${P}/flashcards/extended_word/7`, 'throws'],
  ['getWordTextMatchingSpecialWords', 'POST', `${P}/word/matching_words`, 'throws'],
  ['createFlashcardsFromUGCSentence', 'POST', `${P}/flashcards/ugc_sentence/7`, 'throws'],
  ['setWordStatus', 'POST', `${P}/word/7/status`, 'lenient'],
  ['reportPronunciationVideoWatched', 'POST', `${P}/videos/7/view`, 'throws'],
  ['submitLanguageProgressTrackerData', 'POST', `${P}/language_progress_tracker`, 'throws'],
  ['createErrorReport', 'POST', `${P}/error_reports`, 'throws'],
  ['createCoachingErrorReport', 'POST', `${P}/coaching_error_reports`, 'throws'],
  ['reportReviewSessionCompletion', 'POST', `${P}/flashcards/review_session_completed`, 'throws'],
  ['getLanguage', 'GET', '/v1/language_module/en-US_it-IT', 'lenient'],
  ['getAvailableLanguages', 'GET', '/v1/language_modules', 'lenient'],
  ['fetchDailyGoals', 'GET', `${P}/daily_goals`, 'lenient'],
  ['deleteFlashcard', 'DELETE', `${P}/flashcards/7`, 'throws'],
  ['deleteFlashcardBack', 'DELETE', `${P}/flashcard_backs/7`, 'throws'],
  ['resendEmailVerification', 'POST', '/v1/user/resendemailconfirmation', 'lenient'],
  ['saveUserProgress', 'POST', `${P}/user/progress`, 'throws'],
  ['updateBrokenStreak', 'POST', `${P}/update_broken_streak`, 'lenient'],
  ['restoreBrokenStreak', 'POST', `${P}/restore_broken_streak`, 'lenient'],
  ['checkBrokenStreak', 'GET', `${P}/check_broken_streak`, 'lenient'],
  ['getReviewSessionsStats', 'GET', `${P}/review_sessions_metrics`, 'throws'],
  ['createCompleteReviewSessionStats', 'POST', `${P}/create_review_session_stats`, 'lenient'],
  ['fetchUserProgress', 'GET', `${P}/user/progress`, 'lenient'],
  ['fetchUserStreakRankAndDates', 'GET', `${P}/user/streak_rank_and_dates`, 'lenient'],
  ['searchSentences', 'GET', `${P}/sentence_word/search`, 'throws'],
  ['getLanguageProgress', 'GET', `${P}/languageProgress`, 'lenient'],
  ['lookupWordEntries', 'POST', `${P}/word_entries/lookup`, 'throws'],
];

// Fails for an endpoint without a row as well as for a row without an endpoint or one written
// twice.
test('the table knows every endpoint', () => {
  expect(table.map(([name]) => name).sort()).toEqual(Object.keys(endpoints).sort());
});

test.each(table)('%s: %s %s %s', async (name, verb, path, mode) => {
  // HTTP says 200 while the body says 500, so this also shows that the status in the body is the
  // one that counts.
  respond(200, { statusCode: 500, reason: 'R', message: 'broken', data: 'rest' });
  const call = endpoints[name] as (payload: object) => Promise<unknown>;
  // One payload serves all rows: `id` fills the paths that end in or contain 7, `code` fills that
  // of `getLanguage`, and `note` has an & that must survive encoding.
  const outcome = call({ id: 7, code: 'en-US_it-IT', note: 'a&b' });

  if (mode === 'throws') await expect(outcome).rejects.toThrow('500 [R]: broken');
  else await expect(outcome).resolves.toBe('rest');
  const { body, query, ...request } = sent();
  expect(request).toMatchObject({ verb, path });
  // POST carries its payload in the body, GET and DELETE in the query; the other place has to stay
  // empty. A missing body counts as empty.
  const [given, empty] = verb === 'POST' ? [body, query] : [query, body ?? {}];
  // `local_time` is added though the payload has none, with milliseconds and a numeric offset, as
  // in `.123+02:00`.
  expect(given).toMatchObject({
    note: 'a&b',
    local_time: expect.stringMatching(/\.\d{3}[+-]\d\d:/),
  });
  // A member that was written into the path is not sent a second time: `/sentences/7` leaves no
  // `id`, while `/images` passes it on.
  expect('id' in given).toBe(!path.includes('7'));
  expect(empty).toEqual({});
});

describe('an answer', () => {
  // One endpoint of each mode stands for the others in this group.
  const lenient = () => client.getLessonData({ id: '7' });
  const throwing = () => client.deleteFlashcard({ id: '7' });
  const serverError = { response: 'SERVER_ERROR', status: false };

  // The columns are HTTP status, body, what the lenient endpoint gives, and what the throwing one
  // gives; text in the last column is part of an error message. An unhandled 403 shows the
  // difference: the lenient caller gets the data 1, the throwing one an error.
  test.each([
    ['of success', 200, { statusCode: 200, data: 1 }, 1, 1],
    ['of success without a status of its own', 200, { data: 1 }, 1, 1],
    ['201, whose body is not read', 201, { data: 1 }, undefined, undefined],
    [
      '403 with a reason nobody handles',
      403,
      { statusCode: 403, reason: 'BLOCKED', data: 1 },
      1,
      '403 [BLOCKED]: ',
    ],
    ['of a gateway that failed', 502, { message: 'no route' }, undefined, '502 []: no route'],
    ['that is not JSON', 200, '<html>', serverError, 'JSON'],
  ])('%s', async (_name, status, body, data, dataOrError) => {
    respond(status, body);
    const given = await lenient();
    // The failure record may hold more than the two members named here, so it is matched in part;
    // numbers and undefined must be exact.
    if (typeof data === 'object') expect(given).toMatchObject(data);
    else expect(given).toBe(data);
    if (typeof dataOrError === 'string') await expect(throwing()).rejects.toThrow(dataOrError);
    else await expect(throwing()).resolves.toBe(dataOrError);
    // None of these answers may end the session; that is left to the two below.
    expect(authService.logOut).not.toHaveBeenCalled();
  });

  test.each([
    [401, undefined],
    [403, 'UNVERIFIED_EMAIL'],
  ])('%i %s logs the learner out', async (statusCode, reason) => {
    respond(statusCode, { statusCode, reason, data: 1 });
    // The client deals with these answers itself by logging out, so even a throwing endpoint
    // resolves, with undefined.
    await expect(throwing()).resolves.toBeUndefined();
    expect(authService.logOut).toHaveBeenCalledTimes(1);
  });

  // An endpoint made with 'evenWhenHandled' rejects where the one above resolves with undefined. A
  // caller who took undefined for success would otherwise believe that the review had been
  // recorded.
  test.each([
    [401, undefined],
    [403, 'FORCE_UPGRADE'],
  ])('%i to a finished review is no success', async (statusCode, reason) => {
    respond(statusCode, { statusCode, reason });
    const report = client.reportReviewSessionCompletion({
      langPairCode: 'en-US_it-IT',
      local_time: '',
    });
    await expect(report).rejects.toThrow(String(statusCode));
  });

  test('401 that arrives after the log-out leaves the next learner alone', async () => {
    respond(401, { statusCode: 401 });
    const call = lenient();
    // Lets the call get under way; its answer has to be dealt with after the errands end, or the
    // test would show nothing.
    await Promise.resolve();
    // Stands for the log-out: the 401 belongs to a session that is over by the time it is handled.
    endErrands();
    await call;
    expect(authService.logOut).not.toHaveBeenCalled();
  });

  test('that asks for an upgrade or tells of maintenance raises the cover', async () => {
    respond(403, { statusCode: 403, reason: 'FORCE_UPGRADE' });
    // The cover tells the learner what to do, so the call itself ends quietly with undefined.
    await expect(throwing()).resolves.toBeUndefined();
    expect(store.getState().cover).toMatchObject({ upgradeRequired: true });

    respond(503, 'down');
    // Maintenance differs from the upgrade: the lenient caller gets undefined, but the throwing
    // one still gets an error.
    await expect(lenient()).resolves.toBeUndefined();
    await expect(throwing()).rejects.toMatchObject({ name: 'ServiceError' });
    expect(store.getState().cover).toMatchObject({ serviceMaintenance: true });
  });

  test('that never comes', async () => {
    // Here `fetch` itself fails and there is no status at all. The lenient caller gets the failure
    // record, the throwing one the original error.
    global.fetch = jest.fn().mockRejectedValue(new Error('offline'));
    await expect(lenient()).resolves.toMatchObject(serverError);
    await expect(throwing()).rejects.toThrow('offline');
  });
});

describe('a request', () => {
  beforeEach(() => respond(200, {}));

  test('takes the pair from its payload first, and is not sent without one', async () => {
    // The store names German as current, yet the Italian pair of the payload wins.
    await client.getSentence({ id: '7', langPairCode: 'en-US_it-IT' });
    expect(sent()).toMatchObject({ path: '/v1/en-US_it-IT/sentences/7' });
    // Both `id` and `langPairCode` went into the path, which leaves the added time alone in the
    // query.
    expect(Object.keys(sent().query)).toEqual(['local_time']);

    // A new store has no current pair, and the client reads from the store that was started last.
    startAppStore();
    // Renews the mock, because the request above would otherwise count as a call.
    respond(200, {});
    // Even a lenient endpoint rejects here: a path that can't be filled is not a failed answer.
    await expect(client.getLessonData({ id: '7' })).rejects.toThrow(
      '/v1/:langPairCode/lessons/lesson_by_id/7 is missing REST parameter: langPairCode',
    );
    expect(fetch).not.toHaveBeenCalled();
  });

  test('carries the token that an unseen refresh brought', async () => {
    // The token ran out a millisecond ago, so the next request has to refresh before it goes out.
    signIn('old', Date.now() - 1);
    store.dispatch(setRefreshToken('refresh'));
    authService.refreshToken.mockImplementation(async () => {
      // The refresh returns nothing and leaves the new token in the store. It holds for another
      // minute, which is why the second request needs no refresh.
      signIn('new', Date.now() + 60_000);
    });
    await client.getOnboardingWord();
    await client.getOnboardingWord();
    expect(authService.refreshToken).toHaveBeenCalledTimes(1);
    expect(sent().headers.authorization).toBe('Bearer new');
  });

  test('goes out all the same when the refresh fails or nobody is signed in', async () => {
    signIn('old', 1);
    store.dispatch(setRefreshToken('refresh'));
    // With a failed refresh the old token is sent all the same, and the service decides what to
    // make of it.
    authService.refreshToken.mockRejectedValue(new Error('refused'));
    await client.getOnboardingWord();
    expect(sent().headers.authorization).toBe('Bearer old');

    store.dispatch(clearTokens());
    await client.getOnboardingWord();
    // Without a token the header stays, with nothing after the blank.
    expect(sent().headers.authorization).toBe('Bearer ');
  });

  test('names the update that runs', async () => {
    store.dispatch(updateLocalPackage({ label: 'v7' }));
    expect(selectCodePushLabel(store.getState())).toBe('v7');
    await client.getOnboardingWord();
    expect(sent().headers['User-Agent']).toMatch(
      /^Tavrel\/.* \(\w+; build:.*; codePushLabel:v7\)$/,
    );
  });
});

// A 503 is a result here and no error, unlike in the endpoints; the request goes to the base
// address without any path.
test('the status is that of the bare address, whatever it is', async () => {
  respond(503, 'down');
  await expect(getStatus()).resolves.toBe(503);
  expect(jest.mocked(fetch).mock.lastCall![0]).toBe('https://api.test');
});
