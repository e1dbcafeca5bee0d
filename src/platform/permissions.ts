// biome-ignore lint/correctness/useReactNativePlatformComponents: only called where the device is an Android phone
import { type Permission, PermissionsAndroid } from 'react-native';

export type AndroidPermission =
  | 'android.permission.RECORD_AUDIO'
  | 'android.permission.READ_EXTERNAL_STORAGE'
  | 'android.permission.WRITE_EXTERNAL_STORAGE'
  | 'android.permission.POST_NOTIFICATIONS';

export type PermissionAnswer = 'granted' | 'denied' | 'never_ask_again';

/** Asks Android for each of these; rejects when the request itself fails. */
export const requestPermissions = async <Name extends AndroidPermission>(
  names: Name[],
): Promise<Record<Name, PermissionAnswer>> =>
  PermissionsAndroid.requestMultiple(names as Permission[]);
