/*
 * Chooses what the translation modal will show for a card or back: a word within its sentence, or
 * the card alone.
 */
import type { AnySentence } from '@tavrel/models';
import { isAnySentenceFlashcardBack } from '@tavrel/models/flashcardBacks';
import { isAnySentenceWithSentenceWordFlashcard } from '@tavrel/models/sentenceFlashcards';
import type { CardOrBack } from '#/features/flashcards/content/cardRecords';
import { getSentence } from '#/features/flashcards/content/cardWords';
import type { TranslationProps } from '../reviewSessionContext';

export const getTranslationForReviewModal = ({
  isTriggeredByTranslationIcon,
  selectedCardOrCardBack: card,
  sentences,
}: {
  isTriggeredByTranslationIcon: boolean;
  selectedCardOrCardBack: CardOrBack | undefined;
  sentences: readonly AnySentence[];
}): TranslationProps => {
  if (!card) throw new Error('Tried to show translation without a card or card back');
  // The word is always matched by its exact text here.
  const shared = { isTriggeredByTranslationIcon, wordExactMatch: true };
  // Only these two kinds carry a `sentence_word`. For the others the card itself serves as the
  // word, and `sentence` stays unset.
  return isAnySentenceWithSentenceWordFlashcard(card) || isAnySentenceFlashcardBack(card)
    ? { ...shared, sentence: getSentence(card, sentences), word: card.sentence_word }
    : { ...shared, word: card };
};
