import type { RunningPackage } from './updates';

/** A page is always what the server has: there is no package over it, and none pending. */
export const getRunningPackage = async (): Promise<RunningPackage | undefined> => undefined;

export const restart = async ({ onlyIfPending = false } = {}): Promise<void> => {
  if (!onlyIfPending) window.location.reload();
};
