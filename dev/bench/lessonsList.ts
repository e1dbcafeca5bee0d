import type { LessonMetadataWithUserCompleted } from '@tavrel/models';
import { compareOpenings, type Opening } from './measureOpening';

/** A list of that many lessons; two of three are finished. */
const listOf = (count: number): Opening => ({
  prepare: async (phone) => {
    await phone.page.route('**/lessons_metadata_with_progress*', async (route) => {
      const response = await route.fetch();
      const { data } = await response.json();
      const lessons: LessonMetadataWithUserCompleted[] = data;
      const many = Array.from({ length: count }, (_, index) => {
        const lesson = lessons[index % lessons.length]!;
        const userCompletedActivities = index % 3 ? lesson.totalActivities : 0;
        return { ...lesson, id: `${index}`, userCompletedActivities };
      });
      await route.fulfill({ response, json: { data: many } });
    });
    await phone.startAsLearner();
    await phone.seeHome();
  },
  link: 'View All',
  text: 'Continue Learning',
});

/** From the tap on "View All" until the lessons are seen, with few and with many of them. */
export const lessonsList = () =>
  compareOpenings(
    [listOf(3), listOf(100)],
    (few, many) => `100 lessons are seen after ${many}, 3 after ${few}`,
  );
