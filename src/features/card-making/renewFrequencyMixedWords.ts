import { logFailure } from '#/services/logFailure';
import { beginErrand } from '#/state/errand';
import { updateFrequencyMixedWords } from '#/state/learn';
import { store } from '#/state/store';
import { getFrequencyMixedWords, NEW_MIX } from './getFrequencyMixedWords';

/** Brings a new mix of words to learn. The old one stays when none comes. */
export const renewFrequencyMixedWords = async (): Promise<void> => {
  const isWanted = beginErrand({ ofPair: true, newestOf: NEW_MIX });
  try {
    const words = await getFrequencyMixedWords();
    // In place of a list, a failure may come.
    if (isWanted() && Array.isArray(words)) store.dispatch(updateFrequencyMixedWords(words));
  } catch (error) {
    logFailure('There are no new words for the mix', error);
  }
};
