/*
 * Gathers all that a screen with word sets reads from the store into one object, and asks for a
 * load whenever such a screen gains focus. The caller hands in its own focus action, and a retry
 * dispatches that same action, so both take one path through the store.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useSelector } from 'react-redux';
import { EMPTY_BASE_VOCAB_SETS_DATA } from '#/state/learn';
import {
  selectBaseVocabSetsData,
  selectIsLearnDataError,
  selectIsLoadingLearnData,
  selectShouldUserSeeBasicVocabSets,
} from '#/state/learnSelectors';
import type { vocabAndGrammarScreenFocused, vocabScreenFocused } from '#/state/main';
import {
  selectDismissableVocabSet,
  selectUserLanguagePairCode,
} from '#/state/preferencesSelectors';
import type { RootState } from '#/state/rootReducer';
import { store } from '#/state/store';

/**
 * Without a language pair the answer is 0, and the second selector is not run at all.
 */
const selectPendingCelebration = (state: RootState) =>
  selectUserLanguagePairCode(state) ? selectDismissableVocabSet(state) : 0;

/** What the screens with word sets show. Each time one comes up, it asks for what is missing. */
export const useVocabSets = (
  screenFocused: typeof vocabAndGrammarScreenFocused | typeof vocabScreenFocused,
) => {
  // The memoised callback keeps its identity between renders. A new one each time would make the
  // effect run again, and dispatch again, on each render of a focused screen.
  useFocusEffect(
    useCallback(() => {
      store.dispatch(screenFocused());
    }, [screenFocused]),
  );
  const data = useSelector(selectBaseVocabSetsData);
  const { incompleteSets, totalIncompleteSetCount } = data ?? EMPTY_BASE_VOCAB_SETS_DATA;
  // A failed load counts only while there is no data, so sets that came earlier stay on show. The
  // selector hook stands before the && because hooks must run on each render.
  return {
    hasFailed: useSelector(selectIsLearnDataError) && !data,
    tryAgain: () => store.dispatch(screenFocused()),
    dismissableVocabSet: useSelector(selectPendingCelebration),
    incompleteSets,
    isLoading: useSelector(selectIsLoadingLearnData),
    langPairCode: useSelector(selectUserLanguagePairCode),
    shouldSeeSets: useSelector(selectShouldUserSeeBasicVocabSets),
    totalIncompleteSetCount,
  };
};
