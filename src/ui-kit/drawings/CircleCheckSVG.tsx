/*
 * Draws a tick on a disc, which is a Rect with corners of half its side: 21.7264 / 2 = 10.8632.
 * fill colours the disc, stroke the tick.
 */
import Svg, { Path, Rect, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

export const CircleCheckSVG = ({
  fill = palette.pastel_green,
  stroke = palette.shark,
  strokeWidth = 2,
  ...props
}: SvgProps) => (
  <Svg width={22} height={23} viewBox="0 0 22 23" fill="none" {...props}>
    <Rect x={0.151855} y={0.854492} width={21.7264} height={21.7264} rx={10.8632} fill={fill} />
    <Path
      d="M7.12305 12.0742 9.88918 14.8404 14.9068 8.40332"
      stroke={stroke}
      strokeWidth={strokeWidth}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
