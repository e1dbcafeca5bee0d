/*
 * Records in the user's app data that the pronunciation feedback feature has been accessed.
 */
import { store } from '#/state/store';
import { updateUserAppDataUpstream } from '#/state/userAppData';

export const updateHasAccessedOrDismissedPronunciationFeedbackFeature = (): void => {
  store.dispatch(updateUserAppDataUpstream({ hasAccessedPronunciationFeedbackFeature: true }));
};
