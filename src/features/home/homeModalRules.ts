/*
 * Decides which single prompt, if any, the home screen shows. The check waits a limited time for
 * the synced user data, asks about Android reminders first, and then goes through an ordered table
 * of rules until one is due. The rules only read the store, remote flags and services; the outcome
 * leaves as one event, and opening the modal is left to others. Since the waiting takes time, the
 * learner's whereabouts are checked again before the result is sent.
 */
import { isEnglishLanguage, isSupportedBotWordGameLanguage } from '@tavrel/utils/languages';
import { DateTime } from 'luxon';
import {
  getNewestProgressReportFromList,
  selectProgressReports,
} from '#/features/progress/progressReports/progressReportsSelectors';
import { isAnyUnseenRecentWeekyReportAvailable } from '#/features/progress/weeklyReports/weeklyStudyReports';
import { getShouldPromptForAndroidAlarmReminderPermissions } from '#/features/reminders/getShouldPromptForAndroidAlarmReminderPermissions';
import { shouldPromptForNotificationReminderPerms } from '#/features/reminders/pushPermissions';
import {
  getDayInCurrentMonth,
  getJoinGameQuestCurrentMonthValue,
} from '#/features/word-game/gameQuestMonth';
import { modalApi } from '#/navigation/modalApi';
import { navigationApi } from '#/navigation/navigationApi';
import { device } from '#/platform/device';
import {
  getAreProgressCardsEnabled,
  getIsProductMarketFitSurveyEnabled,
  getIsWeeklyStudyReportEnabled,
  getShouldAskUsersForHelp,
} from '#/services/remoteConfigFlags';
import { waitForUserAppData } from '#/services/userAppDataSync';
import { beginErrand } from '#/state/errand';
import {
  selectHasBeenAskedToOfferHelp,
  selectHasShownEnglishLanguageIntendedForCoachingModal,
  selectLastProgressReportSeenDate,
  selectUserLanguagePairCode,
} from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { selectUserAppData } from '#/state/userAppData';
import { selectUserProgressForCurrentLanguage } from '#/state/userProgressSelectors';
import { withTimeLimit } from '#/state/withTimeLimit';
import { noop } from '#/ui-kit/noop';
import { getSend, type HomeScreenContext, type HomeScreenEvent } from './homeScreenEvents';

/**
 * When the synced data takes longer than this, the rules go on with what the store already holds.
 */
const PATIENCE_MS = 5000;
/**
 * Inclusive: on day 15 the quest is still offered, on day 16 no more.
 */
const LAST_DAY_TO_JOIN_QUEST = 15;
const STREAK_OF_A_HAPPY_LEARNER = 7;
/** The store's own dialog misbehaves on Android up to this level. */
const LAST_API_LEVEL_WITHOUT_RATING = 30;

export const getShouldShowJoinGameQuestModal = (): boolean => {
  const code = selectUserLanguagePairCode(store.getState());
  if (!code || !isSupportedBotWordGameLanguage(code)) return false;
  if (getDayInCurrentMonth() > LAST_DAY_TO_JOIN_QUEST) return false;
  const { joinedGameQuestMonths = [], skippedGameQuestMonths = [] } = selectUserAppData(
    store.getState(),
  );
  // Joined and skipped months weigh the same here, so either answer keeps the quest away until the
  // month changes.
  return ![...joinedGameQuestMonths, ...skippedGameQuestMonths].includes(
    getJoinGameQuestCurrentMonthValue(),
  );
};

export const getShouldShowStoreReviewPromptModal = (): boolean => {
  const state = store.getState();
  // Missing progress counts as a streak of 0. A streak of 6 is too short and 7 is enough.
  const streak = selectUserProgressForCurrentLanguage(state)?.currentStreak ?? 0;
  // Only undefined means that no answer is stored. A stored false is a refusal and silences the
  // prompt just as an acceptance does. On Android the API level must be at least 31.
  return (
    selectUserAppData(state).hasAcceptedStoreRatingPrompt === undefined &&
    streak >= STREAK_OF_A_HAPPY_LEARNER &&
    (device.platform === 'ios' || device.apiLevel > LAST_API_LEVEL_WITHOUT_RATING)
  );
};

export const getShouldShowAskToOfferHelpModal = (): boolean =>
  !selectHasBeenAskedToOfferHelp(store.getState()) && getShouldAskUsersForHelp();

export const getShouldShowProgressReportModal = (): boolean => {
  const state = store.getState();
  const newest = getNewestProgressReportFromList(selectProgressReports(state));
  if (!newest || !getAreProgressCardsEnabled()) return false;
  const seen = selectLastProgressReportSeenDate(state);
  // Strictly later, because the handler stores the newest report's own date: an equal date means
  // that this report was already answered. Without a stored date any report is due.
  return !seen || DateTime.fromISO(newest.reportedAt) > DateTime.fromISO(seen);
};

/**
 * The flag comes first, so while it is off no weekly report is looked up.
 */
export const getShouldWeeklyStudyReportModal = async (): Promise<boolean> =>
  getIsWeeklyStudyReportEnabled() && isAnyUnseenRecentWeekyReportAvailable();

export const getShouldShowProductMarketFitSurveyModal = (): boolean =>
  getIsProductMarketFitSurveyEnabled() &&
  !selectUserAppData(store.getState()).hasAnsweredProductMarketFitSurveyV5;

/** The first that is due is shown; the others wait for the next start. */
const prompts: readonly {
  /**
   * Limited to event names that begin with SHOW_, so the compiler refuses an answer event in the
   * table.
   */
  event: HomeScreenEvent['type'] & `SHOW_${string}`;
  isDue: () => boolean | Promise<boolean>;
}[] = [
  { event: 'SHOW_JOIN_GAME_QUEST_MODAL', isDue: getShouldShowJoinGameQuestModal },
  { event: 'SHOW_STORE_REVIEW_PROMPT_MODAL', isDue: getShouldShowStoreReviewPromptModal },
  { event: 'SHOW_OFFER_HELP_MODAL', isDue: getShouldShowAskToOfferHelpModal },
  { event: 'SHOW_PROGRESS_REPORT_MODAL', isDue: getShouldShowProgressReportModal },
  { event: 'SHOW_WEEKLY_STUDY_REPORT_MODAL', isDue: getShouldWeeklyStudyReportModal },
  {
    event: 'SHOW_PRODUCT_MARKET_FIT_SURVEY_MODAL',
    isDue: getShouldShowProductMarketFitSurveyModal,
  },
];

/** The learner goes on while the service is asked, and no prompt may follow them. */
export const isFreeOnHome = (): boolean =>
  !modalApi.getCurrentModal() && navigationApi.getCurrentRoute()?.name === 'Home';

const choosePrompt = async (): Promise<
  HomeScreenEvent['type'] & (`SHOW_${string}` | 'SKIP_MODAL')
> => {
  // Leaves before the wait for user data, which would be pointless while another modal is open.
  if (modalApi.getCurrentModal()) return 'SKIP_MODAL';
  // What was answered on another device must not be asked again, nor written over.
  await withTimeLimit(waitForUserAppData(), PATIENCE_MS).catch(noop);
  // Up to five seconds may have gone by, so the modal and the route are looked at afresh before
  // the rules run.
  if (!isFreeOnHome()) return 'SKIP_MODAL';
  // Asked ahead of the table, so it wins over every entry there.
  if (await getShouldPromptForAndroidAlarmReminderPermissions()) {
    return 'SHOW_ANDROID_REMINDERS_OPT_IN_MODAL';
  }
  // Rules are awaited one by one in table order, and those after the first that is due don't run.
  // With both the offer of help and the survey due, the offer of help is returned.
  for (const { event, isDue } of prompts) if (await isDue()) return event;
  return 'SKIP_MODAL';
};

/** Tells the home screen which single prompt the learner sees now, if any. */
export const checkForHomeScreenModals = async (context: HomeScreenContext): Promise<void> => {
  const send = getSend(context);
  // Has to begin before the waiting, so that a change during it can still make the result
  // unwanted.
  const isWanted = beginErrand({ ofPair: true });
  const type = await choosePrompt();
  // If the choice no longer fits, SKIP_MODAL goes out in its place, so the screen still hears that
  // the check is over.
  send({ type: isWanted() && isFreeOnHome() ? type : 'SKIP_MODAL' });
};

// Two prompts that the home screen can show and that no rule asks for at present.

export const getShouldShowPushNotificationsOptInModal = async (): Promise<boolean> =>
  !selectUserAppData(store.getState()).hasDelayedPushNotificationsOptIn &&
  shouldPromptForNotificationReminderPerms();

/**
 * Without a language pair the answer is false, and the language check is not reached.
 */
export const getShouldShowEnglishLanguageIntendedForCoachingModal = (): boolean => {
  const state = store.getState();
  const code = selectUserLanguagePairCode(state);
  return (
    code !== undefined &&
    isEnglishLanguage(code) &&
    !selectHasShownEnglishLanguageIntendedForCoachingModal(state)
  );
};
