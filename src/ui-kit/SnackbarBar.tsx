/*
 * Draws the snackbar's state and runs the clock that ends it. `visible` says what is wanted and
 * `isOnScreen` what is still drawn: the bar is mounted as soon as it is wanted and removed only
 * when its fade-out has finished. When the time is up it just calls `onDismiss`, and the owner
 * must answer with a state that is no longer visible.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { config } from './config';
import { easeOut } from './easing';
import { globalStyles } from './globalStyles';
import { palette } from './palette';
import type { SnackbarState } from './SnackbarAPI';
import { useSnackbarClearance } from './snackbarClearance';

type Props = { state: SnackbarState; bottomInset: number; onDismiss: () => void };

const FADE_DURATION = 200;

/** Slides in at the bottom and reports its dismissal once its time is over. */
export const SnackbarBar = ({ state, bottomInset, onDismiss }: Props) => {
  const { message, visible, duration, backgroundColor, marginBottom } = state;
  // Takes the larger of the two distances, not their sum: a margin of 40 with a clearance of 80
  // and an inset of 34 gives 114.
  const distance = Math.max(marginBottom, useSnackbarClearance()) + bottomInset;
  const [presence] = useState(() => new Animated.Value(0));
  const [isOnScreen, setIsOnScreen] = useState(visible);

  // Set while rendering, so React renders again at once instead of first showing a frame without
  // the bar. The condition keeps this from looping.
  if (visible && !isOnScreen) setIsOnScreen(true);

  useEffect(() => {
    const animation = Animated.timing(presence, {
      toValue: visible ? 1 : 0,
      duration: FADE_DURATION,
      easing: easeOut,
      useNativeDriver: true,
    });
    animation.start(({ finished }) => {
      // `finished` is false if the fade-out was stopped because a new message came, and the bar
      // must then stay.
      if (finished && !visible) setIsOnScreen(false);
    });
    return () => animation.stop();
  }, [presence, visible]);

  // Every message is a new state, so one that replaces another gets its full time, even if both say
  // the same.
  useEffect(() => {
    if (!visible) return;
    // The fade-in is added to the given time, so even a duration of 0 leaves the 200 ms in which
    // the bar appears.
    const timer = setTimeout(onDismiss, FADE_DURATION + duration);
    return () => clearTimeout(timer);
  }, [state, onDismiss]);

  if (!isOnScreen) return null;

  // The bar rises by 24 while it fades in and sinks by as much while it fades out.
  const translateY = presence.interpolate({ inputRange: [0, 1], outputRange: [24, 0] });
  return (
    <View pointerEvents="none" style={[styles.place, { marginBottom: distance }]}>
      <Animated.View
        accessibilityLiveRegion="polite"
        accessibilityRole="alert"
        style={[styles.bar, { backgroundColor, opacity: presence, transform: [{ translateY }] }]}
      >
        <Text style={styles.message}>{message}</Text>
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 0, bottom: 0, left: 0, padding: 12, zIndex: 1000 },
  bar: {
    ...globalStyles.shadowMedium,
    alignSelf: 'center',
    width: '100%',
    maxWidth: 560,
    borderRadius: 10,
    paddingHorizontal: 18,
    paddingVertical: 14,
  },
  message: { color: palette.white, fontFamily: config.font, fontSize: 15, lineHeight: 21 },
});
