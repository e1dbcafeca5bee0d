import { device } from '#/platform/device';
import { checkNotificationPermission } from '#/platform/localNotifications';
import { getExactAlarmSetting } from '#/platform/notificationSettings';
import { store } from '#/state/store';
import { selectUserAppData } from '#/state/userAppData';

/** From here on Android asks the learner before an app may notify. */
const API_LEVEL_ASKING_FOR_NOTIFICATIONS = 33;
/** From here on Android lets an app notify at an exact minute only when it is allowed to. */
const API_LEVEL_GUARDING_EXACT_ALARMS = 31;

/** Whether the system would still show its own question. */
export const shouldPromptForNotificationReminderPerms = async (): Promise<boolean> => {
  const isAndroid = device.platform === 'android';
  if (isAndroid && device.apiLevel < API_LEVEL_ASKING_FOR_NOTIFICATIONS) return false;
  try {
    const { authorizationStatus, alert } = await checkNotificationPermission();
    return authorizationStatus === 0 || (isAndroid && !alert);
  } catch {
    return false;
  }
};

const areNotificationsAllowed = async () =>
  device.apiLevel < API_LEVEL_ASKING_FOR_NOTIFICATIONS ||
  (await checkNotificationPermission()).alert;

/** Whether reminders would come late because the learner was never led to the alarm setting. */
export const getShouldPromptForAndroidAlarmReminderPermissions = async (): Promise<boolean> =>
  device.platform === 'android' &&
  !selectUserAppData(store.getState()).wasAskedForAndroidAlarmPermissions &&
  (await areNotificationsAllowed()) &&
  device.apiLevel >= API_LEVEL_GUARDING_EXACT_ALARMS &&
  (await getExactAlarmSetting()) === 'disabled';
