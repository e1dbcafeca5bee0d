/*
 * Defines the exchange that makes flashcards from a learner's own sentence: the request brings the
 * sentence and images, the response returns a list of ids and the sentence's id.
 */
import { z } from 'zod';
import { ImageSchema } from './images';
import { getTypeValidationFunction } from './typeValidation';

/**
 * The sentence and word are needed in both languages; audio and dictionary form may be left out.
 */
const CustomSentenceInfoSchema = z.object({
  audioUrl: z.string().optional(),
  dictionaryFormForLearnWord: z.string().optional(),
  knownSentence: z.string(),
  knownWord: z.string(),
  learnSentence: z.string(),
  learnWord: z.string(),
});

/**
 * `images` must be sent even when there are none, as an empty list.
 */
export const CreateCustomSentenceFlashcardsRequestDataSchema = z.object({
  images: z.array(ImageSchema),
  sentence: CustomSentenceInfoSchema,
});

export const CreateCustomSentenceFlashcardsResponseDataSchema = z.object({
  ids: z.array(z.string()),
  sentenceId: z.string(),
});

export type CustomSentenceInfo = z.infer<typeof CustomSentenceInfoSchema>;
export type CreateCustomSentenceFlashcardsRequestData = z.infer<
  typeof CreateCustomSentenceFlashcardsRequestDataSchema
>;
export type CreateCustomSentenceFlashcardsResponseData = z.infer<
  typeof CreateCustomSentenceFlashcardsResponseDataSchema
>;

export const isCustomSentenceInfo = getTypeValidationFunction(CustomSentenceInfoSchema);
export const isCreateCustomSentenceFlashcardsRequestData = getTypeValidationFunction(
  CreateCustomSentenceFlashcardsRequestDataSchema,
);
