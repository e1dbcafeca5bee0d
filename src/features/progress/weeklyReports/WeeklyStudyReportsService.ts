/*
 * Reads a learner's weekly reports document and records which reports were seen or declined.
 * Reading comes in two strengths: the plain loader lets a failed read reject, for callers that
 * must show it, while the service's method turns it into an empty document. Both keep the readable
 * part of a damaged document instead of dropping it whole.
 */
import type { UserWeeklyReportsDocument } from '@tavrel/models';
import { readableItems } from '@tavrel/models/readableItems';
import {
  isUserWeeklyReports,
  isUserWeeklyReportsDocument,
  UserWeeklyReportsFirestoreCollection,
} from '@tavrel/models/weeklyReports';
import { z } from 'zod';
import { appendToDocumentList, getDocument } from '#/platform/cloudDocuments';

/**
 * One shared object is returned for every failed read, so callers must not change it.
 */
const defaultUserWeeklyStudyReportData: UserWeeklyReportsDocument = {};

type Mark = {
  userId: string;
  date: string;
};

/**
 * Takes the list first and the report later, which gives one function per answer from the same
 * code.
 */
const mark =
  (list: 'seenReports' | 'declinedToSeeReports') =>
  ({ userId, date }: Mark) =>
    appendToDocumentList(UserWeeklyReportsFirestoreCollection, userId, list, [date]);

/**
 * A value that the schema rejects as a whole becomes an empty list, so one bad field doesn't cost
 * the reports.
 */
const DatesSchema = readableItems(z.string()).catch([]);
/**
 * Each report is checked alone, as a document of one entry: with a good report on one date and the
 * text 'none' on another, only the first survives. If "reports" is itself no record, it becomes
 * empty.
 */
const ReadableReportsSchema = z.object({
  declinedToSeeReports: DatesSchema,
  reports: z
    .record(z.unknown())
    .catch({})
    .transform((reports) =>
      Object.fromEntries(
        Object.entries(reports).filter(([date, report]) => isUserWeeklyReports({ [date]: report })),
      ),
    ),
  seenReports: DatesSchema,
});

/** Leaves out what can't be read; a document that is missing has no reports. */
export const loadUserWeeklyStudyReportsData = async (
  userId: string,
): Promise<UserWeeklyReportsDocument> => {
  // A missing document has undefined data and takes the default; a rejection passes through to the
  // caller.
  const { data = {} } = await getDocument(UserWeeklyReportsFirestoreCollection, userId);
  if (isUserWeeklyReportsDocument(data)) return data;
  console.error({
    data: JSON.stringify(data),
    message: "Couldn't parse user weekly study reports document data",
  });
  return ReadableReportsSchema.parse(data) as UserWeeklyReportsDocument;
};

/** The reports that the service writes, and what the learner answered to them. */
export const WeeklyStudyReportsService = {
  defaultUserWeeklyStudyReportData,

  /** For what nobody waits for: without a connection there are no reports. */
  getUserWeeklyStudyReportsData: async (userId: string): Promise<UserWeeklyReportsDocument> => {
    try {
      // The await matters: returning the bare promise would let its rejection escape this catch.
      return await loadUserWeeklyStudyReportsData(userId);
    } catch (error) {
      console.error('[WeeklyStudyReportService:getUserWeeklyStudyReportsData] error =', error);
      return defaultUserWeeklyStudyReportData;
    }
  },

  markAWeeklyStudyReportAsSeen: mark('seenReports'),
  markAWeeklyStudyReportAsDeclinedToSee: mark('declinedToSeeReports'),
};
