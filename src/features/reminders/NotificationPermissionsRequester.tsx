/*
 * Checks the notification permission on mounting, asks the system if it was never asked, or sends
 * the learner to the settings, and reports 'granted' or 'denied'. Refs remember which steps were
 * taken, so each is tried once before a refusal counts as final.
 */
import { useEffect, useRef } from 'react';
import { openAppSettings } from '#/platform/appLifecycle';
import { log } from '#/services/log';
import {
  checkNotificationPermissions,
  type NotificationPermissionStatus,
  requestNotificationPermissions,
} from './localPushNotifications';
import { useAppState } from './useAppState';

type Props = {
  onPermissionsRetrieved: (status: NotificationPermissionStatus) => void;
};

/** Shows nothing itself; leads the learner to a yes or no about notifications and reports it. */
export const NotificationPermissionsRequester = ({ onPermissionsRetrieved }: Props) => {
  const appState = useAppState();
  const wasAsked = useRef(false);
  const wasSentToSettings = useRef(false);
  const isShown = useRef(true);

  // The flag is set before the settings open, so the return to 'active' leads to a new check.
  const sendToSettings = () => {
    wasSentToSettings.current = true;
    openAppSettings().catch((error) => {
      log('warn', `The settings did not open: ${error}`, 'Permissions');
      if (isShown.current) onPermissionsRetrieved('denied');
    });
  };

  const handle = async (status: NotificationPermissionStatus) => {
    if (!isShown.current) return;
    if (status === 'granted') {
      onPermissionsRetrieved(status);
    } else if (status === 'not yet asked' && !wasAsked.current) {
      // Set before asking: if the answer is again 'not yet asked', the nested call reports
      // 'denied' instead of asking forever.
      wasAsked.current = true;
      await handle(await requestNotificationPermissions());
    } else if (wasAsked.current || wasSentToSettings.current) {
      onPermissionsRetrieved('denied');
    } else {
      sendToSettings();
    }
  };

  useEffect(() => {
    // Refs outlive an effect's cleanup, so a rerun has to set this back to true.
    isShown.current = true;
    checkNotificationPermissions(handle);
    return () => {
      isShown.current = false;
    };
  }, []);

  useEffect(() => {
    if (wasSentToSettings.current && appState === 'active') checkNotificationPermissions(handle);
  }, [appState]);

  return null;
};
