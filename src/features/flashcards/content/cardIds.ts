/*
 * Reads ids from a card or a back after checking its kind. A record of another kind gives
 * undefined instead of an error, so callers must handle that case.
 */
import type { AnyFlashcard } from '@tavrel/models';
import { isAnyPremadeFlashcard } from '@tavrel/models/premadeFlashcards';
import { type CardOrBack, isNonBootcampSentenceRecord, isWordRecord } from './cardRecords';

export const getWordId = (card: CardOrBack): string | undefined =>
  isWordRecord(card) ? card.word_learn_id : undefined;

export const getSentenceId = (card: CardOrBack): string | undefined =>
  isNonBootcampSentenceRecord(card) ? card.sentence_id : undefined;

/**
 * The id of the word as it stands in the sentence, which is a different field from the
 * word_learn_id of a word record.
 */
export const getSentenceWordId = (card: CardOrBack): string | undefined =>
  isNonBootcampSentenceRecord(card) ? card.sentence_word.id : undefined;

export const getPremadeId = (card: AnyFlashcard): number | undefined =>
  isAnyPremadeFlashcard(card) ? card.premade_id : undefined;
