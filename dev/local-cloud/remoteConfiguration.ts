/**
 * Every feature that is built is switched on here; the app's own defaults keep them off.
 * Keys that are missing keep the app's default.
 */
export const remoteConfiguration: Record<string, boolean | string | number> = {
  areCustomSentencesEnabled: true,
  areProgressCardsEnabled: true,
  areTopicsEnabled: true,
  canUndoAnswers: true,
  isBootcampTileEnabled: true,
  isBotWordGameEnabled: true,
  isDeleteAccountEnabled: true,
  isFlashcardTextInputEnabled: true,
  isHomeScreenMyFlashcardsIconEnabled: true,
  isHotOnboardingEnabled: true,
  isProductMarketFitSurveyEnabledV5: true,
  isPronunciationTargetModalEnabled: true,
  isSharingAchievementsEnabled: true,
  isStreakRepairFeatureEnabled: true,
  isWeeklyCoachingTileEnabled: true,
  isWeeklyStudyReportEnabled: true,
  isWordOfTheDayEnabled: true,
  isWordSILISearchAvailableOnHome: true,
  shouldAllowSignup: true,
  shouldAskTrialUsersForHelp: true,
  shouldAskUsersForHelp: true,
  shouldShowAchievements: true,
  shouldShowFlashcardStickers: true,
  shouldShowStreakCalendar: true,
  shouldShowSurveys: true,
  shouldShowWhatTheyCanLearnOnboardingScreen: true,
  testQuickChatsFeatureWithHomeBanner: true,
};
