/*
 * Runs the client's methods against a test host and compares what they send and what they return.
 * A table gives the arguments, the expected request and the answer for each method but
 * `initConfig`; one shared test runs the rows, and another holds the table against the client's
 * own keys. The last two tests cover answers that the client adapts: bare video ids and unknown
 * notification types. A test has to start its host and set the response before it calls the
 * client.
 */
import { DateTime } from 'luxon';
import { client } from './client';
import { startTestHost } from './testHost';

const pair = 'en-US_es-MX';
/**
 * Calls that depend on the language pair carry it in the path, as in
 * `/v1/en-US_es-MX/preferences`. `answerSurvey` is different: its path has no pair, and the pair
 * goes into the body.
 */
const P = `/v1/${pair}`;
const image = { url: 'https://pictures.test/1' };
const prefs = { userGuidance: false };
const report = {
  data: {
    pronunciationPatterns: 1,
    reviews: 2,
    spellingPatterns: 3,
    videosWatched: 4,
    wordPairs: 5,
  },
  reportedAt: '2024-01-05',
};
const survey = { answers: ['a'], createdAt: '2024-01-05', id: 's', question: 'q' };
const srs = { easiness_factor: 2.5, interval: 1, repetition: 0 };
const entry = { flashcardIds: ['f'], id: 'e', knownText: ['dog'], learnText: 'perro' };
const topicSentence = { audioUrl: 'a', id: 't', knownTxt: 'k', learnTxt: 'l', topicId: 'food' };
const counts = {
  addedBasicsOfSpellingFlashcards: 1,
  addedEarTrainingFlashcards: 2,
  totalBasicsOfSpellingFlashcards: 3,
  totalEarTrainingFlashcards: 4,
};
const gameClue = { clueSequenceNum: 1, gameId: 'g' };
/**
 * Expected for a clue and for a guess, as both methods answer in the same shape.
 */
const botAnswer = { response: { translation: 'dog', word: 'perro' } };
/**
 * Already in the full form with `first_view`, so it has to come back unchanged; the form with bare
 * ids has its own test below.
 */
const watched = [{ first_view: '2024-01-05T10:00:00.000Z', id: 'v' }];
/**
 * Serves as both argument and expected body: `createAppReview` sends its fields under the same
 * names.
 */
const review = {
  appVersion: '1',
  deviceModel: 'm',
  feedback: 'f',
  languageCode: pair,
  os: 'android',
  rating: 5,
};

/**
 * `call` is the verb and the path without the host. `sent` is the body of a POST or the query of a
 * GET, without `local_time`. `answer` is left out where the method resolves to undefined.
 */
type Case = [
  name: Exclude<keyof typeof client, 'initConfig'>,
  params: object,
  call: string,
  sent: object,
  answer?: unknown,
];

const toId = { id: 7, langPairCode: pair };
const toPair = { langPairCode: pair };
/**
 * Builds a row for methods that differ only in one path segment. Custom translations are looked up
 * under `extended_word`, whereas writing their images uses a segment of its own,
 * `custom_translation`.
 */
const recommend = (name: Case[0], kind: string): Case => [
  name,
  toId,
  `GET ${P}/image_associations/${kind}/7/search`,
  {},
  [image],
];
/**
 * The id goes into the path and only the images into the body. There is no answer, so the method
 * has to resolve to undefined.
 */
const writeImages = (name: Case[0], kind: string): Case => [
  name,
  { ...toId, images: [image] },
  `POST ${P}/image_associations/${kind}/7`,
  { images: [image] },
];

// An answer is what the method must let through; a method without one completes with nothing.
const cases: Case[] = [
  ['deleteAccount', {}, 'POST /v1/user/delete_account', {}],
  ['submitNewUserEmailForInterview', { email: 'e' }, 'POST /v1/interview_email', { email: 'e' }],
  [
    'createFlashcardsFromCustomSentence',
    { ...toPair, images: [image], sentence: { learnWord: 'w' } },
    `POST ${P}/flashcards/custom_sentence`,
    { images: [image], sentence: { learnWord: 'w' } },
    { ids: ['1'], sentenceId: 's' },
  ],
  [
    'createFlashcardsFromCustomTranslation',
    { ...toPair, forSentence: true, images: [], wordEntry: { id: 'w' } },
    `POST ${P}/flashcards/extended_word/custom`,
    { forSentence: true, images: [], wordEntry: { id: 'w' } },
    [{ id: '1' }],
  ],
  [
    'createFlashcardsFromTopicSentence',
    { ...toPair, images: [], topicSentenceId: 't' },
    `POST ${P}/flashcards/topic_sentence`,
    { images: [], topicSentenceId: 't' },
    [{ id: '1' }],
  ],
  [
    'createReviewSession',
    toPair,
    `POST ${P}/flashcards/review_session`,
    {},
    { flashcards: [], sentences: [], tags: [] },
  ],
  ['freezeFlashcards', toPair, `POST ${P}/flashcards/freeze`, {}],
  ['unfreezeFlashcards', toPair, `POST ${P}/flashcards/unfreeze`, {}],
  ['getHasFrozenFlashcards', toPair, `GET ${P}/flashcards/has_frozen`, {}, false],
  [
    'getBasicFlashcardsInfo',
    { ...toPair, flashcardIds: ['1', '2'] },
    `GET ${P}/flashcards/scheduling`,
    { ids: ['1', '2'] },
    [{ ...srs, id: '1' }],
  ],
  [
    'submitFlashcardAnswer',
    { ...toId, answer: 'correct', shouldUpdate: true },
    `POST ${P}/flashcards/7/answer`,
    { answer: 'correct', shouldUpdate: true },
  ],
  ['undoFlashcardAnswer', toId, `POST ${P}/flashcards/7/undo`, {}],
  [
    'getNextGuidedLearningTasks',
    { ...toPair, userLevel: 1, userLevelPronunciation: 3 },
    `GET ${P}/guided_learning_tasks`,
    { user_level: 1, user_level_pronunciation: 3 },
    { tasks: [] },
  ],
  ['updateCompletedGuidedLearningTask', toId, `POST ${P}/guided_learning_tasks/7`, {}],
  [
    'updateGuidedLearningQuote',
    { chapterId: 2, claps: 3, dismissed: false, weekId: 1 },
    'POST /v1/guided_learning_quote/week/1/chapter/2',
    { claps: 3, dismissed: false },
  ],
  recommend('getImageRecommendationsForWord', 'word'),
  recommend('getImageRecommendationsForSentenceWord', 'sentence_word'),
  recommend('getImageRecommendationsForExtendedWord', 'extended_word'),
  recommend('getImageRecommendationsForCustomTranslation', 'extended_word'),
  recommend('getImageRecommendationsForPremadeFlashcardWord', 'premade_flashcard_word'),
  writeImages('writeWordImageAssociation', 'word'),
  writeImages('writeWordEntryImageAssociation', 'word_entry'),
  writeImages('writeSentenceWordImageAssociation', 'sentence_word'),
  writeImages('writeExtendedWordImageAssociation', 'extended_word'),
  writeImages('writeCustomTranslationImageAssociation', 'custom_translation'),
  writeImages('writePremadeFlashcardWordImageAssociation', 'premade_flashcard_word'),
  writeImages('writeTopicSentenceFlashcardImageAssociation', 'topic_sentence_flashcard'),
  writeImages('writeUGCSentenceFlashcardImageAssociation', 'ugc_sentence_flashcard'),
  [
    'resetUserLanguageData',
    { ...toPair, userLanguagePreferences: { userLevel: 1 } },
    `POST ${P}/user/resetdata`,
    { userLanguagePreferences: { userLevel: 1 } },
  ],
  [
    'getMyFlashcardEntries',
    { ...toPair, limit: 20, offset: 0 },
    `GET ${P}/my_flashcard_entries`,
    { limit: 20, offset: 0 },
    [entry],
  ],
  ['getUserProgressReportsForLanguage', toPair, `GET ${P}/progress_reports/all`, {}, [report]],
  [
    'getPronunciationLessons',
    toPair,
    `GET ${P}/pronunciation_lessons`,
    {},
    [{ items: [], lesson_id: 1 }],
  ],
  [
    'getPronunciationFlashcardsProgress',
    toPair,
    `GET ${P}/pronunciation_flashcards_progress`,
    {},
    counts,
  ],
  ['getUserLanguagePreferences', toPair, `GET ${P}/preferences`, {}, { userLevel: 1 }],
  [
    'setUserLanguagePreferences',
    { ...toPair, prefs: { userLevel: 1 } },
    `POST ${P}/preferences`,
    { prefs: { userLevel: 1 } },
  ],
  ['getUserPreferences', {}, 'GET /v1/preferences', {}, prefs],
  ['setUserPreferences', { prefs }, 'POST /v1/preferences', { prefs }],
  [
    'setUserPreferences',
    { prefs: { avatarUrl: undefined, debugDateOverwrite: undefined } },
    'POST /v1/preferences',
    { prefs: { avatarUrl: undefined, debugDateOverwrite: null } },
  ],
  [
    'getSentenceTranslation',
    { ...toPair, payload: { text: 'dog' } },
    `GET ${P}/translate_sentence`,
    { text: 'dog' },
    { text: 'perro' },
  ],
  [
    'getSentencesByTopicId',
    { ...toPair, topicId: 'food' },
    `GET ${P}/sentences/topic_v2/food`,
    {},
    [topicSentence],
  ],
  ['getTopics', toPair, `GET ${P}/topics_v2`, {}, ['food']],
  [
    'getTtsAudioUrl',
    { ...toPair, text: '¿Qué? a&b' },
    `GET ${P}/audio/tts`,
    { text: '%C2%BFQu%C3%A9?%20a&b' },
    'https://audio.test/1',
  ],
  ['getAvailableSurveys', {}, 'GET /v1/surveys/available', {}, [survey]],
  [
    'answerSurvey',
    { ...toPair, answer: 2, surveyId: 's' },
    'POST /v1/surveys/answer/s',
    { answer: 2, langPairCode: pair },
  ],
  ['createAppReview', review, 'POST /v1/ratings', review],
  ['getTheMethodWatchedVideos', {}, 'GET /v1/the_method_watched_videos', {}, watched],
  ['markTheMethodVideoAsWatched', { video_id: 'v' }, 'POST /v1/the_method_watched_videos/v', {}],
  ['getUserSpecificNotifications', {}, 'GET /v1/user/notifications', {}, []],
  [
    'expireUserSpecificNotification',
    { notification: 'n' },
    'POST /v1/user/notifications/expire',
    { notification: 'n' },
  ],
  [
    'getYesterdayAndTodayWOTD',
    { ...toPair, date: '2024-01-05' },
    `GET ${P}/wotd/yesterday_and_today`,
    { date: '2024-01-05' },
    {},
  ],
  ['getRoundsWOTD', toPair, `GET ${P}/wotd_debug/rounds`, {}, [{ data: [], round: 1 }]],
  ['getNewBotGameV2', toPair, `GET ${P}/bot_game/get_new_game_v2`, {}, { errorMessage: 'none' }],
  ['getNewBotGame', toPair, `GET ${P}/bot_game/get_new_game`, {}, { words: [] }],
  [
    'postNewClueToBotGame',
    { ...toPair, payload: { ...gameClue, clue: 'barks' } },
    `POST ${P}/bot_game/post_new_clue`,
    { ...gameClue, clue: 'barks' },
    botAnswer,
  ],
  [
    'getNewClueForBotGame',
    { ...toPair, payload: { ...gameClue, userResponse: 'perro' } },
    `POST ${P}/bot_game/get_new_clue`,
    { ...gameClue, userResponse: 'perro' },
    botAnswer,
  ],
  [
    'completeBotGame',
    { ...toPair, payload: { gameId: 'g', gameState: 'completed_error' } },
    `POST ${P}/bot_game/complete`,
    { gameId: 'g', gameState: 'completed_error' },
  ],
  ['resetGamePlays', {}, 'POST /v1/bot_game/reset_gameplays', {}],
];

// `answer` comes through a rest parameter, which does not count towards the function's length.
// With five declared parameters, Jest would pass its `done` callback as the fifth to a row of
// four.
test.each(cases)('%s', async (name, params, call, sent, ...[answer]) => {
  const { requests, respond } = startTestHost();
  // The methods take different parameters, so the cast gives them one common signature; the
  // compiler therefore does not check a row's `params` against its method.
  const method = client[name] as (argument: object) => Promise<unknown>;

  // A row without an answer gets a stray string, and the method must still return undefined, which
  // shows that it drops the body. `??` rather than `||` keeps the `false` of
  // `getHasFrozenFlashcards` as a real answer.
  respond(200, { data: answer ?? 'something that nobody asked for' });
  expect(await method(params)).toEqual(answer);

  // The cast tells the compiler that a first request exists. If nothing was sent, the
  // destructuring throws and the test fails.
  const [{ method: verb, url, json, query }] = requests as [(typeof requests)[number]];
  // With the host cut off, the rest has to match in full, for example `GET
  // /v1/en-US_es-MX/image_associations/word/7/search`.
  expect(`${verb} ${url.replace('https://api.test', '')}`).toBe(call);
  // `local_time` changes from run to run, so it is taken out here and only checked for its form
  // below.
  const { local_time, ...rest } = (verb === 'POST' ? json : query) ?? {};
  // `toEqual` skips keys that are undefined, so `avatarUrl: undefined` matches a body without that
  // key, while `debugDateOverwrite` has to arrive as null. Types do count: a `limit` of 20 must be
  // a number, not `'20'`. The text for speech is expected percent-encoded, with a space as `%20`
  // but `?` and `&` left as they are.
  expect(rest).toEqual(sent);
  // Also proves that the time was sent at all: a missing one becomes the string `undefined`, which
  // is not a valid ISO date.
  expect(DateTime.fromISO(String(local_time)).isValid).toBe(true);

  // The expected answers are objects, lists, strings or a boolean, so the number 12.5 fits none of
  // them and the method has to reject. Rows without an answer are left out because those methods
  // ignore the body. Comparing with undefined keeps the row whose answer is `false` in this check.
  if (answer !== undefined) {
    respond(200, { data: 12.5 });
    await expect(method(params)).rejects.toMatchObject({ isInvalidResponse: true });
  }
});

test('every method is in the table above', () => {
  // A set, because a method may have several rows, as `setUserPreferences` does. Sorting both
  // sides makes the order of the table irrelevant, so a client method added without a row fails
  // here and shows up by name.
  const names = new Set(['initConfig', ...cases.map(([name]) => name)]);
  expect([...names].sort()).toEqual(Object.keys(client).sort());
});

test('watched videos that come as bare ids count as watched now', async () => {
  const { respond } = startTestHost();
  respond(200, { data: ['a', 'b'] });
  // Taken before the call, as the lower bound for the time that the client fills in as
  // `first_view`.
  const before = Date.now();
  const videos = await client.getTheMethodWatchedVideos();
  expect(videos.map(({ id }) => id)).toEqual(['a', 'b']);
  expect(Date.parse(videos[0]!.first_view)).toBeGreaterThanOrEqual(before);
  // One id that is not a string fails the whole list; the good `'a'` is not returned alone.
  respond(200, { data: ['a', 1] });
  await expect(client.getTheMethodWatchedVideos()).rejects.toMatchObject({
    isInvalidResponse: true,
  });
});

test('announcements and reports that are younger than this app are left out', async () => {
  const { respond } = startTestHost();
  const entry = { type: 'one_week_check_in', startDate: '2024-05-01', endDate: '2024-06-01' };
  // The unknown type stands first, so the test also shows that the client goes on to the known
  // entry after it. The list is not rejected as a whole, as other unfit answers are.
  respond(200, { data: [{ ...entry, type: 'ten_year_check_in' }, entry] });
  expect(await client.getUserSpecificNotifications()).toEqual([entry]);
});
