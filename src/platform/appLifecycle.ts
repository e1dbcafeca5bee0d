import { AppState, Linking } from 'react-native';
import type { Unsubscribe } from './listeners';

export type AppLifecycleState = 'active' | 'background' | 'inactive';

const toLifecycleState = (state: string | null): AppLifecycleState =>
  state === 'background' || state === 'inactive' ? state : 'active';

export const getAppState = (): AppLifecycleState => toLifecycleState(AppState.currentState);

export const onAppStateChange = (listener: (state: AppLifecycleState) => void): Unsubscribe => {
  const subscription = AppState.addEventListener('change', (state) =>
    listener(toLifecycleState(state)),
  );
  return () => subscription.remove();
};

/** The link that started the app, if one did. */
export const getInitialUrl = (): Promise<string | null> => Linking.getInitialURL();

/** Links that arrive while the app runs. */
export const onUrl = (listener: (url: string) => void): Unsubscribe => {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
};

export const canOpenUrl = (url: string): Promise<boolean> => Linking.canOpenURL(url);

/** Hands the address to the system; rejects when nothing there takes it. */
export const openUrl = async (url: string): Promise<void> => {
  await Linking.openURL(url);
};

/** Opens this app's own page in the system settings. */
export const openAppSettings = (): Promise<void> => Linking.openSettings();
