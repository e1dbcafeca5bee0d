/*
 * Passes the end of a review on to the service client. A failure of the completion reaches the
 * caller, while one of the statistics goes to the debug trace.
 */
import type { ReviewCompletionStatsData } from '@tavrel/models';
import { bug } from '#/services/debugTrace';
import {
  createCompleteReviewSessionStats,
  reportReviewSessionCompletion,
} from '#/services/olderServiceClient';

export const reportServerReviewSessionCompletion = async (): Promise<void> => {
  await reportReviewSessionCompletion();
};

/** Never fails: the learner loses nothing by missing statistics. */
export const reportServerReviewSessionCompletionStats = async (
  stats: ReviewCompletionStatsData,
): Promise<void> => {
  await createCompleteReviewSessionStats(stats).catch(bug);
};
