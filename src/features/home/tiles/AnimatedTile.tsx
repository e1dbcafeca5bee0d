import { type ReactNode, useEffect, useState } from 'react';
import { Animated } from 'react-native';

/** The vertical offset of a tile, on its way from below to its place. */
export const useSlideInAnimation = (index: number): Animated.Value => {
  const [offset] = useState(() => new Animated.Value(100));
  useEffect(() => {
    Animated.timing(offset, { toValue: 0, duration: 600, useNativeDriver: true }).start();
  }, [index, offset]);
  return offset;
};

export const AnimatedTile = ({ index, children }: { index: number; children: ReactNode }) => (
  <Animated.View style={{ transform: [{ translateY: useSlideInAnimation(index) }] }}>
    {children}
  </Animated.View>
);
