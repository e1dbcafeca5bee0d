/*
 * Gives the home screen its analytics calls, so that event names and property names are written
 * down in one place. Most are built once, when the module loads, from an event name; where an
 * event carries data, a second function turns the caller's arguments into named properties. The
 * answer about progress reports differs, because its event name is known only when the learner has
 * answered.
 */
import { analytics } from './analytics';
import { createTracker } from './createTracker';

export const trackQuickChatsBannerHomeLoaded = () =>
  analytics.track('hsc_quick_chats_banner_home_loaded');
export const trackClickToLearnMoreButtonPressed = createTracker(
  'hsc_click_to_learn_more_button_pressed',
  (modalTitle: string) => ({ modalTitle }),
);
export const trackLearnMoreButtonPressed = createTracker(
  'hsc_learn_more_button_pressed',
  (buttonText: string) => ({ buttonText }),
);
export const trackDailyTaskTileTapped = createTracker('hsc_daily_task_tapped', (title: string) => ({
  title,
}));
/**
 * Without a second function there are no arguments to turn into properties; the name says it all.
 */
export const trackGrammarTileTapped = createTracker('hsc_grammar_tapped');
export const trackMasterclassTileTapped = createTracker('hsc_masterclass_tile_tapped');
export const trackHowToLearnTileTapped = createTracker('hsc_how_to_learn_tapped');
export const trackQuickChatsTileTapped = createTracker('hsc_quick_chats_tapped');
export const trackTopicsTileTapped = createTracker('hsc_topics_tapped');
export const trackWordsTileTapped = createTracker('hsc_words_tapped');
export const trackUserOpensAchievementsScreenFromHome = createTracker(
  'hsc_user_opened_achievements_screen',
);
export const trackHomeNotificationBellTapped = createTracker('hsc_notification_bell_tapped');
export const trackNewSentencesInterest = createTracker(
  'hsc_bootcamp_sentence_interest',
  (response: string) => ({ response }),
);
export const trackHasOfferedToHelp = createTracker('hsc_offered_to_help', (email: string) => ({
  email,
}));
export const trackHasDismissedTheOfferToHelp = createTracker('hsc_dismissed_offer_to_help');
export const trackNavigatedToTab = createTracker(
  'hsc_navigated_to_tab_on_home_screen',
  (tab: string) => ({ tab }),
);

/**
 * `response` ends up in the event name, the other two members in the properties.
 */
type ProgressReportInterest = {
  response: 'yes' | 'no';
  milestone: string;
  userReportsAmount: number;
};

/**
 * The tracker is made and called at once, since the name depends on the answer: 'yes' gives
 * `gen_progress_report_answer_yes`. Taking `response` out first keeps it from being repeated among
 * the properties.
 */
export const trackProgressReportInterestResponse = ({
  response,
  ...properties
}: ProgressReportInterest) =>
  createTracker(`gen_progress_report_answer_${response}`, () => properties)();
