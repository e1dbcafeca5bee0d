/*
 * Rebuilds the phone's pending reminders after actions that change the learner's cards, language
 * or reminder settings. A rebuild cancels everything, takes the cards of the next review from the
 * cache, the server or a fallback, and schedules them a day apart with a repeating reminder behind
 * them. Rebuilds wait on several things and can overlap, so they share one named errand: only the
 * newest may schedule, and a cancellation or a reset of the app ends those still under way.
 */
import type { LanguageModule } from '@tavrel/models';
import { fetchNextReviewSession } from '#/features/review/retrieveReviewSession';
import { getFallbackReviewSession } from '#/features/review/reviewSessionRecord';
import { selectGetCachedReviewSession } from '#/features/review/reviewSessionSelectors';
import {
  cancelScheduledLocalPushNotifications,
  rescheduleLocalPushNotifications,
  resetApp,
} from '#/state/commonActions';
import type { Action } from '#/state/createDynamicReducer';
import { getNextMoment } from '#/state/dateTimes';
import { beginErrand } from '#/state/errand';
import { createLogic, type Logic } from '#/state/logic';
import {
  addLanguageProfile,
  type StudyReminders,
  updateLocalPushNotifications,
} from '#/state/preferences';
import {
  selectActiveLanguage,
  selectLocalPushNotificationsEnabled,
  selectLocalPushNotificationsTime,
} from '#/state/preferencesSelectors';
import {
  fetchReviewSessionSucceeded,
  flashcardAnswered,
  flashcardDeleted,
  reviewSessionCompleted,
} from '#/state/reviewSession';
import type { RootState } from '#/state/rootReducer';
import type { Dispatch, GetState } from '#/state/storeTypes';
import { t } from '#/texts/i18n';
import { createCardReminders } from './cardReminders';
import { areExactAlarmsBlocked } from './exactAlarms';
import {
  cancelAllLocalPushNotifications,
  type LocalPushNotification,
  scheduleLocalPushNotification,
} from './localPushNotifications';

/**
 * It names no language, so a tap on it is tracked by its type alone. The texts are looked up once,
 * when the module loads.
 */
export const DAILY_REMINDER_NOTIFICATION: LocalPushNotification = {
  id: 0,
  title: t('NOTIFICATIONS.dailyReminder.title'),
  message: t('NOTIFICATIONS.dailyReminder.message'),
  metadata: { type: 'daily_reminder' },
};

/** iOS keeps 64 pending notifications and forgets the others; one is the daily reminder. */
const MAX_CARD_REMINDERS = 63;

/** A newer rebuild, and every cancellation, takes the schedule out of the hands of those before. */
const beginSchedule = () => beginErrand({ newestOf: 'study reminders' });

export const cancelScheduledNotificationsLogic = createLogic<unknown>({
  type: [cancelScheduledLocalPushNotifications.type, resetApp.type],
  validate: ({ action }) => {
    // The result isn't needed: beginning a newer errand is what makes isNewest() false for the
    // rebuilds still waiting.
    beginSchedule();
    cancelAllLocalPushNotifications();
    return action;
  },
});

/**
 * For a change of the settings the payload is used, so the rebuild doesn't depend on whether the
 * state holds the new values yet.
 */
const readSettings = (state: RootState, { type, payload }: Action<unknown>): StudyReminders =>
  type === updateLocalPushNotifications.type
    ? (payload as StudyReminders)
    : {
        enabled: selectLocalPushNotificationsEnabled(state),
        time: selectLocalPushNotificationsTime(state),
      };

/** These come in the middle of a review, or from a fetch that brought what there is. */
const neverFetching: string[] = [fetchReviewSessionSucceeded.type, flashcardAnswered.type];

const fetchSession = async (language: LanguageModule, dispatch: Dispatch, getState: GetState) => {
  const { isOutdated, session: reviewSession } = await fetchNextReviewSession(language);
  // An overtaken session is not stored, as it would replace what came meanwhile, such as a review
  // the learner has just begun. The cache is read again instead.
  if (isOutdated) return selectGetCachedReviewSession(getState())(language);
  if (reviewSession) {
    // This action starts another rebuild, which is then the newest and does the scheduling. It
    // finds the cards in the cache and is in neverFetching, so the two can't go round in a circle.
    dispatch(fetchReviewSessionSucceeded({ langPairCode: language.code, reviewSession }));
  }
  return reviewSession;
};

const schedule = (cardReminders: LocalPushNotification[], time: string) => {
  // The next time the clock shows this hour: at 09:00 a time of 10:00 is still today, at 10:00:30
  // it is tomorrow.
  const first = getNextMoment(time, 1, 'day');
  // Adding calendar days keeps the hour of the day when the clocks change, which adding 24 hours
  // would not.
  const onDay = (days: number) => first.plus({ days }).toJSDate();
  for (const [day, reminder] of cardReminders.entries()) {
    scheduleLocalPushNotification(reminder, onDay(day));
  }
  // Takes the day after the last card: three cards fill days 0 to 2 and this starts on day 3.
  // Without cards it starts on day 0.
  scheduleLocalPushNotification(DAILY_REMINDER_NOTIFICATION, onDay(cardReminders.length), 'day');
};

/** Follows the queue of the next review: a card a day, then one reminder every day. */
export const rescheduleNotificationsLogic = createLogic<unknown>({
  type: [
    updateLocalPushNotifications.type,
    rescheduleLocalPushNotifications.type,
    addLanguageProfile.type,
    fetchReviewSessionSucceeded.type,
    flashcardAnswered.type,
    reviewSessionCompleted.type,
    flashcardDeleted.type,
  ],
  process: async ({ action, getState }, dispatch, isSilenced) => {
    const language = selectActiveLanguage(getState());
    const { enabled, time } = readSettings(getState(), action);
    dispatch(cancelScheduledLocalPushNotifications());
    // Must follow the dispatch above: that cancellation begins an errand of its own and would
    // outdate this one if it had been begun earlier.
    const isNewest = beginSchedule();
    // Checked only after the cancellation, so that without an active language no old reminders
    // stay behind.
    if (!language) return;

    // The review tells of an answer first, and then what is left.
    await new Promise((resolve) => setTimeout(resolve, 0));
    if (isSilenced()) return;
    // Each source is asked only when the one before it gave nothing, and the actions in
    // neverFetching go straight from the cache to the fallback.
    const session =
      selectGetCachedReviewSession(getState())(language) ??
      (neverFetching.includes(action.type)
        ? undefined
        : await fetchSession(language, dispatch, getState)) ??
      getFallbackReviewSession(language);
    // isNewest() is asked after the last wait, and nothing below waits, so no newer rebuild can
    // slip in before the scheduling. Returning here leaves the phone without reminders, since the
    // old ones are cancelled by now.
    if ((await areExactAlarmsBlocked()) || !enabled || !isNewest()) return;
    const cardReminders = createCardReminders(language, session.flashcards);
    // Of 90 cards the first 63 are kept, for days 0 to 62; the daily reminder then takes day 63.
    schedule(cardReminders.slice(0, MAX_CARD_REMINDERS), time);
  },
});

/** Screens never schedule reminders: these follow what the learner does. */
export const localPushNotificationsLogic: readonly Logic[] = [
  cancelScheduledNotificationsLogic,
  rescheduleNotificationsLogic,
];
