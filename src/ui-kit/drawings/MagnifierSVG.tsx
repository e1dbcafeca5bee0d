/*
 * Draws a magnifying glass from an open ring and a handle.
 */
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

/**
 * The handle starts 6.4 from the ring's centre, within its stroke, so the two join.
 */
export const MagnifierSVG = (props: SvgProps) => (
  <Svg
    width={24}
    height={24}
    viewBox="0 0 24 24"
    fill="none"
    strokeLinecap="round"
    strokeLinejoin="round"
    stroke={palette.shark}
    strokeWidth={2}
    {...props}
  >
    <Circle cx={10.5} cy={10.5} r={6} />
    <Path d="m15 15 5 5" />
  </Svg>
);
