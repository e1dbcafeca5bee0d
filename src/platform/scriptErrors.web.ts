type ErrorHandler = (error: Error | string, isFatal: boolean) => void;

/** A page goes on after an error, so none is fatal. */
export const setScriptErrorHandler = (handler: ErrorHandler) => {
  window.addEventListener('error', ({ error, message }) =>
    handler(error instanceof Error ? error : message, false),
  );
};
