/*
 * Shows a speech bubble with a small triangle under it, bobbing above whatever view it is placed
 * in. The animation starts on mount, repeats without end and is stopped on unmount. It takes no
 * touches.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { config } from '#/ui-kit/config';
import { easeInOut } from '#/ui-kit/easing';
import { palette } from '#/ui-kit/palette';
import { legible, scale, verticalScale } from '#/ui-kit/scaling';

/**
 * Shared with the microphone button, which uses it as its accessibility label, so the label and
 * the visible tip stay the same.
 */
export const PRACTICE_TIP = 'Practice your pronunciation';

const useBobbing = () => {
  const [offset] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // An endless animation that counted as an interaction would hold back work queued in
    // InteractionManager, hence isInteraction is false.
    const moveTo = (toValue: number) =>
      Animated.timing(offset, {
        toValue,
        duration: 1000,
        easing: easeInOut,
        isInteraction: false,
        useNativeDriver: true,
      });
    // One second up by 10, one second back to 0. Each round ends where the next begins, so the
    // repeat shows no jump.
    const bobbing = Animated.loop(Animated.sequence([moveTo(-10), moveTo(0)]));
    bobbing.start();
    return () => bobbing.stop();
  }, []);
  return offset;
};

/** Points at the button below it. */
export const PronunciationTooltip = () => {
  const translateY = useBobbing();
  return (
    <Animated.View style={[styles.place, { transform: [{ translateY }] }]}>
      <View style={styles.bubble}>
        <Text style={styles.text}>{PRACTICE_TIP}</Text>
      </View>
      <Svg width={16} height={8} viewBox="0 0 16 8" style={styles.triangle}>
        <Path d="M0 0h16L8 8Z" fill={palette.shark} />
      </Svg>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    bottom: '100%',
    left: 0,
    marginBottom: verticalScale(8),
    pointerEvents: 'none',
  },
  bubble: {
    padding: verticalScale(8),
    backgroundColor: palette.shark,
    borderRadius: verticalScale(6),
  },
  text: {
    color: palette.white,
    fontFamily: config.font,
    fontSize: legible(verticalScale(13)),
    textAlign: 'left',
  },
  triangle: { position: 'absolute', top: '100%', left: scale(10) },
});
