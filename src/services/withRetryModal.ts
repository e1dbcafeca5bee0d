import { modalApi } from '#/navigation/modalApi';

type RetryModalOptions = {
  hideLoadingModal?: boolean;
  alertTitle?: string;
  alertMessage?: string;
  /** Offers no retry at all. */
  criticalOnly?: boolean;
  criticalTitle?: string;
  criticalMessage?: string;
  primaryActionText?: string;
  secondaryActionText?: string;
};

const offerRetry = <Result>(
  operation: () => Promise<Result>,
  firstFailure: unknown,
  options: RetryModalOptions,
) =>
  new Promise<Result>((resolve, reject) => {
    modalApi.openModal('AlertToCriticalModal', {
      ...options,
      // A failure goes back to the alert, which counts the attempts.
      onPrimaryActionPressed: async () => resolve(await operation()),
      onSecondaryActionPressed: async () => reject(firstFailure),
    });
  });

/**
 * Runs the operation behind a loading modal. When it fails, the learner may try again or give up;
 * the caller then gets the first failure. Closes every open modal before it settles.
 */
export const withRetryModal = async <Result>(
  operation: () => Promise<Result>,
  options: RetryModalOptions = {},
): Promise<Result> => {
  if (!options.hideLoadingModal) {
    modalApi.openModal('LoadingIndicatorModal', { size: 'large' });
  }
  try {
    return await operation().catch((failure) => offerRetry(operation, failure, options));
  } finally {
    modalApi.closeAllModals();
  }
};
