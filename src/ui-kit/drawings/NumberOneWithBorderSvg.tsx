/*
 * Draws a dark 1 with a green border.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

/**
 * The same path is stroked 7.5 wide, then 4 wide on top, which leaves a border of 1.75.
 */
export const NumberOneWithBorderSvg = ({ height = 29, ...props }: SvgProps) => (
  <Svg
    width={(Number(height) * 13) / 29}
    height={height}
    viewBox="0 0 13 29"
    fill="none"
    strokeLinecap="round"
    strokeLinejoin="round"
    {...props}
  >
    <Path d="M4 7.5 9 4v21" stroke={palette.pastel_green} strokeWidth={7.5} />
    <Path d="M4 7.5 9 4v21" stroke={palette.gunpowder} strokeWidth={4} />
  </Svg>
);
