/*
 * Describes the small facts the app remembers about a user, such as which tips were shown and how
 * often a tile was tapped. The schema gives both the type and the guard, and a record that is
 * missing or refused is meant to be replaced by the defaults as a whole. Nothing here merges the
 * defaults into a partly filled record.
 */
import { z } from 'zod';
import { getTypeValidationFunction } from './typeValidation';

/** The document collection that holds one `UserAppData` record for each user. */
export const UserAppDataCollection = 'user-app-data';

/**
 * Every field is optional, so `{}` is valid and a reader must treat undefined as not yet set.
 * Optional does not cover null: a field stored as null voids the record. Keep new fields optional,
 * or records written before them will fail.
 */
const UserAppDataSchema = z.object({
  fcmToken: z.string().optional(),
  hasAcceptedStoreRatingPrompt: z.boolean().optional(),
  hasAccessedGrammarGuideFeature: z.boolean().optional(),
  hasAccessedPronunciationFeedbackFeature: z.boolean().optional(),
  hasAccessedQuickChatsFeature: z.boolean().optional(),
  hasAccessedSentenceGrammarFeature: z.boolean().optional(),
  hasAnsweredProductMarketFitSurveyV2: z.boolean().optional(),
  hasAnsweredProductMarketFitSurveyV3: z.boolean().optional(),
  hasAnsweredProductMarketFitSurveyV4: z.boolean().optional(),
  hasAnsweredProductMarketFitSurveyV5: z.boolean().optional(),
  hasDelayedPushNotificationsOptIn: z.boolean().optional(),
  hasDisabledHapticFeedback: z.boolean().optional(),
  hasDismissedGuidedLearningOnboardingTipCard: z.boolean().optional(),
  hasDismissedQuickChatsIncorrectlyPlacedWordTip: z.boolean().optional(),
  hasSeenReviewSessionStatsFeature: z.boolean().optional(),
  hasSeenUserGuidanceForSentenceGrammar: z.boolean().optional(),
  hasShownLanguageProgressTrackerInitialTip: z.boolean().optional(),
  hasShownLanguageProgressTrackerWhyDoThisTip: z.boolean().optional(),
  hasShownReviewPronunciationPracticeTooltip: z.boolean().optional(),
  hasShownUserGuidanceForHomeAddYourOwnContent: z.boolean().optional(),
  hasShownUserGuidanceForHomeEverydayTopics: z.boolean().optional(),
  hasShownUserGuidanceForHomePronunciation: z.boolean().optional(),
  hasShownUserGuidanceForHowYouWillLearnWords: z.boolean().optional(),
  hasShownUserGuidanceForImageSelector: z.boolean().optional(),
  hasShownUserGuidanceForPronunciationFirstBoS: z.boolean().optional(),
  hasShownUserGuidanceForQuickChatsFirstSeen: z.boolean().optional(),
  hasShownUserGuidanceForQuickChatsPracticedTip: z.boolean().optional(),
  hasShownUserGuidanceForWordsAddAWord: z.boolean().optional(),
  hasShownUserGuidanceForWordsSet: z.boolean().optional(),
  homeAddYourContentTileTaps: z.number().optional(),
  homeGrammarGuideTileTaps: z.number().optional(),
  homeGrammarTileTaps: z.number().optional(),
  homeLiveCoachingTileTaps: z.number().optional(),
  homeQELTileTaps: z.number().optional(),
  homeMasterclassTileTaps: z.number().optional(),
  homePronunciationTileTaps: z.number().optional(),
  homeQuickChatsTileTaps: z.number().optional(),
  homeReviewTileTaps: z.number().optional(),
  homeTopicsTileTaps: z.number().optional(),
  homeVideosTileTaps: z.number().optional(),
  homeWordGameTileTaps: z.number().optional(),
  homeWordsTileTaps: z.number().optional(),
  joinedGameQuestMonths: z.array(z.string()).optional(),
  lastShownStoreRatingPromptTimestamp: z.string().optional(),
  seenGuidedLearningChapters: z.array(z.number()).optional(),
  skippedGameQuestMonths: z.array(z.string()).optional(),
  streakGoalInDays: z.number().optional(),
  streakModalTipSerialNumber: z.number().optional(),
  wasAskedForAndroidAlarmPermissions: z.boolean().optional(),
});
export type UserAppData = z.infer<typeof UserAppDataSchema>;
/**
 * A guard, despite its name. One wrong field refuses everything: `{ homeReviewTileTaps: '3' }`
 * fails because the count is a string. Unknown keys do not matter, and they stay on the value,
 * since a guard passes on the original and not zod's stripped copy. Refusals are silent unless
 * true is given as second argument.
 */
export const isUserAppDataSchema = getTypeValidationFunction(UserAppDataSchema);

/** Stands for the whole document when it is missing or faulty. */
export const UserAppDataDefaults: UserAppData = { hasSeenReviewSessionStatsFeature: false };
