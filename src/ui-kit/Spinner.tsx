/*
 * Draws an open ring and turns it for as long as it is mounted. The drawing itself stays fixed;
 * only the view around it rotates, driven by one animated value that is kept across renders.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { palette } from './palette';
import { verticalScale } from './scaling';

const DEFAULT_RADIUS = verticalScale(20);
const TURN_DURATION = 900;

type Props = { color?: string; radius?: number; style?: StyleProp<ViewStyle> };

export const Spinner = ({
  color = palette.pastel_green,
  radius = DEFAULT_RADIUS,
  style,
}: Props) => {
  const [angle] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const turning = Animated.loop(
      Animated.timing(angle, {
        toValue: 360,
        duration: TURN_DURATION,
        easing: Easing.linear,
        isInteraction: false, // Lists draw no further rows during an interaction.
        useNativeDriver: true,
      }),
    );
    turning.start();
    return () => turning.stop();
  }, [angle]);

  // 0 and 360 degrees look the same, so the jump back at the end of each turn can't be seen, and
  // the linear easing keeps the speed even across it.
  const rotate = angle.interpolate({ inputRange: [0, 360], outputRange: ['0deg', '360deg'] });
  // Leaves a quarter of the radius free around the ring for the outer half of its stroke: a radius
  // of 12 gives a side of 30 and 3 to spare on each side.
  const side = 2.5 * radius;
  // The dash and the gap add up to one full circle, so there is exactly one arc. With a radius of
  // 12 the circle measures about 75.4, of which 52.8 is drawn and 22.6 left open.
  const circumference = 2 * Math.PI * radius;

  return (
    <Animated.View style={[{ width: side, height: side, transform: [{ rotate }] }, style]}>
      <Svg width={side} height={side}>
        <Circle
          cx={side / 2}
          cy={side / 2}
          r={radius}
          fill="none"
          stroke={color}
          strokeWidth={radius / verticalScale(4)}
          strokeLinecap="round"
          strokeDasharray={[0.7 * circumference, 0.3 * circumference]}
        />
      </Svg>
    </Animated.View>
  );
};
