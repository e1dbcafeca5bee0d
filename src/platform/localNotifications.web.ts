/*
 * Keeps pending notifications as a JSON list in localStorage and shows them through the browser's
 * Notification while the page is open. Changes to the list go through `savePending`, which also
 * sets the one timer for the earliest item. When it fires, `deliverDue` stores the list with daily
 * items moved on and past ones dropped, then shows what was due and tells both groups of
 * listeners.
 */
import { addPhoneControl } from './browserPhone';
import { createListeners } from './listeners';
import type {
  DeliveredNotification,
  ForegroundEvent,
  NotificationEvent,
  NotificationPermission,
  NotificationRequest,
} from './localNotifications';
import { getNextTime, type PendingNotification } from './pendingNotifications';
import { askForNotifications } from './permissions.web';

const STORAGE_KEY = 'pending-notifications';
/**
 * Browsers hold a timeout in 31 bits; a longer one would fire at once.
 */
const LONGEST_TIMEOUT_MS = 2 ** 31 - 1;

const listeners = createListeners<[NotificationEvent]>();
const foregroundListeners = createListeners<[ForegroundEvent]>();

const readPending = (): PendingNotification[] =>
  JSON.parse(localStorage.getItem(STORAGE_KEY) ?? '[]');

let timer: ReturnType<typeof setTimeout> | undefined;

const savePending = (pending: PendingNotification[]) => {
  localStorage.setItem(STORAGE_KEY, JSON.stringify(pending));
  clearTimeout(timer);
  // For an empty list this is Infinity: the old timer is cleared and no new one set.
  const next = Math.min(...pending.map(({ time }) => time));
  if (next === Number.POSITIVE_INFINITY) return;
  // An item 40 days off is 3,456,000,000 ms away and is cut to 2,147,483,647, about 24.9 days.
  // `deliverDue` then finds nothing due and sets the timer for the rest.
  timer = setTimeout(deliverDue, Math.min(Math.max(0, next - Date.now()), LONGEST_TIMEOUT_MS));
};

const report = (pending: PendingNotification, userInteraction: boolean) => {
  const { id, title, message, userData } = pending;
  listeners.call({ id, title, message, userInteraction, userData, finish: () => {} });
  foregroundListeners.call({
    type: userInteraction ? 'press' : 'delivered',
    detail: { notification: { id, title, body: message, data: userData } },
  });
};

const show = (pending: PendingNotification) => {
  // Without permission the listeners hear nothing either, and `deliverDue` has already moved the
  // item on.
  if (!('Notification' in window) || Notification.permission !== 'granted') return;
  try {
    const shown = new Notification(pending.title, { body: pending.message, tag: pending.id });
    shown.onclick = () => {
      window.focus();
      shown.close();
      report(pending, true);
    };
  } catch (error) {
    // Phones' browsers leave notifications to service workers.
    console.warn('This browser shows no notifications of pages', error);
  }
  // Also reached when the constructor threw, so the app still hears of the delivery.
  report(pending, false);
};

const moveOn = (pending: PendingNotification[], now: number) =>
  pending.flatMap((item) => {
    const time = getNextTime(item, now);
    return time === undefined ? [] : [{ ...item, time }];
  });

function deliverDue() {
  const now = Date.now();
  const pending = readPending();
  // Saved before showing, so a listener that schedules or cancels works on the new list. `moveOn`
  // makes copies: a daily item of 10:00 is stored for tomorrow, while the one in `pending` keeps
  // today's time and is shown below.
  savePending(moveOn(pending, now));
  for (const item of pending) if (item.time <= now) show(item);
}

// What fell due while no page was open is past; the daily ones go on.
savePending(moveOn(readPending(), Date.now()));

export const createNotificationChannel = async () => true;

export const scheduleNotification = async (request: NotificationRequest) => {
  const { id, title, message, date, repeat, userData = {} } = request;
  const scheduled = {
    id: String(id ?? crypto.getRandomValues(new Uint32Array(1))[0]),
    title,
    message,
    time: date.getTime(),
    repeat,
    userData,
  };
  // The same id replaces the earlier item. A time already past gets a delay of 0 and is shown
  // right away.
  savePending([...readPending().filter((other) => other.id !== scheduled.id), scheduled]);
};

export const cancelNotification = async (id: string) =>
  savePending(readPending().filter((pending) => pending.id !== id));

export const cancelAllNotifications = async () => savePending([]);

export const checkNotificationPermission = async (): Promise<NotificationPermission> => {
  const permission = 'Notification' in window ? Notification.permission : 'denied';
  const authorizationStatus = { default: 0, denied: 1, granted: 2 }[permission];
  return { authorizationStatus, alert: permission === 'granted' };
};

export const requestNotificationPermission = async () => {
  await askForNotifications();
  const permission = await checkNotificationPermission();
  // A prompt that was closed without an answer is a no for now; asking on would not end.
  return { ...permission, authorizationStatus: permission.authorizationStatus || 1 };
};

export const onNotification = listeners.add;
export const onForegroundEvent = foregroundListeners.add;
export const getInitialNotification = async (): Promise<DeliveredNotification | null> => null;

addPhoneControl('getPendingNotifications', readPending);
addPhoneControl('tapNotification', (id: string) => {
  // The item stays pending after this tap.
  const tapped = readPending().find((pending) => pending.id === String(id));
  if (!tapped) throw new Error(`No notification ${id} is pending`);
  report(tapped, true);
});
