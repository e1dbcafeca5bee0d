/*
 * Draws a star badge whose colours fade over when completed changes. An animated value runs
 * between 0 and 1, a listener copies it into state, and each new share renders the fills again
 * through mix.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';

type Rgb = readonly [number, number, number];

const WHITE: Rgb = [255, 255, 255];
const GOLD: Rgb = [255, 196, 0];

/**
 * Blends channel by channel and rounds: WHITE to GOLD at 0.5 gives rgb(255, 226, 128).
 */
const mix = (from: Rgb, to: Rgb, share: number) =>
  `rgb(${from.map((channel, i) => Math.round(channel + (to[i]! - channel) * share)).join(', ')})`;

type Props = SvgProps & { completed: boolean };

export const AnimatedCompletionStarSVG = ({ completed, ...props }: Props) => {
  // Starts at the end that matches completed, so a star mounted as completed is gold at once.
  const progress = useRef(new Animated.Value(completed ? 1 : 0)).current;
  const [share, setShare] = useState(completed ? 1 : 0);

  // Stands before the timing effect so that the listener is attached when the first animation
  // starts.
  useEffect(() => {
    const listener = progress.addListener(({ value }) => setShare(value));
    return () => progress.removeListener(listener);
  }, [progress]);

  useEffect(() => {
    const animation = Animated.timing(progress, {
      toValue: completed ? 1 : 0,
      duration: 400,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: false,
    });
    animation.start();
    // A change midway stops this run, and the next starts from the value reached.
    return () => animation.stop();
  }, [completed, progress]);

  return (
    <Svg width={21} height={21} viewBox="0 0 21 21" preserveAspectRatio="xMidYMid meet" {...props}>
      <Circle cx={10.023} cy={10.387} r={9.5} fill="#262628" />
      <Circle cx={10.023} cy={10.387} r={8.55} fill={mix(WHITE, GOLD, share)} />
      <Path
        d="M16.07 4.34a8.55 8.55 0 1 1-12.09 12.09 8.9 8.9 0 0 0 12.09-12.09Z"
        fill={mix([227, 227, 227], [199, 164, 46], share)}
        opacity={0.4}
      />
      <Path
        d="m10.02 5.3 1.55 3.24 3.55.47-2.6 2.47.65 3.53-3.15-1.72-3.15 1.72.65-3.53-2.6-2.47 3.55-.47Z"
        fill={mix(GOLD, WHITE, share)}
        stroke="#262628"
        strokeWidth={0.95}
        strokeLinejoin="round"
      />
    </Svg>
  );
};
