import { useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';
import Svg, { Circle, type CircleProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';
import { circularPieChartStyles } from './circularPieChartStyles';

type RingProps = {
  radius: number;
  strokeWidth: number;
  /** How much of the circle is drawn, from twelve o'clock against the clock's direction. */
  percentage: number;
  disableAnimation?: boolean;
  /** A still line below, in percent of the circle. */
  track?: { color: string; percentage: number };
  /** Turns the start away from twelve o'clock. */
  turn?: string;
};

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

const useFill = (percentage: number, isStill: boolean) => {
  const [fill] = useState(() => new Animated.Value(isStill ? percentage : 0));
  useEffect(() => {
    const animation = Animated.timing(fill, {
      toValue: percentage,
      delay: isStill ? 0 : 500,
      duration: isStill ? 0 : 1000,
      easing: Easing.out(Easing.ease),
      isInteraction: false,
      useNativeDriver: true,
    });
    animation.start();
    return () => animation.stop();
  }, [fill, percentage, isStill]);
  return fill;
};

/** A line along a circle that fills once, centred over the disc that it stands in. */
export const CircularLine = ({
  disableAnimation = false,
  percentage,
  radius,
  strokeWidth,
  track,
  turn = '0deg',
}: RingProps) => {
  const fill = useFill(percentage, disableAnimation);
  const side = 2 * (radius + strokeWidth);
  const circumference = 2 * Math.PI * radius;
  const line: CircleProps = {
    cx: side / 2,
    cy: side / 2,
    fill: 'none',
    origin: [side / 2, side / 2],
    r: radius,
    rotation: -90,
    strokeDasharray: [circumference],
    strokeLinecap: 'round',
    strokeWidth,
  };
  const placement: StyleProp<ViewStyle> = [
    circularPieChartStyles.innerSvg,
    { transform: [{ scaleX: -1 }, { rotate: turn }] },
  ];
  return (
    <Svg width={side} height={side} style={placement}>
      {track ? (
        <Circle
          {...line}
          stroke={track.color}
          strokeDashoffset={circumference * (1 - track.percentage / 100)}
        />
      ) : null}
      <AnimatedCircle
        {...line}
        stroke={palette.pastel_green}
        strokeDashoffset={fill.interpolate({
          inputRange: [0, 100],
          outputRange: [circumference, 0],
        })}
      />
    </Svg>
  );
};
