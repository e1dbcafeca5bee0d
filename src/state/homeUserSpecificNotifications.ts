/*
 * Holds a list of user-specific notifications and the time of the last load that succeeded. A load
 * replaces the whole list and stamps the time, a removal edits the list and leaves the time alone,
 * and an app reset puts back the empty start state.
 */
import type { UserSpecificNotificationEntry, UserSpecificNotificationType } from '@tavrel/models';
import { resetApp } from './commonActions';
import { createDynamicReducer } from './createDynamicReducer';

export type HomeUserSpecificNotificationsState = {
  notifications: UserSpecificNotificationEntry[];
  lastFetchedAt?: string;
};

export const INITIAL_HOME_USER_SPECIFIC_NOTIFICATIONS_STATE: HomeUserSpecificNotificationsState = {
  notifications: [],
};

export const homeUserSpecificNotificationsReducer =
  createDynamicReducer<HomeUserSpecificNotificationsState>(
    'HOME_USER_SPECIFIC_NOTIFICATIONS',
    INITIAL_HOME_USER_SPECIFIC_NOTIFICATIONS_STATE,
  );
homeUserSpecificNotificationsReducer.createReducer(
  resetApp,
  () => INITIAL_HOME_USER_SPECIFIC_NOTIFICATIONS_STATE,
);

export const fetchHomeUserSpecificNotificationsSuccess =
  homeUserSpecificNotificationsReducer.createAction<{
    notifications: UserSpecificNotificationEntry[];
  }>('FETCH_HOME_USER_SPECIFIC_NOTIFICATIONS_SUCCESS', (_state, { payload }) => ({
    lastFetchedAt: new Date().toISOString(),
    notifications: payload.notifications,
  }));
/**
 * Removes by type, not by single entry: if two entries share the type, both go. A type that isn't
 * in the list removes nothing.
 */
export const removeHomeUserSpecificNotification =
  homeUserSpecificNotificationsReducer.createAction<{
    notificationType: UserSpecificNotificationType;
  }>('REMOVE_HOME_USER_SPECIFIC_NOTIFICATION', (state, { payload }) => ({
    ...state,
    notifications: state.notifications.filter(({ type }) => type !== payload.notificationType),
  }));
