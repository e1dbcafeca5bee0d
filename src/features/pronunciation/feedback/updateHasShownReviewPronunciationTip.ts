/*
 * Records in the user's app data that the review practice tooltip was shown.
 */
import { store } from '#/state/store';
import { updateUserAppDataUpstream } from '#/state/userAppData';

export const updateHasShownReviewPronunciationTip = (): void => {
  store.dispatch(updateUserAppDataUpstream({ hasShownReviewPronunciationPracticeTooltip: true }));
};
