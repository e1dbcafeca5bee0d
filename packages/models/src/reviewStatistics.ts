/*
 * Describes the result of a completed review as a schema with its guard, and review totals as a
 * plain type that has no runtime check.
 */
import { z } from 'zod';
import { getTypeValidationFunction } from './typeValidation';

const ReviewCompletionStatsDataSchema = z.object({
  answeredCorrectFlashcards: z.number(),
  completedAt: z.string(),
  totalFlashcards: z.number(),
});
export type ReviewCompletionStatsData = z.infer<typeof ReviewCompletionStatsDataSchema>;

/**
 * A guard function, despite the ending of its name; the schema itself stays private to the module.
 */
export const isReviewCompletionStatsDataSchema = getTypeValidationFunction(
  ReviewCompletionStatsDataSchema,
);

export type ReviewSessionMetrics = {
  numberOfCompletedReviews: number;
  reviewTotalFlashcardsAnswered: number;
  reviewTotalFlashcardsCorrectlyAnswered: number;
  totalLanguageFlashcards: number;
};
