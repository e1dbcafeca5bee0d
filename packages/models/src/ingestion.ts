import { z } from 'zod';

/** How a run that takes in a batch of sentences ended, whatever the sentences are for. */
export const IngestionStatusSchema = z.union([
  z.literal('in_progress'),
  z.literal('success'),
  z.literal('failed'),
  z.literal('partial_success'),
]);

export const IngestionSummarySchema = z.object({
  failedSentencesCount: z.number(),
  passedSentencesCount: z.number(),
  totalSentencesCount: z.number(),
});
