import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import type { ViewProps } from 'react-native';

type Point = { x: number; y: number };

type GradientProps = ViewProps & {
  /** At least two. */
  colors: readonly string[];
  /** Fractions of the view's size; without them the colours run from left to right. */
  start?: Point;
  end?: Point;
  /** Where each colour stands, from 0 to 1. */
  locations?: readonly number[];
  children?: ReactNode;
};

export const Gradient = ({
  colors,
  start = { x: 0, y: 0.5 },
  end = { x: 1, y: 0.5 },
  locations,
  ...viewProps
}: GradientProps) => (
  <LinearGradient
    {...viewProps}
    colors={colors as [string, string]}
    end={end}
    locations={locations as [number, number] | undefined}
    start={start}
  />
);
