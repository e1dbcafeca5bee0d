/*
 * Builds the device description for the browser from a short profile text, the app's configuration
 * and the window. The text comes from the address or else from local storage, with a default
 * behind both. All of it is read once as the module loads, so a new choice takes a reload.
 */
import app from '../../app.json';
import type { Device } from './device';

const STORAGE_KEY = 'device';
const DEFAULT_PROFILE = 'android-34';

/**
 * A level that is not listed counts as the level minus 20, so 37 gives "17". The older levels and
 * 12L do not follow that rule and need their entries.
 */
const ANDROID_VERSIONS: Record<number, string> = {
  28: '9',
  29: '10',
  30: '11',
  31: '12',
  32: '12L',
  33: '13',
  34: '14',
  35: '15',
  36: '16',
};

type Profile = Pick<
  Device,
  'platform' | 'apiLevel' | 'systemVersion' | 'model' | 'buildNumber' | 'getManufacturer'
>;

/** Reads "android-33", "ios-17.4", "android" or "ios"; nothing for any other text. */
const parseDeviceProfile = (text: string | null): Profile | undefined => {
  // "ios-17.4" gives "ios" and "17.4"; a plain "ios" leaves version undefined, and the defaults
  // below step in. Without a match the empty array leaves both undefined, so neither branch is
  // taken.
  const [, platform, version] = /^(android|ios)(?:-([\d.]+))?$/.exec(text ?? '') ?? [];
  if (platform === 'ios') {
    return {
      platform,
      apiLevel: 0,
      systemVersion: version ?? '17.4',
      model: 'iPhone',
      buildNumber: app.expo.ios.buildNumber,
      getManufacturer: async () => 'Apple',
    };
  }
  if (platform === 'android') {
    const apiLevel = Number.parseInt(version ?? '34', 10);
    return {
      platform,
      apiLevel,
      systemVersion: ANDROID_VERSIONS[apiLevel] ?? String(apiLevel - 20),
      model: 'Browser',
      buildNumber: String(app.expo.android.versionCode),
      // Some browsers have an empty vendor, which ?? would let through.
      getManufacturer: async () => navigator.vendor || 'Browser',
    };
  }
  return undefined;
};

const readProfile = (): Profile => {
  const asked = new URLSearchParams(location.search).get('device');
  // Only a text that parses is stored: a mistyped one leaves the earlier choice in force.
  if (asked && parseDeviceProfile(asked)) localStorage.setItem(STORAGE_KEY, asked);
  return (
    parseDeviceProfile(localStorage.getItem(STORAGE_KEY)) ?? parseDeviceProfile(DEFAULT_PROFILE)!
  );
};

const size = { width: window.innerWidth || 390, height: window.innerHeight || 844 };

/** The browser stands in for a phone: `?device=ios-17.4` switches it, and the choice is kept. */
export const device: Device = {
  ...readProfile(),
  appVersion: app.expo.version,
  window: size,
  screen: size,
  initialInsets: { top: 0, right: 0, bottom: 0, left: 0 },
};
