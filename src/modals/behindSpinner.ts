import { modalApi, modalStackState } from '#/navigation/modalApi';
import { palette } from '#/ui-kit/palette';

/** Covers the app while it waits, and uncovers it even when the screen has gone meanwhile. */
export const behindSpinner = async <Result>(operation: () => Promise<Result>): Promise<Result> => {
  modalApi.openModal('LoadingIndicatorModal', { color: palette.pastel_green, size: 'large' });
  const spinner = modalStackState.get().at(-1);
  try {
    return await operation();
  } finally {
    modalStackState.close(spinner);
  }
};
