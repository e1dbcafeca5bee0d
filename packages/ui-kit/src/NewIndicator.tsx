/*
 * Renders a small dot whose opacity follows the visible flag. Becoming visible sets the opacity at
 * once, while becoming hidden starts a 300 ms fade.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { easeInOut } from './easing';
import { palette } from './palette';

type Props = { visible?: boolean; style?: StyleProp<ViewStyle> };

/** A dot beside something new: it shows at once and fades away. */
export const NewIndicator = ({ visible = false, style }: Props) => {
  const [opacity] = useState(() => new Animated.Value(visible ? 1 : 0));
  // Tracks the last reported opacity, because an Animated.Value has no public synchronous read.
  const shownOpacity = useRef(visible ? 1 : 0);

  useEffect(() => {
    // Registered ahead of the effect below, so that its first setValue is reported as well.
    const listener = opacity.addListener(({ value }) => {
      shownOpacity.current = value;
    });
    return () => opacity.removeListener(listener);
  }, [opacity]);

  useEffect(() => {
    if (visible) {
      opacity.setValue(1);
    } else if (shownOpacity.current > 0) {
      // Skipped at zero opacity: a dot that mounts hidden has nothing to fade.
      Animated.timing(opacity, {
        toValue: 0,
        duration: 300,
        easing: easeInOut,
        useNativeDriver: true,
      }).start();
    }
  }, [opacity, visible]);

  return <Animated.View style={[styles.dot, style, { opacity }]} />;
};

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    width: 9,
    height: 9,
    borderRadius: 5,
    borderWidth: 2,
    borderColor: palette.white,
    backgroundColor: palette.flamingo,
  },
});
