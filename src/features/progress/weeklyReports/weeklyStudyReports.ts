/*
 * Answers questions about the current learner's weekly reports: which one to offer, whether any
 * was answered before, what one report's screen shows and which reports belong to the last weeks.
 * Offering goes through the forgiving read, where a failure means no reports, while the data that
 * a screen asked for goes through the plain loader and rejects. Dates are the keys of the reports,
 * and they alone decide age and order. The user id and the goal are read from the store at the
 * time of each call.
 */
import type {
  UserWeeklyReportSingleDayData,
  UserWeeklyReports,
  UserWeeklyReportsDocument,
} from '@tavrel/models';
import { DateTime } from 'luxon';
import { createTracker } from '#/services/createTracker';
import { selectExistingUserId } from '#/state/accountSelectors';
import { selectMinutesToStudyPerDay } from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { minutesToHoursAndMinutes } from './minutesToHoursAndMinutes';
import {
  loadUserWeeklyStudyReportsData,
  WeeklyStudyReportsService,
} from './WeeklyStudyReportsService';

type AvailableWeeklyReport = {
  /** As "YYYY-MM-DD". */
  date: string;
  /**
   * The days of the report as stored.
   */
  data: UserWeeklyReportSingleDayData[];
  /**
   * Counted among all reports, answered ones included, the newest being 1.
   */
  milestone: number;
};

/**
 * Inclusive: a report dated seven days ago still counts.
 */
const RECENT_DAYS = 7;

/**
 * Can be taken off the service because it doesn't use "this".
 */
const { getUserWeeklyStudyReportsData } = WeeklyStudyReportsService;
const getUserId = () => selectExistingUserId(store.getState());

/**
 * Drops keys that are no ISO dates; their age would be NaN and would upset the sorting.
 */
const getReportDates = ({ reports = {} }: UserWeeklyReportsDocument) =>
  Object.keys(reports).filter((date) => DateTime.fromISO(date).isValid);

/** Whole days of the calendar; negative for a date to come. */
const getDaysAgo = (date: string) =>
  DateTime.now().startOf('day').diff(DateTime.fromISO(date), 'days').days;

/** Each date is read once: a year of them, compared in pairs, would hold up the start of Home. */
const sortNewestFirst = (dates: string[]) =>
  dates.map((date) => ({ date, daysAgo: getDaysAgo(date) })).sort((a, b) => a.daysAgo - b.daysAgo);

/** The report's place among all of them, the newest being 1; 0 for a date without a report. */
export const getWeeklyStudyReportMilestone = ({
  reportDate,
  userWeeklyReportsData,
}: {
  reportDate: string;
  userWeeklyReportsData: UserWeeklyReportsDocument;
}): number | undefined => {
  const dates = getReportDates(userWeeklyReportsData);
  // Undefined tells "no reports at all" from 0, "reports, but not this one".
  if (dates.length === 0) return undefined;
  // A miss gives -1 + 1 = 0.
  return sortNewestFirst(dates).findIndex(({ date }) => date === reportDate) + 1;
};

/** The newest report of the last days that the learner has neither opened nor declined. */
export const fetchAvailableAndUnseenRecentWeeklyReport = async (
  userId: string,
): Promise<AvailableWeeklyReport | undefined> => {
  // A failed read arrives here as an empty document, so nothing is offered and the caller needs no
  // handling for it.
  const userWeeklyReportsData = await getUserWeeklyStudyReportsData(userId);
  const { reports = {}, seenReports = [], declinedToSeeReports = [] } = userWeeklyReportsData;
  const hasSeenOrDeclinedReport = (date: string) =>
    seenReports.includes(date) || declinedToSeeReports.includes(date);
  const unseen = getReportDates(userWeeklyReportsData).filter(
    (date) => !hasSeenOrDeclinedReport(date),
  );
  // With nothing unseen the list is empty and "newest" is undefined.
  const [newest] = sortNewestFirst(unseen);
  // Checking the first is enough, as the others are older still. A date to come has a negative
  // age, so it sorts first and passes.
  if (!newest || newest.daysAgo > RECENT_DAYS) return undefined;
  const { date } = newest;
  // Asks with the whole document, not just the unseen part. With reports from 2 and 6 days ago and
  // the newer one seen, the older is offered with milestone 2. The result is never undefined here,
  // since the date comes from this same document.
  const milestone = getWeeklyStudyReportMilestone({ reportDate: date, userWeeklyReportsData })!;
  return { date, data: reports[date]!, milestone };
};

export const isAnyUnseenRecentWeekyReportAvailable = async (): Promise<boolean> =>
  (await fetchAvailableAndUnseenRecentWeeklyReport(getUserId())) !== undefined;

/**
 * Answers of whatever age count, so this stays true after the reports themselves have grown old.
 */
export const hasPreviouslySeenOrDeclinedWeeklyReports = async (): Promise<boolean> => {
  const { seenReports = [], declinedToSeeReports = [] } = await getUserWeeklyStudyReportsData(
    getUserId(),
  );
  return seenReports.length + declinedToSeeReports.length > 0;
};

// Async, so that a missing learner is a rejection like any other failure.
export const markAvailableWeeklyStudyReportAsSeen = async (date: string): Promise<void> =>
  WeeklyStudyReportsService.markAWeeklyStudyReportAsSeen({ userId: getUserId(), date });
export const markAvailableWeeklyStudyReportAsDeclinedToSee = async (date: string): Promise<void> =>
  WeeklyStudyReportsService.markAWeeklyStudyReportAsDeclinedToSee({ userId: getUserId(), date });

/** One report, as its screen shows it. */
export const getRecentWeeklyReportData = async (date: string) => {
  const { reports = {} } = await loadUserWeeklyStudyReportsData(getUserId());
  // Looks at own keys only: the date comes from outside, and a word such as "constructor" would
  // otherwise find an inherited member.
  const weekChartData = Object.hasOwn(reports, date) ? reports[date] : undefined;
  // Only a missing report throws; one with an empty list of days passes and totals 0.
  if (!weekChartData) throw new Error(`No Weekly study report is available with date ${date}`);
  const totalTimeInMinutes = weekChartData.reduce((total, { minutes }) => total + minutes, 0);
  return {
    weekChartData,
    totalTimeInMinutes,
    totalTimeSpent: minutesToHoursAndMinutes(totalTimeInMinutes),
    dailyStudyTimeGoalMinutes: selectMinutesToStudyPerDay(store.getState()),
  };
};

/** The reports from the day that many weeks ago until yesterday. */
export const getUserRecentWeeklyReports = async (weeks: number): Promise<UserWeeklyReports> => {
  const { reports = {} } = await loadUserWeeklyStudyReportsData(getUserId());
  const now = DateTime.now();
  // Both are "YYYY-MM-DD", whose alphabetical order is also the order in time, so the filter can
  // compare plain strings.
  const [start, today] = [now.minus({ weeks }).toISODate(), now.toISODate()];
  // The first day is in and today is out: five weeks reach from 35 days ago to yesterday.
  const recent = Object.entries(reports).filter(([date]) => date >= start && date < today);
  // A key such as "2024-02-31" can lie between the two strings and yet be no date, so validity
  // needs its own check.
  return Object.fromEntries(recent.filter(([date]) => DateTime.fromISO(date).isValid));
};

type Milestone = {
  milestone: number;
};
export const trackUserAcceptedWeeklyStudyReportSurveyModal = createTracker(
  'gen_user_accepted_weekly_study_report_survey_modal',
  ({ milestone }: Milestone) => ({ milestone }),
);
export const trackUserDeclinedWeeklyStudyReportSurveyModal = createTracker(
  'gen_user_declined_weekly_study_report_survey_modal',
  ({ milestone }: Milestone) => ({ milestone }),
);
/**
 * The answer is passed on unchanged, so a feedback of 0 stays distinct from a missing one.
 */
export const trackUserClosedWeeklyStudyReport = createTracker(
  'gen_user_closed_weekly_study_report',
  (answer: { feedbackResponse?: -1 | 0 | 1; milestone?: number; studyMinutes: number }) => answer,
);
