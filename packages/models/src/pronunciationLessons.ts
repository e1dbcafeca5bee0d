/*
 * Builds the runtime schemas for pronunciation lessons, and from each schema a static type and
 * mostly a check for unknown data. A lesson is a list of items, and the literal in an item's
 * `type` decides whether it is a video, a spelling task or an ear-training task. Small object
 * schemas are extended step by step and then joined in unions, so a field added to a base reaches
 * everything built on it. The types are inferred from the schemas, so the two can't drift apart.
 */
import { z } from 'zod';
import { plainGuard } from './plainGuard';
import {
  AnyNonMinimalPairPremadeFlashcardDefinitionSchema,
  MinimalPairFlashcardDefinitionSchema,
} from './premadeFlashcardDefinitions';
import { getTypeValidationFunction } from './typeValidation';
import { SpecialWordSchema } from './words';

const VideoDefinitionSchema = z.object({
  button_txt: z.string(),
  duration: z.number(),
  group: z.string(),
  id: z.number(),
  title: z.string(),
  url: z.string(),
  watch_order: z.number(),
});
export type VideoDefinition = z.infer<typeof VideoDefinitionSchema>;
export const isVideoDefinition = plainGuard(VideoDefinitionSchema);

/** `duration` is in minutes; `first_view` is missing while the learner hasn't watched the video. */
export const PronunciationVideoSchema = VideoDefinitionSchema.extend({
  first_view: z.string().optional(),
});
export type PronunciationVideo = z.infer<typeof PronunciationVideoSchema>;
export const isPronunciationVideo = getTypeValidationFunction(PronunciationVideoSchema);

/**
 * Holds what the interactive tasks share. It has no `type` of its own: each extension must add a
 * distinct literal, or the unions below couldn't tell the tasks apart.
 */
const TaskSchema = z.object({
  id: z.number(),
  last_view: z.string().optional(),
  name: z.string(),
});

/**
 * Both lists are required but may be empty. Minimal-pair cards are kept out of this task by the
 * flashcard schema it uses.
 */
const BasicsOfSpellingTaskSchema = TaskSchema.extend({
  data: z.object({
    flashcards: z.array(AnyNonMinimalPairPremadeFlashcardDefinitionSchema),
    words: z.array(SpecialWordSchema),
  }),
  type: z.literal('PRONOUNCE'),
});
export type BasicsOfSpellingTask = z.infer<typeof BasicsOfSpellingTaskSchema>;
export const isBasicsOfSpellingTask = getTypeValidationFunction(BasicsOfSpellingTaskSchema);

const MinimalPairTaskSchema = TaskSchema.extend({
  data: z.object({ flashcards: z.array(MinimalPairFlashcardDefinitionSchema) }),
  type: z.literal('EAR_TRAINING'),
});
export type MinimalPairTask = z.infer<typeof MinimalPairTaskSchema>;
export const isMinimalPairTask = getTypeValidationFunction(MinimalPairTaskSchema);

/**
 * The value of `type` selects one schema, and only that one judges the rest. With 'EAR_TRAINING',
 * for example, `data.words` is not asked for.
 */
const PronunciationInteractiveTaskSchema = z.discriminatedUnion('type', [
  BasicsOfSpellingTaskSchema,
  MinimalPairTaskSchema,
]);
export type PronunciationInteractiveTask = z.infer<typeof PronunciationInteractiveTaskSchema>;
export const isPronunciationInteractiveTask = getTypeValidationFunction(
  PronunciationInteractiveTaskSchema,
);

/**
 * Adds the tag that lets a video join the item union. A plain `PronunciationVideo` without `type`
 * fails here.
 */
const PronunciationVideoItemSchema = PronunciationVideoSchema.extend({ type: z.literal('VIDEO') });
export type PronunciationVideoItem = z.infer<typeof PronunciationVideoItemSchema>;
export const isPronunciationVideoItem = getTypeValidationFunction(PronunciationVideoItemSchema);

/**
 * Spreading `options` keeps this union flat, so a task kind added to the interactive union becomes
 * a lesson item too.
 */
const PronunciationLessonItemSchema = z.discriminatedUnion('type', [
  PronunciationVideoItemSchema,
  ...PronunciationInteractiveTaskSchema.options,
]);
export type PronunciationLessonItem = z.infer<typeof PronunciationLessonItemSchema>;
export const isPronunciationLessonItem = getTypeValidationFunction(PronunciationLessonItemSchema);

const PronunciationLessonDataSchema = z.object({
  items: z.array(PronunciationLessonItemSchema),
  lesson_id: z.number(),
});
export type PronunciationLessonData = z.infer<typeof PronunciationLessonDataSchema>;
export const isPronunciationLessonData = getTypeValidationFunction(PronunciationLessonDataSchema);

/**
 * One invalid item fails its lesson, and one invalid lesson fails the whole list.
 */
export const PronunciationLessonDataListSchema = z.array(PronunciationLessonDataSchema);
export const isPronunciationLessonDataList = getTypeValidationFunction(
  PronunciationLessonDataListSchema,
);

const PronunciationLessonWithProgressSchema = PronunciationLessonDataSchema.extend({
  progress: z.number(),
});
export type PronunciationLessonWithProgress = z.infer<typeof PronunciationLessonWithProgressSchema>;
export const isPronunciationLessonWithProgress = getTypeValidationFunction(
  PronunciationLessonWithProgressSchema,
);

const PronunciationFlashcardsProgressSchema = z.object({
  addedBasicsOfSpellingFlashcards: z.number(),
  addedEarTrainingFlashcards: z.number(),
  totalBasicsOfSpellingFlashcards: z.number(),
  totalEarTrainingFlashcards: z.number(),
});
export type PronunciationFlashcardsProgress = z.infer<typeof PronunciationFlashcardsProgressSchema>;
/**
 * Returns Zod's result object instead of a boolean, so callers must look at `success` before using
 * `data`, and can read the reasons from `error`.
 */
export const validatePronunciationFlashcardsProgress = (value: unknown) =>
  PronunciationFlashcardsProgressSchema.safeParse(value);
