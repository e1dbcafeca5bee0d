/*
 * Records in the user's app data that the grammar guide was accessed.
 */
import { store } from '#/state/store';
import { updateUserAppDataUpstream } from '#/state/userAppData';

export const updateHasAccessedOrDismissedGrammarGuideFeature = (): void => {
  store.dispatch(updateUserAppDataUpstream({ hasAccessedGrammarGuideFeature: true }));
};
