/*
 * Draws a cross on a 500-unit grid shown at 20 points, so the stroke of 50 appears 2 points wide.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

export const CrossmarkSVG = (props: SvgProps) => (
  <Svg
    width={20}
    height={20}
    viewBox="0 0 500 500"
    fill="none"
    strokeLinecap="round"
    strokeLinejoin="round"
    stroke={palette.shark}
    strokeWidth={50}
    {...props}
  >
    <Path d="M50 50l400 400M450 50 50 450" />
  </Svg>
);
