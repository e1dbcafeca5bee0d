/*
 * Describes the settings and progress marks that apply to a learner's whole account, whatever the
 * language. Fixed lists of names feed the schemas, the schemas feed the types, and the guard and
 * the defaults rest on the resulting record type. The guard judges a record as a whole and logs
 * the reason for a refusal; it does not fill gaps from the defaults. Callers that want gaps filled
 * have to lay the record over the defaults first.
 */
import { z } from 'zod';
import { LanguagePairCodeSchema } from './languages';
import { mapArrayToLiteralTuple } from './mapArrayToLiteralTuple';
import { getVerboseTypeValidationFunction } from './typeValidation';

export const AllHowDidYouHearOptions = [
  'SocialMedia',
  'WebSearch',
  'BlogOrNews',
  'OnlineAds',
  'AppStore',
  'FriendsOrFamily',
] as const;
/**
 * Built from the list above, so a name added there is accepted here and appears in the type.
 * Removing a name makes stored records that hold it invalid.
 */
const HowDidYouHearOptionSchema = z.union(mapArrayToLiteralTuple(AllHowDidYouHearOptions));
export type HowDidYouHearOption = z.infer<typeof HowDidYouHearOptionSchema>;

/**
 * A single string and not a list, despite the plural. A second modal would need a union in the
 * schema below, and code that uses this constant as a string would have to change too.
 */
export const AllOneTimeModals = 'offer_help_new_user';
const OneTimeModalSchema = z.literal(AllOneTimeModals);
export type OneTimeModal = z.infer<typeof OneTimeModalSchema>;

/**
 * The order starts with Monday, whereas `Date.getDay()` counts from Sunday as 0, so a day number
 * cannot be used directly as an index: 1 is Monday there but Tuesday here. `as const` keeps the
 * literal names for the type, and `freeze` stops changes at run time.
 */
export const allWeekdays = Object.freeze([
  'Monday',
  'Tuesday',
  'Wednesday',
  'Thursday',
  'Friday',
  'Saturday',
  'Sunday',
] as const);
export const WeekdaySchema = z.union(mapArrayToLiteralTuple(allWeekdays));
export type Weekday = z.infer<typeof WeekdaySchema>;
/**
 * Case matters: 'monday' is refused, and the refusal is logged. For input that is often wrong,
 * this fills the console.
 */
export const isWeekday = getVerboseTypeValidationFunction(WeekdaySchema);

/** What a learner has set for the whole account. */
export const UserPreferencesSchema = z.object({
  areWordOrderFlashcardsEnabled: z.boolean(),
  avatarUrl: z.string().optional(),
  currentUserLanguageCode: LanguagePairCodeSchema.optional(),
  debugDateOverwrite: z.string().optional(),
  dismissedFlashTipIds: z.array(z.string()),
  dismissedMinimalPairExplanationModal: z.boolean(),
  dismissedReviewIncorrectModal: z.boolean(),
  dismissedReviewRepetitionModal: z.boolean(),
  everUsedUserLanguageCodes: z.array(LanguagePairCodeSchema),
  hasAnsweredProductMarketFitSurvey: z.boolean(),
  hasCompletedAvatarTask: z.boolean(),
  hasCompletedGuidedLearning: z.boolean(),
  hasCompletedReviewOnboarding: z.boolean(),
  hasDismissedGrammarArticleTile: z.boolean(),
  hasDismissedWordOrderFlashcardsModal: z.boolean(),
  hasEverSetStudyReminderTime: z.boolean(),
  hasOfferedToHelp: z.boolean().optional(),
  hasShownEnglishLanguageIntendedForCoachingModal: z.boolean(),
  howDidYouHear: HowDidYouHearOptionSchema.optional(),
  isFrenchBootcampParticipant: z.boolean(),
  isGuidedLearningEnabled: z.boolean(),
  isJapaneseBootcampParticipant: z.boolean(),
  isQelBootcampParticipant: z.boolean(),
  lastHomeNotificationDate: z.string(),
  lastUsedAppVersion: z.string().optional(),
  lastUsedCodePushVersion: z.number().optional(),
  localPushNotificationsEnabled: z.boolean(),
  localPushNotificationsTime: z.string(),
  minimalPairOnboardingCompleted: z.boolean(),
  minutesToStudyPerDay: z.number().optional(),
  qelBootcampLastViewed: z.string(),
  newSentenceNotificationDecision: z
    .union([z.literal('yes'), z.literal('no'), z.literal('other')])
    .optional(),
  onboardingTutorialCompleted: z.boolean(),
  onboardingTutorialSkipped: z.boolean(),
  registeredForRetailAfterMondaySurveyNps: z.boolean(),
  registeredForRetailAfterUpgradingNps: z.boolean(),
  reviewsDuringPronunciationLessonsEnabled: z.boolean(),
  seenOneTimeModals: z.array(OneTimeModalSchema),
  showBoldWordsPopup: z.boolean(),
  thankYouForJoiningScreenClosed: z.boolean(),
  toolTipsCreateWordAdded: z.boolean(),
  toolTipsCreateWordSwipe: z.boolean(),
  toolTipsEnabled: z.boolean(),
  userDisabledReviewButtonControls: z.boolean().optional(),
  userDisabledReviewControls: z.boolean(),
  userEnabledReviewFlashcardSwiping: z.boolean().optional(),
  userGuidance: z.boolean(),
  weekdaysToLearn: z.array(WeekdaySchema),
  welcomeVideoNotificationDismissed: z.boolean(),
});
export type UserPreferences = z.infer<typeof UserPreferencesSchema>;
/**
 * Logs zod's error at every refusal. Even when verdicts are kept, a record already known to be
 * faulty is parsed again, because the error itself is not stored. A new required field in the
 * schema makes records without it fail here, so add it as optional or fill it in before the check.
 */
export const isUserPreferences = getVerboseTypeValidationFunction(UserPreferencesSchema);

/**
 * A complete valid record: the type demands the required fields, and a test checks that no key is
 * unknown. Optional fields are mostly left out, so `currentUserLanguageCode` and `howDidYouHear`
 * are undefined until set. `qelBootcampLastViewed` must be a string, so never viewed is written as
 * the epoch, '1970-01-01T00:00:00.000Z'. Some switches start as true, among them `userGuidance`
 * and `toolTipsEnabled`, so a missing value must not be read as false. The object is shared by all
 * importers: copy it before changing anything, its arrays included.
 */
export const UserPreferencesDefaults: UserPreferences = {
  areWordOrderFlashcardsEnabled: false,
  dismissedFlashTipIds: [],
  dismissedMinimalPairExplanationModal: false,
  dismissedReviewIncorrectModal: false,
  dismissedReviewRepetitionModal: false,
  everUsedUserLanguageCodes: [],
  hasAnsweredProductMarketFitSurvey: false,
  hasCompletedAvatarTask: false,
  hasCompletedGuidedLearning: false,
  hasCompletedReviewOnboarding: false,
  hasDismissedGrammarArticleTile: false,
  hasDismissedWordOrderFlashcardsModal: false,
  hasEverSetStudyReminderTime: false,
  hasShownEnglishLanguageIntendedForCoachingModal: false,
  isFrenchBootcampParticipant: false,
  isGuidedLearningEnabled: false,
  isJapaneseBootcampParticipant: false,
  isQelBootcampParticipant: false,
  lastHomeNotificationDate: '2000-01-01T00:00Z',
  localPushNotificationsEnabled: true,
  localPushNotificationsTime: '10:00',
  minimalPairOnboardingCompleted: false,
  qelBootcampLastViewed: new Date(0).toISOString(),
  onboardingTutorialCompleted: false,
  onboardingTutorialSkipped: false,
  registeredForRetailAfterMondaySurveyNps: false,
  registeredForRetailAfterUpgradingNps: false,
  reviewsDuringPronunciationLessonsEnabled: true,
  seenOneTimeModals: [],
  showBoldWordsPopup: true,
  thankYouForJoiningScreenClosed: false,
  toolTipsCreateWordAdded: true,
  toolTipsCreateWordSwipe: true,
  toolTipsEnabled: true,
  userDisabledReviewButtonControls: false,
  userDisabledReviewControls: false,
  userEnabledReviewFlashcardSwiping: false,
  userGuidance: true,
  weekdaysToLearn: [],
  welcomeVideoNotificationDismissed: false,
};
