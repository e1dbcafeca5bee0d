/*
 * Registers, through configure, a handler that logs a tapped notification and sends one analytics
 * event for it, named by whether it carries reminder metadata.
 */
import { analytics } from '#/services/analytics';
import { log } from '#/services/log';
import { configure } from './localPushNotifications';

/**
 * Derived from configure's own callback, so it follows when that parameter changes.
 */
type Clicked = Parameters<
  NonNullable<Parameters<typeof configure>[0]['onUserClickedNotification']>
>[0];

const onUserClickedNotification = (notification: Clicked) => {
  log(
    'debug',
    `[notifications] Notification clicked by the user = ${JSON.stringify(notification)}`,
    'onUserClickedNotification',
  );
  // A reminder whose metadata was rejected still has the key, set to undefined, so the value is
  // tested too; such a tap is counted in the else branch.
  if ('metadata' in notification && notification.metadata) {
    const { language, type } = notification.metadata;
    analytics.track('Reminder Notification Clicked', {
      ...(language && { language }),
      ...(type && { 'notification type': type }),
    });
  } else {
    const { id, title, message } = notification;
    analytics.track('Notification Clicked', {
      ...(id !== undefined && { id }),
      ...(title !== undefined && { title }),
      ...(message !== undefined && { message }),
    });
  }
};

export const initializeLocalPushNotifications = (): void =>
  configure({ onUserClickedNotification });
