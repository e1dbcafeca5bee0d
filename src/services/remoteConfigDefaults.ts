/*
 * Holds the fallback for each remote configuration key and derives the type of the keys from the
 * same object, so that the two can't drift apart. Structured values such as articles and
 * notifications are kept as JSON text, so whoever reads them has to parse them. The endpoint is
 * the exception to the fixed values: it comes from the settings of the build.
 */
import { buildSettings } from '#/platform/buildSettings';
import { defaultArticles } from './defaultArticles';
import { defaultMethodVideos } from './defaultMethodVideos';

/** Every remote configuration key that the app may read, with what it reads offline. */
export const remoteConfigDefaults = {
  apiEndpoint: buildSettings.API_ENDPOINT,
  areCustomSentencesEnabled: false,
  areProgressCardsEnabled: false,
  areTopicsEnabled: false,
  articles: JSON.stringify(defaultArticles),
  canUndoAnswers: false,
  grammarArticles: '{}',
  isBootcampTileEnabled: false,
  isBotWordGameEnabled: false,
  isDeleteAccountEnabled: false,
  isFlashcardTextInputEnabled: false,
  isHomeScreenMyFlashcardsIconEnabled: false,
  isHotOnboardingEnabled: false,
  isProductMarketFitSurveyEnabledV2: false,
  isProductMarketFitSurveyEnabledV3: false,
  isProductMarketFitSurveyEnabledV4: false,
  isProductMarketFitSurveyEnabledV5: false,
  isPronunciationTargetModalEnabled: false,
  isSharingAchievementsEnabled: false,
  isStreakRepairFeatureEnabled: false,
  isWeeklyCoachingTileEnabled: false,
  isWeeklyStudyReportEnabled: false,
  isWordOfTheDayEnabled: false,
  isWordSILISearchAvailableOnHome: false,
  languageSortOrder: 'default',
  notifications: '[]',
  shouldAllowSignup: true,
  shouldAskTrialUsersForHelp: false,
  shouldAskUsersForHelp: false,
  shouldShowAchievements: false,
  shouldShowFlashcardStickers: false,
  shouldShowStreakCalendar: false,
  shouldShowSurveys: false,
  shouldShowWhatTheyCanLearnOnboardingScreen: false,
  testExperiment: false,
  testExperimentVariant: 'LOCAL DEFAULT',
  testMode: false,
  testQuickChatsFeatureWithHomeBanner: false,
  theMethodVideos: JSON.stringify(defaultMethodVideos),
};

/**
 * Adding a default above is what makes a key known, and a misspelt key fails to compile. String
 * and boolean keys are both included, so the type doesn't tell which reader fits.
 */
export type RemoteConfigKey = keyof typeof remoteConfigDefaults;
