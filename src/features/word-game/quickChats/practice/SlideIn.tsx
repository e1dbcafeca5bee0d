/*
 * Moves its children in from beyond the right edge, once per mount.
 */
import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { config } from '#/ui-kit/config';
import { useAnimatedValue } from '#/ui-kit/easing';

/** Brings its content in from the right when it first shows. */
export const SlideIn = ({ children }: { children: ReactNode }) => {
  // Begins one device width to the right, so nothing shows before the movement, and ends at 0, the
  // place the layout gives it.
  const translateX = useAnimatedValue({
    fromValue: config.device_width,
    toValue: 0,
    duration: 600,
  });
  return (
    <Animated.View style={[styles.view, { transform: [{ translateX }] }]}>{children}</Animated.View>
  );
};

const styles = StyleSheet.create({ view: { flex: 1 } });
