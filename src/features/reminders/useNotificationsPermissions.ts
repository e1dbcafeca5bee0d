import { useEffect, useState } from 'react';
import {
  checkNotificationPermissions,
  type NotificationPermissionStatus,
} from './localPushNotifications';
import { useAppState } from './useAppState';

/** Read anew whenever the learner comes back, perhaps from the system settings. Nothing at first. */
export const useNotificationsPermissions = (): NotificationPermissionStatus | undefined => {
  const appState = useAppState();
  const [status, setStatus] = useState<NotificationPermissionStatus>();

  useEffect(() => {
    let isCurrent = true;
    checkNotificationPermissions((checked) => {
      if (isCurrent) setStatus(checked);
    });
    return () => {
      isCurrent = false;
    };
  }, [appState]);

  return status;
};
