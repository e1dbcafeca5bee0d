/*
 * Turns an answer, a deletion or an undo into the next context of the session. Each computes its
 * changes, lays them over the old context and passes the result through one reset, which starts
 * from the initial context and carries over a fixed list of fields. A field missing from that list
 * falls back to its initial value at each queue change.
 */
import { getReviewSessionModalForNextFlashcard } from './encouragement/getReviewSessionModalForNextFlashcard';
import { processAnswerToFlashcard, processUndoFlashcard } from './processAnswer';
import {
  type DeletionResult,
  initialReviewSessionContext,
  type ReviewSessionContext,
} from './reviewSessionContext';
import type { SubmitAnswerEvent } from './reviewSessionEvents';

/** A new head card starts on its front; one that is still swiped out finishes its way. */
const resetFlashcardAfterQueueChange = (context: ReviewSessionContext): ReviewSessionContext => ({
  ...initialReviewSessionContext,
  floatingButtonsHeight: context.floatingButtonsHeight,
  isSwipingOutFlashcard: context.isSwipingOutFlashcard,
  flashcardHistory: context.flashcardHistory,
  initialFlashcardHistorySize: context.initialFlashcardHistorySize,
  hasModals: context.hasModals,
  reviewQueue: context.reviewQueue,
  reviewSessionRef: context.reviewSessionRef,
  send: context.send,
  sentences: context.sentences,
  tags: context.tags,
  modal: context.modal,
});

export const answerHeadCard = (
  context: ReviewSessionContext,
  { answer, isMiniTrainerReviewSession }: SubmitAnswerEvent,
) => {
  // The head of the queue is what gets answered, whatever card the event names.
  const [card] = context.reviewQueue;
  if (!card) throw new Error('Trying to submit answer on an empty review queue');
  const result = processAnswerToFlashcard({ ...context, answer, card, isMiniTrainerReviewSession });
  // The result's modal may be undefined, and then it replaces the one left from the card before.
  return resetFlashcardAfterQueueChange({ ...context, ...result });
};

/** What is left of the session after a deletion. */
export const removeDeleted = (
  context: ReviewSessionContext,
  { deletedFlashcard, reviewQueue }: DeletionResult,
) => {
  // A card still queued under the same id is recorded as isBackOnly. Otherwise the key is left
  // out, as spreading false adds nothing.
  const isBackOnly = reviewQueue.some(({ id }) => id === deletedFlashcard.id);
  return resetFlashcardAfterQueueChange({
    ...context,
    reviewQueue,
    flashcardHistory: [
      ...context.flashcardHistory,
      { flashcard: deletedFlashcard, isDeletion: true, ...(isBackOnly && { isBackOnly }) },
    ],
    modal: getReviewSessionModalForNextFlashcard({
      hasModals: context.hasModals,
      justAnsweredIncorrect: false,
      reviewQueue,
    }),
  });
};

/**
 * The reset carries the modal over, so it is cleared here; else the undone answer's modal would
 * stay.
 */
export const undoLastAnswer = (context: ReviewSessionContext) =>
  resetFlashcardAfterQueueChange({
    ...context,
    ...processUndoFlashcard(context),
    modal: undefined,
  });
