/*
 * Opens the sentence picker from a review and brings the session back afterwards.
 */
import type { AnySentence } from '@tavrel/models';
import { navigationApi } from '#/navigation/navigationApi';
import type { CardMenuAction } from './CardMenuAction';

export const navigateToSentencePicker = ({
  send,
  sentence,
}: Pick<CardMenuAction, 'send'> & { sentence: AnySentence | undefined }): void => {
  if (!sentence) {
    throw new Error('Tried to navigate to sentence picker without a selected sentence');
  }
  // Adding cards and merely closing send the same event, so the session does not learn which of
  // them happened.
  const returnToReview = () => send({ type: 'CLOSE_MODAL' });
  navigationApi.navigate('SentencePicker', {
    sentence,
    wasOpenedFromReviewSession: true,
    afterAddCallback: returnToReview,
    onCloseCallback: returnToReview,
  });
};
