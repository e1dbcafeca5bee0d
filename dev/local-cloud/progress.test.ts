/*
 * Plays through streaks, resets and daily goals against a running server, with devices whose news
 * comes late or whose clocks are wrong. The tests share one cloud, but sign up new learners, so
 * their progress stays apart. Each call sends its own local time, which lets a test move through
 * days without waiting. Streak days are written as three o'clock in the morning, local time.
 */
import { TestCloud } from './testCloud';

const cloud = new TestCloud();
beforeAll(() => cloud.start());
afterAll(() => cloud.remove());

/** A learner, of German unless told otherwise, who calls at given times. */
const startLearner = async (pair = 'en-US_de-DE') => {
  const { id, token } = await cloud.signUp();
  // The local time travels in the body if there is one, and otherwise in the query. The status is
  // checked here, so a test that expects a refusal must pass it, with undefined in place of a
  // missing body.
  const call = async (time: string, path: string, body?: object, status = 200) => {
    const address = `/api/v1/${pair}${path}`;
    const answer = await (body
      ? cloud.call(address, { token, body: { ...body, local_time: time } })
      : cloud.call(`${address}?local_time=${encodeURIComponent(time)}`, { token }));
    expect(answer.status).toBe(status);
    return answer.body.data;
  };
  return { call, id };
};

const [MONDAY, THURSDAY] = ['2024-05-06T03:00:00.000+02:00', '2024-05-09T03:00:00.000+02:00'];
/**
 * This is ten o'clock on Thursday morning in the local time of the other dates, two hours ahead of
 * UTC.
 */
const BROKEN_AT = '2024-05-09T08:00:00.000Z';
const broken = { currentStreak: 6, maxStreak: 9, brokenAt: BROKEN_AT };
const reset = { currentStreak: 0, maxStreak: 9, dailyStreakDate: MONDAY };

test('a broken streak is restored once, with what was reached since', async () => {
  const { call } = await startLearner();
  const noon = '2024-05-09T12:00:00.000+02:00';
  await call(noon, '/user/progress', { ...reset, pronunciationFlashcards: {} });
  // A streak of 0 alone does not count as a broken one; the break has to be announced by the next
  // call.
  expect(await call(noon, '/check_broken_streak')).toEqual({});
  await call(noon, '/update_broken_streak', broken);
  expect(await call(noon, '/check_broken_streak')).toEqual({ brokenAt: BROKEN_AT });
  // One day is won after the break, so the restored streak is 6 + 1 = 7.
  await call(noon, '/user/progress', { ...reset, currentStreak: 1, dailyStreakDate: THURSDAY });

  const restored = {
    currentStreak: 7,
    maxStreak: 9,
    dailyStreakDate: THURSDAY,
    earlierStreaks: [],
  };
  const restore = () => call(noon, '/restore_broken_streak', { dailyStreakDate: THURSDAY });
  expect(await restore()).toEqual(restored);
  // The first restoring uses up the break, so a repeated request changes nothing and gets an empty
  // answer.
  expect(await restore()).toEqual({});
  expect(await call(noon, '/user/progress')).toEqual({ ...restored, resetAt: '' });
  // The list holds the one day that was saved with a streak above 0. The six restored days are not
  // added, as nobody told their dates.
  expect(await call(noon, '/user/streak_rank_and_dates')).toEqual({
    rank: 3,
    totalUsers: 120,
    streakDates: [THURSDAY],
  });
});

test('a streak can be restored for 48 hours, and today can still be won', async () => {
  const { call } = await startLearner();
  await call(BROKEN_AT, '/update_broken_streak', broken);
  const restoreAt = (time: string, dailyStreakDate: string) =>
    call(time, '/restore_broken_streak', { dailyStreakDate });
  const saturday = '2024-05-11T03:00:00.000+02:00';
  // The break was at 10:00 local time on Thursday, so the 48 hours end at 10:00 on Saturday. One
  // minute later is too late, one minute earlier is not; the refused attempt does not use up the
  // break.
  expect(await restoreAt('2024-05-11T10:01:00.000+02:00', saturday)).toEqual({});
  // Nothing was won since the break, so the streak stays at 6. It is dated Friday, the day before
  // the one asked for, which leaves Saturday open to make it 7.
  expect(await restoreAt('2024-05-11T09:59:00.000+02:00', saturday)).toMatchObject({
    currentStreak: 6,
    dailyStreakDate: '2024-05-10T03:00:00.000+02:00',
  });
});

test('a break that a wrong clock has announced is forgotten with the streak that goes on', async () => {
  const { call } = await startLearner();
  await call(BROKEN_AT, '/user/progress', reset);
  await call(BROKEN_AT, '/update_broken_streak', broken);
  // Saving the same streak of 0 again must not clear the break.
  await call(BROKEN_AT, '/user/progress', reset);
  expect(await call(BROKEN_AT, '/check_broken_streak')).toEqual({ brokenAt: BROKEN_AT });
  // With the clock put right, the device goes on with the streak of 6 that was said to be broken.
  // That withdraws the break, and nothing is left to restore.
  await call(MONDAY, '/user/progress', { ...reset, currentStreak: 6 });
  expect(await call(MONDAY, '/check_broken_streak')).toEqual({});
});

test('a device that has not heard of all takes no day back, nor does one whose clock is behind', async () => {
  const { call } = await startLearner();
  const noon = '2024-05-09T12:00:00.000+02:00';
  const streak = { currentStreak: 9, maxStreak: 9, dailyStreakDate: THURSDAY };
  const save = (changes: object, status?: number) =>
    call(noon, '/user/progress', { ...streak, ...changes }, status);
  await save({});
  // An earlier day is refused, and on the same day so is a lower streak that is not 0. The stored
  // 9 has to survive both.
  await save({ currentStreak: 0, dailyStreakDate: MONDAY }, 409);
  await save({ currentStreak: 1 }, 409);
  // Even reading is refused when the local time lies a month before what is already stored.
  await call('2024-04-09T12:00:00.000+02:00', '/user/progress', undefined, 409);
  expect(await call(noon, '/user/progress')).toMatchObject(streak);
  // A streak of 0 on the same day is accepted, unlike the 1 above: it stands for a loss and not
  // for old news.
  await save({ currentStreak: 0 });
  expect(await call(noon, '/user/progress')).toMatchObject({ currentStreak: 0 });
});

test('the longest streak is repaired, and once, whatever other devices tell late', async () => {
  const { call } = await startLearner();
  const noon = '2024-05-09T12:00:00.000+02:00';
  const tuesday = '2024-05-07T03:00:00.000+02:00';
  await call(noon, '/user/progress', reset);
  await call(noon, '/update_broken_streak', broken);
  await call(noon, '/user/progress', { ...reset, currentStreak: 1, dailyStreakDate: tuesday });
  // A second, shorter streak breaks before the first is repaired. It must not take the place of
  // the 6.
  await call(noon, '/update_broken_streak', { ...broken, currentStreak: 1 });
  await call(noon, '/user/progress', { ...reset, currentStreak: 1, dailyStreakDate: THURSDAY });
  // The result is 6 + 1 = 7: the longest broken streak and Thursday's day. Tuesday's streak of 1
  // is not added, or it would be 8.
  const restored = await call(noon, '/restore_broken_streak', { dailyStreakDate: THURSDAY });
  expect(restored).toMatchObject({ currentStreak: 7 });
  // Another device announces the break that has just been repaired. It must not become restorable
  // a second time.
  await call(noon, '/update_broken_streak', broken);
  expect(await call(noon, '/check_broken_streak')).toEqual({});
});

test('what another device tells late counts, and the highest streak never falls', async () => {
  const { call } = await startLearner();
  const noon = '2024-05-09T12:00:00.000+02:00';
  const wednesday = '2024-05-08T03:00:00.000+02:00';
  const first = { currentStreak: 9, dailyStreakDate: MONDAY };
  const earlierStreaks = [first];
  const streak = { currentStreak: 2, dailyStreakDate: THURSDAY };
  const unsavedStreaks = [{ currentStreak: 1, dailyStreakDate: wednesday }, streak];
  await call(noon, '/user/progress', { ...first, maxStreak: 9 });
  // This device knows of a highest streak of 2, but the stored 9 stays. It also brings Wednesday,
  // which the server has not heard of yet.
  await call(noon, '/user/progress', { ...streak, earlierStreaks, maxStreak: 2, unsavedStreaks });
  expect(await call(noon, '/user/progress')).toMatchObject({
    ...streak,
    earlierStreaks,
    maxStreak: 9,
  });
  const { streakDates } = await call(noon, '/user/streak_rank_and_dates');
  // Days come from what was saved and are not worked out from the length of a streak: the 9 of
  // Monday adds Monday alone.
  expect(streakDates).toEqual([MONDAY, wednesday, THURSDAY]);
});

test('what was learned before a reset stays forgotten, whoever tells of it afterwards', async () => {
  const { call } = await startLearner('en-US_fr-FR');
  const [morning, noon] = ['2024-05-09T09:00:00.000+02:00', '2024-05-09T12:00:00.000+02:00'];
  const streak = { currentStreak: 20, maxStreak: 20, dailyStreakDate: THURSDAY };
  const finishLesson = (at: string) =>
    call(at, '/lessons/user_completed_lesson_activities', {
      lessonId: '1',
      completedActivities: 2,
    });
  const read = async () => {
    const [lesson] = await call(noon, '/lessons/lessons_metadata_with_progress');
    return [await call(noon, '/user/progress'), lesson.userCompletedActivities];
  };
  // The value of resetAt before any reset. A device that sends it later shows that it has not
  // heard of the reset.
  const { resetAt: never } = await call(morning, '/user/progress');
  // The progress is sent at noon but carries the old resetAt, while the break and the lesson are
  // dated 10:00 and 9:00 local time, before the reset at noon.
  const tellOldNews = async () => {
    await call(noon, '/user/progress', { ...streak, resetAt: never });
    await call(noon, '/update_broken_streak', { ...broken, brokenAt: '2024-05-09T08:00:00.000Z' });
    await finishLesson(morning);
  };
  await tellOldNews();
  // Before the reset the same news counts in full, which shows that the later zeros are due to the
  // reset.
  expect(await read()).toEqual([expect.objectContaining(streak), 2]);

  await call(noon, '/user/resetdata', { userLanguagePreferences: {} });
  // Old news is still answered with 200, as call checks, but leaves no trace.
  await tellOldNews();
  const [{ resetAt, ...progress }, activities] = await read();
  expect([progress, activities]).toEqual([expect.objectContaining({ maxStreak: 0 }), 0]);
  expect(await call(noon, '/check_broken_streak')).toEqual({});

  const later = '2024-05-09T12:30:00.000+02:00';
  await finishLesson(later);
  // Progress counts again once it carries the new resetAt, and so does a lesson finished after the
  // reset.
  await call(later, '/user/progress', { ...streak, currentStreak: 1, maxStreak: 1, resetAt });
  expect(await read()).toEqual([expect.objectContaining({ maxStreak: 1 }), 2]);
});

test('nobody is asked for a pronunciation lesson that their language does not have', async () => {
  const typesOf = async (pair: string) => {
    const { call } = await startLearner(pair);
    const goals = await call(new Date().toISOString(), '/daily_goals');
    return goals.map(({ type }: { type: string }) => type);
  };
  expect(await typesOf('en-US_de-DE')).toContain('COMPLETE_PRONUNCIATION_LEVEL');
  expect(await typesOf('en-US_en-US')).not.toContain('COMPLETE_PRONUNCIATION_LEVEL');
});

test('a review keeps the streak of those who see lessons in place of goals', async () => {
  const [cards, review] = ['CREATE_SIMPLE_WORD_FLASHCARD', 'COMPLETE_REVIEW_SESSION'];
  // Of these cases, the first alone leads with a review. A higher level, either of the two flags
  // or another pair is enough to lead with the cards.
  const cases = [
    ['en-US_es-MX', { userLevel: 1 }, review],
    ['en-US_es-MX', { userLevel: 3 }, cards],
    ['en-US_es-MX', { hasCompletedLessons: true }, cards],
    ['en-US_es-MX', { hadGoodStreakWhenLaunchingLessons: true }, cards],
    ['en-US_de-DE', { userLevel: 1 }, cards],
  ] as const;
  const now = new Date().toISOString();
  for (const [pair, prefs, expected] of cases) {
    const { call } = await startLearner(pair);
    await call(now, '/preferences', { prefs });
    // Pair and preferences are compared along with the type so that a failure names its case.
    expect([pair, prefs, (await call(now, '/daily_goals'))[0].type]).toEqual([
      pair,
      prefs,
      expected,
    ]);
  }
  const { call } = await startLearner('en-US_es-MX');
  await call(now, '/flashcards/freeze', {});
  // With nothing to review, a review could not be done.
  expect((await call(now, '/daily_goals'))[0].type).toBe(cards);
});

test('the first day asks for more than the next ones, unless the control page says what', async () => {
  const { call, id } = await startLearner();
  const getTypes = async () =>
    (await call(new Date().toISOString(), '/daily_goals')).map(
      ({ type }: { type: string }) => type,
    );
  const first = await getTypes();
  // The sign-up is moved two days back because the number of goals depends on it: seven on the
  // first day, four later.
  cloud.moveSignUpBack(id, 2);
  const later = await getTypes();
  expect([first.length, later.length]).toEqual([7, 4]);
  const dailyGoals = [
    { type: 'COMPLETE_REVIEW_SESSION', totalAmount: 1, bonus: false, duration: 7 },
  ];
  // The request names no learner and the cloud is shared, so a test added below this one may get
  // these goals too.
  await cloud.call('/control/state', { method: 'PATCH', body: { dailyGoals } });
  expect(await getTypes()).toEqual(['COMPLETE_REVIEW_SESSION']);
});
