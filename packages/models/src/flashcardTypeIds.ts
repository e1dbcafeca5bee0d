/*
 * Maps numeric ids to type names and names to ids. Flashcards and backs have separate tables
 * because their numbers overlap: 1 is PIC_TO_WORD in one and WORD_TO_PIC in the other. The lookups
 * by name scan these tables, so a new entry is found without further code.
 */
import type { AnyFlashcardBackType } from './flashcardBackTypes';
import type { AnyFlashcardType } from './flashcardTypes';

/**
 * The satisfies clause makes the compiler refuse an unknown name but not notice a missing one. Ids
 * 5 and 6 have no entry.
 */
export const flashcardTypeIdToTypeNameMap = Object.freeze({
  1: 'PIC_TO_WORD',
  2: 'FILL_IN_THE_BLANK',
  3: 'FILL_IN_THE_BLANK_ROOT',
  4: 'WORD_ORDER',
  7: 'WORD_TO_ANY',
  8: 'MINIMAL_PAIR',
  9: 'ALPHABET',
  10: 'SPELLING',
  11: 'WORD_STRESS',
  12: 'PRONOUNCE',
  13: 'MISSING_LETTER',
  14: 'STROKE_ORDER',
  15: 'TONE',
  16: 'UGC_FILL_IN_THE_BLANK',
  17: 'UGC_WORD_TO_SENTENCE',
  18: 'UGC_WORD_ORDER',
  19: 'TOPIC_SENTENCE_TO_PIC',
  20: 'UGC_WORD_TO_SENTENCE_ROOT',
  21: 'UGC_FILL_IN_THE_BLANK_ROOT',
} as const satisfies Record<number, AnyFlashcardType>);

export const flashcardBackTypeIdToFlashcardBackTypeNameMap = Object.freeze({
  1: 'WORD_TO_PIC',
  2: 'WORD_TO_SENTENCE',
  3: 'WORD_TO_SENTENCE_ROOT',
} as const satisfies Record<number, AnyFlashcardBackType>);

/**
 * Repeats the numbers of the back table by hand, so the two must change together.
 */
export enum NonBootcampFlashcardBackTypes {
  WORD_TO_PIC = 1,
  WORD_TO_SENTENCE = 2,
  WORD_TO_SENTENCE_ROOT = 3,
}

/**
 * Object.entries yields the ids as text, hence Number: TONE is found under '15' and gives 15.
 */
const getIdFromName = (namesById: Record<number, string>, name: string) =>
  Number(Object.entries(namesById).find(([, candidate]) => candidate === name)?.[0]);

/** NaN for a name without an id. */
export const getFlashcardTypeIdFromName = (name: string) =>
  getIdFromName(flashcardTypeIdToTypeNameMap, name);

/** NaN for a name without an id, as the two UGC_ back types are. */
export const getFlashcardBackTypeIdFromName = (name: string) =>
  getIdFromName(flashcardBackTypeIdToFlashcardBackTypeNameMap, name);
