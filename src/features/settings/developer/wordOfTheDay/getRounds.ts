/*
 * Asks the server for the rounds of the current language pair and turns a missing pair or a
 * failure into undefined, so that callers needn't catch a failed request.
 */
import type { GetRoundsWOTDData } from '@tavrel/models';
import { logFailure } from '#/services/logFailure';
import { invokeInServer } from '#/services/serviceClient';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { store } from '#/state/store';

export const getRounds = async (): Promise<GetRoundsWOTDData | undefined> => {
  const langPairCode = selectUserLanguagePairCode(store.getState());
  if (!langPairCode) return undefined;
  try {
    // The await keeps a rejected request inside the try; a bare return would let it past the
    // catch.
    return await invokeInServer('getRoundsWOTD', { params: { langPairCode } });
  } catch (failure) {
    logFailure('There are no rounds of the word of the day', failure);
    return undefined;
  }
};
