import type { AnyFlashcard, FlashcardsForReviewSessionData, LanguageModule } from '@tavrel/models';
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

const TYPES_WITH_SENTENCE_WORD = new Set([
  'FILL_IN_THE_BLANK',
  'FILL_IN_THE_BLANK_ROOT',
  'WORD_ORDER',
  'UGC_FILL_IN_THE_BLANK',
  'UGC_FILL_IN_THE_BLANK_ROOT',
  'UGC_WORD_ORDER',
]);
const BACK_TYPES_WITH_SENTENCE_WORD = new Set([
  'WORD_TO_SENTENCE',
  'WORD_TO_SENTENCE_ROOT',
  'UGC_WORD_TO_SENTENCE',
  'UGC_WORD_TO_SENTENCE_ROOT',
]);

/** Sessions that older versions stored may lack the words that their cards ask for. */
const hasItsSentenceWord = (card: AnyFlashcard): boolean => {
  if ('backs' in card) {
    const [back] = card.backs;
    if (!back || !BACK_TYPES_WITH_SENTENCE_WORD.has(back.type)) return true;
    return Boolean('sentence_word' in back && back.sentence_word);
  }
  if (!TYPES_WITH_SENTENCE_WORD.has(card.type)) return true;
  return Boolean('sentence_word' in card && card.sentence_word);
};

const verdicts = new WeakMap<readonly AnyFlashcard[], boolean>();

/** A queue is never written into, so one look at it is enough. */
const areCardsWhole = (flashcards: readonly AnyFlashcard[]): boolean => {
  const verdict = verdicts.get(flashcards) ?? flashcards.every(hasItsSentenceWord);
  verdicts.set(flashcards, verdict);
  return verdict;
};

type SeededLanguage = Pick<LanguageModule, 'last_seed_date'>;

/** Whether the session has cards left and no newer content has come out since. */
export const isReviewSessionCurrent = (
  language: SeededLanguage,
  record: ReviewSessionRecord | undefined,
): record is ReviewSessionRecord =>
  Boolean(record?.flashcards?.length && record.allFlashcards?.length) &&
  DateTime.fromISO(language.last_seed_date) <= DateTime.fromISO(record!.last_seed_date);

/** Whether a stored session may go on. */
export const isReviewSessionValid = (
  language: SeededLanguage,
  record: ReviewSessionRecord | undefined,
): record is ReviewSessionRecord =>
  isReviewSessionCurrent(language, record) && areCardsWhole(record.flashcards);
