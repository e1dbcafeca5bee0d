import { UserWeeklyReportsFirestoreCollection } from '@tavrel/models';
import { DateTime } from 'luxon';
import { launchBrowser, type Phone } from '../../e2e/phone';
import { buildWhenChanged } from '../build.mjs';
import { measureOpenings, type Opening } from './measureOpening';

const MAX_RATIO = 1.2;
const YEAR = 52;

/** A learner who has studied on every day of that many weeks, and has seen all reports. */
const startAfterWeeks = async (phone: Phone, weeks: number) => {
  const today = DateTime.now().startOf('day');
  const dates = Array.from({ length: weeks }, (_, week) =>
    today.minus({ days: 1, weeks: week }).toISODate(),
  );
  const days = ['S', 'M', 'T', 'W', 'T', 'F', 'S'].map((day, index) => ({
    day,
    minutes: index * 5,
  }));
  const data = {
    reports: Object.fromEntries(dates.map((date) => [date, days])),
    seenReports: dates,
  };
  await phone.page.route(`**/documents/${UserWeeklyReportsFirestoreCollection}/*`, (route) =>
    route.fulfill({ json: { exists: true, data, version: 1 } }),
  );
  await phone.startAsLearner();
  await phone.seeHome();
};

const metricsAfter = (weeks: number): Opening => ({
  prepare: async (phone) => {
    await startAfterWeeks(phone, weeks);
    await phone.page.getByRole('tab', { name: 'Profile' }).click();
  },
  link: 'Study Metrics',
  text: 'Most active weekday',
});

/** Opens what tells of the learner's weeks, after five of them and after a year. */
export const studyMetrics = async () => {
  buildWhenChanged();
  const browser = await launchBrowser();
  try {
    const [few = 0, many = 0] = await measureOpenings(browser, [
      metricsAfter(5),
      metricsAfter(YEAR),
    ]);
    const ratio = many / few;
    return {
      isGood: ratio <= MAX_RATIO,
      result: `the study metrics are seen after ${many.toFixed()} ms with a year of reports, after ${few.toFixed()} ms with five weeks: ${ratio.toFixed(2)} times (at most ${MAX_RATIO})`,
    };
  } finally {
    await browser.close();
  }
};
