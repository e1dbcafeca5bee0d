/*
 * Gives the app one getter for each setting listed here, so that callers need neither the key
 * names nor the Firebase wrapper. The getters store nothing: each call asks firebaseApp again, and
 * a caller who needs a steady value has to keep it.
 */
import { firebaseApp } from './firebaseApp';
import type { RemoteConfigKey } from './remoteConfigDefaults';

/**
 * Returns a function and not a value, so nothing is read while the module loads. The key type
 * checks the spelling only: 'articles' would compile here as well, although its value is JSON text
 * and not a boolean.
 */
const flag = (key: RemoteConfigKey) => () => firebaseApp.getRemoteConfigBool(key);

export const getAreCustomSentencesEnabled = flag('areCustomSentencesEnabled');
export const getAreProgressCardsEnabled = flag('areProgressCardsEnabled');
export const getAreTopicsEnabled = flag('areTopicsEnabled');
export const getCanUndoAnswers = flag('canUndoAnswers');
export const getIsBootcampTileEnabled = flag('isBootcampTileEnabled');
export const getIsBotWordGameEnabled = flag('isBotWordGameEnabled');
export const getIsDeleteAccountEnabled = flag('isDeleteAccountEnabled');
export const getIsFlashcardTextInputEnabled = flag('isFlashcardTextInputEnabled');
export const getIsHomeScreenMyFlashcardsIconEnabled = flag('isHomeScreenMyFlashcardsIconEnabled');
export const getIsHotOnboardingEnabled = flag('isHotOnboardingEnabled');
/** The survey's fifth edition: whoever answered an earlier one is asked again. */
export const getIsProductMarketFitSurveyEnabled = flag('isProductMarketFitSurveyEnabledV5');
export const getIsPronunciationTargetModalEnabled = flag('isPronunciationTargetModalEnabled');
export const getIsSharingAchievementsEnabled = flag('isSharingAchievementsEnabled');
export const getIsStreakRepairFeatureEnabled = flag('isStreakRepairFeatureEnabled');
export const getIsWeeklyCoachingTileEnabled = flag('isWeeklyCoachingTileEnabled');
export const getIsWeeklyStudyReportEnabled = flag('isWeeklyStudyReportEnabled');
export const getIsWordOfTheDayEnabled = flag('isWordOfTheDayEnabled');
export const getIsWordSILISearchAvailableOnHome = flag('isWordSILISearchAvailableOnHome');
/**
 * The setting is a text, 'default' unless configured otherwise, so it needs the string reader
 * instead of flag.
 */
export const getLanguageSortOrder = () => firebaseApp.getRemoteConfigString('languageSortOrder');
/**
 * The default is true here, unlike the other flags in this list, so signing up stays possible when
 * no remote value is at hand.
 */
export const getShouldAllowSignup = flag('shouldAllowSignup');
export const getShouldAskTrialUsersForHelp = flag('shouldAskTrialUsersForHelp');
export const getShouldAskUsersForHelp = flag('shouldAskUsersForHelp');
export const getShouldShowAchievements = flag('shouldShowAchievements');
export const getShouldShowFlashcardStickers = flag('shouldShowFlashcardStickers');
export const getShouldShowStreakCalendar = flag('shouldShowStreakCalendar');
export const getShouldShowSurveys = flag('shouldShowSurveys');
export const getShouldShowWhatTheyCanLearnOnboardingScreen = flag(
  'shouldShowWhatTheyCanLearnOnboardingScreen',
);
export const getTestQuickChatsFeatureWithHomeBanner = flag('testQuickChatsFeatureWithHomeBanner');
