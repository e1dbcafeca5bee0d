/*
 * Picks the store's name and link once, when the module loads, from the platform and the build
 * settings.
 */
import { buildSettings } from '#/platform/buildSettings';
import { config } from './config';

const { ANDROID_PACKAGE_NAME, APP_STORE_ID } = buildSettings;

const getStore = (): { name: string; link: string } => {
  if (config.isAndroid) {
    return { name: 'Google Play Store', link: `market://details?id=${ANDROID_PACKAGE_NAME}` };
  }
  // Without an id there is no page to point at, so the link stays empty and callers must check it.
  const hasLink = config.isIos && APP_STORE_ID !== '';
  return {
    name: 'App Store',
    link: hasLink ? `itms-apps://itunes.apple.com/app/id${APP_STORE_ID}` : '',
  };
};

/** Where this phone gets newer versions of the app. */
export const appStore = getStore();
