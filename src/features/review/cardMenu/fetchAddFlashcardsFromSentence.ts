/*
 * Finds the id of the sentence behind a card and loads that sentence from the service, with a
 * retry dialog's texts at hand.
 */
import type { AnySentence } from '@tavrel/models';
import { getSentenceId } from '#/features/flashcards/content/cardIds';
import type { CardOrBack } from '#/features/flashcards/content/cardRecords';
import { getSentence } from '#/services/olderServiceClient';
import { withRetryModal } from '#/services/withRetryModal';
import { t } from '#/texts/i18n';

/** The card's sentence with what the learner already has of it. */
export const fetchAddFlashcardsFromSentence = async (
  card: CardOrBack | undefined,
): Promise<AnySentence | undefined> => {
  const id = card && getSentenceId(card);
  // A missing card and a card without a sentence both end here, before any request.
  if (!id) throw new Error('Invalid flashcard or flashcard back.');
  // Passed as a function, so each call of it makes a new request.
  return withRetryModal(() => getSentence({ id }), {
    alertTitle: t('REVIEW_SESSION_ADD_MORE_FROM_SENTENCE_ERROR_TITLE'),
    alertMessage: t('REVIEW_SESSION_ADD_MORE_FROM_SENTENCE_ERROR_MESSAGE'),
  });
};
