/*
 * Draws a checklist of three ticks, each beside a line. The rows repeat 7 units apart, with the
 * lines at y 5.5, 12.5 and 19.5.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

export const TaskIconSVG = (props: SvgProps) => (
  <Svg
    width={24}
    height={24}
    viewBox="0 0 24 24"
    fill="none"
    strokeLinecap="round"
    strokeLinejoin="round"
    stroke={palette.royal_blue_dark}
    strokeWidth={1.8}
    {...props}
  >
    <Path d="m3 5.5 1.5 1.5L7.5 4M3 12.5 4.5 14l3-3M3 19.5 4.5 21l3-3M11.5 5.5H21M11.5 12.5H21M11.5 19.5H21" />
  </Svg>
);
