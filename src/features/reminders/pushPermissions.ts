import { getErrorMessage } from '@tavrel/utils/getErrorMessage';
import { device } from '#/platform/device';
import { checkNotificationPermission } from '#/platform/localNotifications';
import { getMessagingToken, requestMessagingPermission } from '#/platform/messaging';
import { requestPermissions } from '#/platform/permissions';
import { log } from '#/services/log';
import { selectUserId } from '#/state/accountSelectors';
import { beginErrand } from '#/state/errand';
import { store } from '#/state/store';
import { updateUserAppDataUpstream } from '#/state/userAppData';

const POST_NOTIFICATIONS = 'android.permission.POST_NOTIFICATIONS';
/** From here on Android asks the learner before an app may notify. */
export const API_LEVEL_THAT_ASKS = 33;

/** The address under which pushes reach this device. */
export const getFCMToken = getMessagingToken;

export const updateUserFCMTokenToStore = async (): Promise<void> => {
  const tag = 'updateUserFCMTokenToStore';
  if (!selectUserId(store.getState())) {
    log('debug', "Couldn't find userId when trying to update FCM Token", tag);
    return;
  }
  const isLearnerHere = beginErrand();
  try {
    const fcmToken = await getFCMToken();
    // A browser has none, and must not take the place of the learner's phone.
    if (fcmToken && isLearnerHere()) store.dispatch(updateUserAppDataUpstream({ fcmToken }));
  } catch (error) {
    log('debug', `Error occurred when fetching fcm token ${getErrorMessage(error)}`, tag);
  }
};

/** Whether asking for the permission to notify would show the learner a question. */
export const shouldPromptForNotificationReminderPerms = async (): Promise<boolean> => {
  const isIos = device.platform === 'ios';
  if (!isIos && device.apiLevel < API_LEVEL_THAT_ASKS) return false;
  try {
    const { authorizationStatus, alert } = await checkNotificationPermission();
    return authorizationStatus === 0 || (!isIos && !alert);
  } catch (error) {
    log('debug', `The permission to notify is unknown: ${getErrorMessage(error)}`, 'Notifications');
    return false;
  }
};

const promptOnIos = async () => {
  const answer = await requestMessagingPermission();
  if (answer === 'denied') return;
  log('debug', `User enabled notifications ${answer}`, 'promptForPushNotificationsPermissions');
  void updateUserFCMTokenToStore();
};

const promptOnAndroid = async () => {
  const { [POST_NOTIFICATIONS]: answer } = await requestPermissions([POST_NOTIFICATIONS]);
  if (answer !== 'granted') return;
  log('debug', `Android User enabled notifications ${answer}`);
  void updateUserFCMTokenToStore();
};

/** Asks whether the app may notify, and remembers the device for pushes when it may. */
export const promptForPushNotificationsPermissions = async (): Promise<void> => {
  const isIos = device.platform === 'ios';
  try {
    await (isIos ? promptOnIos() : promptOnAndroid());
  } catch (error) {
    const system = isIos ? '' : 'Android ';
    log(
      'debug',
      `Error occurred when handling permissions for ${system}notifications ${getErrorMessage(error)}`,
      'promptForPushNotificationsPermissions',
    );
  }
};
