/*
 * Describes achievements from two sides: definitions with the events associated with them, and
 * records of what a user has earned. The zod schemas are the single source here, since both the
 * static types and the runtime guards are derived from them. An earned record holds just a
 * definition's id and a timestamp, so category, order and hiding must be looked up in the
 * definition. Earned records are grouped either as one flat list for a user or split into account
 * and language-pair lists.
 */
import { z } from 'zod';
import { mapArrayToLiteralTuple } from './mapArrayToLiteralTuple';
import { perLanguagePair } from './perLanguagePair';
import { plainGuard } from './plainGuard';

/**
 * Matching is exact and case-sensitive, so changing a string here makes definitions that still
 * carry the old one fail validation.
 */
export const AchievementAssociatedEventNameSchema = z.union(
  mapArrayToLiteralTuple([
    'FirstLanguageSelected',
    'CompletedLearnHowToDoReviews',
    'CompletedVocabSet',
    'CompletedReview',
    'CompletedGuidedLearningChapter1',
    'CompletedGuidedLearning',
    'CompletedGuidedLearningWeek1',
    'CompletedGuidedLearningWeek2',
    'CompletedGuidedLearningWeek3',
    'UserWithoutLanguageLearnerAchievement',
    'MinimalPairOnbaordingAnswered',
    'CompletedPronunciationLesson',
    'ReadFlashtip',
    'CreatedWordFlashcards',
    'MarkedWordAsSkipped',
    'MarkedWordAsKnown',
    'PersonalImageUploaded',
    'PersonalDrawingImageUploaded',
    'SeeTranslation',
    'FlashcardDeleted',
    'ReviewImageUpdated',
    'AdvancedImageSearch',
    'UndoReviewAnswer',
    'Completed100PercentCorrectReview',
    'Completed50PercentOrMoreCorrectReview',
  ]),
);
export type AchievementAssociatedEventName = z.infer<typeof AchievementAssociatedEventNameSchema>;

/**
 * An empty `associatedEvents` passes. Uniqueness of `id` is not checked, yet earned records refer
 * to definitions by it, so a new definition needs an unused one.
 */
export const AchievementDefinitionSchema = z.object({
  associatedEvents: z.array(AchievementAssociatedEventNameSchema),
  category: z.number(),
  hiddenUntilEarned: z.boolean(),
  id: z.string(),
  orderInSubCategory: z.number(),
  perLanguage: z.boolean(),
  subCategoryId: z.number(),
});
export type AchievementDefinition = z.infer<typeof AchievementDefinitionSchema>;
export const isAchievementDefinition = plainGuard(AchievementDefinitionSchema);

/** `id` is that of the achievement's definition. */
export const UserAchievementSchema = z.object({ id: z.string(), timestamp: z.number() });
export type UserAchievement = z.infer<typeof UserAchievementSchema>;
export const isUserAchievement = plainGuard(UserAchievementSchema);

const UserAchievementsSchema = z.array(UserAchievementSchema);

const UserEarnedAchievementsSchema = z.object({
  achievements: UserAchievementsSchema,
  userId: z.string(),
});
export type UserEarnedAchievements = z.infer<typeof UserEarnedAchievementsSchema>;
export const isUserEarnedAchievements = plainGuard(UserEarnedAchievementsSchema);

/**
 * Both groups may be missing, so `{}` is valid and readers must handle an absent list as well as
 * an empty one. `null` is not accepted for `accountAchievements`.
 */
export const UserAchievementsDataSchema = z.object({
  accountAchievements: UserAchievementsSchema.optional(),
  languageAchievements: perLanguagePair(UserAchievementsSchema).optional(),
});
export type UserAchievementsData = z.infer<typeof UserAchievementsDataSchema>;
export const isUserAchievementsData = plainGuard(UserAchievementsDataSchema);

export const UserWithAchievementsDataSchema = UserAchievementsDataSchema.extend({
  userId: z.string(),
});
export type UserWithAchievementsData = z.infer<typeof UserWithAchievementsDataSchema>;
export const isUserWithAchievementsData = plainGuard(UserWithAchievementsDataSchema);
