import { getErrorMessage } from '@tavrel/utils/getErrorMessage';
import { trackReviewSessionCompleted } from '#/features/flashcards/card/reviewTrackers';
import { navigationApi } from '#/navigation/navigationApi';
import { log } from '#/services/log';
import { isRefusedForGood } from '#/services/notFoundErrors';
import { reportServerReviewSessionCompletionStats } from '#/services/reportReviewCompletion';
import { currentDateTime } from '#/state/dateTimes';
import { beginErrand } from '#/state/errand';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import {
  type ReviewSessionRecord,
  reviewSessionCompleted,
  updateReviewSessionState,
} from '#/state/reviewSession';
import { store } from '#/state/store';
import { withTimeLimit } from '#/state/withTimeLimit';
import { completeReviewInServer } from './answerRequests';
import { retrieveReviewSession } from './retrieveReviewSession';
import type { ReviewEvent } from './reviewSessionEvents';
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

/** A report that has to wait for the service costs the learner nothing: the work is done. */
const reportCompletion = (completion: Parameters<typeof completeReviewInServer>[0]) =>
  withTimeLimit(completeReviewInServer(completion), LONGEST_WAIT_MS).catch((error) => {
    if (isRefusedForGood(error)) throw error;
    log('warn', `The service will hear of a finished review later: ${getErrorMessage(error)}`);
  });

/** The review counts already: what fails here must not cost the learner the day. */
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
  // Whoever leaves the spinner and comes back begins this anew, and only the last one counts.
  const isWanted = beginErrand({ ofPair: true, newestOf: 'review completion' });
  const stopUnlessWanted = () => {
    if (!isWanted()) throw new Error('The learner has gone on before the review was completed');
  };

  // The time of the last answer: a completion that is begun again is still the same.
  await reportCompletion({ at: oldReviewSession.modified_date, langPairCode });
  stopUnlessWanted();
  const reviewSession = await loadNextSession();
  stopUnlessWanted();

  // Without a next session this one is still stored, and must not be completed a second time.
  store.dispatch(updateReviewSessionState({ currentState: 'progressModal', langPairCode }));
  store.dispatch(
    reviewSessionCompleted({
      hasReviewedSome,
      langPairCode,
      oldReviewSession,
      reviewNext: () =>
        navigationApi.getCurrentRoute()?.name === 'Review'
          ? send({ type: 'START_REVIEW_SESSION' })
          : navigationApi.navigate('Review'),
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
