import type { CardMenuOptionKey } from '#/features/flashcards/card/cardMenuOptions';
import type { CardOrBack } from '#/features/flashcards/content/cardRecords';
import type { ReviewSessionEvent } from '../reviewSessionEvents';

/** What a choice from a card's menu tells the session, after it has heard whose menu it is. */
export const cardMenuEvents: Record<CardMenuOptionKey, (card: CardOrBack) => ReviewSessionEvent> = {
  CHANGE_IMAGE: (selectedCardOrCardBack) => ({ type: 'CHANGE_IMAGE', selectedCardOrCardBack }),
  SEE_TRANSLATION: (selectedCardOrCardBack) => ({
    type: 'SEE_TRANSLATION',
    isTriggeredByTranslationIcon: false,
    selectedCardOrCardBack,
  }),
  SEE_GRAMMAR: () => ({ type: 'OPEN_SENTENCE_GRAMMAR' }),
  ADD_FLASHCARDS_FROM_SENTENCE: () => ({ type: 'ADD_FLASHCARDS_FROM_SENTENCE' }),
  REPORT_ERROR: () => ({ type: 'OPEN_REPORT_ERROR_MODAL' }),
  DELETE_FLASHCARD: () => ({ type: 'OPEN_DELETE_FLASHCARD_MODAL' }),
};
