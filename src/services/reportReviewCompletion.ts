/*
 * Reports a finished review session to the server in two independent calls that treat failure
 * differently: a failed completion rejects to the caller, while failed statistics are handed to
 * bug.
 */
import type { LanguagePairCode, ReviewCompletionStatsData } from '@tavrel/models';
import { bug } from '#/services/debugTrace';
import {
  createCompleteReviewSessionStats,
  reportReviewSessionCompletion,
} from '#/services/olderServiceClient';

export const reportServerReviewSessionCompletion = async ({
  at,
  langPairCode,
}: {
  /**
   * Goes out unchanged as local_time, so the caller must already supply a local time.
   */
  at: string;
  langPairCode: LanguagePairCode;
}): Promise<void> => {
  await reportReviewSessionCompletion({ langPairCode, local_time: at });
};

/** Never fails: the learner loses nothing by missing statistics. */
export const reportServerReviewSessionCompletionStats = async (
  stats: ReviewCompletionStatsData,
): Promise<void> => {
  await createCompleteReviewSessionStats(stats).catch(bug);
};
