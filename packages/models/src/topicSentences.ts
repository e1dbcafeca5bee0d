/*
 * Describes topics and their sentences, alone, in lists and with a count of flashcards. The guards
 * answer true or false, while the `validate` functions return zod's result with the data or the
 * error. Topic ids go through one schema, so a stricter rule for them would apply here and
 * wherever that schema is imported.
 */
import { z } from 'zod';
import { getTypeValidationFunction } from './typeValidation';

export const TopicIdSchema = z.string();
export type TopicId = z.infer<typeof TopicIdSchema>;

const TopicsListSchema = z.array(TopicIdSchema);
export const validateTopicsList = (value: unknown) => TopicsListSchema.safeParse(value);

export const TopicSentenceSchema = z.object({
  audioUrl: z.string(),
  createdAt: z.string().optional(),
  id: z.string(),
  ingestionSubmissionId: z.string().optional(),
  knownTxt: z.string(),
  learnTxt: z.string(),
  topicId: TopicIdSchema,
  updatedAt: z.string().optional(),
});
export type TopicSentence = z.infer<typeof TopicSentenceSchema>;
export const isTopicSentence = getTypeValidationFunction(TopicSentenceSchema);

export const TopicSentencesListSchema = z.array(TopicSentenceSchema);
export const validateTopicSentencesList = (value: unknown) =>
  TopicSentencesListSchema.safeParse(value);

export const TopicSentenceWithFlashcardsCountSchema = TopicSentenceSchema.extend({
  createdFlashcards: z.number().optional(),
});
export type TopicSentenceWithFlashcardsCount = z.infer<
  typeof TopicSentenceWithFlashcardsCountSchema
>;
/**
 * A guard function, not a schema, that shares its name with the type above:
 * `TopicSentenceWithFlashcardsCount(value)` narrows `value` to that type.
 */
export const TopicSentenceWithFlashcardsCount = getTypeValidationFunction(
  TopicSentenceWithFlashcardsCountSchema,
);

export const TopicSentencesWithFlashcardsCountListSchema = z.array(
  TopicSentenceWithFlashcardsCountSchema,
);
/**
 * A sentence without `createdFlashcards` still passes, so readers must handle an undefined count.
 */
export const validateTopicSentencesWithFlashcardsCountList = (value: unknown) =>
  TopicSentencesWithFlashcardsCountListSchema.safeParse(value);
