export type ErrorHandler = (error: Error | string, isFatal: boolean) => void;

type ErrorUtils = {
  setGlobalHandler: (handler: (error: unknown, isFatal?: boolean) => void) => void;
};

/** Errors that nothing caught, also those thrown while a press is handled. */
export const setScriptErrorHandler = (handler: ErrorHandler) => {
  const { ErrorUtils } = globalThis as unknown as { ErrorUtils: ErrorUtils };
  ErrorUtils.setGlobalHandler((error, isFatal) =>
    handler(error instanceof Error ? error : String(error), isFatal ?? false),
  );
};
