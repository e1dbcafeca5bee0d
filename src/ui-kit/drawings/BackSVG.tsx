/*
 * Draws a left arrow from open strokes, so stroke sets its colour and strokeWidth its weight.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

export const BackSVG = (props: SvgProps) => (
  <Svg
    width={16}
    height={16}
    viewBox="0 0 16 16"
    fill="none"
    strokeLinecap="round"
    strokeLinejoin="round"
    stroke={palette.shark}
    strokeWidth={1.8}
    {...props}
  >
    <Path d="M14 8H2.4M7.4 2.6 2 8l5.4 5.4" />
  </Svg>
);
