/*
 * Draws a wide, heavy tick. Its points stay 5 units from the edges, which leaves room for half the
 * stroke, 2.5, and its round ends.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

export const SwipeCheckSvg = (props: SvgProps) => (
  <Svg
    width={42}
    height={30}
    viewBox="0 0 42 30"
    fill="none"
    strokeLinecap="round"
    strokeLinejoin="round"
    stroke={palette.white}
    strokeWidth={5}
    {...props}
  >
    <Path d="m5 15 11 10L37 5" />
  </Svg>
);
