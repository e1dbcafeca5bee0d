/*
 * Opens pages of the phone's settings without making the caller wait; an opening that is rejected
 * ends as a warning in the log.
 */
import { openAppSettings } from '#/platform/appLifecycle';
import { openExactAlarmSettings } from '#/platform/notificationSettings';
import { log } from '#/services/log';

const orLog = (opening: Promise<void>) => {
  opening.catch((error) => log('warn', `The settings did not open: ${error}`, 'Permissions'));
};

/** The phone's page about this app. */
export const navigateToAppSettings = (): void => orLog(openAppSettings());

export const navigateToAndroidAlarmPermissions = (): void => orLog(openExactAlarmSettings());
