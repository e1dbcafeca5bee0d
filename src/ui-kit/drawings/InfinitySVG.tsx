/*
 * Draws the infinity sign as one closed curve that crosses itself at 16,16.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

/**
 * The path has no stroke of its own, so a caller's stroke recolours it.
 */
export const InfinitySVG = (props: SvgProps) => (
  <Svg
    width={32}
    height={32}
    viewBox="0 0 32 32"
    fill="none"
    strokeLinecap="round"
    strokeLinejoin="round"
    stroke={palette.shark}
    strokeWidth={2.6}
    {...props}
  >
    <Path d="M16 16c-3-4.2-5-6-7.8-6a6 6 0 0 0 0 12c2.8 0 4.8-1.8 7.8-6s5-6 7.8-6a6 6 0 0 1 0 12c-2.8 0-4.8-1.8-7.8-6Z" />
  </Svg>
);
