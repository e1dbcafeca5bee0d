import * as Notifications from 'expo-notifications';
import type { Unsubscribe } from './listeners';

type NotificationChannel = { id: string; name: string; description: string };

export type NotificationRequest = {
  channel: string;
  id?: number;
  title: string;
  message: string;
  date: Date;
  /** "day" goes on at the same local time every day. */
  repeat?: 'day';
  userData?: Record<string, unknown>;
};

/** `authorizationStatus` is 0 while the system has never asked. */
export type NotificationPermission = { authorizationStatus: number; alert: boolean };

export type NotificationEvent = {
  id?: string;
  title?: string;
  message?: string;
  /** True when the learner tapped the notification. */
  userInteraction: boolean;
  userData: Record<string, unknown>;
  /** To be called when the event is dealt with. */
  finish: (result: 'no new data') => void;
};

/** A notification event as seen while the app is in front, reminders and pushes alike. */
export type ForegroundEvent = {
  type: 'press' | 'delivered';
  detail: { notification: DeliveredNotification };
};

export type DeliveredNotification = {
  id: string;
  title?: string;
  body?: string;
  data: Record<string, unknown>;
};

Notifications.setNotificationHandler({
  handleNotification: async () => ({
    shouldShowBanner: true,
    shouldShowList: true,
    shouldPlaySound: true,
    shouldSetBadge: false,
  }),
});

export const createNotificationChannel = async (channel: NotificationChannel): Promise<boolean> => {
  const { id, name, description } = channel;
  const created = await Notifications.setNotificationChannelAsync(id, {
    name,
    description,
    importance: Notifications.AndroidImportance.DEFAULT,
  });
  return created !== null;
};

/** iOS forgets what is more. */
const MAX_PENDING = 64;

const { DAILY, DATE } = Notifications.SchedulableTriggerInputTypes;

const schedule = (
  { title, message, userData = {} }: NotificationRequest,
  identifier: string | undefined,
  trigger: Notifications.SchedulableNotificationTriggerInput,
) =>
  Notifications.scheduleNotificationAsync({
    identifier,
    content: { title, body: message, data: userData },
    trigger,
  });

const addDays = (date: Date, days: number) => {
  const later = new Date(date);
  later.setDate(date.getDate() + days);
  return later;
};

/** Follows the id of a request in those of its single days. */
const DAY_MARK = '+';

/**
 * A phone repeats from the next possible day on, and knows no later beginning. Then each day has a
 * notification of its own, for as long as the phone keeps them.
 */
const scheduleEveryDay = async (request: NotificationRequest, identifier?: string) => {
  const { channel: channelId, date } = request;
  if (addDays(date, -1).getTime() <= Date.now()) {
    const [hour, minute] = [date.getHours(), date.getMinutes()];
    await schedule(request, identifier, { type: DAILY, channelId, hour, minute });
    return;
  }
  const pending = await Notifications.getAllScheduledNotificationsAsync();
  const days = Array.from({ length: Math.max(1, MAX_PENDING - pending.length) }, (_, day) => day);
  await Promise.all(
    days.map((day) =>
      schedule(request, identifier && `${identifier}${DAY_MARK}${day}`, {
        type: DATE,
        channelId,
        date: addDays(date, day),
      }),
    ),
  );
};

export const cancelNotification = async (id: string): Promise<void> => {
  const pending = await Notifications.getAllScheduledNotificationsAsync();
  await Promise.all(
    pending
      .filter(({ identifier }) => identifier.split(DAY_MARK)[0] === id)
      .map(({ identifier }) => Notifications.cancelScheduledNotificationAsync(identifier)),
  );
};

/** A request with the id of a pending one takes its place. */
export const scheduleNotification = async (request: NotificationRequest): Promise<void> => {
  const { channel: channelId, date, id, repeat } = request;
  const identifier = id === undefined ? undefined : String(id);
  if (identifier) await cancelNotification(identifier);
  if (repeat === 'day') await scheduleEveryDay(request, identifier);
  else await schedule(request, identifier, { type: DATE, channelId, date });
};

export const cancelAllNotifications = (): Promise<void> =>
  Notifications.cancelAllScheduledNotificationsAsync();

const toPermission = (
  answer: Notifications.NotificationPermissionsStatus,
): NotificationPermission => ({
  authorizationStatus: answer.status === 'undetermined' ? 0 : answer.granted ? 2 : 1,
  alert: answer.ios ? answer.ios.allowsAlert === true : answer.granted,
});

/** Android says "denied" also before it has ever asked; then it can still be asked. */
const canStillAsk = (answer: Notifications.NotificationPermissionsStatus) =>
  answer.android !== undefined && !answer.granted && answer.canAskAgain;

export const checkNotificationPermission = async (): Promise<NotificationPermission> => {
  const answer = await Notifications.getPermissionsAsync();
  return canStillAsk(answer) ? { authorizationStatus: 0, alert: false } : toPermission(answer);
};

/** Asks for alerts alone. */
export const requestNotificationPermission = async (): Promise<NotificationPermission> =>
  toPermission(
    await Notifications.requestPermissionsAsync({
      ios: { allowAlert: true, allowBadge: false, allowSound: false },
    }),
  );

const toDelivered = ({ request }: Notifications.Notification): DeliveredNotification => ({
  id: request.identifier.split(DAY_MARK)[0] as string,
  title: request.content.title ?? undefined,
  body: request.content.body ?? undefined,
  data: request.content.data ?? {},
});

const isPush = ({ request }: Notifications.Notification) =>
  (request.trigger as { type?: string } | null)?.type === 'push';

/** The app's own reminders: delivered or tapped, also the tap that started the app. */
export const onNotification = (listener: (event: NotificationEvent) => void): Unsubscribe => {
  const handled = new Set<string>();
  const report = (notification: Notifications.Notification, userInteraction: boolean) => {
    if (isPush(notification)) return;
    const { id, title, body, data } = toDelivered(notification);
    // The system counts an event as dealt with by itself.
    const finish = () => {};
    listener({ id, title, message: body, userInteraction, userData: data, finish });
  };
  const reportTap = ({ notification }: Notifications.NotificationResponse) => {
    // The tap that started the app may come both as the last one and as an event.
    const tap = `${notification.request.identifier} ${notification.date}`;
    if (handled.has(tap)) return;
    handled.add(tap);
    report(notification, true);
  };
  const subscriptions = [
    Notifications.addNotificationReceivedListener((notification) => report(notification, false)),
    Notifications.addNotificationResponseReceivedListener(reportTap),
  ];
  const startingTap = Notifications.getLastNotificationResponse();
  if (startingTap) reportTap(startingTap);
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
};

export const onForegroundEvent = (listener: (event: ForegroundEvent) => void): Unsubscribe => {
  const report = (type: ForegroundEvent['type'], notification: Notifications.Notification) =>
    listener({ type, detail: { notification: toDelivered(notification) } });
  const subscriptions = [
    Notifications.addNotificationReceivedListener((event) => report('delivered', event)),
    Notifications.addNotificationResponseReceivedListener((event) =>
      report('press', event.notification),
    ),
  ];
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
};

/** The notification whose tap started the app. */
export const getInitialNotification = async (): Promise<DeliveredNotification | null> => {
  const tap = Notifications.getLastNotificationResponse();
  return tap && toDelivered(tap.notification);
};
