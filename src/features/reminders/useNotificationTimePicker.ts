/*
 * Holds a draft of the reminder switch and time apart from the stored values, and derives from the
 * phone's permission what is shown and can be saved. Toggling before the permission was asked for
 * starts the system's question, whose answer arrives through the live permission. Saving just sets
 * a flag: the store is written in onClosed, so the user of this hook has to call it.
 */
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { log } from '#/services/log';
import { beginErrand } from '#/state/errand';
import { updateLocalPushNotifications } from '#/state/preferences';
import {
  selectLocalPushNotificationsEnabled,
  selectLocalPushNotificationsTime,
} from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { SnackbarAPI } from '#/ui-kit/SnackbarAPI';
import { areExactAlarmsBlocked } from './exactAlarms';
import {
  type NotificationPermissionStatus,
  requestNotificationPermissions,
} from './localPushNotifications';
import { toTimeOnWheel } from './reminderTimes';
import { useAppState } from './useAppState';
import { useNotificationsPermissions } from './useNotificationsPermissions';

const useAlarmWarning = () => {
  const appState = useAppState();
  const [isShown, setIsShown] = useState(false);

  // Checks again whenever the app's state changes, since the alarm setting can be changed while
  // the learner is away. A failed check keeps the last known result.
  useEffect(() => {
    let isCurrent = true;
    const checkForAndroidAlarmPermissionsIfApplicable = async () => {
      try {
        const areBlocked = await areExactAlarmsBlocked();
        // A check that finishes after a newer one began, or after unmounting, is ignored.
        if (isCurrent) setIsShown(areBlocked);
      } catch (error) {
        log('debug', `The alarm setting is unknown: ${error}`, 'Notifications');
      }
    };
    void checkForAndroidAlarmPermissionsIfApplicable();
    return () => {
      isCurrent = false;
    };
  }, [appState]);

  return isShown;
};

/** The switch and the time while they are edited, under what the phone allows. */
export const useNotificationTimePicker = (
  initialPermissionState: NotificationPermissionStatus | undefined,
) => {
  const storedEnabled = useSelector(selectLocalPushNotificationsEnabled);
  const storedTime = useSelector(selectLocalPushNotificationsTime);
  const livePermission = useNotificationsPermissions();
  const permission = livePermission ?? initialPermissionState;

  const [enabled, setEnabled] = useState(storedEnabled);
  // A stored "13:10" is not on the wheel, so the draft starts at the default time and already
  // counts as a change.
  const [time, setTime] = useState(() => toTimeOnWheel(storedTime));
  const [wasAskedHere, setWasAskedHere] = useState(false);
  const [wasGrantedHere, setWasGrantedHere] = useState(false);
  const [isSaved, setIsSaved] = useState(false);
  // React calls beginErrand on the first render and keeps the function it returns, which onClosed
  // asks before it writes.
  const [isLearnerHere] = useState(beginErrand);

  const onSave = () => setIsSaved(true);

  const onUserPermissionAnswer = (isGranted: boolean) => {
    if (isGranted) {
      setWasGrantedHere(true);
      return;
    }
    setEnabled(false);
    onSave();
    SnackbarAPI.showSnackbar(t('NOTIFICATION_PICKER.permission_denied'), {
      backgroundColor: palette.gunpowder,
      duration: 2000,
      marginBottom: config.tabbar_height + 10,
    });
  };

  // The system's answer shows when the learner is back from its question.
  useEffect(() => {
    if (wasAskedHere && livePermission) onUserPermissionAnswer(livePermission === 'granted');
  }, [livePermission]);

  const onToggleNotifications = () => {
    if (permission !== 'not yet asked') {
      setEnabled(!enabled);
      return;
    }
    // Sets rather than flips: the switch looks off without permission even where the draft is on,
    // and flipping would then turn it off.
    setEnabled(true);
    setWasAskedHere(true);
    void requestNotificationPermissions();
  };

  const isDenied = permission === 'denied';
  const isWheelLive = enabled && permission === 'granted';
  // A permission granted here is worth saving by itself: with reminders already stored as on,
  // neither switch nor time would differ.
  const hasChange = storedEnabled !== enabled || time !== storedTime || wasGrantedHere;
  return {
    initialTime: storedTime,
    isAlarmWarningShown: useAlarmWarning(),
    isDenied,
    isWheelLive,
    isSwitchOn: permission ? isWheelLive : enabled,
    canSave: hasChange && !isDenied,
    isSaved,
    onTimeSelected: setTime,
    onToggleNotifications,
    onSave,
    /** Closing without saving counts as a decision too, for what is stored. */
    onClosed: () => {
      if (!isLearnerHere()) return;
      store.dispatch(
        updateLocalPushNotifications(
          isSaved ? { enabled, time } : { enabled: storedEnabled, time: storedTime },
        ),
      );
    },
  };
};
