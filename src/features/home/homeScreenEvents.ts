/*
 * Defines the vocabulary of the home screen's state machine: the context it keeps and the union of
 * events it accepts. The `type` field tells the events apart, and some carry the data their
 * transition needs, such as the chosen tab or the reports to open. `INITIALIZE` brings the `send`
 * callback, which is kept in the context so that later work can report back.
 */
import type { ProgressReport } from '@tavrel/models';
import type { HomeTab } from './homeNavigation';

type SendToHome = (event: HomeScreenEvent) => void;

export type HomeScreenContext = {
  activeTab: HomeTab;
  /** Reaches the machine from the prompts, whenever the learner answers. */
  send?: SendToHome;
};

export type HomeScreenEvent =
  | { type: 'INITIALIZE'; send: SendToHome }
  | { type: 'NAV_TAB_CHANGE'; selectedTab: HomeTab }
  | { type: 'TRANSITIONLESS_FOCUS' }
  | { type: 'SKIP_MODAL' }
  | { type: 'SHOW_ANDROID_REMINDERS_OPT_IN_MODAL' }
  | { type: 'SHOW_JOIN_GAME_QUEST_MODAL' }
  | { type: 'SHOW_STORE_REVIEW_PROMPT_MODAL' }
  | { type: 'SHOW_OFFER_HELP_MODAL' }
  | { type: 'SHOW_PROGRESS_REPORT_MODAL' }
  | { type: 'SHOW_WEEKLY_STUDY_REPORT_MODAL' }
  | { type: 'SHOW_PRODUCT_MARKET_FIT_SURVEY_MODAL' }
  | { type: 'SHOW_PUSH_NOTIFICATIONS_OPT_IN_MODAL' }
  | { type: 'SHOW_ENGLISH_COACHING_WARNING_MODAL' }
  | { type: 'RESPONDED_TO_ANDROID_REMINDERS_OPT_IN' }
  | { type: 'RESPONDED_TO_JOIN_GAME_QUEST' }
  | { type: 'RESPONDED_TO_SHOW_STORE_REVIEW_PROMPT' }
  | { type: 'RESPONDED_TO_PUSH_NOTIFICATIONS_OPT_IN' }
  | { type: 'ACCEPT_OFFER_TO_HELP'; email: string }
  | { type: 'DISMISS_OFFER_TO_HELP' }
  | { type: 'ACCEPT_PROGRESS_REPORT'; reports: ProgressReport[] }
  | { type: 'DISMISS_PROGRESS_REPORT' }
  | { type: 'ACCEPT_WEEKLY_STUDY_REPORT'; reportDate: string; milestone: number }
  | { type: 'CLOSE_PRODUCT_MARKET_FIT_SURVEY_MODAL' }
  | { type: 'ACKNOWLEDGE_ENGLISH_COACHING_WARNING_MODAL' };

/**
 * `send` is optional because the context exists before `INITIALIZE` has delivered it. Calling this
 * earlier throws at once, rather than letting an answer vanish unnoticed.
 */
export const getSend = ({ send }: HomeScreenContext): SendToHome => {
  if (!send) throw new Error('send not set');
  return send;
};
