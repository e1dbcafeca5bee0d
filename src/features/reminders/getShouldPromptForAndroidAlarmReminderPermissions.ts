import { device } from '#/platform/device';
import { checkNotificationPermission } from '#/platform/localNotifications';
import { getExactAlarmSetting } from '#/platform/notificationSettings';
import { store } from '#/state/store';
import { selectUserAppData } from '#/state/userAppData';
import { API_LEVEL_THAT_ASKS } from './pushPermissions';

/** From here on Android lets an app notify at an exact minute only when it is allowed to. */
const API_LEVEL_GUARDING_EXACT_ALARMS = 31;

const areNotificationsAllowed = async () =>
  device.apiLevel < API_LEVEL_THAT_ASKS || (await checkNotificationPermission()).alert;

/** Whether reminders would come late because the learner was never led to the alarm setting. */
export const getShouldPromptForAndroidAlarmReminderPermissions = async (): Promise<boolean> =>
  device.platform === 'android' &&
  !selectUserAppData(store.getState()).wasAskedForAndroidAlarmPermissions &&
  (await areNotificationsAllowed()) &&
  device.apiLevel >= API_LEVEL_GUARDING_EXACT_ALARMS &&
  (await getExactAlarmSetting()) === 'disabled';
