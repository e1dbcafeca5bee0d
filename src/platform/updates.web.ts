import type { UpdatePackage } from './updates';

/** A page is always what the server has: there is no package over it, and none pending. */
export const getRunningPackage = async (): Promise<UpdatePackage | undefined> => undefined;

export const restartApp = async ({ onlyIfPending = false } = {}): Promise<void> => {
  if (!onlyIfPending) window.location.reload();
};
