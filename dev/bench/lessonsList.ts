import type { LessonMetadataWithUserCompleted } from '@tavrel/models';
import { launchBrowser } from '../../e2e/phone';
import { buildWhenChanged } from '../build.mjs';
import { measureOpenings, type Opening } from './measureOpening';

const MAX_RATIO = 1.2;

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
export const lessonsList = async () => {
  buildWhenChanged();
  const browser = await launchBrowser();
  try {
    const [few = 0, many = 0] = await measureOpenings(browser, [listOf(3), listOf(100)]);
    const ratio = many / few;
    return {
      isGood: ratio <= MAX_RATIO,
      result: `100 lessons are seen after ${many.toFixed()} ms, 3 after ${few.toFixed()} ms: ${ratio.toFixed(2)} times (at most ${MAX_RATIO})`,
    };
  } finally {
    await browser.close();
  }
};
