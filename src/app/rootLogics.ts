import { guidedLearningLogic } from '#/features/home/guidedLearning/guidedLearningLogic';
import { homeUserSpecificNotificationsLogic } from '#/features/home/notifications/homeUserSpecificNotificationsLogic';
import { lessonsLogic } from '#/features/lessons/lessonsLogic';
import { achievementsLogic } from '#/features/progress/achievements/achievementsLogic';
import { dailyGoalsLogic } from '#/features/progress/dailyGoalsLogic';
import { languageProgressLogic } from '#/features/progress/languageProgressLogic';
import { progressReportsLogic } from '#/features/progress/progressReports/progressReportsLogic';
import { userProgressLogic } from '#/features/progress/userProgressLogic';
import { flashTipsLogic } from '#/features/reminders/flashTipsLogic';
import { localPushNotificationsLogic } from '#/features/reminders/localPushNotificationsLogic';
import { remotePushNotificationsLogic } from '#/features/reminders/remotePushNotificationsLogic';
import { reviewSessionLogic } from '#/features/review/reviewSessionLogic';
import { developerLogic } from '#/features/settings/developer/developerLogic';
import { learnLogic } from '#/features/vocabulary/learnLogic';
import { quickChatsLogic } from '#/features/word-game/quickChats/quickChatsLogic';
import { analyticsLogic } from '#/services/analyticsLogic';
import { firebaseLogic } from '#/services/firebaseLogic';
import { preferencesLogic } from '#/services/preferences/preferencesLogic';
import { userAppDataLogic } from '#/services/userAppDataLogic';
import { hapticFeedbackLogic } from '#/state/hapticFeedbackLogic';
import type { Logic } from '#/state/logic';
import { config } from '#/ui-kit/config';
import { deepLinkLogic } from './deepLinkLogic';

/**
 * The order counts: what validates or transforms an action sees it before the logics below, and
 * may drop it or put another one in its place.
 */
export const rootLogics = (): readonly Logic[] => [
  ...achievementsLogic,
  ...analyticsLogic,
  ...dailyGoalsLogic,
  ...deepLinkLogic,
  ...firebaseLogic,
  ...flashTipsLogic,
  ...guidedLearningLogic,
  ...homeUserSpecificNotificationsLogic,
  ...languageProgressLogic,
  ...learnLogic,
  ...preferencesLogic,
  ...progressReportsLogic,
  ...localPushNotificationsLogic,
  ...reviewSessionLogic,
  ...userProgressLogic,
  ...userAppDataLogic,
  ...remotePushNotificationsLogic,
  ...hapticFeedbackLogic,
  ...quickChatsLogic,
  ...lessonsLogic,
  ...(config.isDevMode ? developerLogic : []),
];
