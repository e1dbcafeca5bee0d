import { registerRootComponent as registerWithShell } from 'expo';
import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

/** Phones' shells of our own start the app by this name. */
const ROOT_NAME = 'Tavrel';

export const registerRootComponent = (component: ComponentType): void => {
  AppRegistry.registerComponent(ROOT_NAME, () => component);
  registerWithShell(component);
};
