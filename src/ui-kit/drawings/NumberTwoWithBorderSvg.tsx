/*
 * Draws a dark 2 with a yellow border.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

/**
 * The wide coloured stroke has to come first, as the dark one would vanish beneath it. A width in
 * the props replaces the one worked out from height.
 */
export const NumberTwoWithBorderSvg = ({ height = 29, ...props }: SvgProps) => (
  <Svg
    width={(Number(height) * 21) / 29}
    height={height}
    viewBox="0 0 21 29"
    fill="none"
    strokeLinecap="round"
    strokeLinejoin="round"
    {...props}
  >
    <Path
      d="M4 9.5A6.5 6.5 0 0 1 10.5 4 6.2 6.2 0 0 1 17 10.2C17 16 7 18.5 4 25h13"
      stroke={palette.cream_can}
      strokeWidth={7.5}
    />
    <Path
      d="M4 9.5A6.5 6.5 0 0 1 10.5 4 6.2 6.2 0 0 1 17 10.2C17 16 7 18.5 4 25h13"
      stroke={palette.gunpowder}
      strokeWidth={4}
    />
  </Svg>
);
