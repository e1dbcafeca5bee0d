import type { GetState } from './createDynamicReducer';
import { selectUserLanguagePairCode } from './preferencesSelectors';

/**
 * For requests about the current language pair: call it as they start, and ask the answered
 * function as they end. It says no once the learner has gone on to another pair.
 */
export const rememberPair = (getState: GetState): (() => boolean) => {
  const code = selectUserLanguagePairCode(getState());
  return () => code !== undefined && selectUserLanguagePairCode(getState()) === code;
};
