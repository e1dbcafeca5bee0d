/*
 * Gives a page the messaging functions of the phone app. Messages reach the listeners of
 * `onMessageOpened` through the phone control `openMessage`, which wraps the given data as a
 * message; none is ever reported as having started the app.
 */
import { addPhoneControl } from './browserPhone';
import { createListeners } from './listeners';
import type { MessagingPermission, RemoteMessage } from './messaging';
import { askForNotifications } from './permissions.web';

const messageListeners = createListeners<[RemoteMessage]>();

export const requestMessagingPermission = async (): Promise<MessagingPermission> =>
  (await askForNotifications()) === 'granted' ? 'authorized' : 'denied';

/** A page has no address for pushes. */
export const getMessagingToken = async () => '';

export const onMessageOpened = messageListeners.add;
export const getInitialMessage = async (): Promise<RemoteMessage | null> => null;

addPhoneControl('openMessage', (data: Record<string, string>) => messageListeners.call({ data }));
