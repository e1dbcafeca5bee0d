/*
 * Describes a learner's progress figures and the report that wraps them with the time of
 * reporting.
 */
import { z } from 'zod';
import { getTypeValidationFunction } from './typeValidation';

/**
 * Every figure is required, so no activity must be given as 0, not left out.
 */
export const ProgressReportDataSchema = z.object({
  pronunciationPatterns: z.number(),
  reviews: z.number(),
  spellingPatterns: z.number(),
  videosWatched: z.number(),
  wordPairs: z.number(),
});
export type ProgressReportData = z.infer<typeof ProgressReportDataSchema>;
export const isProgressReportData = getTypeValidationFunction(ProgressReportDataSchema);

export const ProgressReportSchema = z.object({
  data: ProgressReportDataSchema,
  reportedAt: z.string(),
});
export type ProgressReport = z.infer<typeof ProgressReportSchema>;
/**
 * Gives the parse result instead of a boolean, so the caller can read the error.
 */
export const validateProgressReport = (value: unknown) => ProgressReportSchema.safeParse(value);
