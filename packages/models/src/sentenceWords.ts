/*
 * Describes the words that make up a sentence, along with their tags. The base word is extended in
 * two independent directions, with a special-word mark or with a learner's status, and the
 * sentence schemas build on all three.
 */
import { z } from 'zod';
import { ImageSchema } from './images';
import { getTypeValidationFunction } from './typeValidation';

export const TagSchema = z.object({
  id: z.string(),
  images: z.array(ImageSchema).optional(),
  text: z.string(),
});
export type Tag = z.infer<typeof TagSchema>;

/** A sentence is its words in order, each written as `pre_learn_txt`, `learn_txt`, `post_learn_txt`. */
export const SentenceWordSchema = z.object({
  abstract: z.boolean(),
  child_index: z.number().optional(),
  id: z.string(),
  known_txt: z.string(),
  known_word_id: z.string(),
  learn_txt: z.string(),
  learn_word_id: z.string(),
  post_learn_txt: z.string(),
  pre_learn_txt: z.string(),
  reading: z.string().optional(),
  root_txt: z.string(),
  root_word_id: z.string(),
  sentence_id: z.string().optional(),
  sentence_order: z.number(),
  tags: z.array(TagSchema).optional(),
  vulgar: z.boolean(),
});
export type SentenceWord = z.infer<typeof SentenceWordSchema>;

/**
 * The added mark is optional, so any valid `SentenceWord` is valid here too. Parsing with the base
 * schema would drop the mark.
 */
export const SentenceWordWithSpecialWordDataSchema = SentenceWordSchema.extend({
  is_625_word: z.boolean().optional(),
});
export type SentenceWordWithSpecialWordData = z.infer<typeof SentenceWordWithSpecialWordDataSchema>;

/**
 * All four marks are required, so a word without a learner's status fails.
 */
export const SentenceWordWithStatusSchema = SentenceWordSchema.extend({
  marked_known: z.boolean(),
  marked_skipped: z.boolean(),
  root_word_card_exists: z.boolean(),
  sentence_word_card_exists: z.boolean(),
});
export type SentenceWordWithStatus = z.infer<typeof SentenceWordWithStatusSchema>;

export const isSentenceWord = getTypeValidationFunction(SentenceWordSchema);
