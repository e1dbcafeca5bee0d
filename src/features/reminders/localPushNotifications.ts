/*
 * Wraps the platform's local notifications for the study reminders: it sets up the channel and the
 * listener, schedules, cancels, and reduces the permission to three statuses. A reminder's
 * metadata travels under one key of userData and is checked again when a tapped event comes back.
 * Scheduling and cancelling share one promise chain and a counter of "cancel all" calls, so they
 * reach the platform in the order of the calls, and schedules that a later "cancel all" has
 * overtaken are dropped.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { isLanguagePairCode } from '@tavrel/models/languages';
import { getErrorMessage } from '@tavrel/utils/getErrorMessage';
import {
  cancelAllNotifications,
  cancelNotification,
  checkNotificationPermission,
  createNotificationChannel,
  type NotificationEvent,
  type NotificationPermission,
  onNotification,
  requestNotificationPermission,
  scheduleNotification,
} from '#/platform/localNotifications';
import { log } from '#/services/log';
import { logFailure } from '#/services/logFailure';
import { t } from '#/texts/i18n';

/** The one channel of all study reminders. */
export const TQ_REMINDER_CHANNEL_ID = 'tq-reminder';
/**
 * Written when scheduling and read on a tap. After a change of the key, reminders already pending
 * on a phone would be taken for other notifications.
 */
const METADATA_KEY = 'tavrelOmbrinMetadata';

/** What a reminder carries, so that a tap on it can be attributed. */
export type LocalPushNotificationMetadata = {
  language?: LanguagePairCode;
  type?: string;
};

export type LocalPushNotification = {
  id?: number;
  title: string;
  message: string;
  metadata?: LocalPushNotificationMetadata;
};

/**
 * Missing fields pass, so {} is valid, but one bad field rejects the whole object: an unknown
 * language discards a good type as well.
 */
export const isLocalPushNotificationMetadata = (
  value: unknown,
): value is LocalPushNotificationMetadata => {
  if (typeof value !== 'object' || value === null) return false;
  const { language, type } = value as Record<string, unknown>;
  return (
    (language === undefined || isLanguagePairCode(language)) &&
    (type === undefined || typeof type === 'string')
  );
};

export type NotificationPermissionStatus = 'not yet asked' | 'granted' | 'denied';

type Clicked = LocalPushNotification | NotificationEvent;

const toLocalPushNotification = (event: NotificationEvent): LocalPushNotification => {
  const metadata = event.userData[METADATA_KEY];
  return {
    id: event.id === undefined ? undefined : Number(event.id),
    title: event.title ?? '',
    message: event.message ?? '',
    metadata: isLocalPushNotificationMetadata(metadata) ? metadata : undefined,
  };
};

/** To be called once, at start-up. Asks for no permission. */
export const configure = ({
  onUserClickedNotification,
}: {
  onUserClickedNotification?: (notification: Clicked) => void;
}): void => {
  createNotificationChannel({
    id: TQ_REMINDER_CHANNEL_ID,
    name: t('REVIEW_NOTIFICATION_CHANNEL_NAME'),
    description: t('REVIEW_NOTIFICATION_CHANNEL_DESCRIPTION'),
  }).then(
    (wasCreated) =>
      console.log(
        `[push_notifications_logic:configure] 'createChannel' returned ${wasCreated} when trying to create ${TQ_REMINDER_CHANNEL_ID} channel`,
      ),
    (failure) => logFailure('The reminder channel could not be created', failure),
  );
  onNotification((event) => {
    log(
      'debug',
      `[push_notifications_logic:onNotification] notificationEvent = ${JSON.stringify(event)}`,
      'Notifications::onNotification',
    );
    if (event.userInteraction) {
      // Only the presence of the key counts here. A reminder with bad metadata is still converted,
      // and reaches the callback with metadata undefined.
      const isReminder = Boolean(event.userData[METADATA_KEY]);
      onUserClickedNotification?.(isReminder ? toLocalPushNotification(event) : event);
    }
    // Runs for taps and mere deliveries alike, once the callback has returned.
    event.finish('no new data');
  });
};

let lastStep: Promise<unknown> = Promise.resolve();
/**
 * Lets a waiting schedule notice that everything was cancelled after it was asked for.
 */
let cancellations = 0;

/** The phone's scheduler answers late, and "cancel all" must not overtake what came before it. */
const inOrder = (step: () => Promise<unknown>) => {
  // The catch belongs to the stored chain: without it, one failed step would make every later one
  // be skipped.
  lastStep = lastStep
    .then(step)
    .catch((error) =>
      log('warn', `The reminders could not be changed: ${getErrorMessage(error)}`, 'Notifications'),
    );
};

export const scheduleLocalPushNotification = (
  { id, title, message, metadata }: LocalPushNotification,
  date: Date,
  repeat?: 'day',
): void => {
  // Read when called, not when the step runs. If it is 0 here and "cancel all" raises the counter
  // to 1 before the turn comes, 0 !== 1 and nothing is scheduled.
  const scheduledAfter = cancellations;
  inOrder(async () => {
    // Cancelled before its turn came.
    if (scheduledAfter !== cancellations) return;
    await scheduleNotification({
      channel: TQ_REMINDER_CHANNEL_ID,
      date,
      id,
      title,
      message,
      repeat,
      userData: { [METADATA_KEY]: metadata },
    });
  });
};

/**
 * Leaves the counter alone, so schedules that are still waiting are not dropped; the cancellation
 * simply takes its turn behind them.
 */
export const cancelLocalPushNotification = (id: number): void =>
  inOrder(() => cancelNotification(String(id)));

export const cancelAllLocalPushNotifications = (): void => {
  // Raised at once and not inside the step, so that schedules already waiting skip themselves.
  // Later ones read the new count and run after the cancellation.
  cancellations += 1;
  inOrder(cancelAllNotifications);
};

const toStatus = ({
  authorizationStatus,
  alert,
}: NotificationPermission): NotificationPermissionStatus => {
  // Has to come first: { authorizationStatus: 0, alert: false } would otherwise count as 'denied'.
  if (authorizationStatus === 0) return 'not yet asked';
  return alert ? 'granted' : 'denied';
};

const logUnknownPermission = (error: unknown) =>
  log('debug', `The permission to notify is unknown: ${getErrorMessage(error)}`, 'Notifications');

/**
 * When the check fails, onStatus is not called at all, so a caller can't count on an answer.
 */
export const checkNotificationPermissions = (
  onStatus: (status: NotificationPermissionStatus) => void,
): void => {
  checkNotificationPermission().then(
    (permission) => onStatus(toStatus(permission)),
    logUnknownPermission,
  );
};

export const requestNotificationPermissions = async (): Promise<NotificationPermissionStatus> => {
  try {
    return toStatus(await requestNotificationPermission());
  } catch (error) {
    // The caller awaits a status here, so a failure is reported as 'denied' instead of being
    // thrown.
    logUnknownPermission(error);
    return 'denied';
  }
};
