/*
 * Decides whether a session has a progress bar and, if so, works out its percentage from the cards
 * still queued.
 */
import type { SessionFlashcard } from '#/state/reviewSession';
import { getReviewProgress } from '../reviewStatistics';

/** What the header's progress bar shows; nothing where there is none. */
export const calculateReviewProgress = ({
  hideReviewProgressBar,
  reviewQueue,
  sessionInitialFlashcardCount,
}: {
  hideReviewProgressBar?: boolean;
  reviewQueue: readonly SessionFlashcard[];
  /**
   * Left out or 0, it means no bar, so getReviewProgress is not called with a starting count of 0.
   */
  sessionInitialFlashcardCount?: number;
}): { reviewProgressPercentage: number } | undefined =>
  hideReviewProgressBar || !sessionInitialFlashcardCount
    ? undefined
    : {
        reviewProgressPercentage: getReviewProgress(
          reviewQueue.length,
          sessionInitialFlashcardCount,
        ),
      };
