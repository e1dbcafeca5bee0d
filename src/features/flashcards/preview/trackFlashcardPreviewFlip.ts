/*
 * Reports a card flip to analytics, adding the learner's levels to the fields the caller passes.
 * Both levels are looked up by language pair code in one snapshot of the store, so they belong to
 * the same state.
 */
import { analytics } from '#/services/analytics';
import { selectGetUserLevel, selectGetUserPronunciationLevel } from '#/state/learnSelectors';
import { formatPronunciationLevel, formatUserLevel } from '#/state/preferenceRecords';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import type { PreviewCardType } from './flashcardKinds';

export const trackFlashcardPreviewFlip = (card: {
  flashcardType: PreviewCardType;
  numberOfFlashcards: number;
}): void => {
  const state = store.getState();
  const code = selectUserLanguagePairCode(state);
  // Without a language pair there is no level to look up, and the flip goes unreported.
  if (!code) return;
  analytics.track('Flashcard preview flip', {
    ...card,
    userLevel: formatUserLevel(selectGetUserLevel(state)(code)),
    userPronunciationLevel: formatPronunciationLevel(selectGetUserPronunciationLevel(state)(code)),
  });
};
