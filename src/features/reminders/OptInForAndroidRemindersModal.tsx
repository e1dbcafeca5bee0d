import type { ModalProps } from '#/navigation/modalApi';
import { log } from '#/services/log';
import { store } from '#/state/store';
import { updateUserAppDataUpstream } from '#/state/userAppData';
import { t } from '#/texts/i18n';
import { promptForAndroidAlarmReminderPermissions } from './exactAlarms';
import { PermissionOptIn, type PermissionOptInParams } from './PermissionOptIn';

const updateUserAppDataWithAskedPermission = () =>
  store.dispatch(updateUserAppDataUpstream({ wasAskedForAndroidAlarmPermissions: true }));

/** Offers study reminders where Android needs a setting for them. Asked once, whatever the answer. */
export const OptInForAndroidRemindersModal = ({ modal }: ModalProps<PermissionOptInParams>) => {
  const { params } = modal;
  if (!params) return null;
  const onConfirmEnableNotifications = () => {
    params.onConfirm();
    modal.closeModal();
    updateUserAppDataWithAskedPermission();
    promptForAndroidAlarmReminderPermissions().catch((error) =>
      log('warn', `The alarm settings did not open: ${error}`, 'Permissions'),
    );
  };
  const onSkipAction = () => {
    updateUserAppDataWithAskedPermission();
    params.onSkip();
    modal.closeModal();
  };
  return (
    <PermissionOptIn
      title={t('GET_STUDY_REMINDERS')}
      message={t('GET_STUDY_REMINDERS_MESSAGE')}
      confirmText={t('ENABLE_REMINDERS')}
      onConfirm={onConfirmEnableNotifications}
      onSkip={onSkipAction}
    />
  );
};
