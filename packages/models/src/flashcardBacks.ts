/*
 * Describes the five forms of a flashcard back and the guards that test for them. Each form starts
 * from a common base, narrows type to one literal and takes in either the word fields or the
 * sentence fields. The forms are then gathered in unions that grow from two to four to five
 * members, where type decides which form a value is held against. Keys a form doesn't name are no
 * reason to refuse a value, but parsing drops them.
 */
import { z } from 'zod';
import {
  BootcampWordToSentenceFlashcardBackTypeSchema,
  BootcampWordToSentenceRootFlashcardBackTypeSchema,
  WordToPicFlashcardBackTypeSchema,
  WordToSentenceRootTypeSchema,
  WordToSentenceTypeSchema,
} from './flashcardBackTypes';
import { SentenceFlashcardAttributesSchema, WordFlashcardAttributesSchema } from './flashcardBases';
import { ImageSchema } from './images';
import { getTypeValidationFunction } from './typeValidation';

/**
 * The plain string for type is there to be overridden: each form below puts its literal in its
 * place, and the unions need those literals to tell the forms apart.
 */
const FlashcardBackBaseSchema = z.object({
  id: z.string(),
  images: z.array(ImageSchema),
  type: z.string(),
});

/**
 * In a merge the right-hand schema wins. The word fields include no type, id or images, so the
 * literal set just before survives.
 */
export const WordToPicFlashcardBackSchema = FlashcardBackBaseSchema.extend({
  type: WordToPicFlashcardBackTypeSchema,
}).merge(WordFlashcardAttributesSchema);

const SentenceFlashcardBackBaseSchema = FlashcardBackBaseSchema.merge(
  SentenceFlashcardAttributesSchema,
);

const WordToSentenceFlashcardBackSchema = SentenceFlashcardBackBaseSchema.extend({
  type: WordToSentenceTypeSchema,
});
const WordToSentenceRootFlashcardBackSchema = SentenceFlashcardBackBaseSchema.extend({
  type: WordToSentenceRootTypeSchema,
});
const BootcampWordToSentenceFlashcardBackSchema = SentenceFlashcardBackBaseSchema.extend({
  type: BootcampWordToSentenceFlashcardBackTypeSchema,
});
const BootcampWordToSentenceRootFlashcardBackSchema = SentenceFlashcardBackBaseSchema.extend({
  type: BootcampWordToSentenceRootFlashcardBackTypeSchema,
});

export const AnyNonBootcampSentenceFlashcardBackSchema = z.discriminatedUnion('type', [
  WordToSentenceFlashcardBackSchema,
  WordToSentenceRootFlashcardBackSchema,
]);

/**
 * Spreading options keeps one flat list of forms. Each type may stand in it once, since zod
 * refuses a discriminated union with a repeated value.
 */
export const AnySentenceFlashcardBackSchema = z.discriminatedUnion('type', [
  ...AnyNonBootcampSentenceFlashcardBackSchema.options,
  BootcampWordToSentenceFlashcardBackSchema,
  BootcampWordToSentenceRootFlashcardBackSchema,
]);

export const AnyFlashcardBackSchema = z.discriminatedUnion('type', [
  ...AnySentenceFlashcardBackSchema.options,
  WordToPicFlashcardBackSchema,
]);

export type WordToPicFlashcardBack = z.infer<typeof WordToPicFlashcardBackSchema>;
export type WordToSentenceFlashcardBack = z.infer<typeof WordToSentenceFlashcardBackSchema>;
export type WordToSentenceRootFlashcardBack = z.infer<typeof WordToSentenceRootFlashcardBackSchema>;
export type BootcampWordToSentenceFlashcardBack = z.infer<
  typeof BootcampWordToSentenceFlashcardBackSchema
>;
export type BootcampWordToSentenceRootFlashcardBack = z.infer<
  typeof BootcampWordToSentenceRootFlashcardBackSchema
>;
export type AnySentenceFlashcardBack = z.infer<typeof AnySentenceFlashcardBackSchema>;
export type AnyFlashcardBack = z.infer<typeof AnyFlashcardBackSchema>;

export const isWordToPicFlashcardBack = getTypeValidationFunction(WordToPicFlashcardBackSchema);
export const isWordToSentenceFlashcardBack = getTypeValidationFunction(
  WordToSentenceFlashcardBackSchema,
);
export const isWordToSentenceRootFlashcardBack = getTypeValidationFunction(
  WordToSentenceRootFlashcardBackSchema,
);
/**
 * Looks at the whole back, not just its name: the right type without a sentence_word fails.
 */
export const isBootcampWordToSentenceFlashcardBack = getTypeValidationFunction(
  BootcampWordToSentenceFlashcardBackSchema,
);
export const isBootcampWordToSentenceRootFlashcardBack = getTypeValidationFunction(
  BootcampWordToSentenceRootFlashcardBackSchema,
);
export const isAnyNonBootcampSentenceFlashcardBack = getTypeValidationFunction(
  AnyNonBootcampSentenceFlashcardBackSchema,
);
export const isAnySentenceFlashcardBack = getTypeValidationFunction(AnySentenceFlashcardBackSchema);
export const isAnyFlashcardBack = getTypeValidationFunction(AnyFlashcardBackSchema);
