import type { LanguagePairCode } from '@tavrel/models';
import { resolveAfterTimeout } from '@tavrel/utils';
import { invokeInServer } from '#/services/serviceClient';
import type { ReviewAnswer } from '#/state/reviewSession';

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
  if (pending.length === 0) return;
  await Promise.race([Promise.all(pending), resolveAfterTimeout(undefined, LONGEST_WAIT_MS)]);
};

export const clearAnswerFlashcardPromises = (): void => {
  pending = [];
};
