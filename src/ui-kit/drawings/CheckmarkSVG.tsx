/*
 * Draws a bare tick as one open stroke; props come last and can change colour, weight or size.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

export const CheckmarkSVG = (props: SvgProps) => (
  <Svg
    width={24}
    height={24}
    viewBox="0 0 24 24"
    fill="none"
    strokeLinecap="round"
    strokeLinejoin="round"
    stroke={palette.shark}
    strokeWidth={2.5}
    {...props}
  >
    <Path d="m4 12.5 5.2 5.2L20 6.5" />
  </Svg>
);
