import { buildSettings } from '#/platform/buildSettings';
import { cloudAnalytics } from '#/platform/cloudAnalytics';
import { getRunningPackage } from '#/platform/updates';
import { authService } from '#/services/authService';
import { fetchAndUpdateFirebaseState } from '#/services/fetchAndUpdateFirebaseState';
import { firebaseApp } from '#/services/firebaseApp';
import { logFailure } from '#/services/logFailure';
import { setAuthService } from '#/services/olderServiceClient';
import { RealTimeConfigService } from '#/services/RealTimeConfigService';
import { initServiceClient } from '#/services/serviceClient';
import { updateLocalPackage } from '#/state/codePush';
import { stopLoadingAndBlockingDailyGoals } from '#/state/dailyGoals';
import { mainReducer } from '#/state/main';
import { selectCanUserAutomaticallyLogIn } from '#/state/preferencesSelectors';
import { updateRealTimeConfig } from '#/state/realTimeConfig';
import type { Dispatch, GetState } from '#/state/storeTypes';
import { withTimeLimit } from '#/state/withTimeLimit';
import { config } from '#/ui-kit/config';

/**
 * How long each half of the start-up may keep the splash up. What a slow service still owes arrives
 * behind the first screen, which the state of the last run fills.
 */
const PATIENCE_MS = 4000;

const startCloud = async () => {
  cloudAnalytics.setUserProperty('appEnvironment', (buildSettings.BUILD ?? '').toLowerCase());
  cloudAnalytics.setUserProperty('appVersion', config.app_version);
  cloudAnalytics.setUserProperty('appBuildNumber', config.app_build_number);
  await firebaseApp.initRemoteConfig();
  // Each asks the cloud: together they cost one round trip.
  await Promise.all([firebaseApp.updateRemoteConfig(), fetchAndUpdateFirebaseState()]);
};

const startUp = async (dispatch: Dispatch, getState: GetState) => {
  // The flag is persisted: a load that the last run never finished must not block this one.
  dispatch(stopLoadingAndBlockingDailyGoals());
  try {
    await withTimeLimit(startCloud(), PATIENCE_MS);
  } catch (failure) {
    logFailure('The cloud did not start', failure);
  }
  setAuthService(authService);
  initServiceClient(authService);
  const canLogIn = selectCanUserAutomaticallyLogIn(getState());
  const branches = Promise.all([
    RealTimeConfigService.getConfig().then((found) => dispatch(updateRealTimeConfig(found))),
    getRunningPackage().then((found) => dispatch(updateLocalPackage(found))),
    canLogIn ? authService.appLogIn() : undefined,
  ]);
  await withTimeLimit(branches, PATIENCE_MS);
};

/** What happens between the restored state and the first screen. */
export const initializeApp = mainReducer.createAsyncAction('INIT', 'init', startUp, (state) => ({
  ...state,
  versionBuildNo: config.app_full_version,
}));
