/*
 * Celebrates an ordinary streak day with a flame on rays, the number of days and, if given, a tip.
 * Flame and number each spring up to full size through the same hook. They differ only in their
 * delay, so the number follows the flame.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { ImgLoader } from '#/images/ImgLoader';
import { colorNames } from '#/ui-kit/colorNames';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { scale } from '#/ui-kit/scaling';
import { StreakRays } from './StreakRays';

type Props = {
  streak: number;
  tip?: string;
};

/**
 * Returns a style that grows from 0.3 to full size. The low friction lets the spring overshoot 1 a
 * little before it settles.
 */
const useLeap = (delay: number) => {
  // The initializer runs on the first render only; a new Animated.Value on each render would throw
  // the animation back to its start.
  const [size] = useState(() => new Animated.Value(0.3));
  useEffect(() => {
    const animation = Animated.spring(size, {
      toValue: 1,
      delay,
      friction: 4,
      tension: 70,
      useNativeDriver: true,
    });
    animation.start();
    // Stops the spring on unmount, and before a changed delay starts another.
    return () => animation.stop();
  }, [size, delay]);
  return { transform: [{ scale: size }] };
};

export const RegularStreakContainer = ({ streak, tip }: Props) => {
  // The number starts 200 ms after the flame.
  const flameLeap = useLeap(150);
  const numberLeap = useLeap(350);
  return (
    <View style={styles.container}>
      <View style={styles.flame}>
        <StreakRays size={FLAME_GROUND} />
        <Animated.View style={flameLeap}>
          <ImgLoader source="fire" />
        </Animated.View>
      </View>
      <Text accessibilityRole="header" style={styles.title}>
        New Streak!
      </Text>
      <Animated.View style={[styles.days, numberLeap]}>
        <Text style={styles.number}>{streak}</Text>
        <Text style={styles.unit}>{streak === 1 ? 'day' : 'days'}</Text>
      </Animated.View>
      {tip ? (
        <View style={styles.tip}>
          <Text style={styles.tipText}>{tip}</Text>
        </View>
      ) : null}
    </View>
  );
};

/**
 * Must stand above styles, which reads it as the module loads. The component may use it from
 * further up because it does so only when rendering.
 */
const FLAME_GROUND = scale(230);

const styles = StyleSheet.create({
  container: { width: '100%', alignItems: 'center' },
  flame: {
    width: FLAME_GROUND,
    height: FLAME_GROUND,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: {
    marginTop: 8,
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: 30,
    lineHeight: 40,
    textAlign: 'center',
  },
  days: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  number: {
    color: colorNames.flush_orange,
    fontFamily: config.font_bold,
    fontSize: 76,
    lineHeight: 92,
  },
  unit: { color: palette.shark, fontFamily: config.font_bold, fontSize: 26 },
  tip: {
    marginTop: 20,
    paddingHorizontal: 18,
    paddingVertical: 14,
    borderColor: palette.grey_300,
    borderRadius: 16,
    borderWidth: 1,
  },
  tipText: {
    color: palette.gunpowder,
    fontFamily: config.font,
    fontSize: 16,
    lineHeight: 23,
    textAlign: 'center',
  },
});
