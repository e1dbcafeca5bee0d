import type { LessonMetadataWithUserCompleted } from '@tavrel/models';
import type { Browser } from 'playwright-core';
import { launchBrowser, openPhone } from '../../e2e/phone';
import { buildWhenChanged } from '../build.mjs';
import { TestCloud } from '../local-cloud/testCloud';

const RUNS = 6;
const MAX_RATIO = 1.2;

/** Milliseconds from the next tap until the first lessons have been painted. */
const MEASURE_TAP = `new Promise((resolve) => {
  addEventListener('pointerup', () => {
    const start = performance.now();
    const look = () => {
      if (!document.body.textContent.includes('Continue Learning')) return requestAnimationFrame(look);
      requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - start)));
    };
    look();
  }, { once: true, capture: true });
})`;

/** Milliseconds until a list of that many lessons is seen; two of three are finished. */
const measureList = async (browser: Browser, count: number) => {
  const cloud = await new TestCloud().start();
  const phone = await openPhone(browser, cloud);
  try {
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
    // A phone is slower than the machine that an app is built on.
    const session = await phone.context.newCDPSession(phone.page);
    await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    const times: number[] = [];
    for (let run = 0; run < RUNS; run += 1) {
      await phone.see('View All');
      await phone.page.waitForTimeout(1500);
      const time = phone.page.evaluate<number>(MEASURE_TAP);
      await phone.tap('View All');
      times.push(await time);
      await phone.see('Continue Learning');
      await phone.pressBack();
    }
    return Math.min(...times);
  } finally {
    await phone.context.close();
    await cloud.remove();
  }
};

/** From the tap on "View All" until the lessons are seen, with few and with many of them. */
export const lessonsList = async () => {
  buildWhenChanged();
  const browser = await launchBrowser();
  try {
    const few = await measureList(browser, 3);
    const many = await measureList(browser, 100);
    const ratio = many / few;
    return {
      isGood: ratio <= MAX_RATIO,
      result: `100 lessons are seen after ${many.toFixed()} ms, 3 after ${few.toFixed()} ms: ${ratio.toFixed(2)} times (at most ${MAX_RATIO})`,
    };
  } finally {
    await browser.close();
  }
};
