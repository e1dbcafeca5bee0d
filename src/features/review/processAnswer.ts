/*
 * Works out the queue and history that follow from an answer or an undo, and leaves storing them
 * to the caller. An answer adds an entry with the card as it was before; an undo removes that
 * entry and puts its card in front again, old marks included.
 */
import { trackAnswerUndone } from '#/features/flashcards/card/reviewTrackers';
import type { FlashcardHistoryEntry, ReviewAnswer, SessionFlashcard } from '#/state/reviewSession';
import { getReviewSessionModalForNextFlashcard } from './encouragement/getReviewSessionModalForNextFlashcard';
import { moveFirstCard } from './reviewQueue';
import type { ReviewModalType } from './reviewSessionContext';

type QueueState = {
  flashcardHistory: FlashcardHistoryEntry[];
  reviewQueue: SessionFlashcard[];
};

/**
 * The first miss sets both marks; a card that already has them comes back as the same object.
 */
const markAnswered = (card: SessionFlashcard): SessionFlashcard =>
  card.uploaded ? card : { ...card, uploaded: true, wasAnsweredYet: true };

/** A missed card goes to the end of the queue, unless nothing else is left. */
export const processAnswerToFlashcard = ({
  answer,
  card,
  flashcardHistory,
  hasModals,
  isMiniTrainerReviewSession,
  reviewQueue,
}: QueueState & {
  answer: ReviewAnswer;
  /** The first one of the queue. */
  card: SessionFlashcard;
  hasModals: boolean;
  isMiniTrainerReviewSession?: boolean;
}): QueueState & { modal?: ReviewModalType } => {
  const isTrainedPair = Boolean(card.minimalPair && isMiniTrainerReviewSession);
  // With a, b and c queued, a miss of a gives b, c, a. The last card leaves even when missed, so
  // the session can end, and a trained pair leaves after either answer.
  const leaves = isTrainedPair || answer === 'correct' || reviewQueue.length === 1;
  const nextQueue = moveFirstCard(reviewQueue, leaves ? undefined : markAnswered(card));
  // The history gets the card without the new marks. After a miss the queued copy is marked as
  // uploaded, so its repeat no longer affects scheduling.
  const entry: FlashcardHistoryEntry = {
    answer,
    flashcard: card,
    isDeletion: false,
    shouldUndoAffectScheduling: !isTrainedPair && !card.uploaded,
  };
  return {
    flashcardHistory: [...flashcardHistory, entry],
    modal: isTrainedPair
      ? undefined
      : getReviewSessionModalForNextFlashcard({
          hasModals,
          justAnsweredIncorrect: answer === 'incorrect',
          reviewQueue: nextQueue,
        }),
    reviewQueue: nextQueue,
  };
};

/** Puts the last answered card back in front, as it was before the answer. */
export const processUndoFlashcard = ({ flashcardHistory, reviewQueue }: QueueState): QueueState => {
  const entry = flashcardHistory.at(-1);
  if (!entry) throw new Error('Cannot undo as there are no answers in the history.');
  if (entry.isDeletion) throw new Error('Cannot undo as this is a deletion');
  const { flashcard } = entry;
  // Compared by id, because marking made a copy. From b, c, a the undo drops the last card and
  // gives a, b, c; after a correct answer nothing needs dropping.
  const wasSentToTheEnd = reviewQueue.at(-1)?.id === flashcard.id;
  trackAnswerUndone();
  return {
    flashcardHistory: flashcardHistory.slice(0, -1),
    reviewQueue: [flashcard, ...(wasSentToTheEnd ? reviewQueue.slice(0, -1) : reviewQueue)],
  };
};
