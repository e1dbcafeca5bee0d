/*
 * Checks the figures built from past weeks: the wording of a duration, the averages per weekday
 * and which reports fall in the window. The last test runs against the real store and a mocked
 * document, with dates counted back from today so that it holds on whatever day it runs.
 */
import { DateTime } from 'luxon';
import { getDocument } from '#/platform/cloudDocuments';
import { setUserID } from '#/state/credentials';
import { updateUserLocalPreferences } from '#/state/preferences';
import { startAppStore } from '#/state/testStore';
import { getPastWeekReportsSummary } from './getPastWeekReportsSummary';
import { minutesToHoursAndMinutes } from './minutesToHoursAndMinutes';
import { getRecentWeeklyReportData, getUserRecentWeeklyReports } from './weeklyStudyReports';

jest.mock('#/platform/cloudDocuments');

/**
 * Takes minutes from Sunday on, at most seven; two numbers make a Sunday and a Monday.
 */
const week = (...minutes: number[]) =>
  minutes.map((value, day) => ({ day: 'SMTWTFS'[day]!, minutes: value }));
const daysAgo = (days: number) => DateTime.now().minus({ days }).toISODate()!;

// 119.7 guards the order of rounding: splitting first would give 1 hour and 59.7 minutes, shown as
// "1h 60m".
test.each([
  [0, '0h 0m'],
  [60, '1h 0m'],
  [135, '2h 15m'],
  [119.7, '2h 0m'],
  [119.4, '1h 59m'],
])('%d minutes read as a learner expects', (minutes, text) => {
  expect(minutesToHoursAndMinutes(minutes)).toBe(text);
});

test('the weekdays of several weeks are told apart and averaged', () => {
  // Sundays of 0 and 1 average 0.5 and Mondays of 10 and 15 average 12.5, so the expected 1 and 13
  // prove the rounding up. Thursday wins with 50.
  const summary = getPastWeekReportsSummary({
    '2024-03-07': week(0, 10, 4, 0, 50, 0, 1),
    '2024-03-14': week(1, 15, 4, 0, 50, 0, 1),
  });
  expect(summary.averageActivityPerWeekDay).toEqual(
    Object.entries({ SU: 1, M: 13, T: 4, W: 0, TH: 50, F: 0, S: 1 }).map(([day, minutes]) => ({
      day,
      minutes,
    })),
  );
  expect(summary.mostActiveWeekday).toBe('Thursday');
  expect(summary.reportDates[0]).toEqual({ date: '2024-03-07', formattedDate: '07 March' });
});

test('the figures cover five weeks until yesterday; one report has its total and the goal', async () => {
  const { store } = startAppStore();
  store.dispatch(setUserID({ userID: 'ada' } as never));
  store.dispatch(updateUserLocalPreferences({ minutesToStudyPerDay: 20 }));
  // Sits on both edges of the window: today and 36 days ago must drop out, yesterday and 35 days
  // ago must stay.
  const reports = Object.fromEntries([0, 1, 35, 36].map((days) => [daysAgo(days), week(days, 60)]));
  jest.mocked(getDocument).mockResolvedValue({ data: { reports } } as never);
  expect(Object.keys(await getUserRecentWeeklyReports(5))).toEqual([daysAgo(1), daysAgo(35)]);
  // A single report is not bound to the window: the one of 36 days ago still opens, with 36 + 60 =
  // 96 minutes.
  expect(await getRecentWeeklyReportData(daysAgo(36))).toMatchObject({
    dailyStudyTimeGoalMinutes: 20,
    totalTimeInMinutes: 96,
    totalTimeSpent: '1h 36m',
  });
  await expect(getRecentWeeklyReportData('2020-01-01')).rejects.toThrow(
    'No Weekly study report is available with date 2020-01-01',
  );
});
