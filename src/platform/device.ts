/*
 * Describes the phone and the installed app in one object, filled once when the module loads. What
 * the system does not tell becomes an empty text or a zero inset, so callers need no null checks.
 * The window and screen sizes are snapshots, which a later rotation leaves as they are.
 */
import * as Application from 'expo-application';
import * as ExpoDevice from 'expo-device';
import { Dimensions, Platform } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

type DevicePlatform = 'android' | 'ios';

/**
 * The web variant builds the same type, so a new field needs a value there too.
 */
export type Device = {
  platform: DevicePlatform;
  /** Android's API level; 0 on iOS. */
  apiLevel: number;
  /** The system's own version text, such as "14" or "17.4". */
  systemVersion: string;
  appVersion: string;
  buildNumber: string;
  model: string;
  window: { width: number; height: number };
  screen: { width: number; height: number };
  initialInsets: { top: number; right: number; bottom: number; left: number };
  getManufacturer: () => Promise<string>;
};

/**
 * Picks two fields, as Dimensions also gives scale and fontScale.
 */
const measure = (name: 'window' | 'screen') => {
  const { width, height } = Dimensions.get(name);
  return { width, height };
};

export const device: Device = {
  platform: Platform.OS === 'ios' ? 'ios' : 'android',
  apiLevel: Platform.OS === 'android' ? Platform.Version : 0,
  systemVersion: ExpoDevice.osVersion ?? '',
  appVersion: Application.nativeApplicationVersion ?? '',
  buildNumber: Application.nativeBuildVersion ?? '',
  model: ExpoDevice.modelName ?? '',
  window: measure('window'),
  screen: measure('screen'),
  initialInsets: initialWindowMetrics?.insets ?? { top: 0, right: 0, bottom: 0, left: 0 },
  getManufacturer: async () => ExpoDevice.manufacturer ?? '',
};
