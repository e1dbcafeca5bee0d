import { canScheduleExactAlarms, openSettings } from 'react-native-permissions';
import { device } from './device';

export type ExactAlarmSetting = 'enabled' | 'disabled' | 'unknown';

/** Whether Android lets the app notify at an exact minute. */
export const getExactAlarmSetting = async (): Promise<ExactAlarmSetting> => {
  if (device.platform !== 'android') return 'unknown';
  return (await canScheduleExactAlarms()) ? 'enabled' : 'disabled';
};

/** Opens the system page where the learner allows it. */
export const openExactAlarmSettings = (): Promise<void> => openSettings('alarms');
