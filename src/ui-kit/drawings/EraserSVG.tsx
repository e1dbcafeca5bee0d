/*
 * Draws a rose eraser with a short stretch of ground line beside it.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

/**
 * Both paths inherit their stroke from the Svg, so a caller's stroke redraws every line.
 */
export const EraserSVG = (props: SvgProps) => (
  <Svg
    width={32}
    height={32}
    viewBox="0 0 32 32"
    stroke={palette.shark}
    strokeWidth={2}
    strokeLinejoin="round"
    strokeLinecap="round"
    {...props}
  >
    <Path
      fill={palette.classic_rose}
      d="M17.5 5.5a2.8 2.8 0 0 1 4 0l6 6a2.8 2.8 0 0 1 0 4L17 26h-6l-6.2-6.2a2.8 2.8 0 0 1 0-4Z"
    />
    <Path fill="none" d="m10.3 12.7 10 10M17 26h11" />
  </Svg>
);
