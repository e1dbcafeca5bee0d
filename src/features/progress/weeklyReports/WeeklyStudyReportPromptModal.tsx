/*
 * Fills the shared prompt card with the texts that invite the learner to open a weekly study
 * report. It decides nothing itself: both answers go straight to the callbacks in the modal's
 * params, so whoever opens the modal handles what follows.
 */
import type { ModalProps } from '#/navigation/modalApi';
import { t } from '#/texts/i18n';
import { ReportPromptCard } from '../ReportPromptCard';

type Params = {
  isFirstPrompt: boolean;
  /** The report's rank, the newest being the first. */
  milestone: number;
  /**
   * Neither callback is wrapped here, so closing the modal is left to them or to the card.
   */
  onAccept: () => void;
  onDismiss: () => void;
};

export const WeeklyStudyReportPromptModal = ({ modal }: ModalProps<Params>) => {
  // Params are required: opening the modal without them would throw here.
  const { isFirstPrompt, onAccept, onDismiss } = modal.params!;
  return (
    <ReportPromptCard
      closeTestId="DismissWeeklyStudyReportPromptModal"
      title={t(`WEEKLY_STUDY_REPORT.promptModal.title.${isFirstPrompt ? 'firstPrompt' : 'other'}`)}
      text={t('WEEKLY_STUDY_REPORT.promptModal.body')}
      declineText={t('WEEKLY_STUDY_REPORT.promptModal.buttons.decline')}
      acceptText={t('WEEKLY_STUDY_REPORT.promptModal.buttons.accept')}
      onAccept={onAccept}
      onDismiss={onDismiss}
    />
  );
};
