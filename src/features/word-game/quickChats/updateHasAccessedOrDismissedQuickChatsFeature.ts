/*
 * Sets one flag in the user's app data by dispatching an update to the store.
 */
import { store } from '#/state/store';
import { updateUserAppDataUpstream } from '#/state/userAppData';

export const updateHasAccessedOrDismissedQuickChatsFeature = (): void => {
  store.dispatch(updateUserAppDataUpstream({ hasAccessedQuickChatsFeature: true }));
};
