import type { GetRoundsWOTDData } from '@tavrel/models';
import { invokeInServer } from '#/services/serviceClient';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { store } from '#/state/store';

export const getRounds = async (): Promise<GetRoundsWOTDData | undefined> => {
  const langPairCode = selectUserLanguagePairCode(store.getState());
  if (!langPairCode) return undefined;
  try {
    return await invokeInServer('getRoundsWOTD', { params: { langPairCode } });
  } catch (failure) {
    console.debug('No rounds of the word of the day:', failure);
    return undefined;
  }
};
