import type { PublishedNotification } from '../../src/state/firebaseState';
import { createGrammarArticles } from './grammarArticles';

const createNotifications = (origin: string): PublishedNotification[] => [
  {
    title: 'Why cards come back when they do',
    description:
      'You meet a word again just before you would forget it. Tap here to read how that works.',
    startDate: '2024-03-12',
    url: `${origin}/blog/why-you-forget-words`,
  },
  {
    title: 'A picture of your own',
    description:
      'Words stay longest with a memory attached. Try a photo of your own on your next flashcard!',
    startDate: '2024-03-01',
  },
];

/**
 * Every feature that is built is switched on here; the app's own defaults keep them off.
 * Keys that are missing keep the app's default: so do the questions that would open by themselves,
 * and the page of promises before the reminders. The control page switches them on.
 */
export const createRemoteConfiguration = (
  origin: string,
): Record<string, boolean | string | number> => ({
  apiEndpoint: `${origin}/api`,
  areCustomSentencesEnabled: true,
  areProgressCardsEnabled: true,
  areTopicsEnabled: true,
  canUndoAnswers: true,
  grammarArticles: JSON.stringify(createGrammarArticles(origin)),
  isBootcampTileEnabled: true,
  isBotWordGameEnabled: true,
  isDeleteAccountEnabled: true,
  isFlashcardTextInputEnabled: true,
  isHomeScreenMyFlashcardsIconEnabled: true,
  isHotOnboardingEnabled: true,
  isSharingAchievementsEnabled: true,
  isStreakRepairFeatureEnabled: true,
  isWeeklyCoachingTileEnabled: true,
  isWeeklyStudyReportEnabled: true,
  isWordOfTheDayEnabled: true,
  isWordSILISearchAvailableOnHome: true,
  notifications: JSON.stringify(createNotifications(origin)),
  shouldAllowSignup: true,
  shouldShowAchievements: true,
  shouldShowFlashcardStickers: true,
  shouldShowStreakCalendar: true,
  shouldShowSurveys: true,
  testQuickChatsFeatureWithHomeBanner: true,
});
