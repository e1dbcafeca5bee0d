/*
 * Describes premade flashcards as a learner owns them: the content of each form plus one shared
 * set of fields for review state, images and ids. The kinds are then joined into unions told apart
 * by `type`, and types and guards are derived for each kind and each union. Content fields belong
 * in the forms, where definitions pick them up too; fields of the learner's copy belong in
 * `flashcardFields`.
 */
import { z } from 'zod';
import { SrsInfoSchema } from './flashcardBases';
import { ImageSchema } from './images';
import {
  AlphabetFormSchema,
  MinimalPairFormSchema,
  MissingLetterFormSchema,
  PronounceFormSchema,
  SpellingFormSchema,
  StrokeOrderFormSchema,
  ToneFormSchema,
  WordStressFormSchema,
} from './premadeFlashcardForms';
import { getTypeValidationFunction } from './typeValidation';

// What a definition gains when it becomes a learner's flashcard.
const flashcardFields = {
  ...SrsInfoSchema.shape,
  id: z.string(),
  images: z.array(ImageSchema),
  premade_id: z.number(),
};

/**
 * The shared fields are applied last, so one named like a form field would silently replace it.
 * `id` is the card's own string, while `premade_id` is a number, like the id of a definition.
 */
export const AlphabetFlashcardSchema = AlphabetFormSchema.extend(flashcardFields);
export const MissingLetterFlashcardSchema = MissingLetterFormSchema.extend(flashcardFields);
export const PronounceFlashcardSchema = PronounceFormSchema.extend(flashcardFields);
export const ToneFlashcardSchema = ToneFormSchema.extend(flashcardFields);
export const SpellingFlashcardSchema = SpellingFormSchema.extend(flashcardFields);
export const StrokeOrderFlashcardSchema = StrokeOrderFormSchema.extend(flashcardFields);
export const WordStressFlashcardSchema = WordStressFormSchema.extend(flashcardFields);
/**
 * The two words share a single `images` list, with nothing in the schema to say which word an
 * image belongs to.
 */
export const MinimalPairFlashcardSchema = MinimalPairFormSchema.extend(flashcardFields);

/**
 * Every member has the single-word fields, so `word_learn_txt` or `word_audio_url` can be read
 * without narrowing by `type`.
 */
export const AnyNonMinimalPairPremadeFlashcardSchema = z.discriminatedUnion('type', [
  AlphabetFlashcardSchema,
  MissingLetterFlashcardSchema,
  PronounceFlashcardSchema,
  SpellingFlashcardSchema,
  StrokeOrderFlashcardSchema,
  ToneFlashcardSchema,
  WordStressFlashcardSchema,
]);

/**
 * Here those single-word fields are no longer common to all members: check `type` or use a guard
 * before reading them.
 */
export const AnyPremadeFlashcardSchema = z.discriminatedUnion('type', [
  ...AnyNonMinimalPairPremadeFlashcardSchema.options,
  MinimalPairFlashcardSchema,
]);

/**
 * Inferred rather than written by hand, so these types change together with what the guards check.
 */
export type AlphabetFlashcard = z.infer<typeof AlphabetFlashcardSchema>;
export type MissingLetterFlashcard = z.infer<typeof MissingLetterFlashcardSchema>;
export type PronounceFlashcard = z.infer<typeof PronounceFlashcardSchema>;
export type ToneFlashcard = z.infer<typeof ToneFlashcardSchema>;
export type SpellingFlashcard = z.infer<typeof SpellingFlashcardSchema>;
export type StrokeOrderFlashcard = z.infer<typeof StrokeOrderFlashcardSchema>;
export type WordStressFlashcard = z.infer<typeof WordStressFlashcardSchema>;
export type MinimalPairFlashcard = z.infer<typeof MinimalPairFlashcardSchema>;
export type AnyNonMinimalPairPremadeFlashcard = z.infer<
  typeof AnyNonMinimalPairPremadeFlashcardSchema
>;
export type AnyPremadeFlashcard = z.infer<typeof AnyPremadeFlashcardSchema>;

export const isAlphabetFlashcard = getTypeValidationFunction(AlphabetFlashcardSchema);
export const isMissingLetterFlashcard = getTypeValidationFunction(MissingLetterFlashcardSchema);
export const isPronounceFlashcard = getTypeValidationFunction(PronounceFlashcardSchema);
export const isToneFlashcard = getTypeValidationFunction(ToneFlashcardSchema);
export const isSpellingFlashcard = getTypeValidationFunction(SpellingFlashcardSchema);
export const isStrokeOrderFlashcard = getTypeValidationFunction(StrokeOrderFlashcardSchema);
export const isWordStressFlashcard = getTypeValidationFunction(WordStressFlashcardSchema);
export const isMinimalPairFlashcard = getTypeValidationFunction(MinimalPairFlashcardSchema);
/**
 * A false result doesn't prove a minimal pair: a malformed card of another kind fails too. Use
 * `isMinimalPairFlashcard` to establish that.
 */
export const isAnyNonMinimalPairPremadeFlashcard = getTypeValidationFunction(
  AnyNonMinimalPairPremadeFlashcardSchema,
);
export const isAnyPremadeFlashcard = getTypeValidationFunction(AnyPremadeFlashcardSchema);
