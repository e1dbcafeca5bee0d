import type { ErrorHandler } from './scriptErrors';

/** A page goes on after an error, so none is fatal. */
export const setScriptErrorHandler = (handler: ErrorHandler) => {
  window.addEventListener('error', ({ error, message }) =>
    handler(error instanceof Error ? error : message, false),
  );
};
