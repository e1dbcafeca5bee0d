import * as Updates from 'expo-updates';
import { DevSettings } from 'react-native';

export type UpdatePackage = {
  label: string;
};

/** The over-the-air update that is running; nothing while the app runs as it was installed. */
export const getRunningPackage = async (): Promise<UpdatePackage | undefined> => {
  if (!Updates.isEnabled || Updates.isEmbeddedLaunch || !Updates.updateId) return undefined;
  const { metadata } = Updates.manifest as { metadata?: { label?: string } };
  return { label: metadata?.label ?? Updates.updateId };
};

/** With `onlyIfPending`, nothing happens unless a downloaded update waits for the restart. */
export const restartApp = async ({ onlyIfPending = false } = {}): Promise<void> => {
  if (onlyIfPending && !Updates.latestContext.isUpdatePending) return;
  if (__DEV__) DevSettings.reload();
  else await Updates.reloadAsync();
};
