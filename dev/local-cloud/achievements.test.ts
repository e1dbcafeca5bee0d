/*
 * Drives one TestCloud through its request paths and checks what a learner's deeds leave behind:
 * badges, weekly study reports, progress counts and a place on the streak board. The cloud is
 * started once and shared, so the tests that record deeds sign up a learner of their own through
 * startLearner, which wraps the calls with that learner's tokens. Time travels with the requests
 * as local_time, so a test moves to another day or week by passing another string.
 */
import { DateTime } from 'luxon';
import { achievementDefinitions } from './learning/achievements';
import { TestCloud } from './testCloud';

const cloud = new TestCloud();
beforeAll(() => cloud.start());
afterAll(() => cloud.remove());

const GERMAN = '/en-US_de-DE';

/** A learner of German with a clock of their own. */
const startLearner = async () => {
  const learner = await cloud.signUp();
  // The body is spread first, so the given time wins over a local_time inside it. A status other
  // than 200 fails the test at the call that caused it.
  const post = async (time: string, path: string, body: object = {}) => {
    const { status, body: answer } = await cloud.call(`/api/v1${path}`, {
      token: learner.token,
      body: { ...body, local_time: time },
    });
    expect(status).toBe(200);
    return answer.data;
  };
  const get = async (time: string, path: string) => {
    // The path may hold a query already, as "/word_list?limit=3" does, hence the choice of the
    // joining sign. Without the encoding, the + of "+02:00" would be read as a space.
    const to = `/api/v1${path}${path.includes('?') ? '&' : '?'}local_time=${encodeURIComponent(time)}`;
    return (await cloud.call(to, { token: learner.token })).body.data;
  };
  // Documents are read with the session, whereas the paths under /api/v1 take the token.
  const readDocument = async (collection: string) =>
    (await cloud.call(`/cloud/documents/${collection}/${learner.id}`, { token: learner.session }))
      .body.data;
  const readBadges = async () => {
    // Before the first badge there may be no document: null becomes an empty record here, and the
    // defaults turn absent fields into empty lists.
    const { accountAchievements = [], languageAchievements = {} } =
      (await readDocument('user-achievements')) ?? {};
    const ids = (list: { id: string }[] = []) => list.map(({ id }) => id);
    return { account: ids(accountAchievements), german: ids(languageAchievements['en-US_de-DE']) };
  };
  return { ...learner, post, get, readBadges, readDocument };
};

const NOON = '2024-05-08T12:00:00.000+02:00';

test('deeds earn their badges once, and those of a language go with it', async () => {
  const { id, post, readBadges, session } = await startLearner();
  const { flashcards } = await post(NOON, `${GERMAN}/flashcards/review_session`);
  expect(await readBadges()).toEqual({ account: [], german: [] });

  const prefs = {
    everUsedUserLanguageCodes: ['en-US_de-DE'],
    hasCompletedReviewOnboarding: true,
  };
  await post(NOON, '/preferences', { prefs });
  await post(NOON, `${GERMAN}/preferences`, { prefs: { userLevel: 1 } });
  // Preferences alone show no badge yet; the badges are expected only after the deeds that follow.
  expect(await readBadges()).toEqual({ account: [], german: [] });
  const card = `${GERMAN}/flashcards/${flashcards[0].id}`;
  await post(NOON, `${card}/answer`, { answer: 'correct', shouldUpdate: true });
  await post(NOON, `${card}/undo`);
  // The second undo must not add a second entry: the exact list below would fail on a repeated
  // badge.
  await post(NOON, `${card}/undo`);
  // 6 of 12 is exactly 50 percent, the lowest share that still counts as half or more.
  const stats = { answeredCorrectFlashcards: 6, completedAt: NOON, totalFlashcards: 12 };
  await post(NOON, `${GERMAN}/create_review_session_stats`, stats);
  await post(NOON, `${GERMAN}/flashcards/review_session_completed`);
  const track = (name: string, userId: string) =>
    cloud.call('/cloud/events', {
      token: session,
      body: { events: [{ kind: 'track', name, userId, properties: { language: 'en-US_de-DE' } }] },
    });
  await track('See Translation', id);
  // An event under a foreign user id must earn this learner nothing, so the list below has no
  // entry for it.
  await track('rev_image_updated', 'somebody else');
  const account = [
    'languageLearner',
    'undoReviewAnswer',
    'completed50PercentOrMoreCorrectReview',
    'learnHowToDoReviews',
    'seeTranslation',
  ];
  expect(await readBadges()).toEqual({ account, german: ['completedFirstReview'] });

  await post(NOON, `${GERMAN}/user/resetdata`, { userLanguagePreferences: {} });
  expect(await readBadges()).toEqual({ account, german: [] });
});

test('the last task of a chapter earns the badge of guided learning', async () => {
  const { get, post, readBadges } = await startLearner();
  const { tasks } = await get(NOON, `${GERMAN}/guided_learning_tasks`);
  for (const { id } of tasks) {
    // Looking before every task catches a badge that comes too early. With no tasks the loop is
    // skipped and the check after it fails.
    expect((await readBadges()).german).toEqual([]);
    await post(NOON, `${GERMAN}/guided_learning_tasks/${id}`);
  }
  expect((await readBadges()).german).toContain('completedFirstGuidedLearningChapter');
});

test('a pronunciation lesson earns its badge with the last of its items', async () => {
  const { get, post, readBadges } = await startLearner();
  const [lesson] = await get(NOON, `${GERMAN}/pronunciation_lessons`);
  for (const { id, type } of lesson.items) {
    expect((await readBadges()).german).toEqual([]);
    // A video counts by being viewed; an item of another type is done as a flashcard set under the
    // item's id.
    await post(
      NOON,
      `${GERMAN}/${type === 'VIDEO' ? `videos/${id}/view` : `flashcards/flashcard_set/${id}`}`,
    );
  }
  expect((await readBadges()).german).toEqual(['completedFirstPronunciationLesson']);
});

test('everybody may read which badges there are', async () => {
  // No token is sent, since this collection can be read without signing in.
  const { body } = await cloud.call('/cloud/documents/tavrel-ombrin/achievements-metadata');
  expect(body.data.metadata).toEqual(achievementDefinitions);
  // A set drops repeats, so 24 is the number of distinct ids.
  expect(new Set(achievementDefinitions.map(({ id }) => id)).size).toBe(24);
});

test('the minutes of a week become its report on Monday', async () => {
  const { get, post, readDocument } = await startLearner();
  const { flashcards } = await post(NOON, `${GERMAN}/flashcards/review_session`);
  const answerAt = (time: string) =>
    post(time, `${GERMAN}/flashcards/${flashcards[0].id}/answer`, {
      answer: 'correct',
      shouldUpdate: false,
    });
  const read = async () => (await readDocument('user-weekly-study-reports'))?.reports;
  // Sunday: 3 minutes, and 1 after a long pause. Saturday: 1.
  for (const minute of ['00', '02', '30']) await answerAt(`2024-05-05T10:${minute}:10.000+02:00`);
  await answerAt('2024-05-11T23:59:00.000+02:00');
  // The week of the 5th to the 11th is over on Sunday the 12th, yet there is no report until the
  // same request comes on Monday the 13th.
  await get('2024-05-12T12:00:00.000+02:00', `${GERMAN}/daily_goals`);
  expect(await read()).toBeUndefined();
  await get('2024-05-13T00:01:00.000+02:00', `${GERMAN}/daily_goals`);
  // The position is the weekday counted from Sunday: in (4, 0, 0, 0, 0, 0, 1) the 4 is Sunday's
  // and the 1 Saturday's.
  const reportOf = (...minutes: number[]) => ({
    '2024-05-13': minutes.map((count, day) => ({ day: 'SMTWTFS'[day], minutes: count })),
  });
  expect(await read()).toEqual(reportOf(4, 0, 0, 0, 0, 0, 1));
  // A phone that had no connection since Saturday.
  for (const minute of ['10', '14']) await answerAt(`2024-05-11T12:${minute}:00.000+02:00`);
  await get('2024-05-13T08:00:00.000+02:00', `${GERMAN}/daily_goals`);
  // 12:10 to 12:14 counts as 5 minutes, both ends included, so Saturday grows from 1 to 6 in the
  // existing report. A gap of 4 minutes is bridged; the 28 minutes from 10:02 to 10:30 were not.
  expect(await read()).toEqual(reportOf(4, 0, 0, 0, 0, 0, 6));
});

test('progress reports and known words count what was done', async () => {
  const { get, post } = await startLearner();
  const words = await get(NOON, `${GERMAN}/word_list?limit=3`);
  const learn = (time: string, word: { id: string }) =>
    post(time, `${GERMAN}/flashcards/word/${word.id}`, { types: ['PIC_TO_WORD', 'WORD_TO_PIC'] });
  await learn(NOON, words[0]);
  await post(NOON, `${GERMAN}/flashcards/review_session_completed`);
  // setZone keeps the offset of +02:00; otherwise the text would carry the offset of the machine
  // that runs the test.
  const nextWeek = DateTime.fromISO(NOON, { setZone: true }).plus({ weeks: 1 }).toISO()!;
  await learn(nextWeek, words[1]);
  await post(nextWeek, `${GERMAN}/word/${words[2].id}/status`, { status: { known: true } });

  // Only the finished week is reported: the deeds of 15 May belong to a week that is still
  // running.
  const [report, ...later] = await get(nextWeek, `${GERMAN}/progress_reports/all`);
  expect(later).toEqual([]);
  expect(report).toMatchObject({ data: { reviews: 1, spellingPatterns: 1, videosWatched: 0 } });
  expect(Date.parse(report.reportedAt)).toBe(Date.parse('2024-05-13T00:00:00+02:00'));
  const known = (level: number) => get(nextWeek, `${GERMAN}/languageProgress?user_level=${level}`);
  // Two learned words and one marked as known make 3; level 2 adds 600 preset words, hence 603.
  expect(await known(1)).toEqual({ knownWordsCount: 3, knownWordsCountWithPresetLevel: 3 });
  expect(await known(2)).toEqual({ knownWordsCount: 3, knownWordsCountWithPresetLevel: 603 });
});

test('the board ranks a streak while it lasts', async () => {
  const { get, id, post } = await startLearner();
  const date = '2024-05-08T03:00:00.000+02:00';
  await post(NOON, `${GERMAN}/user/progress`, {
    currentStreak: 7,
    maxStreak: 7,
    dailyStreakDate: date,
  });
  const board = (time: string) => get(time, `${GERMAN}/streak_leaderboard?limit=10`);
  const places = async (time: string) =>
    (await board(time)).map(({ userId }: { userId: string }) => userId === id);
  // Index 2 is the third place, in line with the rank of 3 below.
  expect((await places(NOON)).indexOf(true)).toBe(2);
  expect(await places(NOON)).toHaveLength(10);
  // Two days and one minute after its date the streak has lapsed, and the learner leaves the
  // board.
  expect(await places('2024-05-10T03:01:00.000+02:00')).not.toContain(true);
  expect(await get(NOON, `${GERMAN}/user/streak_rank_and_dates`)).toMatchObject({ rank: 3 });
});
