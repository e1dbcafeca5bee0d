/*
 * Moves home notifications between the server, the store and the phone's link handling. A refresh
 * asks for the user-specific entries and the remote config side by side, then writes both results
 * to the store. Opening a notification hands its address to the phone and, if it is user-specific,
 * also expires it on the server before taking it out of the store. Work that writes after a wait
 * takes a check from beginErrand first and asks it again before dispatching.
 */
import type {
  LanguagePairCode,
  Level,
  PronunciationLevel,
  UserSpecificNotificationType,
} from '@tavrel/models';
import { canOpenUrl, openUrl } from '#/platform/appLifecycle';
import { analytics } from '#/services/analytics';
import { firebaseApp } from '#/services/firebaseApp';
import { getHomeNotifications } from '#/services/homeNotifications';
import { log } from '#/services/log';
import { invokeInServer } from '#/services/serviceClient';
import { beginErrand } from '#/state/errand';
import { updateFirebaseHomeNotifications } from '#/state/firebaseState';
import {
  fetchHomeUserSpecificNotificationsSuccess,
  removeHomeUserSpecificNotification,
} from '#/state/homeUserSpecificNotifications';
import { formatPronunciationLevel, formatUserLevel } from '#/state/preferenceRecords';
import { store } from '#/state/store';
import type { HomeNotification } from './homeNotifications';

const TAG = 'HOME_NOTIFICATIONS';

export const loadHomeUserSpecificNotifications = () =>
  invokeInServer('getUserSpecificNotifications');

export const fetchAndUpdateHomeNotifications = async (): Promise<void> => {
  const isWanted = beginErrand();
  // If either request rejects, the whole call rejects and neither dispatch below runs.
  const [notifications] = await Promise.all([
    loadHomeUserSpecificNotifications(),
    firebaseApp.updateRemoteConfig(),
  ]);
  if (!isWanted()) return;
  store.dispatch(fetchHomeUserSpecificNotificationsSuccess({ notifications }));
  // Read only now, after the remote config update has resolved, so that the list is taken from the
  // state that update left behind.
  store.dispatch(updateFirebaseHomeNotifications(getHomeNotifications()));
};

export const onUserSpecificNotificationTapped = async (
  notificationType: UserSpecificNotificationType,
): Promise<void> => {
  const isWanted = beginErrand();
  // The server goes first: if this call rejects, the entry stays in the store and can be tapped
  // again.
  await invokeInServer('expireUserSpecificNotification', {
    params: { notification: notificationType },
  });
  if (isWanted()) store.dispatch(removeHomeUserSpecificNotification({ notificationType }));
};

type Opening = {
  notification: HomeNotification;
  langPairCode: LanguagePairCode;
  userLevel: Level;
  userPronunciationLevel: PronunciationLevel;
};

export const openHomeNotificationUrl = async ({
  notification: { isUserSpecific, title, type, url },
  langPairCode,
  userLevel,
  userPronunciationLevel,
}: Opening): Promise<void> => {
  // A phone refuses even to judge an address that it can't read.
  if (!url || !(await canOpenUrl(url).catch(() => false))) return;
  // Neither the opening nor the expiry is awaited, so each needs its own catch; the tap is tracked
  // even if one of them fails later.
  openUrl(url).catch((failure) => log('warn', `${url} did not open: ${failure}`, TAG));
  if (isUserSpecific && type) {
    onUserSpecificNotificationTapped(type).catch((failure) =>
      log('warn', `${type} did not expire: ${failure}`, TAG),
    );
  }
  analytics.track('Home notification tapped', {
    language: langPairCode,
    title,
    userLevel: formatUserLevel(userLevel),
    userPronunciationLevel: formatPronunciationLevel(userPronunciationLevel),
  });
};
