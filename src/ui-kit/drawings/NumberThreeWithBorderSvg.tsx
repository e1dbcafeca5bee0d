/*
 * Draws a dark 3 with a blue border.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

/**
 * Both paths must keep the same shape, or the border becomes uneven. Width follows height, so
 * height 58 gives 44.
 */
export const NumberThreeWithBorderSvg = ({ height = 29, ...props }: SvgProps) => (
  <Svg
    width={(Number(height) * 22) / 29}
    height={height}
    viewBox="0 0 22 29"
    fill="none"
    strokeLinecap="round"
    strokeLinejoin="round"
    {...props}
  >
    <Path
      d="M4.5 4H17l-6.5 8.5A6.6 6.6 0 1 1 4 21.5"
      stroke={palette.dodger_blue}
      strokeWidth={7.5}
    />
    <Path d="M4.5 4H17l-6.5 8.5A6.6 6.6 0 1 1 4 21.5" stroke={palette.gunpowder} strokeWidth={4} />
  </Svg>
);
