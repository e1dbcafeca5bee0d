/*
 * Records in the user's app data that the sentence grammar feature was accessed.
 */
import { store } from '#/state/store';
import { updateUserAppDataUpstream } from '#/state/userAppData';

export const updateHasAccessedOrDismissedSentenceFeature = (): void => {
  store.dispatch(updateUserAppDataUpstream({ hasAccessedSentenceGrammarFeature: true }));
};
