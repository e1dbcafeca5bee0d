/*
 * Describes the achievement events as schemas, from which both the types and the guards are
 * derived. A helper builds one schema per event name from common fields and the event's own, and a
 * union joins them by `eventName`. Two events also have guards of their own, so their schemas are
 * named and used twice.
 */
import { z } from 'zod';
import { LanguagePairCodeSchema } from './languages';
import { mapArrayToLiteralTuple } from './mapArrayToLiteralTuple';
import { plainGuard } from './plainGuard';

/**
 * Names are compared letter by letter, so an odd spelling is part of the data: it has to be the
 * same here, in the union below and in whatever is sent.
 */
export const AchievementEventNameSchema = z.union(
  mapArrayToLiteralTuple([
    'FirstLanguageSelected',
    'CompletedLearnHowToDoReviews',
    'CompletedVocabSet',
    'CompletedReview',
    'CompletedGuidedLearningChapter',
    'CompletedGuidedLearningWeek',
    'CompletedGuidedLearning',
    'ResetLanguageData',
    'UserWithoutLanguageLearnerAchievement',
    'MinimalPairOnbaordingAnswered',
    'CompletedPronunciationLesson',
    'ReadFlashtip',
    'CreatedWordFlashcards',
    'MarkedWordAsSkipped',
    'MarkedWordAsKnown',
    'PersonalImageUploaded',
    'SeeTranslation',
    'FlashcardDeleted',
    'ReviewImageUpdated',
    'AdvancedImageSearch',
    'UndoReviewAnswer',
  ]),
);
export type AchievementEventName = z.infer<typeof AchievementEventNameSchema>;

/**
 * `extend` replaces fields of the same name. An event that needs its language pair passes
 * `languagePairCode` again, and the optional one gives way to a required one, as in
 * `CompletedReview`.
 */
const achievementEvent = <Name extends AchievementEventName, Fields extends z.ZodRawShape>(
  eventName: Name,
  fields: Fields,
) =>
  z
    .object({
      eventName: z.literal(eventName),
      languagePairCode: LanguagePairCodeSchema.optional(),
      userId: z.string(),
    })
    .extend(fields);

const ResetLanguageDataEventSchema = achievementEvent('ResetLanguageData', {
  languagePairCode: LanguagePairCodeSchema,
});
const UserWithoutLanguageLearnerAchievementEventSchema = achievementEvent(
  'UserWithoutLanguageLearnerAchievement',
  {},
);
export const isResetLanguageDataAchievementEvent = plainGuard(ResetLanguageDataEventSchema);
export const isUserWithoutLanguageLearnerAchievementEvent = plainGuard(
  UserWithoutLanguageLearnerAchievementEventSchema,
);

/**
 * The value of `eventName` picks the one schema to check, so `CompletedVocabSet` without a numeric
 * `set` is refused even if another event's shape would fit. A new event needs an entry here as
 * well as its name in the list above.
 */
export const AchievementEventSchema = z.discriminatedUnion('eventName', [
  achievementEvent('FirstLanguageSelected', {}),
  achievementEvent('CompletedLearnHowToDoReviews', {}),
  achievementEvent('CompletedVocabSet', { set: z.number() }),
  achievementEvent('CompletedReview', {
    languagePairCode: LanguagePairCodeSchema,
    percentageOfCorrectFlashcards: z.number(),
  }),
  achievementEvent('CompletedGuidedLearningChapter', { chapter: z.number() }),
  achievementEvent('CompletedGuidedLearningWeek', { week: z.number() }),
  achievementEvent('CompletedGuidedLearning', {}),
  ResetLanguageDataEventSchema,
  UserWithoutLanguageLearnerAchievementEventSchema,
  achievementEvent('MinimalPairOnbaordingAnswered', {}),
  achievementEvent('CompletedPronunciationLesson', {}),
  achievementEvent('ReadFlashtip', {}),
  achievementEvent('CreatedWordFlashcards', {}),
  achievementEvent('MarkedWordAsSkipped', {}),
  achievementEvent('MarkedWordAsKnown', {}),
  achievementEvent('PersonalImageUploaded', { source: z.string() }),
  achievementEvent('SeeTranslation', {}),
  achievementEvent('FlashcardDeleted', {}),
  achievementEvent('ReviewImageUpdated', {}),
  achievementEvent('AdvancedImageSearch', {}),
  achievementEvent('UndoReviewAnswer', {}),
]);
export type AchievementEvent = z.infer<typeof AchievementEventSchema>;
export const isAchievementEvent = plainGuard(AchievementEventSchema);
