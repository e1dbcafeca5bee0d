import type { LanguagePairCode } from '@tavrel/models';
import { saveUserProgress } from '#/services/olderServiceClient';
import { beginErrand } from '#/state/errand';
import type { UserLanguageProgress } from '#/state/userProgress';
import { withTimeLimit } from '#/state/withTimeLimit';

/** A request that hangs must not hold up the next one for ever. */
const LONGEST_WAIT_MS = 15_000;

let lastSave: Promise<unknown> = Promise.resolve();

export const waitForSavedProgress = (): Promise<unknown> =>
  withTimeLimit(lastSave, LONGEST_WAIT_MS).catch(() => undefined);

/** A broken streak and the new one that follows at once must reach the server in this order. */
export const saveProgressInOrder = (
  langPairCode: LanguagePairCode,
  { isMatchedWithServer: _isMatched, ...progress }: UserLanguageProgress,
): Promise<unknown> => {
  const isWanted = beginErrand();
  const save = waitForSavedProgress().then(() =>
    isWanted() ? saveUserProgress({ ...progress, langPairCode }) : undefined,
  );
  lastSave = save.catch(() => undefined);
  return save;
};
