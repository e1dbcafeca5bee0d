import * as SplashScreen from 'expo-splash-screen';

/** Keeps the system's splash until `hideSplash`; to be called before anything is drawn. */
export const keepSplash = async (): Promise<void> => {
  await SplashScreen.preventAutoHideAsync();
};

export const hideSplash = (): Promise<void> => SplashScreen.hideAsync();
