import type { UserWeeklyReportsDocument } from '@tavrel/models';
import {
  isUserWeeklyReportsDocument,
  UserWeeklyReportsFirestoreCollection,
} from '@tavrel/models/weeklyReports';
import { appendToDocumentList, getDocument } from '#/platform/cloudDocuments';

const defaultUserWeeklyStudyReportData: UserWeeklyReportsDocument = {};

type Mark = {
  userId: string;
  date: string;
};

const mark =
  (list: 'seenReports' | 'declinedToSeeReports') =>
  ({ userId, date }: Mark) =>
    appendToDocumentList(UserWeeklyReportsFirestoreCollection, userId, list, [date]);

/** The reports that the service writes, and what the learner answered to them. */
export const WeeklyStudyReportsService = {
  defaultUserWeeklyStudyReportData,

  /** A document that is missing or can't be read counts as one without reports. */
  getUserWeeklyStudyReportsData: async (userId: string): Promise<UserWeeklyReportsDocument> => {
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
    return defaultUserWeeklyStudyReportData;
  },

  markAWeeklyStudyReportAsSeen: mark('seenReports'),
  markAWeeklyStudyReportAsDeclinedToSee: mark('declinedToSeeReports'),
};
