/*
 * Checks what the home screen asks the cloud for: the word of the day, the check-in notifications
 * and the guided learning tasks. Answers go through the schemas of the shared models, so a wrong
 * shape fails before any value is compared. The tests share one TestCloud but sign up separate
 * learners, because notifications and finished tasks are kept by account.
 */
import type { GuidedLearningTasksResponse, WordOfTheDay } from '@tavrel/models';
import {
  GetYesterdayAndTodayWOTDDataSchema,
  GuidedLearningTasksResponseSchema,
  languagePairCodes,
  UserSpecificNotificationListResponseSchema,
} from '@tavrel/models';
import { DateTime } from 'luxon';
import { TestCloud } from './testCloud';

const cloud = new TestCloud();
beforeAll(() => cloud.start());
afterAll(() => cloud.remove());

const GERMAN = 'en-US_de-DE';

/**
 * Paths are given here with their language pair, since some of them, such as the notifications,
 * belong to the account and have none.
 */
const startLearner = async () => {
  const { id, token } = await cloud.signUp();
  const call = async (path: string, body?: object) => {
    const answer = await cloud.call(`/api/v1${path}`, { token, body });
    expect([path, answer.status]).toEqual([path, 200]);
    return answer.body.data;
  };
  return { call, id };
};

test('today’s word is tomorrow’s answer, in every language', async () => {
  const { call } = await startLearner();
  const wordsOn = async (pair: string, day: string) => {
    const date = encodeURIComponent(`${day}T20:00:00.000+02:00`);
    const answer = await call(`/${pair}/wotd/yesterday_and_today?date=${date}`);
    return GetYesterdayAndTodayWOTDDataSchema.parse(answer) as Record<string, WordOfTheDay>;
  };
  // Cuts each picture down to its id and url, which is all that may be shown while the day lasts.
  // Which picture was the most popular comes only with the next day's answer.
  const withoutAnswer = (word: WordOfTheDay) => ({
    ...word,
    popularImages: word.popularImages.map(({ id, url }) => ({ id, url })),
  });
  for (const pair of languagePairCodes) {
    const { today } = await wordsOn(pair, '2024-05-22');
    const { yesterday } = await wordsOn(pair, '2024-05-23');
    // The word served on 22 May must come back on 23 May as yesterday's, the same but for the
    // results.
    expect(today).toEqual(withoutAnswer(yesterday!));
    expect(yesterday!.day).toBe('2024-05-22');
    expect(new Set(today!.popularImages.map(({ id }) => id)).size).toBe(3);
    expect(yesterday!.popularImages.filter(({ isMostPopular }) => isMostPopular)).toHaveLength(1);
  }
});

test('nobody is told the results of a day before they came', async () => {
  const { call } = await startLearner();
  const getWords = (date: DateTime<true>) =>
    call(`/${GERMAN}/wotd/yesterday_and_today?date=${encodeURIComponent(date.toISO())}`);
  const now = DateTime.now();
  expect(Object.keys(await getWords(now))).toEqual(['today']);
  expect(Object.keys(await getWords(now.plus({ days: 1 })))).toEqual(['today', 'yesterday']);
});

test('learners are asked how they get on, each time once', async () => {
  const { call, id } = await startLearner();
  const typesAfter = async (days: number) => {
    cloud.moveSignUpBack(id, days);
    const answer = await call('/user/notifications');
    return UserSpecificNotificationListResponseSchema.parse(answer).map(({ type }) => type);
  };
  expect(await typesAfter(6)).toEqual([]);
  expect(await typesAfter(8)).toEqual(['one_week_check_in']);
  // The week's question was not expired yet, but at 40 days only the month's is left: a later
  // check-in takes the place of an earlier one.
  expect(await typesAfter(40)).toEqual(['one_month_check_in']);
  await call('/user/notifications/expire', { notification: 'one_week_check_in' });
  // Back at eight days, the question that came before stays away, because it was expired.
  expect(await typesAfter(8)).toEqual([]);
  expect(await typesAfter(100)).toEqual(['three_month_check_in']);
});

test('the guided programme goes on task by task to its end', async () => {
  const { call } = await startLearner();
  const next = async (pair = GERMAN): Promise<GuidedLearningTasksResponse> =>
    GuidedLearningTasksResponseSchema.parse(await call(`/${pair}/guided_learning_tasks`));
  const chapters = new Set<number>();
  const weeksEnded: number[] = [];
  let { progress, tasks } = await next();
  // Finishes the first open task and asks again, until no task is left. A programme that never ran
  // out would keep this loop going until the test times out.
  while (tasks.length > 0) {
    const [{ chapter, id, week }, ...others] = tasks as [(typeof tasks)[0]];
    chapters.add(chapter);
    // Must be read before the task is finished, as the next answer may already describe another
    // chapter.
    if (others.length === 0 && progress!.isLastChapterInCurrentWeek) weeksEnded.push(week);
    await call(`/${GERMAN}/guided_learning_tasks/${id}`, {});
    const after = await next();
    // Within a chapter, exactly the finished task goes and the rest keep their order. After the
    // last one, the next chapter's tasks or none may follow.
    if (others.length > 0) expect(after.tasks).toEqual(others);
    ({ progress, tasks } = after);
  }
  expect([chapters.size, weeksEnded]).toEqual([15, [1, 2, 3, 4, 5]]);
  // What belongs to the account needn't be done again for another language.
  const italian = await next('en-US_it-IT');
  expect(italian.tasks.map(({ type }) => type)).toEqual(['CREATE_WORD_ONLY']);
  // The total also counts what is already done: one task is open, yet the chapter has four.
  expect(italian.progress!.totalTasksInCurrentChapter).toBe(4);

  await call('/guided_learning_quote/week/1/chapter/1', { claps: 3, dismissed: true });
  expect((await next('en-US_it-IT')).quote).toMatchObject({ claps: 3, dismissed: true });
});
