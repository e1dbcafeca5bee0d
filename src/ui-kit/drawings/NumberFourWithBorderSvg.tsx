/*
 * Draws a dark 4 with a red border.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

/**
 * Width follows height at 25 to 28, so height 56 gives 50. A percentage would turn into NaN here.
 */
export const NumberFourWithBorderSvg = ({ height = 28, ...props }: SvgProps) => (
  <Svg
    width={(Number(height) * 25) / 28}
    height={height}
    viewBox="0 0 25 28"
    fill="none"
    strokeLinecap="round"
    strokeLinejoin="round"
    {...props}
  >
    <Path d="M17 24V4L4 18.5h17" stroke={palette.persimmon_red} strokeWidth={7.5} />
    <Path d="M17 24V4L4 18.5h17" stroke={palette.gunpowder} strokeWidth={4} />
  </Svg>
);
