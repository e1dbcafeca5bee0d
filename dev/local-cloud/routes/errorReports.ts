/*
 * Takes reports of errors in ordinary and coaching content. Each is checked against its schema,
 * then kept in the learner's store and added to the journal.
 */
import { PATH } from '@tavrel/models';
import { z } from 'zod';
import type { ServiceRoute } from '../serviceApi';

/**
 * Spread into both schemas, so a comment of more than 256 characters is refused in either.
 */
const shared = { comments: z.string().max(256).optional(), errorType: z.string() };
const ContentReportSchema = z.object({
  ...shared,
  flashcardType: z.string(),
  pmFlashcardId: z.number().optional(),
  sentenceId: z.string().optional(),
  sentenceWordId: z.string().optional(),
  wordId: z.string().optional(),
});
const CoachingReportSchema = z.object({ ...shared, coachingSentenceId: z.string() });

/** Whoever looks after the content finds the reports on the control page. */
const reportRoute = (path: string, schema: z.ZodTypeAny): ServiceRoute => ({
  method: 'POST',
  path: PATH.LANGUAGE_PREFIX + path,
  handler: ({ body, cloud, langPairCode, learner, now, store }) => {
    // Zod drops keys the schema doesn't name, so they reach neither the store nor the journal.
    const report = schema.parse(body);
    store('errorReports').set(now.toISO(), report);
    const properties = { langPairCode, ...report };
    cloud.journal.add([
      { kind: 'report', name: 'Error in the content', properties, userId: learner.id },
    ]);
  },
});

export const routes: ServiceRoute[] = [
  reportRoute(PATH.ERROR_REPORT, ContentReportSchema),
  reportRoute(PATH.COACHING_ERROR_REPORT, CoachingReportSchema),
];
