/*
 * Opens the error report dialog for a coaching sentence and sends what the learner enters to the
 * service.
 */
import { reportErrorOptions } from '#/features/flashcards/errorReports/reportErrorOptions';
import { modalApi } from '#/navigation/modalApi';
import { createCoachingErrorReport } from '#/services/olderServiceClient';
import { noop } from '#/ui-kit/noop';

/** Lets the learner tell the coaches what is wrong with a sentence. */
export const openCoachingScreenReportErrorModal = ({
  sentence,
}: {
  sentence?: { id: string };
}): void => {
  // The type allows a missing sentence, but a report needs its id, so this fails before the dialog
  // opens.
  if (!sentence) {
    throw new Error('Tried to open the report error modal without a selected coaching sentence');
  }
  modalApi.openModal('ReportError', {
    errorOptions: reportErrorOptions,
    onCloseModal: noop,
    // Empty comments are left out of the report altogether.
    onSendFeedback: (errorType: string, comments?: string) =>
      createCoachingErrorReport({
        coachingSentenceId: sentence.id,
        errorType,
        ...(comments && { comments }),
      }),
  });
};
