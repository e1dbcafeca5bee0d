/*
 * Opens the error report modal for a card and ties its two callbacks to the session and to the
 * report.
 */
import { createErrorReportFromCard } from '#/features/flashcards/errorReports/createErrorReportFromCard';
import { reportErrorOptions } from '#/features/flashcards/errorReports/reportErrorOptions';
import { modalApi } from '#/navigation/modalApi';
import type { CardMenuAction } from './CardMenuAction';

export const openReportErrorModal = ({
  card,
  send,
}: Pick<CardMenuAction, 'send'> & { card: CardMenuAction['cardOrBack'] }): void => {
  if (!card) {
    throw new Error('Tried to open the report error modal without a selected card or card back');
  }
  modalApi.openModal('ReportError', {
    errorOptions: reportErrorOptions,
    // Only closing is told to the session; sending a report is not.
    onCloseModal: () => send({ type: 'CLOSE_MODAL' }),
    // The card is fixed when the modal opens, so the report concerns that one even if the session
    // moves on.
    onSendFeedback: (selectedError: string, feedback?: string) =>
      createErrorReportFromCard({ cardOrCardBack: card, feedback, selectedError }),
  });
};
