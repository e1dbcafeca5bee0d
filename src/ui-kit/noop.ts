/**
 * Takes whatever arguments a callback is given and ignores them.
 */
export const noop = (..._args: unknown[]): void => {};
