import { getFrequencyMixedWords, NEW_MIX } from '#/features/card-making/getFrequencyMixedWords';
import { beginErrand } from '#/state/errand';
import { updateFrequencyMixedWords } from '#/state/learn';
import { selectFrequencyMixedWords } from '#/state/learnSelectors';
import { store } from '#/state/store';

/** Takes a word out of the mix; after the last one, a new mix comes. */
export const updateFrequencyMixedWordsList = async ({ id }: { id: string }): Promise<void> => {
  // The mix of now: since the word was chosen, it may have changed.
  const words = selectFrequencyMixedWords(store.getState());
  if (!words) return;
  const remaining = words.filter((word) => word.id !== id);
  if (remaining.length > 0) {
    store.dispatch(updateFrequencyMixedWords(remaining));
    return;
  }
  const isWanted = beginErrand({ ofPair: true, newestOf: NEW_MIX });
  const newWords = await getFrequencyMixedWords();
  // Without a mix, the screen asks for one when it comes up the next time.
  if (isWanted()) {
    store.dispatch(updateFrequencyMixedWords(Array.isArray(newWords) ? newWords : undefined));
  }
};
