/*
 * Provides shared easing curves and a hook that animates a value once after mounting.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, type EasingFunction } from 'react-native';

export const easeIn = Easing.bezier(0.55, 0.055, 0.675, 0.19);
export const easeOut = Easing.bezier(0.215, 0.61, 0.355, 1);
export const easeInOut = Easing.bezier(0.42, 0, 0.58, 1);

export type AnimatedValueOptions = {
  fromValue?: number;
  toValue?: number;
  duration: number;
  delay?: number;
  easing?: EasingFunction;
};

/** A value that runs once, when the component first shows. */
export const useAnimatedValue = ({
  fromValue = 0,
  toValue = 1,
  duration,
  delay = 0,
  easing = easeInOut,
}: AnimatedValueOptions): Animated.Value => {
  // The lazy initialiser keeps one Animated.Value across renders.
  const [value] = useState(() => new Animated.Value(fromValue));

  // The empty dependency list means that later option changes are ignored. The native driver
  // limits the value to non-layout styles such as opacity and transform.
  useEffect(() => {
    Animated.timing(value, { toValue, duration, delay, easing, useNativeDriver: true }).start();
  }, []);

  return value;
};
