/*
 * Draws a small cross from two diagonals that inherit their stroke from the Svg root, so a stroke
 * prop recolours both.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

export const SmallCrossSVG = (props: SvgProps) => (
  <Svg
    width={12}
    height={12}
    viewBox="0 0 12 12"
    fill="none"
    strokeLinecap="round"
    strokeLinejoin="round"
    stroke={palette.shark}
    strokeWidth={2}
    {...props}
  >
    <Path d="m1.5 1.5 9 9M10.5 1.5l-9 9" />
  </Svg>
);
