import { UserWeeklyReportsFirestoreCollection } from '@tavrel/models';
import { DateTime } from 'luxon';
import type { Phone } from '../../e2e/phone';
import { compareOpenings, type Opening } from './measureOpening';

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
export const studyMetrics = () =>
  compareOpenings(
    [metricsAfter(5), metricsAfter(YEAR)],
    (few, many) =>
      `the study metrics are seen after ${many} with a year of reports, after ${few} with five weeks`,
  );
