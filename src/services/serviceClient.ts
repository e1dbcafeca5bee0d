/*
 * Gives the service API package what it needs from the app: address and user agent, tokens, the
 * auth service's refresh and log-out, and dispatches that raise the upgrade and maintenance flags.
 * The tokens are passed as getters, so each call reads the store as it is then and not as it was
 * at the start.
 */
import { initServiceApi } from '@tavrel/service-api';
import { request } from '#/platform/http';
import {
  selectAuthorizationToken,
  selectAuthorizationTokenExpiration,
  selectRefreshToken,
} from '#/state/authSelectors';
import { updateServiceMaintenance, updateUpgradeRequired } from '#/state/cover';
import { beginErrand } from '#/state/errand';
import { store } from '#/state/store';
import type { AuthService } from './authServiceTypes';
import { getApiUrl, getUserAgent } from './serviceAddress';
import { withRetryModal } from './withRetryModal';

export { invokeInServer } from '@tavrel/service-api';

export const initServiceClient = (authService: AuthService): void =>
  initServiceApi({
    getApiUrl,
    getUserAgent,
    getAuthorizationToken: () => selectAuthorizationToken(store.getState()),
    getAuthorizationTokenExpiration: () => selectAuthorizationTokenExpiration(store.getState()),
    getRefreshToken: () => selectRefreshToken(store.getState()),
    refreshToken: authService.refreshToken,
    logout: authService.logOut,
    // The function from beginErrand is true while the errand is still wanted; the package asks
    // whether the learner has logged out, so the answer is turned round.
    watchForLogOut: () => {
      const isWanted = beginErrand();
      return () => !isWanted();
    },
    onUpgradeRequired: () => store.dispatch(updateUpgradeRequired(true)),
    onServiceMaintenance: () => store.dispatch(updateServiceMaintenance(true)),
    withRetryModal,
    request,
  });
