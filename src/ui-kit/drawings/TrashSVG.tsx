/*
 * Draws a bin as one stroked path: lid line, handle, tapering body and two ribs. The parts mirror
 * each other about x 16, the middle of the canvas, as with the ribs at 13.5 and 18.5.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

export const TrashSVG = (props: SvgProps) => (
  <Svg
    width={32}
    height={32}
    viewBox="0 0 32 32"
    fill="none"
    strokeLinecap="round"
    strokeLinejoin="round"
    stroke={palette.shark}
    strokeWidth={2.2}
    {...props}
  >
    <Path d="M5 9h22M12 9V6.5A2.5 2.5 0 0 1 14.5 4h3A2.5 2.5 0 0 1 20 6.5V9M7.5 9l1.4 16.2A3 3 0 0 0 11.9 28h8.2a3 3 0 0 0 3-2.8L24.5 9M13.5 14.5v8M18.5 14.5v8" />
  </Svg>
);
