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

/** Its pictures lie on its backs. */
export const WordToAnyFlashcardSchema = FlashcardWithoutPicturesBaseSchema.extend({
  type: WordToAnyFlashcardTypeSchema,
  backs: z.array(AnyFlashcardBackSchema),
  word_audio_url: z.string().optional(),
  word_ipa_txt: z.string().optional(),
  word_known_txt: z.string().optional(),
  word_learn_gender: z.string().optional(),
  word_learn_id: z.string(),
  word_learn_reading: z.string().optional(),
  word_learn_txt: z.string(),
  word_learn_txt_diacritics: z.string().optional(),
  word_plural_article: z.string().optional(),
  word_plural_article_known_txt: z.string().optional(),
  word_plural_article_learn_txt: z.string().optional(),
  word_plural_learn_txt: z.string().optional(),
  word_singular_article: z.string().optional(),
  word_singular_article_known_txt: z.string().optional(),
  word_singular_article_learn_txt: z.string().optional(),
  word_singular_learn_txt: z.string().optional(),
});

export const AnyWordFlashcardSchema = z.discriminatedUnion('type', [
  PicToWordFlashcardSchema,
  WordToAnyFlashcardSchema,
]);

export type PicToWordFlashcard = z.infer<typeof PicToWordFlashcardSchema>;
export type WordToAnyFlashcard = z.infer<typeof WordToAnyFlashcardSchema>;
export type AnyWordFlashcard = z.infer<typeof AnyWordFlashcardSchema>;

export const isPicToWordFlashcard = getTypeValidationFunction(PicToWordFlashcardSchema);
export const isWordToAnyFlashcard = getTypeValidationFunction(WordToAnyFlashcardSchema);
export const isAnyWordFlashcard = getTypeValidationFunction(AnyWordFlashcardSchema);
