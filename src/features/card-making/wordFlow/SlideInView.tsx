/*
 * Wraps content in a view that moves in horizontally on an animated offset.
 */
import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { config } from '#/ui-kit/config';
import { useAnimatedValue } from '#/ui-kit/easing';

const DURATION_MS = 600;

/** Comes in from the right when first shown. */
export const SlideInView = ({ children }: { children: ReactNode }) => {
  // Starts one full device width to the right, so nothing shows at first, and ends at 0, the
  // normal place in the layout.
  const translateX = useAnimatedValue({
    fromValue: config.device_width,
    toValue: 0,
    duration: DURATION_MS,
  });
  return (
    <Animated.View style={[styles.view, { transform: [{ translateX }] }]}>{children}</Animated.View>
  );
};

const styles = StyleSheet.create({ view: { flex: 1 } });
