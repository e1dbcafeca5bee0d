import { isLanguagePairCode, type LanguagePairCode } from '@tavrel/models';
import {
  createNotificationChannel,
  type NotificationEvent,
  onNotification,
} from '#/platform/localNotifications';
import { log } from '#/services/log';
import { t } from '#/texts/i18n';

/** The one channel of all study reminders. */
export const TQ_REMINDER_CHANNEL_ID = 'tq-reminder';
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
    (failure) => console.warn('The reminder channel could not be created:', failure),
  );
  onNotification((event) => {
    log(
      'debug',
      `[push_notifications_logic:onNotification] notificationEvent = ${JSON.stringify(event)}`,
      'Notifications::onNotification',
    );
    if (event.userInteraction) {
      const isReminder = Boolean(event.userData[METADATA_KEY]);
      onUserClickedNotification?.(isReminder ? toLocalPushNotification(event) : event);
    }
    event.finish('no new data');
  });
};
