/*
 * Moves the stored index to the next tip and, after the last, back to the first: with three tips,
 * 2 becomes (2 + 1) % 3 = 0.
 */
import { sequentialScreenReducer } from '#/state/sequentialScreen';
import { store } from '#/state/store';
import { reviewScreenImageAndTexts } from './reviewScreenImageAndTexts';

/** Brings up the next tip. */
export const reviewScreenUnfocused = sequentialScreenReducer.createAction(
  'REVIEW_SCREEN_UNFOCUSED',
  ({ nextReviewScreen }) => ({
    nextReviewScreen: (nextReviewScreen + 1) % reviewScreenImageAndTexts.length,
  }),
);

export const onReviewScreenUnfocused = (): void => {
  store.dispatch(reviewScreenUnfocused());
};
