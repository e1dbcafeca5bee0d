import { selectUserLanguagePairCode } from './preferencesSelectors';
import type { GetState } from './storeTypes';

/**
 * For requests about the current language pair: call it as they start, and ask the answered
 * function as they end. It says no once the learner has gone on to another pair.
 */
export const rememberPair = (getState: GetState): (() => boolean) => {
  const code = selectUserLanguagePairCode(getState());
  return () => code !== undefined && selectUserLanguagePairCode(getState()) === code;
};
