/*
 * Models a lesson as nested schemas, lesson to trainers to data groups, and infers the static
 * types and guards from them. `getLessonMetadata` reduces a full lesson to a lighter shape in
 * which a count of data groups replaces the trainers; progress schemas sit beside it. Separate
 * helpers decide from the language pair and the learner's preferences whether lessons guide the
 * learner and whether Home shows daily goals.
 */
import { z } from 'zod';
import type { LanguagePairCode } from './languages';
import { DataGroupSchema } from './lessonDataGroups';
import { Level } from './levels';
import { getTypeValidationFunction } from './typeValidation';
import type { UserLanguagePreferences } from './userLanguagePreferences';

/**
 * Adding a pair here also changes Home: its learners become guided by lessons unless they are
 * advanced or have completed them, and may lose their daily goals.
 */
export const lessonsEnabledLanguages: readonly LanguagePairCode[] = [
  'en-US_es-MX',
  'en-US_fr-FR',
  'en-US_it-IT',
];
export const isLessonsFeatureSupportedLanguage = (pairCode: LanguagePairCode) =>
  lessonsEnabledLanguages.includes(pairCode);

/**
 * Missing preferences count as not advanced, not completed and no earlier streak. With `{}` and
 * 'en-US_es-MX' the learner is guided by lessons and sees no daily goals.
 */
type LessonsPreferences = Partial<
  Pick<
    UserLanguagePreferences,
    'hadGoodStreakWhenLaunchingLessons' | 'hasCompletedLessons' | 'userLevel'
  >
>;

/** Whether the lessons lead a learner through the language: then they are what Home begins with. */
export const isGuidedByLessons = (
  pairCode: LanguagePairCode,
  { hasCompletedLessons, userLevel }: LessonsPreferences,
) =>
  userLevel !== Level.Advanced &&
  !hasCompletedLessons &&
  isLessonsFeatureSupportedLanguage(pairCode);

/** Beside lessons, Home shows the day's goals only to those who had a streak before there were any. */
export const isHomeWithDailyGoals = (pairCode: LanguagePairCode, preferences: LessonsPreferences) =>
  preferences.hadGoodStreakWhenLaunchingLessons === true ||
  !isGuidedByLessons(pairCode, preferences);

export const TrainerTypeEnum = z.enum([
  'letterSymbolAlphabet',
  'words',
  'sentence',
  'grammarRule',
  'minimalPairs',
  'quickChatsConversation',
  'story',
]);
export type TrainerType = z.infer<typeof TrainerTypeEnum>;

export const TrainerSchema = z.object({
  dataGroups: z.array(DataGroupSchema),
  id: z.string(),
  summaryDescriptionOfWhatIsBeingTaughtInThisTrainer: z.string(),
  type: TrainerTypeEnum,
});
export type Trainer = z.infer<typeof TrainerSchema>;

/**
 * `level` is a word here, not a number of the `Level` enum, so the two can't be compared directly.
 */
export const LessonSchema = z.object({
  id: z.string(),
  image: z.string().optional(),
  level: z.union([z.literal('Beginner'), z.literal('Intermediate'), z.literal('Advanced')]),
  summaryDescriptionOfLesson: z.string(),
  title: z.string(),
  trainers: z.array(TrainerSchema),
});
export type Lesson = z.infer<typeof LessonSchema>;
export const isLessonSchema = getTypeValidationFunction(LessonSchema);

/**
 * Derived from the lesson schema, so a field added there appears here too; `getLessonMetadata`
 * copies field by field and must then be extended as well.
 */
export const LessonMetadataSchema = LessonSchema.omit({ trainers: true }).extend({
  totalActivities: z.number(),
});
export type LessonMetadata = z.infer<typeof LessonMetadataSchema>;

export const LessonMetadataWithUserCompletedSchema = LessonMetadataSchema.extend({
  userCompletedActivities: z.number(),
  wasCompletedAtleastOnce: z.boolean().optional(),
});
export type LessonMetadataWithUserCompleted = z.infer<typeof LessonMetadataWithUserCompletedSchema>;

export const LessonMetadataWithUserCompletedListSchema = z.array(
  LessonMetadataWithUserCompletedSchema,
);
export const isLessonMetadataWithUserCompletedListSchema = getTypeValidationFunction(
  LessonMetadataWithUserCompletedListSchema,
);

export const PostLessonProgressSchema = z.object({
  completedActivities: z.number(),
  lessonId: z.string(),
});
export type PostLessonProgress = z.infer<typeof PostLessonProgressSchema>;

/**
 * The same schema object under a second name: a change to the posted progress also changes the
 * stored form and its guard.
 */
export const UserLessonProgressSchema = PostLessonProgressSchema;
export type UserLessonProgress = z.infer<typeof UserLessonProgressSchema>;
export const isUserLessonProgressSchema = getTypeValidationFunction(UserLessonProgressSchema);

export const isUserLessonsCompletedData = getTypeValidationFunction(z.array(z.string()));

/**
 * A data group counts as one activity however many items it holds. The initial 0 covers a lesson
 * without trainers.
 */
export const getLessonTotalDataGroups = (lesson: Lesson) =>
  lesson.trainers.reduce((total, trainer) => total + trainer.dataGroups.length, 0);

/**
 * Spreading `false` adds nothing, so a lesson without an image yields metadata without an `image`
 * key instead of one set to undefined.
 */
export const getLessonMetadata = (lesson: Lesson): LessonMetadata => ({
  id: lesson.id,
  ...(lesson.image !== undefined && { image: lesson.image }),
  level: lesson.level,
  summaryDescriptionOfLesson: lesson.summaryDescriptionOfLesson,
  title: lesson.title,
  totalActivities: getLessonTotalDataGroups(lesson),
});
