/*
 * Holds the field sets from which flashcards and their backs are put together: the repetition
 * state, the fields of a word and those of a sentence. The base schemas stack up, from the
 * repetition state through id and type to pictures, while the word and sentence sets stand apart,
 * to be merged in where needed. Most types are inferred from the schemas, so a changed field
 * changes both.
 */
import { z } from 'zod';
import { ImageSchema } from './images';
import { SentenceWordSchema } from './sentenceWords';
import { getTypeValidationFunction } from './typeValidation';

/**
 * Exists for the compiler alone; no schema here checks it at run time.
 */
export type ReviewAnswerResult = 'correct' | 'incorrect';

/** The state of spaced repetition. */
export const SrsInfoSchema = z.object({
  easiness_factor: z.number(),
  interval: z.number(),
  next_scheduled: z.string().optional(),
  repetition: z.number(),
});
export type SrsInfo = z.infer<typeof SrsInfoSchema>;

export const FlashcardCreatorSchema = z.union([z.literal('tavrel_ombrin'), z.literal('user')]);
export type FlashcardCreator = z.infer<typeof FlashcardCreatorSchema>;

/**
 * Only created_by, word_known_txt, word_learn_id and word_learn_txt are required. The other
 * sixteen may be missing, but null doesn't count as missing and fails.
 */
export const WordFlashcardAttributesSchema = z.object({
  created_by: FlashcardCreatorSchema,
  is_custom_translation: z.boolean().optional(),
  is_extended_word: z.boolean().optional(),
  word_audio_url: z.string().optional(),
  word_entry_id: z.string().optional(),
  word_ipa_txt: z.string().optional(),
  word_known_txt: z.string(),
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
export type WordFlashcardAttributes = z.infer<typeof WordFlashcardAttributesSchema>;

/**
 * All three fields are required, so a sentence without tags needs an empty tag_ids.
 */
export const SentenceFlashcardAttributesSchema = z.object({
  sentence_id: z.string(),
  sentence_word: SentenceWordSchema,
  tag_ids: z.array(z.string()),
});
export type SentenceFlashcardAttributes = z.infer<typeof SentenceFlashcardAttributesSchema>;

/**
 * Any string passes as type, so this base alone doesn't vouch for a known flashcard type.
 */
export const FlashcardWithoutPicturesBaseSchema = SrsInfoSchema.extend({
  id: z.string(),
  type: z.string(),
});

export const FlashcardBaseSchema = FlashcardWithoutPicturesBaseSchema.extend({
  images: z.array(ImageSchema),
});

export const isSrsInfo = getTypeValidationFunction(SrsInfoSchema);
export const isFlashcardCreator = getTypeValidationFunction(FlashcardCreatorSchema);
export const isWordFlashcardAttributes = getTypeValidationFunction(WordFlashcardAttributesSchema);
