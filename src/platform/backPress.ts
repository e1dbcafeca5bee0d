import { BackHandler, type NativeEventSubscription } from 'react-native';
import { createBackStack, type BackHandler as Handler } from './backStack';

const stack = createBackStack();
let subscription: NativeEventSubscription | undefined;

/** Runs the handlers as the hardware back button does; true when one consumed the press. */
export const pressBack = stack.press;

/**
 * Handlers are asked newest first until one answers true. The subscription is renewed each time, so
 * that these handlers come before those of libraries.
 */
export const addBackHandler = (handler: Handler) => {
  subscription?.remove();
  subscription = BackHandler.addEventListener('hardwareBackPress', stack.press);
  return stack.add(handler);
};
