/*
 * Joins the flashcard forms into larger unions and describes the data of a review session. The
 * unions spread the options of smaller ones, so a form added to one of those arrives here by
 * itself, provided its type differs from the rest. The guards answer yes or no, while parsing with
 * a schema returns the data without unknown keys.
 */
import { z } from 'zod';
import { BootcampSentenceSchema } from './bootcampSentences';
import { AnyFlashcardBackSchema } from './flashcardBacks';
import {
  AnyNonMinimalPairPremadeFlashcardSchema,
  AnyPremadeFlashcardSchema,
} from './premadeFlashcards';
import {
  AnySentenceFlashcardSchema,
  BootcampWordToSentenceFlashcardSchema,
} from './sentenceFlashcards';
import { AnySentenceWordSentenceWithSpecialWordDataSchema } from './sentences';
import { TagSchema } from './sentenceWords';
import { getTypeValidationFunction } from './typeValidation';
import { AnyWordFlashcardSchema, WordToAnyFlashcardSchema } from './wordFlashcards';

// One look at `type` picks the form: sessions are long, and a flashcard is judged once, not 19 times.
const AnyFlashcardSchema = z.discriminatedUnion('type', [
  ...AnyPremadeFlashcardSchema.options,
  ...AnySentenceFlashcardSchema.options,
  ...AnyWordFlashcardSchema.options,
]);

/**
 * Seven premade types and two word types; MINIMAL_PAIR is left out.
 */
const AnyWordRelatedFlashcardSchema = z.discriminatedUnion('type', [
  ...AnyNonMinimalPairPremadeFlashcardSchema.options,
  ...AnyWordFlashcardSchema.options,
]);

// Flashcards and backs share two names of `type`, so both are tried.
const AnyFlashcardOrFlashcardBackSchema = z.union([AnyFlashcardSchema, AnyFlashcardBackSchema]);

const AnyFlashcardsWithBacksSchema = z.discriminatedUnion('type', [
  BootcampWordToSentenceFlashcardSchema,
  WordToAnyFlashcardSchema,
]);

/**
 * One faulty record in any of the three lists fails the whole session. For a sentence the first
 * form that accepts it decides which keys survive, so the order of that union matters.
 */
export const FlashcardsForReviewSessionDataSchema = z.object({
  flashcards: z.array(AnyFlashcardSchema),
  sentences: z.array(
    z.union([AnySentenceWordSentenceWithSpecialWordDataSchema, BootcampSentenceSchema]),
  ),
  tags: z.array(TagSchema),
});

/**
 * Names only id, so parsing cuts each created flashcard down to that.
 */
const CreatedFlashcardListSchema = z.array(z.object({ id: z.string() }));

export type AnyFlashcard = z.infer<typeof AnyFlashcardSchema>;
export type AnyWordRelatedFlashcard = z.infer<typeof AnyWordRelatedFlashcardSchema>;
export type AnyFlashcardOrFlashcardBack = z.infer<typeof AnyFlashcardOrFlashcardBackSchema>;
export type AnyFlashcardsWithBacks = z.infer<typeof AnyFlashcardsWithBacksSchema>;
export type FlashcardsForReviewSessionData = z.infer<typeof FlashcardsForReviewSessionDataSchema>;
export type CreatedFlashcardList = z.infer<typeof CreatedFlashcardListSchema>;

export const isAnyFlashcard = getTypeValidationFunction(AnyFlashcardSchema);
export const isAnyWordRelatedFlashcard = getTypeValidationFunction(AnyWordRelatedFlashcardSchema);
/**
 * A value that fits both kinds is parsed as a flashcard, the first member of the union.
 */
export const isAnyFlashcardOrFlashcardBack = getTypeValidationFunction(
  AnyFlashcardOrFlashcardBackSchema,
);
export const isAnyFlashcardsWithBacks = getTypeValidationFunction(AnyFlashcardsWithBacksSchema);
export const isFlashcardsForReviewSessionData = getTypeValidationFunction(
  FlashcardsForReviewSessionDataSchema,
);

/**
 * Returns zod's result instead of a boolean: the caller gets either the reduced list or the error,
 * and a malformed value doesn't throw.
 */
export const validateCreatedFlashcardList = (value: unknown) =>
  CreatedFlashcardListSchema.safeParse(value);
