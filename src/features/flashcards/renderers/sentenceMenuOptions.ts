import type { AnySentence } from '@tavrel/models';
import type { CardMenuOptionKey } from '../card/cardMenuOptions';

/** Only sentences curated around a word have their grammar explained. */
export const getSentenceMenuOptions = (sentence: AnySentence): CardMenuOptionKey[] => [
  'CHANGE_IMAGE',
  'SEE_TRANSLATION',
  ...(sentence.is_special_word_sentence ? (['SEE_GRAMMAR'] as const) : []),
  'ADD_FLASHCARDS_FROM_SENTENCE',
  'REPORT_ERROR',
  'DELETE_FLASHCARD',
];
