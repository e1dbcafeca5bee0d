/*
 * Asks the learner whether to open a progress report, with separate wording for the first one. The
 * answer goes straight to the callbacks in the modal's parameters.
 */
import type { ModalProps } from '#/navigation/modalApi';
import { t } from '#/texts/i18n';
import { ReportPromptCard } from '../ReportPromptCard';

type Params = {
  firstTime: boolean;
  onAccept: () => void;
  onDismiss: () => void;
};

export const ProgressReportModal = ({ modal }: ModalProps<Params>) => {
  // The assertion makes params a precondition: opening this modal without them throws here.
  const { firstTime, onAccept, onDismiss } = modal.params!;
  const which = firstTime ? 'first' : 'other';
  return (
    <ReportPromptCard
      closeTestId="DismissNewSentenceNotificationButton"
      title={t(`PROGRESS_REPORT.modal.title.${which}`)}
      text={t(`PROGRESS_REPORT.modal.paragraph.${which}`)}
      declineText={t('PROGRESS_REPORT.modal.buttons.decline')}
      acceptText={t('PROGRESS_REPORT.modal.buttons.accept')}
      onAccept={onAccept}
      onDismiss={onDismiss}
    />
  );
};
