/*
 * Draws a left arrow whose tail bends back: the arc of radius 7.5 drops 15 units, from y 12 to 27.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

export const UndoSVG = (props: SvgProps) => (
  <Svg
    width={32}
    height={32}
    viewBox="0 0 32 32"
    fill="none"
    strokeLinecap="round"
    strokeLinejoin="round"
    stroke={palette.shark}
    strokeWidth={2.4}
    {...props}
  >
    <Path d="M11 6 5 12l6 6M5.5 12H19a7.5 7.5 0 0 1 0 15h-7" />
  </Svg>
);
