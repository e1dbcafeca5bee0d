/*
 * Merges several weekly reports into one average per weekday, the most active weekday and a list
 * of readable dates. The days are first given distinct names, then grouped by name, and the
 * averages keep the order in which the names first appeared. That order has to run from Sunday to
 * Saturday, because the weekday's name is found by position.
 */
import type { UserWeeklyReportSingleDayData, UserWeeklyReports } from '@tavrel/models';
import { DateTime } from 'luxon';

const WEEKDAYS = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];

/** Two days of a week have the same initial: their places tell them apart. */
const convertDayStringsInReports = (days: readonly UserWeeklyReportSingleDayData[]) =>
  days.map((entry, place) => {
    // Places count within one report. The other S, Saturday at 6, and the other T, Tuesday at 2,
    // keep their single letter.
    if (place === 0 && entry.day === 'S') return { ...entry, day: 'SU' };
    if (place === 4 && entry.day === 'T') return { ...entry, day: 'TH' };
    return entry;
  });

/** What several weeks have in common. */
export const getPastWeekReportsSummary = (reports: UserWeeklyReports) => {
  const minutesByDay = new Map<string, number[]>();
  for (const { day, minutes = 0 } of Object.values(reports).flatMap(convertDayStringsInReports)) {
    minutesByDay.set(day, [...(minutesByDay.get(day) ?? []), minutes]);
  }
  // Rounded up, so 10 and 15 minutes average 12.5 and show as 13, and a little study never shows
  // as 0.
  const averageActivityPerWeekDay = [...minutesByDay].map(([day, all]) => ({
    day,
    minutes: Math.ceil(all.reduce((total, minutes) => total + minutes, 0) / all.length),
  }));
  const averages = averageActivityPerWeekDay.map(({ minutes }) => minutes);
  // A tie goes to the earlier day. Without reports indexOf gives -1, which is lifted to 0, so the
  // name is Sunday.
  const mostActive = Math.max(0, averages.indexOf(Math.max(...averages)));
  return {
    averageActivityPerWeekDay,
    mostActiveWeekday: WEEKDAYS[mostActive] ?? '',
    reportDates: Object.keys(reports).map((date) => ({
      date,
      formattedDate: DateTime.fromISO(date, { locale: 'en' }).toFormat('dd MMMM'),
    })),
  };
};
