/*
 * Finds the newest weekly report that the learner hasn't answered yet, and records the answer once
 * it is given. Every question starts by reading the whole document anew; nothing is cached between
 * calls, so an answer counts as soon as the stored document has it. A failed or unreadable
 * document is logged and treated as empty, which makes the questions answer undefined or false
 * instead of rejecting for it.
 */
import type { UserWeeklyReportSingleDayData, UserWeeklyReportsDocument } from '@tavrel/models';
import {
  isUserWeeklyReportsDocument,
  UserWeeklyReportsFirestoreCollection,
} from '@tavrel/models/weeklyReports';
import { DateTime } from 'luxon';
import { appendToDocumentList, getDocument } from '#/platform/cloudDocuments';
import { createTracker } from '#/services/createTracker';
import { selectExistingUserId } from '#/state/accountSelectors';
import { store } from '#/state/store';

type AvailableWeeklyReport = {
  /** As "YYYY-MM-DD". */
  date: string;
  data: UserWeeklyReportSingleDayData[];
  /** The report's place among all of them, the newest being 1. */
  milestone: number;
};

/**
 * Inclusive: seven days old is still recent, eight is not.
 */
const RECENT_DAYS = 7;

/** A document that is missing or can't be read counts as one without reports. */
const getUserWeeklyStudyReportsData = async (
  userId: string,
): Promise<UserWeeklyReportsDocument> => {
  // Both a rejected read and a document of the wrong shape end at the empty object below, after
  // logging. A missing document becomes an empty one by default.
  try {
    const { data = {} } = await getDocument(UserWeeklyReportsFirestoreCollection, userId);
    if (isUserWeeklyReportsDocument(data)) return data;
    console.error({
      data: JSON.stringify(data),
      message: "Couldn't parse user weekly study reports document data",
    });
  } catch (error) {
    console.error('[WeeklyStudyReportService:getUserWeeklyStudyReportsData] error =', error);
  }
  return {};
};

/**
 * The learner is looked up when the returned function is called. Doing it in the outer function
 * would run it while the module loads.
 */
const mark = (list: 'seenReports' | 'declinedToSeeReports') => (date: string) =>
  appendToDocumentList(
    UserWeeklyReportsFirestoreCollection,
    selectExistingUserId(store.getState()),
    list,
    [date],
  );

export const markAvailableWeeklyStudyReportAsSeen = mark('seenReports');
export const markAvailableWeeklyStudyReportAsDeclinedToSee = mark('declinedToSeeReports');

/**
 * Counts calendar days: at any hour of 10 March, a report of 8 March is 2 days old. Without
 * startOf the hour would add a fraction and push a report of seven days ago past the limit.
 */
const getDaysAgo = (date: string) =>
  DateTime.now().startOf('day').diff(DateTime.fromISO(date), 'days').days;

/** The newest report of the last days that the learner has neither opened nor declined. */
export const fetchAvailableAndUnseenRecentWeeklyReport = async (
  userId: string,
): Promise<AvailableWeeklyReport | undefined> => {
  const {
    reports = {},
    seenReports = [],
    declinedToSeeReports = [],
  } = await getUserWeeklyStudyReportsData(userId);
  // Invalid dates have to go before the sort, as their age is NaN and can't be compared. Answered
  // reports stay in, because the milestone counts them.
  const newestFirst = Object.keys(reports)
    .filter((date) => DateTime.fromISO(date).isValid)
    .sort((a, b) => getDaysAgo(a) - getDaysAgo(b));
  // Seen and declined weigh the same here: either one stops a report from being offered again.
  const answered = new Set([...seenReports, ...declinedToSeeReports]);
  // The list runs from new to old, so the first match is the newest one.
  const date = newestFirst.find((day) => !answered.has(day) && getDaysAgo(day) <= RECENT_DAYS);
  // With reports from 2 and 6 days ago and the newer one seen, the older is returned at index 1,
  // hence milestone 2.
  return date === undefined
    ? undefined
    : { date, data: reports[date]!, milestone: newestFirst.indexOf(date) + 1 };
};

export const isAnyUnseenRecentWeekyReportAvailable = async (): Promise<boolean> =>
  (await fetchAvailableAndUnseenRecentWeeklyReport(selectExistingUserId(store.getState()))) !==
  undefined;

/**
 * Looks at the answers alone, not at whether their reports still exist or are recent.
 */
export const hasPreviouslySeenOrDeclinedWeeklyReports = async (): Promise<boolean> => {
  const userId = selectExistingUserId(store.getState());
  const { seenReports = [], declinedToSeeReports = [] } =
    await getUserWeeklyStudyReportsData(userId);
  return seenReports.length + declinedToSeeReports.length > 0;
};

type Milestone = {
  milestone: number;
};
/**
 * Only the milestone is picked for the event, so other fields of the argument are left out.
 */
export const trackUserAcceptedWeeklyStudyReportSurveyModal = createTracker(
  'gen_user_accepted_weekly_study_report_survey_modal',
  ({ milestone }: Milestone) => ({ milestone }),
);
export const trackUserDeclinedWeeklyStudyReportSurveyModal = createTracker(
  'gen_user_declined_weekly_study_report_survey_modal',
  ({ milestone }: Milestone) => ({ milestone }),
);
