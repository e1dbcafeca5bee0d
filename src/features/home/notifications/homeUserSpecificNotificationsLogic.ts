/*
 * Registers the reactions to two actions: loading the home screen fetches the user-specific
 * notifications if the last fetch is too old, and the start of onboarding is passed to its
 * tracker. The fetched list goes to the store through the same success action that the service's
 * full refresh uses.
 */
import { isServiceApiError } from '@tavrel/models/serviceApiErrors';
import { DateTime } from 'luxon';
import { logFailure } from '#/services/logFailure';
import { newUserOnboardingStartedEvent } from '#/services/settingsTrackers';
import { newUserOnboardingStarted } from '#/state/commonActions';
import type { StateWith } from '#/state/createDynamicReducer';
import {
  fetchHomeUserSpecificNotificationsSuccess,
  type HomeUserSpecificNotificationsState,
} from '#/state/homeUserSpecificNotifications';
import { createLogic, type Logic } from '#/state/logic';
import { homeScreenLoaded } from '#/state/main';
import { loadHomeUserSpecificNotifications } from './homeNotificationsService';

/**
 * Having never fetched counts as expired. Otherwise the limit is one day: a fetch 25 hours ago has
 * expired, one 23 hours ago has not.
 */
export const selectAreHomeUserSpecificNotificationsExpired = ({
  homeUserSpecificNotifications: { lastFetchedAt },
}: StateWith<'homeUserSpecificNotifications', HomeUserSpecificNotificationsState>): boolean =>
  lastFetchedAt === undefined ||
  DateTime.fromISO(lastFetchedAt) < DateTime.now().minus({ days: 1 });

export const homeUserSpecificNotificationsLogic: readonly Logic[] = [
  createLogic({
    type: homeScreenLoaded.type,
    process: async ({ getState }, dispatch) => {
      if (!selectAreHomeUserSpecificNotificationsExpired(getState())) return;
      try {
        const notifications = await loadHomeUserSpecificNotifications();
        dispatch(fetchHomeUserSpecificNotificationsSuccess({ notifications }));
      } catch (failure) {
        // No dispatch happens on failure, so the state stays as it was and the next load of the
        // home screen may try again.
        if (isServiceApiError(failure)) logFailure('No notifications came', failure);
      }
    },
  }),
  createLogic({ type: newUserOnboardingStarted.type, process: newUserOnboardingStartedEvent }),
];
