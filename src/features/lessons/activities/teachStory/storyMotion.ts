import { Animated } from 'react-native';

/** Moves a part of the story between hidden (0) and shown (1). */
export const animateTo = (value: Animated.Value, toValue: 0 | 1, duration: number) =>
  Animated.timing(value, { toValue, duration, useNativeDriver: true });

/** Fades, and comes from `distance` away. */
export const getSlideStyle = (
  value: Animated.Value,
  direction: 'translateX' | 'translateY',
  distance: number,
) => {
  const offset = value.interpolate({ inputRange: [0, 1], outputRange: [distance, 0] });
  const transform = direction === 'translateX' ? { translateX: offset } : { translateY: offset };
  return { opacity: value, transform: [transform] };
};
