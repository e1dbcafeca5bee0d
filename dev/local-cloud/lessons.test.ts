/*
 * Checks the lessons from two sides: the content as getLessons builds it, and the progress of
 * learners as the running cloud reports it over HTTP. One TestCloud serves the whole file, and
 * each test that needs a learner signs up a new one, so progress doesn't leak from one test to
 * another.
 */
import {
  isLessonMetadataWithUserCompletedListSchema,
  isLessonSchema,
  lessonsEnabledLanguages,
} from '@tavrel/models';
import { getLessons } from './learning/lessons';
import { Pictures } from './media/pictures';
import { TestCloud } from './testCloud';

const cloud = new TestCloud();
beforeAll(() => cloud.start());
afterAll(() => cloud.remove());

const pictures = new Pictures();
/**
 * "/banners/a+b.svg" is drawn from the parts "a" and "b"; in another folder the name is one
 * picture. The result is used as a truth value.
 */
const isDrawn = (path: string) => {
  const [, folder, name] = /^\/(\w+)\/(.+)\.svg$/.exec(path) ?? [];
  return folder === 'banners' ? pictures.drawBanner(name!.split('+')) : pictures.draw(name!);
};

test.each(lessonsEnabledLanguages)(
  'the app can play all lessons of %s, the easy ones first',
  (pair) => {
    const lessons = getLessons(pair);
    expect(lessons.filter((lesson) => !isLessonSchema(lesson))).toEqual([]);
    const levels = lessons.map(({ level }) => level);
    // Keeps a level where it differs from the one before. The three names come out just once each
    // only if every level is one unbroken block in this order.
    expect(levels.filter((level, index) => level !== levels[index - 1])).toEqual([
      'Beginner',
      'Intermediate',
      'Advanced',
    ]);
    // Finds quoted paths at any depth of the lessons, so a new field with a picture is covered
    // too. Speech is left out because it isn't drawn.
    const paths: string[] = JSON.stringify(lessons).match(/(?<=")\/\w+\/[^"]+(?=")/g) ?? [];
    expect(paths.filter((path) => !path.startsWith('/speech/') && !isDrawn(path))).toEqual([]);
  },
);

test('a lesson counts the activities that its learner has finished', async () => {
  const { token } = await cloud.signUp();
  const pair = 'en-US_fr-FR';
  const lessons = `/api/v1/${pair}/lessons`;
  const read = async () =>
    (await cloud.call(`${lessons}/lessons_metadata_with_progress`, { token })).body.data;
  const report = (lessonId: string, completedActivities: number) =>
    cloud.call(`${lessons}/user_completed_lesson_activities`, {
      token,
      body: { lessonId, completedActivities },
    });

  const [first] = await read();
  expect(first).toMatchObject({ userCompletedActivities: 0, wasCompletedAtleastOnce: false });
  await report(first.id, first.totalActivities);
  // A smaller count after a full one is a replay: the count falls to 1, while the lesson stays
  // marked as completed once.
  await report(first.id, 1);
  const list = await read();
  expect(isLessonMetadataWithUserCompletedListSchema(list)).toBe(true);
  expect(list[0]).toMatchObject({ userCompletedActivities: 1, wasCompletedAtleastOnce: true });
  expect((await report('none', 1)).status).toBe(404);

  const lesson = (await cloud.call(`${lessons}/lesson_by_id/${first.id}`, { token })).body.data;
  expect(isLessonSchema(lesson)).toBe(true);
  const [word] = lesson.trainers[0].dataGroups[0].items;
  for (const path of [lesson.image, word.images[0], word.audioUrl]) {
    expect((await cloud.call(`/media/${pair}${path}`)).status).toBe(200);
  }
  // Every plain object inherits "constructor", so a careless lookup by name would find something
  // here instead of answering 404.
  expect((await cloud.call(`/media/${pair}/banners/constructor.svg`)).status).toBe(404);
});

// Reports are sent in the order written, and the hour is when the device says it happened, which
// may be earlier than in a report already sent. The lesson has 10 activities, so 10 means
// finished. In the last row the replay begun at 13h wins with 2, though 10 was reached twice
// before.
test.each([
  ['a report that waited on another device undoes nothing', '12h 10, 09h 1', 10],
  ['what it tells beyond the newer ones counts', '12h 1, 09h 10', 10],
  ['who has not heard of the others takes nothing back', '09h 8, 12h 2', 8],
  ['who goes on without having heard of its end leaves it finished', '12h 2, 09h 10, 13h 3', 10],
  ['a replay counts anew', '09h 10, 12h 1, 10h 10, 13h 2', 2],
])('of a lesson on two devices, %s', async (_what, reports, expected) => {
  const { token } = await cloud.signUp();
  const lessons = '/api/v1/en-US_es-MX/lessons';
  for (const report of reports.split(', ')) {
    // "12h 10" splits into the hour "12" and the count "10".
    const [hour, count] = report.split('h ');
    const local_time = `2024-05-01T${hour}:00:00.000+02:00`;
    const body = { lessonId: '1', completedActivities: Number(count), local_time };
    await cloud.call(`${lessons}/user_completed_lesson_activities`, { token, body });
  }
  const { body } = await cloud.call(`${lessons}/lessons_metadata_with_progress`, { token });
  expect(body.data[0]).toMatchObject({ totalActivities: 10, userCompletedActivities: expected });
});
