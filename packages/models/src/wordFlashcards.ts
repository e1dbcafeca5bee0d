/*
 * Describes word flashcards of two kinds: one carries the attributes of the word itself, the other
 * has a list of backs. The union reads `type` first and then checks only the schema which that
 * value selects.
 */
import { z } from 'zod';
import { AnyFlashcardBackSchema } from './flashcardBacks';
import {
  FlashcardBaseSchema,
  FlashcardWithoutPicturesBaseSchema,
  WordFlashcardAttributesSchema,
} from './flashcardBases';
import { PicToWordFlashcardTypeSchema, WordToAnyFlashcardTypeSchema } from './flashcardTypes';
import { getTypeValidationFunction } from './typeValidation';

export const PicToWordFlashcardSchema = FlashcardBaseSchema.extend({
  type: PicToWordFlashcardTypeSchema,
}).merge(WordFlashcardAttributesSchema);

/** Who made it, and from what, is told by its backs, which also hold the pictures. */
export const WordToAnyFlashcardSchema = FlashcardWithoutPicturesBaseSchema.extend({
  type: WordToAnyFlashcardTypeSchema,
  backs: z.array(AnyFlashcardBackSchema),
}).merge(
  WordFlashcardAttributesSchema.omit({
    created_by: true,
    is_custom_translation: true,
    is_extended_word: true,
    word_entry_id: true,
  }).partial({ word_known_txt: true }),
);

/**
 * Members have to be object schemas with distinct `type` values. `extend` and `merge` keep them
 * so, whereas `and` would give an intersection, which this union does not take.
 */
export const AnyWordFlashcardSchema = z.discriminatedUnion('type', [
  PicToWordFlashcardSchema,
  WordToAnyFlashcardSchema,
]);

export type PicToWordFlashcard = z.infer<typeof PicToWordFlashcardSchema>;
/**
 * `word_known_txt` may be missing on this kind, so code that handles `AnyWordFlashcard` has to
 * narrow by `type` or allow for undefined.
 */
export type WordToAnyFlashcard = z.infer<typeof WordToAnyFlashcardSchema>;
export type AnyWordFlashcard = z.infer<typeof AnyWordFlashcardSchema>;

export const isPicToWordFlashcard = getTypeValidationFunction(PicToWordFlashcardSchema);
export const isWordToAnyFlashcard = getTypeValidationFunction(WordToAnyFlashcardSchema);
export const isAnyWordFlashcard = getTypeValidationFunction(AnyWordFlashcardSchema);
