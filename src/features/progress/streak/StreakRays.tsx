/*
 * Draws a disc with twelve rays around it and animates the whole picture as one view. The rays are
 * worked out once, when the module loads. Two animated values drive the view: burst fades and
 * scales it in, turn rotates it without end. Both start on mounting and are stopped on unmounting.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import Svg, { Circle, Line } from 'react-native-svg';
import { colorNames } from '#/ui-kit/colorNames';
import { palette } from '#/ui-kit/palette';

const CENTRE = 100;
/**
 * Rays stand 30 degrees apart, clockwise from the top, long and short in turn. Ray 0 runs from
 * (100, 20) to (100, 4) and ray 3 from (182, 100) to (190, 100), which stays inside the 200 by 200
 * view box.
 */
const RAYS = Array.from({ length: 12 }, (_, index) => {
  const angle = (index * Math.PI) / 6;
  const [from, to] = index % 2 ? [82, 90] : [80, 96];
  const at = (distance: number) => ({
    x: CENTRE + distance * Math.sin(angle),
    y: CENTRE - distance * Math.cos(angle),
  });
  return { key: index, start: at(from), end: at(to), isLong: index % 2 === 0 };
});

const TURN_MS = 24_000;

/** The glow behind a flame: its rays burst out and then turn slowly. */
export const StreakRays = ({ size }: { size: number }) => {
  // The initialiser function makes each value once, so a new render does not throw away a running
  // animation.
  const [burst] = useState(() => new Animated.Value(0));
  const [turn] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const opening = Animated.spring(burst, {
      toValue: 1,
      delay: 250,
      friction: 6,
      useNativeDriver: true,
    });
    // Linear easing and an end at 360 degrees, which looks like 0, hide the seam between rounds.
    // As the loop never ends, isInteraction is off: otherwise work waiting for interactions to
    // finish would be held up.
    const turning = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: TURN_MS,
        easing: Easing.linear,
        isInteraction: false,
        useNativeDriver: true,
      }),
    );
    opening.start();
    turning.start();
    return () => {
      opening.stop();
      turning.stop();
    };
  }, [burst, turn]);

  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.View
      style={[
        StyleSheet.absoluteFill,
        { opacity: burst, transform: [{ scale: burst }, { rotate }] },
      ]}
    >
      <Svg width={size} height={size} viewBox="0 0 200 200">
        <Circle cx={CENTRE} cy={CENTRE} r={72} fill={palette.light_orange} />
        {RAYS.map(({ key, start, end, isLong }) => (
          <Line
            key={key}
            x1={start.x}
            y1={start.y}
            x2={end.x}
            y2={end.y}
            stroke={isLong ? palette.cream_can : colorNames.flush_orange}
            strokeLinecap="round"
            strokeWidth={5}
          />
        ))}
      </Svg>
    </Animated.View>
  );
};
