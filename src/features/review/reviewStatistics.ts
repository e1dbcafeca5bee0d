/*
 * Works out counts, percentages and progress of a review session from its flashcards and the
 * history of what happened to them. The missed percentage rests on the missed count and the
 * correct percentage on the missed one, so a change in what counts as missed moves all three. Only
 * the undo check looks beyond its arguments, to a remote config flag.
 */
import { getCanUndoAnswers } from '#/services/remoteConfigFlags';
import type { FlashcardHistoryEntry, ReviewSessionRecord } from '#/state/reviewSession';

type Counted = Pick<ReviewSessionRecord, 'allFlashcards' | 'flashcardHistory'>;

/** True when the flashcard left the session, not just one of its backs. */
const isWholeDeletion = (entry: FlashcardHistoryEntry) => entry.isDeletion && !entry.isBackOnly;

/**
 * Adds whole deletions back to the cards still listed: 8 listed and 2 deleted give 10. Deleting a
 * single back adds nothing.
 */
export const getInitialFlashcardsCountForReviewSession = ({
  allFlashcards,
  flashcardHistory,
}: Counted): number => allFlashcards.length + flashcardHistory.filter(isWholeDeletion).length;

/** A flashcard that was missed counts once, and not at all when it was deleted afterwards. */
export const getInCorrectlyAnsweredFlashcardsCountInReviewSession = ({
  flashcardHistory,
}: Pick<Counted, 'flashcardHistory'>): number => {
  // History order matters here: missing a, missing b and then deleting a leaves 1.
  const missed = new Set<string>();
  for (const entry of flashcardHistory) {
    if (isWholeDeletion(entry)) missed.delete(entry.flashcard.id);
    else if (!entry.isDeletion && entry.answer === 'incorrect') missed.add(entry.flashcard.id);
  }
  return missed.size;
};

export const getPercentageOfMissedFlashcardsInReviewSession = (record: Counted): number => {
  const count = record.allFlashcards.length;
  // An empty session has nothing missed, so its correct percentage is 100.
  if (count === 0) return 0;
  // Rounds up so that a single miss stays visible: 1 of 300 gives 1, and 99 correct.
  return Math.ceil((100 * getInCorrectlyAnsweredFlashcardsCountInReviewSession(record)) / count);
};

export const getPercentageOfCorrectFlashcardsInReviewSession = (record: Counted): number =>
  100 - getPercentageOfMissedFlashcardsInReviewSession(record);

/**
 * With 3 of 12 cards remaining this gives 75. The initial count must not be zero.
 */
export const getReviewProgress = (remainingCount: number, initialCount: number): number =>
  100 - (remainingCount / initialCount) * 100;

/**
 * Entries that were in the history at the start can not be undone, nor can a deletion. An empty
 * history answers false.
 */
export const getCanUndoLastAnswer = ({
  flashcardHistory,
  initialFlashcardHistorySize,
  isMiniTrainerReviewSession,
}: {
  flashcardHistory: readonly FlashcardHistoryEntry[];
  initialFlashcardHistorySize: number;
  isMiniTrainerReviewSession?: boolean;
}): boolean =>
  !isMiniTrainerReviewSession &&
  flashcardHistory.length > initialFlashcardHistorySize &&
  flashcardHistory.at(-1)?.isDeletion === false &&
  getCanUndoAnswers();
