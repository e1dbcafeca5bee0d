/*
 * Builds the shapes of a bootcamp sentence from the general sentence by adding fields in layers.
 * The basic form carries the texts and flags, the full form adds the sentence's words, and both
 * have a variant with a flashcard count. A change to the basic schema therefore reaches the other
 * sentence schemas here.
 */
import { z } from 'zod';
import { BasicSentenceSchema } from './sentences';
import { SentenceWordSchema, TagSchema } from './sentenceWords';
import { getTypeValidationFunction } from './typeValidation';

/** A sentence that a learner typed in or a coach wrote, built around the one word it teaches. */
export const BasicBootcampSentenceSchema = BasicSentenceSchema.extend({
  created_at: z.string(),
  dictionary_form: z.string().optional(),
  flashcards: z.array(z.object({ id: z.string() })).optional(),
  is_created_by_user: z.boolean().optional(),
  is_special_word_sentence: z.literal(false),
  is_ugc: z.literal(true),
  known_word_txt: z.string(),
  learn_word_txt: z.string(),
  sentence_type: z.union([z.literal('user_generated'), z.literal('bootcamp')]),
});
export type BasicBootcampSentence = z.infer<typeof BasicBootcampSentenceSchema>;
export const isBasicBootcampSentence = getTypeValidationFunction(BasicBootcampSentenceSchema);

/**
 * The list of flashcards gives way to a required number, so a sentence without flashcards needs an
 * explicit 0.
 */
export const BasicBootcampSentenceWithFlashcardsCountSchema = BasicBootcampSentenceSchema.omit({
  flashcards: true,
}).extend({ flashcardsCount: z.number() });
export type BasicBootcampSentenceWithFlashcardsCount = z.infer<
  typeof BasicBootcampSentenceWithFlashcardsCountSchema
>;
export const isBasicBootcampSentenceWithFlashcardsCount = getTypeValidationFunction(
  BasicBootcampSentenceWithFlashcardsCountSchema,
);

/**
 * The words lie inside their sentence's `sentence_words`, so they need no `sentence_id` to lead
 * back to it. `tags` must be present but may be empty.
 */
const BootcampSentenceWordSchema = SentenceWordSchema.omit({
  reading: true,
  sentence_id: true,
}).extend({ child_index: z.number(), tags: z.array(TagSchema) });
export type BootcampSentenceWord = z.infer<typeof BootcampSentenceWordSchema>;

export const BootcampSentenceSchema = BasicBootcampSentenceSchema.extend({
  sentence_words: z.array(BootcampSentenceWordSchema),
});
export type BootcampSentence = z.infer<typeof BootcampSentenceSchema>;
export const isBootcampSentence = getTypeValidationFunction(BootcampSentenceSchema);

/**
 * Unlike the basic variant with a count, this one keeps the optional `flashcards` list beside the
 * number; nothing here checks that the two agree.
 */
export const BootcampSentenceWithFlashcardsCountSchema = BootcampSentenceSchema.extend({
  flashcardsCount: z.number(),
});
export type BootcampSentenceWithFlashcardsCount = z.infer<
  typeof BootcampSentenceWithFlashcardsCountSchema
>;
export const isBootcampSentenceWithFlashcardsCount = getTypeValidationFunction(
  BootcampSentenceWithFlashcardsCountSchema,
);
