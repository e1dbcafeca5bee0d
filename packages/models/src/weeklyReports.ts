/*
 * Describes what is kept of a learner's weekly study reports: lists of days keyed by report, and
 * two lists of strings about reports seen or declined. The schemas nest, so one faulty day fails
 * the reports and with them the whole document.
 */
import { z } from 'zod';
import { getTypeValidationFunction } from './typeValidation';

/** The document collection that holds one `UserWeeklyReportsDocument` for each user. */
export const UserWeeklyReportsFirestoreCollection = 'user-weekly-study-reports';

const UserWeeklyReportSingleDayDataSchema = z.object({ day: z.string(), minutes: z.number() });
export type UserWeeklyReportSingleDayData = z.infer<typeof UserWeeklyReportSingleDayDataSchema>;
export const isUserWeeklyReportSingleDayData = getTypeValidationFunction(
  UserWeeklyReportSingleDayDataSchema,
);

/** The days of each report, by the date of the report. */
const UserWeeklyReportsSchema = z.record(z.array(UserWeeklyReportSingleDayDataSchema));
export type UserWeeklyReports = z.infer<typeof UserWeeklyReportsSchema>;
export const isUserWeeklyReports = getTypeValidationFunction(UserWeeklyReportsSchema);

/**
 * An empty object is a valid document, so a reader has to allow for each of the three fields being
 * missing.
 */
const UserWeeklyReportsDocumentSchema = z.object({
  declinedToSeeReports: z.array(z.string()).optional(),
  reports: UserWeeklyReportsSchema.optional(),
  seenReports: z.array(z.string()).optional(),
});
export type UserWeeklyReportsDocument = z.infer<typeof UserWeeklyReportsDocumentSchema>;
export const isUserWeeklyReportsDocument = getTypeValidationFunction(
  UserWeeklyReportsDocumentSchema,
);
