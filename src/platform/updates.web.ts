import type { UpdatePackage } from './updates';

/** A page is always what the server has: there is no package over it. */
export const getRunningPackage = async (): Promise<UpdatePackage | undefined> => undefined;

/** The server has a newer build, whose files have taken the place of this one's. */
const isReplaced = async () => {
  const page = await (await fetch('/', { cache: 'no-store' })).text();
  const scripts = [...document.querySelectorAll<HTMLScriptElement>('script[src][defer]')];
  return scripts.some(({ src }) => !page.includes(new URL(src).pathname));
};

export const restartApp = async ({ onlyIfPending = false } = {}): Promise<void> => {
  if (!onlyIfPending || (await isReplaced())) window.location.reload();
};
