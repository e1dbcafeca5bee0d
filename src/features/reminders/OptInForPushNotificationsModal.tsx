import type { ModalProps } from '#/navigation/modalApi';
import { store } from '#/state/store';
import { updateUserAppDataUpstream } from '#/state/userAppData';
import { t } from '#/texts/i18n';
import { PermissionOptIn, type PermissionOptInParams } from './PermissionOptIn';
import { promptForPushNotificationsPermissions } from './pushPermissions';

/** Offers notifications of all kinds; a yes brings up the system's own question. */
export const OptInForPushNotificationsModal = ({ modal }: ModalProps<PermissionOptInParams>) => {
  const { params } = modal;
  if (!params) return null;
  const onConfirmEnableNotifications = () => {
    params.onConfirm();
    modal.closeModal();
    void promptForPushNotificationsPermissions();
  };
  const onSkipAction = () => {
    store.dispatch(updateUserAppDataUpstream({ hasDelayedPushNotificationsOptIn: true }));
    params.onSkip();
    modal.closeModal();
  };
  return (
    <PermissionOptIn
      title={t('GET_NOTIFIED')}
      message={t('GET_NOTIFIED_MESSAGE')}
      confirmText={t('ENABLE_NOTIFICATIONS')}
      onConfirm={onConfirmEnableNotifications}
      onSkip={onSkipAction}
    />
  );
};
