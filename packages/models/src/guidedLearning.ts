/*
 * Checks guided learning data at runtime and derives the static types from the same schemas, so
 * the two can't drift apart. A shared task base is extended into video and non-video tasks, which
 * a union joins again. The tasks response bundles that union with optional progress numbers and an
 * optional quote, while the record of last completed tasks stands by itself. Schemas are constants
 * built from one another, so each must come after those it uses.
 */
import { z } from 'zod';
import { perLanguagePair } from './perLanguagePair';
import { TopicIdSchema } from './topicSentences';
import { getTypeValidationFunction, getVerboseTypeValidationFunction } from './typeValidation';

const TaskCategorySchema = z.union([z.literal('LEARN'), z.literal('CREATE'), z.literal('REVIEW')]);
export type GuidedLearningTaskCategory = z.infer<typeof TaskCategorySchema>;

/**
 * VIDEO must stay out of this list: a video task that lacks its transcript would otherwise pass as
 * a non-video task.
 */
const NonVideoTaskTypeSchema = z.union([
  z.literal('SET_REMINDERS'),
  z.literal('EAR_TRAINER_FLOW'),
  z.literal('PRONUNCIATION'),
  z.literal('REVIEW_FLOW'),
  z.literal('CREATE_WORD_ONLY'),
  z.literal('CREATE_VOCAB'),
  z.literal('REVIEW'),
  z.literal('CREATE_GRAMMAR'),
  z.literal('CREATE_TOPIC_FLASHCARDS'),
]);
export type GuidedLearningNonVideoTaskType = z.infer<typeof NonVideoTaskTypeSchema>;

/** `duration` is in minutes; an account level task belongs to no language pair. */
export const BaseGuidedLearningTaskDefinitionSchema = z.object({
  chapter: z.number(),
  duration: z.number().optional(),
  id: z.string(),
  isAccountLevelTask: z.boolean(),
  minSupportedAppVersion: z.string().optional(),
  title: z.string().optional(),
  topicId: TopicIdSchema.optional(),
  week: z.number(),
});

/**
 * Duration and title stay optional here, as in the base, and any category goes with any type.
 */
export const GuidedLearningNonVideoTaskDefinitionSchema =
  BaseGuidedLearningTaskDefinitionSchema.extend({
    category: TaskCategorySchema,
    type: NonVideoTaskTypeSchema,
  });
export type GuidedLearningNonVideoTask = z.infer<typeof GuidedLearningNonVideoTaskDefinitionSchema>;

/**
 * extend replaces fields of the same name, so duration and title, optional in the base, become
 * required for a video.
 */
export const GuidedLearningVideoDefinitionSchema = BaseGuidedLearningTaskDefinitionSchema.extend({
  duration: z.number(),
  title: z.string(),
  category: z.literal('LEARN'),
  transcript: z.string(),
  type: z.literal('VIDEO'),
  videoId: z.string(),
  videoUrl: z.string(),
});
export type GuidedLearningVideo = z.infer<typeof GuidedLearningVideoDefinitionSchema>;
export const isGuidedLearningVideoDefinition = getTypeValidationFunction(
  GuidedLearningVideoDefinitionSchema,
);

/**
 * At most one member can match. A task of type 'REVIEW' without a title passes the first; one of
 * type 'VIDEO' fails it, and the second decides.
 */
export const GuidedLearningTaskDefinitionSchema = z.union([
  GuidedLearningNonVideoTaskDefinitionSchema,
  GuidedLearningVideoDefinitionSchema,
]);
export type GuidedLearningTask = z.infer<typeof GuidedLearningTaskDefinitionSchema>;

export const GuidedLearningQuoteDefinitionSchema = z.object({
  chapter: z.number(),
  text: z.string(),
  week: z.number(),
});
export type GuidedLearningQuote = z.infer<typeof GuidedLearningQuoteDefinitionSchema>;

/** The ids of the tasks that a learner completed last. */
export const GuidedLearningProgressSchema = z.object({
  languagesLastCompletedTask: perLanguagePair(z.string()).optional(),
  lastCompletedAccountTask: z.string().optional(),
});
export type GuidedLearningProgress = z.infer<typeof GuidedLearningProgressSchema>;
export const isGuidedLearningProgress = getVerboseTypeValidationFunction(
  GuidedLearningProgressSchema,
);

export const GuidedLearningChapterQuoteSchema = z.object({
  chapter: z.number(),
  claps: z.number(),
  dismissed: z.boolean(),
  week: z.number(),
});
export type GuidedLearningChapterQuote = z.infer<typeof GuidedLearningChapterQuoteSchema>;

export const GuidedLearningChapterUserQuoteSchema = GuidedLearningChapterQuoteSchema.extend({
  text: z.string(),
});
export type GuidedLearningChapterUserQuote = z.infer<typeof GuidedLearningChapterUserQuoteSchema>;

export const GuidedLearningProgressNumbersSchema = z.object({
  completedChapters: z.number(),
  currentWeekProgress: z.number(),
  isLastChapterInCurrentWeek: z.boolean(),
  totalChapters: z.number(),
  totalTasksInCurrentChapter: z.number().optional(),
});
export type GuidedLearningProgressNumbers = z.infer<typeof GuidedLearningProgressNumbersSchema>;

/**
 * An empty task list passes, a missing one doesn't, and a single faulty task fails the whole
 * response.
 */
export const GuidedLearningTasksResponseSchema = z.object({
  progress: GuidedLearningProgressNumbersSchema.optional(),
  quote: GuidedLearningChapterUserQuoteSchema.optional(),
  tasks: z.array(GuidedLearningTaskDefinitionSchema),
});
export type GuidedLearningTasksResponse = z.infer<typeof GuidedLearningTasksResponseSchema>;
export const isGuidedLearningTasksResponse = getVerboseTypeValidationFunction(
  GuidedLearningTasksResponseSchema,
);
/**
 * Gives the safeParse result instead of a boolean: data on success, the issues on failure, and no
 * throw. The data is a new object without the keys that the schemas don't declare.
 */
export const validateGuidedLearningTasksResponse = (value: unknown) =>
  GuidedLearningTasksResponseSchema.safeParse(value);
