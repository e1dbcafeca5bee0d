/*
 * Drives the home screen through a check for a due prompt, the prompt itself and a `ready` state.
 * `INITIALIZE` stores the `send` callback and enters `checkingModals`, which runs the check and
 * waits for its outcome as an event: a `SHOW_…` event picks the prompt's state, while `SKIP_MODAL`
 * goes straight to `ready`. A prompt's state runs its handler on entry and waits for the learner's
 * answer, which leads to `ready`. From there `TRANSITIONLESS_FOCUS` starts the check again. Tab
 * changes are handled at the root, whatever the current state.
 */
import { assign, setup } from 'xstate';
import { navigationApi } from '#/navigation/navigationApi';
import { log } from '#/services/log';
import {
  acceptToOfferHelp,
  dismissOfferToHelp,
  handleAndroidRemindersOptInModalEvent,
  handleEnglishCoachingWarningModalEvent,
  handlejoinGameQuestModalEvent,
  handleOfferHelpModalEvent,
  handleProductMarketSurveyFitModalEvent,
  handleProgressReportModalEvent,
  handlepushNotificationsOptInModalEvent,
  handleShowStoreReviewPromptModalEvent,
  handleWeeklyStudyReportModalEvent,
} from './homeModalHandlers';
import { checkForHomeScreenModals } from './homeModalRules';
import { handleSwitchingHomeNavTab } from './homeNavigation';
import type { HomeScreenContext, HomeScreenEvent } from './homeScreenEvents';

/**
 * The `unknown` result lets a handler be synchronous or asynchronous, since `started` awaits
 * whatever comes back. The event arrives as the whole union, so a handler has to narrow it by
 * `type` before reading a payload.
 */
type Work = (context: HomeScreenContext, event: HomeScreenEvent) => unknown;

/** Work that goes on after the state was entered; when it fails, the state just stays. */
const started =
  (work: Work) =>
  async ({ context, event }: { context: HomeScreenContext; event: HomeScreenEvent }) => {
    // XState does not wait for a promise that an action returns, so the transition is over before
    // this work ends. A failure has to be caught here, or it would surface as an unhandled
    // rejection.
    try {
      // The `await` matters although nothing follows it: without it a rejected promise would slip
      // past the `catch`, which would then see synchronous throws alone.
      await work(context, event);
    } catch (failure) {
      log('warn', `A prompt could not be shown: ${failure}`, 'HOME');
    }
  };

/** Shows the one prompt that is due after the start, then only follows the tabs. */
export const homeScreenMachine = setup({
  types: { context: {} as HomeScreenContext, events: {} as HomeScreenEvent },
  actions: {
    checkForHomeScreenModals: started(checkForHomeScreenModals),
    handleAndroidRemindersOptInModalEvent: started(handleAndroidRemindersOptInModalEvent),
    handleEnglishCoachingWarningModalEvent: started(handleEnglishCoachingWarningModalEvent),
    handlejoinGameQuestModalEvent: started(handlejoinGameQuestModalEvent),
    handleOfferHelpModalEvent: started(handleOfferHelpModalEvent),
    handleProductMarketSurveyFitModalEvent: started(handleProductMarketSurveyFitModalEvent),
    handleProgressReportModalEvent: started(handleProgressReportModalEvent),
    handlepushNotificationsOptInModalEvent: started(handlepushNotificationsOptInModalEvent),
    handleShowStoreReviewPromptModalEvent: started(handleShowStoreReviewPromptModalEvent),
    handleWeeklyStudyReportModalEvent: started(handleWeeklyStudyReportModalEvent),
    dismissOfferToHelp,
  },
}).createMachine({
  id: 'homeScreen',
  context: { activeTab: 'home' },
  initial: 'idle',
  on: {
    NAV_TAB_CHANGE: {
      // With no `target` the current state is kept and its entry work does not run again, so a tab
      // change during a prompt leaves that prompt's state alone.
      actions: ({ event }) => handleSwitchingHomeNavTab(event.selectedTab),
    },
  },
  states: {
    idle: {
      on: {
        INITIALIZE: {
          target: 'checkingModals',
          actions: assign(({ event }) => ({ send: event.send })),
        },
      },
    },
    checkingModals: {
      entry: 'checkForHomeScreenModals',
      on: {
        SHOW_ANDROID_REMINDERS_OPT_IN_MODAL: 'androidRemindersOptInModal',
        SHOW_JOIN_GAME_QUEST_MODAL: 'joinGameQuestModal',
        SHOW_STORE_REVIEW_PROMPT_MODAL: 'showStoreReviewPromptModal',
        SHOW_OFFER_HELP_MODAL: 'offerHelpModal',
        SHOW_PROGRESS_REPORT_MODAL: 'progressReportModal',
        SHOW_WEEKLY_STUDY_REPORT_MODAL: 'weeklyStudyReportModal',
        SHOW_PRODUCT_MARKET_FIT_SURVEY_MODAL: 'productMarketSurveyFitModal',
        SHOW_PUSH_NOTIFICATIONS_OPT_IN_MODAL: 'pushNotificationsOptInModal',
        SHOW_ENGLISH_COACHING_WARNING_MODAL: 'englishCoachingWarningModal',
        SKIP_MODAL: 'ready',
      },
    },
    androidRemindersOptInModal: {
      entry: 'handleAndroidRemindersOptInModalEvent',
      on: { RESPONDED_TO_ANDROID_REMINDERS_OPT_IN: 'ready' },
    },
    joinGameQuestModal: {
      entry: 'handlejoinGameQuestModalEvent',
      on: { RESPONDED_TO_JOIN_GAME_QUEST: 'ready' },
    },
    showStoreReviewPromptModal: {
      entry: 'handleShowStoreReviewPromptModalEvent',
      on: { RESPONDED_TO_SHOW_STORE_REVIEW_PROMPT: 'ready' },
    },
    offerHelpModal: {
      entry: 'handleOfferHelpModalEvent',
      on: {
        ACCEPT_OFFER_TO_HELP: {
          target: 'ready',
          // Written inline because here the event is narrowed to `ACCEPT_OFFER_TO_HELP` and
          // `email` is typed; a named action in `setup` receives the whole union.
          actions: ({ event }) => acceptToOfferHelp(event.email),
        },
        DISMISS_OFFER_TO_HELP: { target: 'ready', actions: 'dismissOfferToHelp' },
      },
    },
    progressReportModal: {
      entry: 'handleProgressReportModalEvent',
      on: {
        ACCEPT_PROGRESS_REPORT: {
          target: 'ready',
          // The reports travel in the event, so the context need not hold them between the prompt
          // and the screen that shows them.
          actions: ({ event: { reports } }) =>
            navigationApi.navigate('ProgressReportScreen', { reports }),
        },
        DISMISS_PROGRESS_REPORT: 'ready',
      },
    },
    weeklyStudyReportModal: {
      entry: 'handleWeeklyStudyReportModalEvent',
      on: {
        ACCEPT_WEEKLY_STUDY_REPORT: {
          target: 'ready',
          // Both values come from the accepting event and are passed on unchanged as the screen's
          // parameters.
          actions: ({ event: { reportDate, milestone } }) =>
            navigationApi.navigate('WeeklyStudyReportScreen', { reportDate, milestone }),
        },
      },
    },
    productMarketSurveyFitModal: {
      entry: 'handleProductMarketSurveyFitModalEvent',
      on: { CLOSE_PRODUCT_MARKET_FIT_SURVEY_MODAL: 'ready' },
    },
    pushNotificationsOptInModal: {
      entry: 'handlepushNotificationsOptInModalEvent',
      on: { RESPONDED_TO_PUSH_NOTIFICATIONS_OPT_IN: 'ready' },
    },
    englishCoachingWarningModal: {
      entry: 'handleEnglishCoachingWarningModalEvent',
      on: { ACKNOWLEDGE_ENGLISH_COACHING_WARNING_MODAL: 'ready' },
    },
    ready: { on: { TRANSITIONLESS_FOCUS: 'checkingModals' } },
  },
});
