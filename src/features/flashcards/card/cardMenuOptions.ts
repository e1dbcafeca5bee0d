import type { TextKey } from '#/texts/textKeys';

/** What a card's menu can offer, in the order in which it does. */
export const cardMenuOptions = {
  CHANGE_IMAGE: 'REVIEW_CARD_CHANGE_IMAGE',
  SEE_TRANSLATION: 'REVIEW_CARD_SEE_TRANSLATION',
  SEE_GRAMMAR: 'REVIEW_CARD_SEE_SENTENCE_GRAMMAR',
  ADD_FLASHCARDS_FROM_SENTENCE: 'REVIEW_CARD_ADD_FLASHCARDS_FROM_SENTENCE',
  REPORT_ERROR: 'REVIEW_CARD_REPORT_ERROR',
  DELETE_FLASHCARD: 'REVIEW_CARD_DELETE_FLASHCARD',
} as const satisfies Record<string, TextKey>;

export type CardMenuOptionKey = keyof typeof cardMenuOptions;
