/*
 * Finds out whether a push opened the app and, if it came from outside, dispatches its data to the
 * store. Each platform needs two sources: a subscription for what happens while the app runs, and
 * one query for what started it. Both pass through the same log and the same filter.
 */
import { device } from '#/platform/device';
import { getInitialNotification, onForegroundEvent } from '#/platform/localNotifications';
import { getInitialMessage, onMessageOpened } from '#/platform/messaging';
import { log } from '#/services/log';
import { openedAppViaRemotePushNotification } from '#/state/main';
import { store } from '#/state/store';

type PushData = Record<string, unknown>;

const logReadNotification = (value: unknown) => {
  if (!value) return;
  try {
    // `JSON.stringify` throws on a cyclic value; the catch keeps that from stopping the report
    // that follows.
    log('debug', `App read notification = ${JSON.stringify(value)}`, 'STARTUP');
  } catch {
    log('debug', 'Errored logReadNotification', 'STARTUP::logReadNotification');
  }
};

/** The app's own reminders carry no `isRemote`; only pushes from outside count as opened. */
const reportRemote = (data: PushData | undefined) => {
  if (data?.isRemote === 'true') store.dispatch(openedAppViaRemotePushNotification(data));
};

/**
 * Takes the platform first and returns the handler for `catch`, so a failed query ends in the log.
 */
const logFailedQuery = (platform: string) => (failure: unknown) =>
  log(
    'debug',
    `App ${platform} getInitialNotification error = ${failure}`,
    'STARTUP::getInitialNotification',
  );

const listenOnIos = () => {
  const stop = onForegroundEvent(({ type, detail }) => {
    logReadNotification(detail);
    // Other events of the foreground are logged but don't count as an opening.
    if (type === 'press') reportRemote(detail.notification.data);
  });
  getInitialNotification()
    .then((initial) => {
      // A start without a notification passes harmlessly: the log skips an empty value and
      // `reportRemote` gets undefined.
      logReadNotification(initial);
      reportRemote(initial?.data);
    })
    .catch(logFailedQuery('iOS'));
  return stop;
};

const listenElsewhere = () => {
  const stop = onMessageOpened((message) => {
    logReadNotification(message);
    reportRemote(message?.data);
  });
  getInitialMessage()
    .then((message) => {
      logReadNotification(message);
      reportRemote(message?.data);
    })
    .catch(logFailedQuery('Android'));
  return stop;
};

/** Tells the store when a tapped push brought the learner here; gives back how to stop. */
export const listenToOpenedPushes = (): (() => void) =>
  device.platform === 'ios' ? listenOnIos() : listenElsewhere();
