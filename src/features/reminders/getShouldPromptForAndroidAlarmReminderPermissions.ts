import { device } from '#/platform/device';
import { checkNotificationPermission } from '#/platform/localNotifications';
import { store } from '#/state/store';
import { selectUserAppData } from '#/state/userAppData';
import { areExactAlarmsBlocked } from './exactAlarms';
import { API_LEVEL_THAT_ASKS } from './pushPermissions';

const areNotificationsAllowed = async () =>
  device.apiLevel < API_LEVEL_THAT_ASKS || (await checkNotificationPermission()).alert;

/** Whether reminders would come late because the learner was never led to the alarm setting. */
export const getShouldPromptForAndroidAlarmReminderPermissions = async (): Promise<boolean> =>
  device.platform === 'android' &&
  !selectUserAppData(store.getState()).wasAskedForAndroidAlarmPermissions &&
  (await areNotificationsAllowed()) &&
  areExactAlarmsBlocked();
