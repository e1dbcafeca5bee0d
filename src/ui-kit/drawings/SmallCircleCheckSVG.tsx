/*
 * Draws a tick on a filled disc that spans the whole 15-unit box.
 */
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';
import { colorNames } from '#/ui-kit/colorNames';
import { palette } from '#/ui-kit/palette';

/**
 * fill and stroke are taken out of the props so that they colour the disc and the tick; left in
 * the rest, they would reach only the Svg root, and the shapes' own values would hide them.
 */
export const SmallCircleCheckSVG = ({
  fill = colorNames.cream_can,
  stroke = palette.shark,
  ...props
}: SvgProps) => (
  <Svg width={15} height={15} viewBox="0 0 15 15" fill="none" {...props}>
    <Circle cx={7.5} cy={7.5} r={7.5} fill={fill} />
    <Path
      d="m4.3 7.7 2.2 2.2 4.2-4.8"
      stroke={stroke}
      strokeWidth={1.5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
