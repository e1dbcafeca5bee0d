/*
 * Reports a flip of a preview card, with the levels of the learner's current language pair added
 * to the card's own properties.
 */
import { analytics } from '#/services/analytics';
import { getLevelsOfPairForAnalyticsEvent } from '#/services/analyticsProperties';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import type { PreviewCardType } from './flashcardKinds';

export const trackFlashcardPreviewFlip = (card: {
  flashcardType: PreviewCardType;
  numberOfFlashcards: number;
}): void => {
  const code = selectUserLanguagePairCode(store.getState());
  // Without a language pair there are no levels to look up, so nothing is sent.
  if (!code) return;
  analytics.track('Flashcard preview flip', {
    ...card,
    ...getLevelsOfPairForAnalyticsEvent(code),
  });
};
