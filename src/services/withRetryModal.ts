import { modalApi, modalStackState } from '#/navigation/modalApi';
import { beginErrand } from '#/state/errand';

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
  /** Aborted when whoever asked has gone: then no alert comes, and nothing of others is closed. */
  signal?: AbortSignal;
};

/** Settles however the alert goes: closed from outside, as by a log-out, it counts as given up. */
const offerRetry = <Result>(
  operation: () => Promise<Result>,
  firstFailure: unknown,
  options: RetryModalOptions,
  isWanted: () => boolean,
) =>
  new Promise<Result>((resolve, reject) => {
    let isTrying = false;
    const tryAgain = async () => {
      isTrying = true;
      try {
        resolve(await operation());
      } finally {
        isTrying = false;
        giveUpIfClosed();
      }
    };
    modalApi.openModal('AlertToCriticalModal', {
      ...options,
      // A failure goes back to the alert, which counts the attempts.
      onPrimaryActionPressed: tryAgain,
      onSecondaryActionPressed: async () => reject(firstFailure),
    });
    const alert = modalStackState.get().at(-1)!;
    const giveUpIfClosed = () => {
      if (modalStackState.get().includes(alert)) return;
      unsubscribe();
      // An attempt that is under way may still succeed, unless its learner has left.
      if (!isTrying || !isWanted()) reject(firstFailure);
    };
    const unsubscribe = modalStackState.subscribe(giveUpIfClosed);
  });

/**
 * Runs the operation behind a loading modal. When it fails, the learner may try again or give up;
 * the caller then gets the first failure. Closes every open modal before it settles.
 */
export const withRetryModal = async <Result>(
  operation: () => Promise<Result>,
  { signal, ...options }: RetryModalOptions = {},
): Promise<Result> => {
  const isOfThisLearner = beginErrand();
  const isWanted = () => isOfThisLearner() && !signal?.aborted;
  if (!options.hideLoadingModal) {
    modalApi.openModal('LoadingIndicatorModal', { size: 'large' });
  }
  try {
    return await operation().catch((failure) => {
      if (!isWanted()) throw failure;
      return offerRetry(operation, failure, options, isWanted);
    });
  } finally {
    // What is open by now may be the next learner's.
    if (isWanted()) modalApi.closeAllModals();
  }
};
