import type { LanguagePairCode } from '@tavrel/models';
import { deliverCompletion, keepForServer, post } from '#/services/outbox';
import { currentDateTime } from '#/state/dateTimes';
import type { OutboxMessage } from '#/state/outbox';
import type { ReviewAnswer } from '#/state/reviewSession';

let pending: Promise<void>[] = [];

const postInReview = (message: OutboxMessage) => {
  pending.push(post(message));
};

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
}): void =>
  postInReview({
    kind: 'answer',
    answer,
    at: currentDateTime(),
    cardId: card.id,
    langPairCode,
    shouldUpdate,
  });

export const undoFlashcardAnswerInServer = ({
  card,
  langPairCode,
}: {
  card: { id: string };
  langPairCode: LanguagePairCode;
}): void => postInReview({ kind: 'undo', at: currentDateTime(), cardId: card.id, langPairCode });

/** Resolves when every answer given so far has reached the service, or failed to. */
export const finishReviewSession = async (): Promise<void> => {
  await Promise.all(pending);
};

/** Reports a finished review; what fails is kept and sent again, unless it was refused for good. */
export const completeReviewInServer = async (completion: {
  at: string;
  langPairCode: LanguagePairCode;
}): Promise<void> => {
  keepForServer({ kind: 'completion', ...completion });
  await finishReviewSession();
  await deliverCompletion();
};

export const clearAnswerFlashcardPromises = (): void => {
  pending = [];
};
