import type { LanguagePairCode } from '@tavrel/models';
import { invokeInServer } from '#/services/serviceClient';
import type { ReviewAnswer } from '#/state/reviewSession';
import { withTimeLimit } from '#/state/withTimeLimit';

/** A request that hangs must not keep the learner from the result. */
const LONGEST_WAIT_MS = 20_000;

let pending: Promise<unknown>[] = [];

/** Posts an answer; nobody waits for it before the session is over. */
export const answerFlashcardInServer = ({
  answer,
  card,
  langPairCode,
  shouldUpdate,
}: {
  answer: ReviewAnswer;
  card: { id: string };
  langPairCode: LanguagePairCode;
  shouldUpdate: boolean;
}): void => {
  const params = { answer, id: card.id, langPairCode, shouldUpdate };
  const request = invokeInServer('submitFlashcardAnswer', { params }).catch((error) => {
    console.warn('An answer did not reach the service', error);
  });
  pending.push(request);
};

/** Resolves when every answer given so far has reached the service, or failed to. */
export const finishReviewSession = async (): Promise<void> => {
  await withTimeLimit(Promise.all(pending), LONGEST_WAIT_MS).catch((error) => {
    console.warn('Some answers are still on their way', error);
  });
};

export const clearAnswerFlashcardPromises = (): void => {
  pending = [];
};
