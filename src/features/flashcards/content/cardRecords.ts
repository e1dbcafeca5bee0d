import type { AnyFlashcard, AnyFlashcardBack } from '@tavrel/models';
import {
  isAnyNonBootcampSentenceFlashcardBack,
  isAnySentenceFlashcardBack,
  isWordToPicFlashcardBack,
} from '@tavrel/models/flashcardBacks';
import { isAnyWordRelatedFlashcard } from '@tavrel/models/flashcards';
import {
  isAnyNonBootcampSentenceFlashcard,
  isAnySentenceFlashcard,
} from '@tavrel/models/sentenceFlashcards';

export type CardOrBack = AnyFlashcard | AnyFlashcardBack;

export const isWordRecord = (card: CardOrBack) =>
  isAnyWordRelatedFlashcard(card) || isWordToPicFlashcardBack(card);

export const isSentenceRecord = (card: CardOrBack) =>
  isAnySentenceFlashcard(card) || isAnySentenceFlashcardBack(card);

/** A record of a sentence from the collection, not of one that a learner or a coach wrote. */
export const isNonBootcampSentenceRecord = (card: CardOrBack) =>
  isAnyNonBootcampSentenceFlashcard(card) || isAnyNonBootcampSentenceFlashcardBack(card);
