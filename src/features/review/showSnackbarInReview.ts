import { SnackbarAPI } from '#/ui-kit/SnackbarAPI';
import { verticalScale } from '#/ui-kit/scaling';

export const REVIEW_CONTROLS_HEIGHT = verticalScale(40);

/** Shows a message above the answer controls. */
export const showSnackbarInReview = (message: string): void =>
  SnackbarAPI.showSnackbar(message, { marginBottom: REVIEW_CONTROLS_HEIGHT + verticalScale(8) });
