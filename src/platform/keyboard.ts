/*
 * Wraps React Native's keyboard: closing it, asking whether it shows, and a hook that follows its
 * show and hide events.
 */
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import type { Unsubscribe } from './listeners';

export const dismissKeyboard = () => Keyboard.dismiss();

export const isKeyboardVisible = (): boolean => Keyboard.isVisible();

const onKeyboardChange = (listener: (isVisible: boolean) => void): Unsubscribe => {
  const subscriptions = [
    Keyboard.addListener('keyboardDidShow', () => listener(true)),
    Keyboard.addListener('keyboardDidHide', () => listener(false)),
  ];
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
};

export const useKeyboardVisible = (): boolean => {
  const [isVisible, setIsVisible] = useState(isKeyboardVisible);
  // The empty list subscribes once per mounted component, and the function that onKeyboardChange
  // returns removes both subscriptions on unmount.
  useEffect(() => onKeyboardChange(setIsVisible), []);
  return isVisible;
};
