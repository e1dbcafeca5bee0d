import * as Notifications from 'expo-notifications';
import type { Unsubscribe } from './listeners';

export type MessagingPermission = 'authorized' | 'provisional' | 'denied';

/** A push from the cloud; its data are always texts. */
export type RemoteMessage = { data?: Record<string, string> };

export const requestMessagingPermission = async (): Promise<MessagingPermission> => {
  const { granted, ios } = await Notifications.requestPermissionsAsync();
  if (ios?.status === Notifications.IosAuthorizationStatus.PROVISIONAL) return 'provisional';
  return granted ? 'authorized' : 'denied';
};

/** The address under which the cloud reaches this device. */
export const getMessagingToken = async (): Promise<string> =>
  String((await Notifications.getDevicePushTokenAsync()).data);

const toMessage = ({
  notification,
}: Notifications.NotificationResponse): RemoteMessage | undefined => {
  const trigger = notification.request.trigger as Partial<Notifications.PushNotificationTrigger>;
  if (trigger?.type !== 'push') return undefined;
  const data = trigger.remoteMessage?.data ?? notification.request.content.data;
  return { data: data as Record<string, string> | undefined };
};

/** Messages whose tap brought the running app to the front. */
export const onMessageOpened = (listener: (message: RemoteMessage) => void): Unsubscribe => {
  const subscription = Notifications.addNotificationResponseReceivedListener((response) => {
    const message = toMessage(response);
    if (message) listener(message);
  });
  return () => subscription.remove();
};

/** The message whose tap started the app. */
export const getInitialMessage = async (): Promise<RemoteMessage | null> => {
  const response = Notifications.getLastNotificationResponse();
  return (response && toMessage(response)) ?? null;
};
