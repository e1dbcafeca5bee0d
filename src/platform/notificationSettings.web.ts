/*
 * Keeps the exact-alarm setting in localStorage and lets a dialog change it. The promise of
 * `openExactAlarmSettings` waits for one of the two buttons.
 */
import { showAlert } from './alerts';
import { coveredBySystem } from './appLifecycle.web';
import type { ExactAlarmSetting } from './notificationSettings';

const STORAGE_KEY = 'exact-alarms';

/** Timers of a page need no permission; tests store "disabled" under "exact-alarms". */
export const getExactAlarmSetting = async (): Promise<ExactAlarmSetting> =>
  localStorage.getItem(STORAGE_KEY) === 'disabled' ? 'disabled' : 'enabled';

export const openExactAlarmSettings = () =>
  coveredBySystem(
    () =>
      new Promise<void>((resolve) => {
        // Stores before it resolves, so a caller that awaited the dialog and asks again gets the
        // new answer.
        const choose = (setting: ExactAlarmSetting) => () => {
          localStorage.setItem(STORAGE_KEY, setting);
          resolve();
        };
        showAlert('Alarms & reminders', 'Allow this app to remind you on time?', [
          { text: "Don't allow", style: 'cancel', onPress: choose('disabled') },
          { text: 'Allow', onPress: choose('enabled') },
        ]);
      }),
  );
