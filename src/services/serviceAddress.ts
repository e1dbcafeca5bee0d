import { buildUserAgent } from '@tavrel/service-api';
import { buildSettings } from '#/platform/buildSettings';
import { device } from '#/platform/device';
import { selectCodePushLabel } from '#/state/codePush';
import { store } from '#/state/store';
import { firebaseApp } from './firebaseApp';

/** The makers can send apps that are out already to another address. */
export const getApiUrl = (): string => {
  const address = firebaseApp.getRemoteConfigString('apiEndpoint');
  return /^(https?:\/)?\/\S+$/.test(address) ? address : buildSettings.API_ENDPOINT;
};

/** How the app names itself to the service. */
export const getUserAgent = (): string =>
  buildUserAgent({
    appVersion: device.appVersion,
    buildNumber: device.buildNumber,
    platform: device.platform,
    codePushLabel: selectCodePushLabel(store.getState()),
  });
