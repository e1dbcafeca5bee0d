import {
  type UserWeeklyReportSingleDayData,
  UserWeeklyReportsFirestoreCollection,
} from '@tavrel/models';
import { DateTime } from 'luxon';
import type { ServiceContext } from '../serviceApi';

/** Within a pause that is no longer, the learner was still at it. */
const LONGEST_PAUSE_MINUTES = 5;
const DAY_LABELS = ['S', 'M', 'T', 'W', 'T', 'F', 'S'];

type StudyDay = {
  date: string;
  minutes: number;
  /** The minutes of the day in which something was done, in their order. The oldest days lack them. */
  deeds?: number[];
};

const studyDaysOf = ({ accountStore }: ServiceContext) => accountStore<StudyDay>('studyDays');

const countMinutes = (deeds: number[]) =>
  deeds.reduce((total, minute, index) => {
    const passed = minute - (deeds[index - 1] ?? Number.NEGATIVE_INFINITY);
    return total + (passed <= LONGEST_PAUSE_MINUTES ? passed : 1);
  }, 0);

/**
 * Counts the minutes of the clock in which the learner studied, from the first deed to the last, in
 * all languages together. What was done without a connection arrives late, and counts for its time.
 */
export const addStudyTime = (context: ServiceContext) => {
  const { now } = context;
  const date = now.toISODate();
  studyDaysOf(context).update(date, (day) => {
    const known = new Set(day?.deeds).add(now.hour * 60 + now.minute);
    const deeds = [...known].sort((left, right) => left - right);
    return { date, deeds, minutes: Math.max(day?.minutes ?? 0, countMinutes(deeds)) };
  });
};

/** A week goes from Sunday to Saturday; its report is dated the Monday after. */
const getReportDate = (date: string) => {
  const day = DateTime.fromISO(date);
  return day.plus({ days: 8 - (day.weekday % 7) }).toISODate()!;
};

const getWeek = (reportDate: string, days: StudyDay[]): UserWeeklyReportSingleDayData[] =>
  DAY_LABELS.map((day, index) => {
    const date = DateTime.fromISO(reportDate)
      .minus({ days: 8 - index })
      .toISODate();
    return { day, minutes: days.find((studied) => studied.date === date)?.minutes ?? 0 };
  });

/**
 * On the first call of a day, writes the reports of the weeks that have ended. What arrives late has a
 * day of its own: the next call then writes them again.
 */
export const writeWeeklyReports = (context: ServiceContext) => {
  const { accountStore, cloud, learner, now } = context;
  const today = now.toISODate();
  const marks = accountStore<string>('weeklyReports');
  if (marks.get('checkedOn') === today) return;
  marks.set('checkedOn', today);
  const days = studyDaysOf(context).all();
  const ended = new Set(
    days.map(({ date }) => getReportDate(date)).filter((reportDate) => reportDate <= today),
  );
  if (ended.size === 0) return;
  cloud.documents.merge(UserWeeklyReportsFirestoreCollection, learner.id, {
    reports: Object.fromEntries([...ended].map((date) => [date, getWeek(date, days)])),
  });
};
