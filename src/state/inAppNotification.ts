/*
 * Keeps at most one in-app notification: a new one overwrites whatever is there, so nothing queues
 * up, and both clearing and an app reset leave the content undefined.
 */
import { resetApp } from './commonActions';
import { createDynamicReducer } from './createDynamicReducer';

export type InAppNotificationState = {
  content?: unknown;
};

const INITIAL_STATE: InAppNotificationState = {};

export const inAppNotificationReducer = createDynamicReducer('IN_APP_NOTIFICATION', INITIAL_STATE);

export const newInAppNotification = inAppNotificationReducer.createAction<unknown>(
  'NEW_NOTIFICATION',
  (_state, { payload }) => ({ content: payload }),
);
export const clearInAppNotification = inAppNotificationReducer.createAction(
  'CLEAR_NOTIFICATION',
  () => ({ content: undefined }),
);
inAppNotificationReducer.createReducer(resetApp, () => INITIAL_STATE);
