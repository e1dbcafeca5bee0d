/*
 * Draws a heavy cross between 6 and 28 on a 34-unit canvas, so the round ends, 2.5 in radius, stop
 * 3.5 short of the edge.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

export const SwipeCrossSvg = (props: SvgProps) => (
  <Svg
    width={34}
    height={34}
    viewBox="0 0 34 34"
    fill="none"
    strokeLinecap="round"
    strokeLinejoin="round"
    stroke={palette.white}
    strokeWidth={5}
    {...props}
  >
    <Path d="m6 6 22 22M28 6 6 28" />
  </Svg>
);
