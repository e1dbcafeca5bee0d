/*
 * Opens the modals of the home screen and turns the learner's answers into events for it. A
 * handler takes the send function from the screen's context and calls it from the modal's
 * callbacks, not when the modal opens. Around that event the callbacks store the answer, publish
 * it or track it, as the modal requires. Handlers that depend on a certain event type, or on no
 * other modal being open, check this before they open anything.
 */
import type { ProductMarketFitSurvey } from '@tavrel/models';
import {
  getNewestProgressReportFromList,
  selectProgressReports,
} from '#/features/progress/progressReports/progressReportsSelectors';
import {
  fetchAvailableAndUnseenRecentWeeklyReport,
  hasPreviouslySeenOrDeclinedWeeklyReports,
  markAvailableWeeklyStudyReportAsDeclinedToSee,
  markAvailableWeeklyStudyReportAsSeen,
  trackUserAcceptedWeeklyStudyReportSurveyModal,
  trackUserDeclinedWeeklyStudyReportSurveyModal,
} from '#/features/progress/weeklyReports/weeklyStudyReports';
import { getJoinGameQuestCurrentMonthValue } from '#/features/word-game/gameQuestMonth';
import { modalApi } from '#/navigation/modalApi';
import type { ModalName } from '#/navigation/modalNames';
import {
  trackHasDismissedTheOfferToHelp,
  trackHasOfferedToHelp,
  trackProgressReportInterestResponse,
} from '#/services/homeTrackers';
import { isServerError } from '#/services/isServerError';
import { log } from '#/services/log';
import { publishProductMarketFitSurveyResponse } from '#/services/olderServiceClient';
import { selectExistingUserId } from '#/state/accountSelectors';
import { beginErrand } from '#/state/errand';
import { selectGetGuidedLearningTasks } from '#/state/guidedLearning';
import {
  answeredProductMarketFitSurvey,
  shownEnglishLanguageIntendedForCoachingModal,
  updateLanguagePreferences,
  updateUserPreferences,
} from '#/state/preferences';
import { selectExistingUserLanguageCode } from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { selectUserAppData, updateUserAppDataUpstream } from '#/state/userAppData';
import { t } from '#/texts/i18n';
import { SnackbarAPI } from '#/ui-kit/SnackbarAPI';
import { getCurrentChapterAndWeek } from './guidedLearning/getCurrentChapterAndWeek';
import { isFreeOnHome } from './homeModalRules';
import { handleNavigationToWordGame } from './homeNavigation';
import { getSend, type HomeScreenContext, type HomeScreenEvent } from './homeScreenEvents';

type ModalHandler = (context: HomeScreenContext, event: HomeScreenEvent) => unknown;

/** For a modal that keeps the answer itself. */
const ask =
  (name: ModalName, answer: HomeScreenEvent): ModalHandler =>
  (context) => {
    const send = getSend(context);
    // Confirming and skipping send the same event, so the screen learns that the modal was
    // answered but not how.
    const onAnswer = () => send(answer);
    modalApi.openModal(name, { onConfirm: onAnswer, onSkip: onAnswer });
  };

export const handleAndroidRemindersOptInModalEvent = ask('OptInForAndroidRemindersModal', {
  type: 'RESPONDED_TO_ANDROID_REMINDERS_OPT_IN',
});

export const handlejoinGameQuestModalEvent: ModalHandler = (context, { type }) => {
  const send = getSend(context);
  if (type !== 'SHOW_JOIN_GAME_QUEST_MODAL') return;
  // A missing list counts as empty, so a learner's first answer produces a list with just one
  // month.
  const { joinedGameQuestMonths = [], skippedGameQuestMonths = [] } = selectUserAppData(
    store.getState(),
  );
  // Read once at opening, so an answer given after midnight on the last of the month still counts
  // for the month that was offered.
  const month = getJoinGameQuestCurrentMonthValue();
  // Shared by both answers. The update carries a whole list, so callers spread the earlier months
  // into it: with 'Feb-2024' joined before, joining in March writes 'Feb-2024' and 'Mar-2024'.
  const answer = (months: Parameters<typeof updateUserAppDataUpstream>[0]) => {
    store.dispatch(updateUserAppDataUpstream(months));
    send({ type: 'RESPONDED_TO_JOIN_GAME_QUEST' });
  };
  modalApi.openModal('JoinMonthlyGameQuestModal', {
    onConfirm: () => {
      answer({ joinedGameQuestMonths: [...joinedGameQuestMonths, month] });
      handleNavigationToWordGame();
    },
    onDismiss: () => answer({ skippedGameQuestMonths: [...skippedGameQuestMonths, month] }),
  });
};

export const handleShowStoreReviewPromptModalEvent = ask('RateAppModal', {
  type: 'RESPONDED_TO_SHOW_STORE_REVIEW_PROMPT',
});

export const handleOfferHelpModalEvent: ModalHandler = (context, { type }) => {
  const send = getSend(context);
  // With another event type or a modal already on screen, this ends without opening or sending
  // anything.
  if (type !== 'SHOW_OFFER_HELP_MODAL' || modalApi.getCurrentModal()) return;
  modalApi.openModal('OfferToHelpModal', {
    onAccept: (email: string) => send({ type: 'ACCEPT_OFFER_TO_HELP', email }),
    onDismiss: () => send({ type: 'DISMISS_OFFER_TO_HELP' }),
  });
};

type OfferToHelp = {
  hasOfferedToHelp: boolean;
  email?: string;
};

export const storeHasOfferedToHelp = ({ hasOfferedToHelp, email }: OfferToHelp): void => {
  store.dispatch(updateUserPreferences({ hasOfferedToHelp }));
  // An acceptance with an empty email is tracked as a dismissal, although the preference stored
  // above says true. The thanks below are shown in either case.
  if (hasOfferedToHelp && email) trackHasOfferedToHelp(email);
  else trackHasDismissedTheOfferToHelp();
  SnackbarAPI.showSnackbar(t('OFFER_TO_HELP.thankYou'));
};
export const acceptToOfferHelp = (email: string) =>
  storeHasOfferedToHelp({ hasOfferedToHelp: true, email });
/**
 * Stores false and doesn't leave the preference unset, because a refusal has to be remembered as
 * an answer too.
 */
export const dismissOfferToHelp = () => storeHasOfferedToHelp({ hasOfferedToHelp: false });

/**
 * Turns the current chapter into a label for tracking: up to 6 is 'first', 7 to 11 'second', 12 to
 * 14 'third', and from 15 on 'fourth'. Without tasks the chapter is 0 and the label 'first'. The
 * highest bound has to be tested first, since chapter 15 also exceeds 11 and 6.
 */
const getMilestone = () => {
  const tasks = selectGetGuidedLearningTasks(store.getState());
  const chapter = tasks?.length ? getCurrentChapterAndWeek(tasks).chapter : 0;
  if (chapter > 14) return 'fourth';
  if (chapter > 11) return 'third';
  return chapter > 6 ? 'second' : 'first';
};

export const handleProgressReportModalEvent: ModalHandler = (context, { type }) => {
  const send = getSend(context);
  if (type !== 'SHOW_PROGRESS_REPORT_MODAL' || modalApi.getCurrentModal()) return;
  const reports = selectProgressReports(store.getState());
  // The date of the newest report when the modal opens. Storing it after either answer keeps the
  // prompt away until a report with a later date arrives.
  const lastProgressReportSeenDate = getNewestProgressReportFromList(reports)?.reportedAt;
  const milestone = getMilestone();
  // Fixed at opening, so the date is stored for the language whose reports were offered, even if
  // the learner switches meanwhile.
  const code = selectExistingUserLanguageCode(store.getState());
  // Builds the callback for one answer. Accepting and dismissing share the tracking and the stored
  // date, and differ only in the response and in the event sent last.
  const answer = (response: 'yes' | 'no', event: HomeScreenEvent) => () => {
    trackProgressReportInterestResponse({
      response,
      milestone,
      userReportsAmount: reports.length,
    });
    store.dispatch(
      updateLanguagePreferences({ code, preferences: { lastProgressReportSeenDate } }),
    );
    send(event);
  };
  modalApi.openModal('ProgressReportModal', {
    firstTime: reports.length === 1,
    onAccept: answer('yes', { type: 'ACCEPT_PROGRESS_REPORT', reports }),
    onDismiss: answer('no', { type: 'DISMISS_PROGRESS_REPORT' }),
  });
};

/**
 * The callbacks don't wait for the service to keep an answer, so a failure there is caught and
 * logged and doesn't disturb the learner.
 */
const logFailedMark = (failure: unknown) =>
  log('warn', `The answer to a weekly report was not kept: ${failure}`, 'HOME');

export const handleWeeklyStudyReportModalEvent = async (
  context: HomeScreenContext,
): Promise<void> => {
  const send = getSend(context);
  const userId = selectExistingUserId(store.getState());
  // Begun before the first request, so that the check further down covers everything that happens
  // during both of them.
  const isWanted = beginErrand();
  const report = await fetchAvailableAndUnseenRecentWeeklyReport(userId);
  if (!report) return;
  const { date, milestone } = report;
  const isFirstPrompt = !(await hasPreviouslySeenOrDeclinedWeeklyReports());
  // Two requests have passed since the start. The learner may have left Home or met another modal
  // by now, and then the prompt is dropped.
  if (!isWanted() || !isFreeOnHome()) return;
  modalApi.openModal('WeeklyStudyReportPromptModal', {
    isFirstPrompt,
    milestone,
    onAccept: () => {
      send({ type: 'ACCEPT_WEEKLY_STUDY_REPORT', reportDate: date, milestone });
      markAvailableWeeklyStudyReportAsSeen(date).catch(logFailedMark);
      trackUserAcceptedWeeklyStudyReportSurveyModal({ milestone });
    },
    onDismiss: () => {
      markAvailableWeeklyStudyReportAsDeclinedToSee(date).catch(logFailedMark);
      trackUserDeclinedWeeklyStudyReportSurveyModal({ milestone });
    },
  });
};

const publishSurvey = async (answer: ProductMarketFitSurvey) => {
  try {
    // The client can return a server error as a value or throw. The first ends here without
    // thanks, the second is logged below, and only a delivered answer reaches the snackbar.
    if (isServerError(await publishProductMarketFitSurveyResponse(answer))) return;
    SnackbarAPI.showSnackbar('Your feedback has been submitted.');
  } catch (failure) {
    log('warn', `The survey was not delivered: ${failure}`, 'HOME');
  }
};

export const handleProductMarketSurveyFitModalEvent: ModalHandler = (context) => {
  const send = getSend(context);
  modalApi.openModal('ProductMarketFitSurvey', {
    onClose: (answer?: ProductMarketFitSurvey) => {
      // Dispatched on every close, with or without an answer, so closing the survey unanswered
      // counts as well.
      store.dispatch(answeredProductMarketFitSurvey());
      // Not awaited, so the screen gets its event at once. Dropping the promise is possible
      // because publishSurvey catches its own failures.
      if (answer) void publishSurvey(answer);
      send({ type: 'CLOSE_PRODUCT_MARKET_FIT_SURVEY_MODAL' });
    },
  });
};

export const handlepushNotificationsOptInModalEvent = ask('OptInForPushNotificationsModal', {
  type: 'RESPONDED_TO_PUSH_NOTIFICATIONS_OPT_IN',
});

export const handleEnglishCoachingWarningModalEvent: ModalHandler = (context) => {
  const send = getSend(context);
  modalApi.openModal('EnglishIntendedForCoachingModal', {
    onDismiss: () => {
      // Recorded on dismissal and not at opening, so the warning counts as shown only once the
      // learner has closed it.
      store.dispatch(shownEnglishLanguageIntendedForCoachingModal());
      send({ type: 'ACKNOWLEDGE_ENGLISH_COACHING_WARNING_MODAL' });
    },
  });
};
