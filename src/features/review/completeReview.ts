import type { LanguagePairCode } from '@tavrel/models';
import { getErrorMessage } from '@tavrel/utils';
import { trackReviewSessionCompleted } from '#/features/flashcards/card/reviewTrackers';
import { log } from '#/services/log';
import { currentDateTime } from '#/state/dateTimes';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { type ReviewSessionRecord, reviewSessionCompleted } from '#/state/reviewSession';
import { store } from '#/state/store';
import { withTimeLimit } from '#/state/withTimeLimit';
import { finishReviewSession, keepForServer } from './answerRequests';
import { isServiceError } from './notFoundErrors';
import {
  reportServerReviewSessionCompletion,
  reportServerReviewSessionCompletionStats,
} from './reportReviewCompletion';
import { retrieveReviewSession } from './retrieveReviewSession';
import type { ReviewEvent } from './reviewMachine';
import { selectGetExistingReviewSession } from './reviewSessionSelectors';
import {
  getInCorrectlyAnsweredFlashcardsCountInReviewSession,
  getPercentageOfCorrectFlashcardsInReviewSession,
} from './reviewStatistics';

export type CompletedReview = {
  hasReviewedSome: boolean;
  progressSections: unknown[];
  reviewSession?: ReviewSessionRecord;
};

/** The learner waits behind a spinner without a way back, so no call may take for ever. */
const LONGEST_WAIT_MS = 30_000;

/** Without a connection the report waits, like the answers before it: the learner has done the work. */
const reportCompletion = async (report: { at: string; langPairCode: LanguagePairCode }) => {
  try {
    await withTimeLimit(reportServerReviewSessionCompletion(report), LONGEST_WAIT_MS);
  } catch (error) {
    if (isServiceError(error)) throw error;
    keepForServer({ kind: 'completion', ...report });
  }
};

/** The service has taken the completion by now: what fails here must not cost the learner the day. */
const loadNextSession = () =>
  withTimeLimit(retrieveReviewSession({ forceReload: true }), LONGEST_WAIT_MS).catch((error) => {
    log('warn', `The next review session could not be loaded: ${getErrorMessage(error)}`);
    return undefined;
  });

/** Reports a session that has come to its end and gets the next one ready. */
export const completeReview = async ({
  send,
}: {
  send: (event: ReviewEvent) => void;
}): Promise<CompletedReview> => {
  const langPairCode = selectUserLanguagePairCode(store.getState());
  if (!langPairCode) throw new Error('No language code set');
  const oldReviewSession = selectGetExistingReviewSession(store.getState())(langPairCode);
  const totalFlashcards = oldReviewSession.allFlashcards.length;
  const hasReviewedSome = totalFlashcards > 0;

  await finishReviewSession();
  // The time of the last answer: a completion that is begun again is still the same.
  await reportCompletion({ at: oldReviewSession.modified_date, langPairCode });
  const reviewSession = await loadNextSession();

  store.dispatch(
    reviewSessionCompleted({
      hasReviewedSome,
      langPairCode,
      oldReviewSession,
      reviewNext: () => send({ type: 'START_REVIEW_SESSION' }),
      reviewSession,
      sections: [],
    }),
  );
  void reportServerReviewSessionCompletionStats({
    answeredCorrectFlashcards:
      totalFlashcards - getInCorrectlyAnsweredFlashcardsCountInReviewSession(oldReviewSession),
    completedAt: currentDateTime(),
    totalFlashcards,
  });
  trackReviewSessionCompleted({
    numberOfFlashcardsInSession: totalFlashcards,
    percentageOfCorrectFlashcards:
      getPercentageOfCorrectFlashcardsInReviewSession(oldReviewSession),
  });
  return { hasReviewedSome, progressSections: [], reviewSession };
};
