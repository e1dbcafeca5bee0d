import { isLessonMetadataWithUserCompletedListSchema } from '@tavrel/models';
import { TestCloud } from './testCloud';

const cloud = new TestCloud();
beforeAll(() => cloud.start());
afterAll(() => cloud.remove());

test('lessons come with their pictures and with how far the learner is', async () => {
  const { token } = await cloud.signUp();
  const pair = 'en-US_fr-FR';
  const lessons = `/api/v1/${pair}/lessons`;
  const read = async () =>
    (await cloud.call(`${lessons}/lessons_metadata_with_progress`, { token })).body.data;
  await cloud.call(`${lessons}/user_completed_lesson_activities`, {
    token,
    body: { lessonId: '2', completedActivities: 3 },
  });
  const list = await read();
  expect(isLessonMetadataWithUserCompletedListSchema(list)).toBe(true);
  expect(list.slice(0, 2)).toMatchObject([
    { userCompletedActivities: 0 },
    { userCompletedActivities: 3 },
  ]);
  for (const { image } of list) {
    expect((await cloud.call(`/media/${pair}${image}`)).status).toBe(200);
  }
  expect((await cloud.call(`/media/${pair}/banners/constructor.svg`)).status).toBe(404);
});
