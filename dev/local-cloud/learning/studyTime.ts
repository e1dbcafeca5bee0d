import {
  type UserWeeklyReportSingleDayData,
  UserWeeklyReportsFirestoreCollection,
} from '@tavrel/models';
import { DateTime } from 'luxon';
import type { ServiceContext } from '../serviceApi';

/** Within a pause that is no longer, the learner was still at it. */
const LONGEST_PAUSE_MINUTES = 5;
const DAY_LABELS = ['S', 'M', 'T', 'W', 'T', 'F', 'S'];

type StudyDay = { date: string; minutes: number; lastMinute: number };

const studyDaysOf = ({ accountStore }: ServiceContext) => accountStore<StudyDay>('studyDays');

/**
 * Counts the minutes of the clock in which the learner studied, from the first deed to the last, in
 * all languages together.
 */
export const addStudyTime = (context: ServiceContext) => {
  const { now } = context;
  const date = now.toISODate();
  const minute = now.hour * 60 + now.minute;
  studyDaysOf(context).update(date, (day) => {
    if (!day) return { date, minutes: 1, lastMinute: minute };
    // What was done without a connection arrives late.
    const passed = minute - day.lastMinute;
    if (passed <= 0) return day;
    const added = passed <= LONGEST_PAUSE_MINUTES ? passed : 1;
    return { date, minutes: day.minutes + added, lastMinute: minute };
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

/** On the first call of a day, writes the reports of the weeks that have ended since the last one. */
export const writeWeeklyReports = (context: ServiceContext) => {
  const { accountStore, cloud, learner, now } = context;
  const today = now.toISODate();
  const marks = accountStore<string>('weeklyReports');
  if (marks.get('checkedOn') === today) return;
  marks.set('checkedOn', today);
  const days = studyDaysOf(context).all();
  const { data } = cloud.documents.read(UserWeeklyReportsFirestoreCollection, learner.id);
  const written = (data?.reports ?? {}) as object;
  const missing = new Set(
    days
      .map(({ date }) => getReportDate(date))
      .filter((reportDate) => reportDate <= today && !(reportDate in written)),
  );
  if (missing.size === 0) return;
  cloud.documents.merge(UserWeeklyReportsFirestoreCollection, learner.id, {
    reports: Object.fromEntries([...missing].map((date) => [date, getWeek(date, days)])),
  });
};
