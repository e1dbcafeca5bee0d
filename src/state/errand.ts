import { selectUserLanguagePairCode } from './preferencesSelectors';
import { store } from './store';

type ErrandOptions = {
  /** It is about the current language pair, and of no use once the learner has gone on to another. */
  ofPair?: boolean;
  /** Of all errands with this name only the newest counts. */
  newestOf?: string;
};

let learnersLeft = 0;
const newest = new Map<string, symbol>();

/** The learner leaves: nothing that is under way may reach the next one. */
export const endErrands = (): void => {
  learnersLeft += 1;
};

/**
 * For whatever waits: a request, a timer, a dialog. Call it as the waiting begins, and ask the
 * answered function as it ends, before anything is stored, dispatched, shown or sent. It says no
 * once the learner has left, has changed the language, or has begun the same anew.
 *
 *     const isWanted = beginErrand({ ofPair: true });
 *     const words = await fetchWords();
 *     if (isWanted()) store.dispatch(wordsFetched(words));
 */
export const beginErrand = ({ ofPair, newestOf }: ErrandOptions = {}): (() => boolean) => {
  const learner = learnersLeft;
  const pair = ofPair ? selectUserLanguagePairCode(store.getState()) : undefined;
  const run = Symbol(newestOf);
  if (newestOf) newest.set(newestOf, run);
  return () =>
    learner === learnersLeft &&
    (!ofPair || (pair !== undefined && pair === selectUserLanguagePairCode(store.getState()))) &&
    (!newestOf || newest.get(newestOf) === run);
};
