/**
 * Traces for whoever hunts a bug: give these a body for as long as the hunt lasts. In the app they
 * record nothing.
 */
export const logExtra = (
  _moduleName: string,
  _functionName: string,
  ..._details: unknown[]
): void => {};

export const bug = (..._details: unknown[]): void => {};

export const createModuleLogger =
  (moduleName: string) =>
  (...details: unknown[]): void =>
    logExtra(moduleName, 'UNKNOWN', ...details);
