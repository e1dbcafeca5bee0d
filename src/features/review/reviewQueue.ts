/*
 * Builds the queue of a review session and works out its next form after a card leaves or gets new
 * pictures. Cards are turned into session cards at the start, and the functions that change the
 * queue return a new array and leave the given one as it is. The first entry is the current card,
 * and removal goes by id.
 */
import type { AnyFlashcard, AnySentence, Image } from '@tavrel/models';
import { isTopicSentenceToPicFlashcardType } from '@tavrel/models/flashcardTypes';
import { isAnyPremadeFlashcard, isMinimalPairFlashcard } from '@tavrel/models/premadeFlashcards';
import { updateImagesIfRelatedToWord } from '#/features/flashcards/content/cardImages';
import type { CardOrBack } from '#/features/flashcards/content/cardRecords';
import { getSentence, getWordFromFlashcard } from '#/features/flashcards/content/cardWords';
import type { SessionFlashcard } from '#/state/reviewSession';

/**
 * An empty queue gives undefined, which tells the caller that no card is left.
 */
export const getNextCardInfo = ([card]: readonly SessionFlashcard[]) =>
  card && { card, seenAnswer: false, side: 'FRONT' as const };

export const rejectFlashcard = <Card extends { id: string }>({
  card,
  reviewQueue,
}: {
  card: { id: string };
  reviewQueue: readonly Card[];
}): Card[] => reviewQueue.filter(({ id }) => id !== card.id);

/**
 * The queue after its first card has left, to come back as the last one if it is given again. Every
 * entry of the card's id goes.
 */
export const moveFirstCard = (
  queue: readonly SessionFlashcard[],
  again?: SessionFlashcard,
): SessionFlashcard[] => {
  // With the queue A, B, A and a fresh A to come back, others is B and the result is B, A. Without
  // again it is just B.
  const [first] = queue;
  if (!first) return [];
  const others = rejectFlashcard({ card: first, reviewQueue: queue });
  return again ? [...others, again] : others;
};

/**
 * The draw is a whole number from 0 to 100. Odd ones give 1 and even ones give 2, so 37 gives 1
 * and 0 gives 2.
 */
export const generateRandomMinimalPairAnswer = (): 1 | 2 =>
  Math.floor(Math.random() * 101) % 2 === 1 ? 1 : 2;

/**
 * The answer is drawn here and kept on the card; converting the same flashcard again may give
 * another.
 */
export const flashcardToSessionFlashcard = (flashcard: AnyFlashcard): SessionFlashcard => ({
  ...flashcard,
  uploaded: false,
  minimalPair: isMinimalPairFlashcard(flashcard)
    ? { correctAnswer: generateRandomMinimalPairAnswer() }
    : undefined,
});

export const flashcardsToReviewQueue = (flashcards: readonly AnyFlashcard[]): SessionFlashcard[] =>
  flashcards.map(flashcardToSessionFlashcard);

export const getWordWithSentences = (card: CardOrBack, sentences: readonly AnySentence[]) =>
  getWordFromFlashcard(card, getSentence(card, sentences));

/** The queue with new pictures on the chosen card and on all of its kind that teach the same word. */
export const getReviewQueueWithUpdatedImages = ({
  cardOrCardBack,
  images,
  reviewQueue,
  sentences,
}: {
  cardOrCardBack: CardOrBack;
  images: Image[];
  reviewQueue: readonly SessionFlashcard[];
  sentences: readonly AnySentence[];
}): SessionFlashcard[] => {
  // These cards are matched by id alone, so no other card gets the pictures and no word is looked
  // up.
  if (isTopicSentenceToPicFlashcardType(cardOrCardBack.type)) {
    return reviewQueue.map((card) =>
      card.id === cardOrCardBack.id ? ({ ...card, images } as SessionFlashcard) : card,
    );
  }
  const word = getWordWithSentences(cardOrCardBack, sentences);
  if (!word) return [...reviewQueue];
  // Premade cards and the rest are kept apart: pictures chosen on one kind don't reach the other,
  // even for the same word.
  const isPremade = isAnyPremadeFlashcard(cardOrCardBack);
  return reviewQueue.map((card) =>
    isAnyPremadeFlashcard(card) === isPremade
      ? (updateImagesIfRelatedToWord(card, images, word, sentences) as SessionFlashcard)
      : card,
  );
};
