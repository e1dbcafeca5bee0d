import type { AnyFlashcard, FlashcardsForReviewSessionData, LanguageModule } from '@tavrel/models';
import { isAnySentenceFlashcardBackType } from '@tavrel/models/flashcardBackTypes';
import { isAnySentenceWithSentenceWordFlashcardType } from '@tavrel/models/flashcardTypes';
import { DateTime } from 'luxon';
import { currentDateTime } from '#/state/dateTimes';
import type { ReviewSessionRecord } from '#/state/reviewSession';

export const toReviewSession = (
  { last_seed_date }: Pick<LanguageModule, 'last_seed_date'>,
  { flashcards, sentences, tags }: FlashcardsForReviewSessionData,
): ReviewSessionRecord => {
  const now = currentDateTime();
  return {
    allFlashcards: [...flashcards],
    created_date: now,
    flashcardHistory: [],
    flashcards,
    last_seed_date,
    modified_date: now,
    sentences,
    tags,
  };
};

/** Stands for a language in which nothing is due. */
export const getFallbackReviewSession = (languageModule: Pick<LanguageModule, 'last_seed_date'>) =>
  toReviewSession(languageModule, { flashcards: [], sentences: [], tags: [] });

/** Sessions that older versions stored may lack the words that their cards ask for. */
const hasItsSentenceWord = (card: AnyFlashcard): boolean => {
  if ('backs' in card) {
    const [back] = card.backs;
    if (!back || !isAnySentenceFlashcardBackType(back.type)) return true;
    return Boolean('sentence_word' in back && back.sentence_word);
  }
  if (!isAnySentenceWithSentenceWordFlashcardType(card.type)) return true;
  return Boolean('sentence_word' in card && card.sentence_word);
};

/** Whether a stored session may go on: it has cards left, and no newer content has come out since. */
export const isReviewSessionValid = (
  language: Pick<LanguageModule, 'last_seed_date'>,
  record: ReviewSessionRecord | undefined,
): record is ReviewSessionRecord =>
  Boolean(record?.flashcards?.length && record.allFlashcards?.length) &&
  DateTime.fromISO(language.last_seed_date) <= DateTime.fromISO(record!.last_seed_date) &&
  record!.flashcards.every(hasItsSentenceWord);
