import { buildUserAgent, initServiceApi } from '@tavrel/service-api';
import { buildSettings } from '#/platform/buildSettings';
import { device } from '#/platform/device';
import { request } from '#/platform/http';
import { selectCodePushLabel } from '#/state/codePush';
import { updateServiceMaintenance, updateUpgradeRequired } from '#/state/cover';
import { store } from '#/state/store';
import {
  selectAuthorizationToken,
  selectAuthorizationTokenExpiration,
  selectRefreshToken,
} from './authSelectors';
import type { AuthService } from './authServiceTypes';
import { firebaseApp } from './firebaseApp';
import { watchForLogOut } from './logOutWatch';
import { withRetryModal } from './withRetryModal';

export { invokeInServer } from '@tavrel/service-api';

export const initServiceClient = (authService: AuthService): void =>
  initServiceApi({
    getApiUrl: () => firebaseApp.getRemoteConfigString('apiEndpoint') || buildSettings.API_ENDPOINT,
    getUserAgent: () =>
      buildUserAgent({
        appVersion: device.appVersion,
        buildNumber: device.buildNumber,
        platform: device.platform,
        codePushLabel: selectCodePushLabel(store.getState()),
      }),
    getAuthorizationToken: () => selectAuthorizationToken(store.getState()),
    getAuthorizationTokenExpiration: () => selectAuthorizationTokenExpiration(store.getState()),
    getRefreshToken: () => selectRefreshToken(store.getState()),
    refreshToken: authService.refreshToken,
    logout: authService.logOut,
    watchForLogOut,
    onUpgradeRequired: () => store.dispatch(updateUpgradeRequired(true)),
    onServiceMaintenance: () => store.dispatch(updateServiceMaintenance(true)),
    withRetryModal,
    request,
  });
