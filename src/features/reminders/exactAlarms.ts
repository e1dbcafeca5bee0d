import { device } from '#/platform/device';
import { getExactAlarmSetting, openExactAlarmSettings } from '#/platform/notificationSettings';

/** From here on Android lets an app notify at an exact minute only when it is allowed to. */
const API_LEVEL_GUARDING_EXACT_ALARMS = 31;

/** Whether reminders can't be set until the learner changes the phone's settings. */
export const areExactAlarmsBlocked = async (): Promise<boolean> =>
  device.platform === 'android' &&
  device.apiLevel >= API_LEVEL_GUARDING_EXACT_ALARMS &&
  (await getExactAlarmSetting()) !== 'enabled';

/** Leads to the setting, where it is needed. */
export const promptForAndroidAlarmReminderPermissions = async (): Promise<void> => {
  if (await areExactAlarmsBlocked()) await openExactAlarmSettings();
};
