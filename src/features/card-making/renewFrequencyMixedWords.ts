import { logFailure } from '#/services/logFailure';
import { beginErrand } from '#/state/errand';
import { updateFrequencyMixedWords } from '#/state/learn';
import { store } from '#/state/store';
import { withTimeLimit } from '#/state/withTimeLimit';
import { getFrequencyMixedWords, NEW_MIX } from './getFrequencyMixedWords';

/** The sets of words wait for the mix, and open without it when it hangs. */
const LONGEST_WAIT_MS = 5000;

/** Brings a new mix of words to learn. The old one stays when none comes. */
export const renewFrequencyMixedWords = async (): Promise<void> => {
  const isWanted = beginErrand({ ofPair: true, newestOf: NEW_MIX });
  try {
    const words = await withTimeLimit(getFrequencyMixedWords(), LONGEST_WAIT_MS);
    // In place of a list, a failure may come.
    if (isWanted() && Array.isArray(words)) store.dispatch(updateFrequencyMixedWords(words));
  } catch (error) {
    logFailure('There are no new words for the mix', error);
  }
};
