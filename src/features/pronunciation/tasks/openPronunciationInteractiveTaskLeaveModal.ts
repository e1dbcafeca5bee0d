/*
 * Asks the learner whether to leave an unfinished task, and sends the answer to the machine as one
 * of two events. It changes nothing itself.
 */
import { modalApi } from '#/navigation/modalApi';
import { t } from '#/texts/i18n';

type LeaveEvent = { type: 'CONFIRM_BACK' | 'ABORT_GOING_BACK' };

export const openPronunciationInteractiveTaskLeaveModal = ({
  send,
}: {
  send: (event: LeaveEvent) => void;
}): void => {
  // Shared by the "no" button and onBack, so going back from the popup without a choice counts as
  // staying.
  const stay = () => send({ type: 'ABORT_GOING_BACK' });
  modalApi.openModal('Popup', {
    popupData: {
      title: t('CANCEL'),
      subtitle: t('PRONUNCIATION_PICKER_LEAVE_TITLE'),
      buttons: [
        {
          onPress: () => send({ type: 'CONFIRM_BACK' }),
          size: 'big',
          text: t('PRONUNCIATION_PICKER_LEAVE_YES'),
        },
        { onPress: stay, size: 'big', text: t('PRONUNCIATION_PICKER_LEAVE_NO') },
      ],
      onBack: stay,
    },
  });
};
