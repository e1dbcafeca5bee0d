/*
 * Chooses the text of the reminder row from the switch, the permission and the time; "13:30"
 * becomes "1:30 pm".
 */
import { from24To12HourTimeString } from '#/features/reminders/reminderTimes';
import { logFailure } from '#/services/logFailure';
import { t } from '#/texts/i18n';

type Reminders = {
  isEnabled: boolean;
  /** Unknown until it was first read. */
  permission?: string;
  /** "HH:mm" */
  time: string;
};

export const getReminderLabel = ({ isEnabled, permission, time }: Reminders): string => {
  // Checked before isEnabled, so the row doesn't claim to be disabled while the permission is
  // still unknown.
  if (!permission) return t('NOTIFICATION_PICKER.label.empty');
  if (!isEnabled || permission !== 'granted') return t('NOTIFICATION_PICKER.label.disabled');
  try {
    return t('NOTIFICATION_PICKER.label.enabled', { time: from24To12HourTimeString(time) });
  } catch (failure) {
    // A bad time costs only the time in the label, not the whole screen.
    logFailure(`The reminder time "${time}" can't be read`, failure);
    return t('NOTIFICATION_PICKER.label.empty');
  }
};
