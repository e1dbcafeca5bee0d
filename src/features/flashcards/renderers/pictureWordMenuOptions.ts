import type { FlashcardCreator } from '@tavrel/models';
import type { CardMenuOptionKey } from '../card/cardMenuOptions';

/** Learners don't report errors in what they wrote themselves. */
export const getPictureWordMenuOptions = (creator: FlashcardCreator): CardMenuOptionKey[] => [
  'CHANGE_IMAGE',
  'SEE_TRANSLATION',
  ...(creator === 'tavrel_ombrin' ? (['REPORT_ERROR'] as const) : []),
  'DELETE_FLASHCARD',
];
