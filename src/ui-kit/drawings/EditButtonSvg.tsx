/*
 * Draws a green pencil on a white, grey-edged disc.
 */
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

/**
 * Radius 18.5 plus half of the default stroke of 1 reaches 19, so the edge stays inside the
 * 40-unit box.
 */
export const EditButtonSvg = (props: SvgProps) => (
  <Svg width={40} height={40} viewBox="0 0 40 40" {...props}>
    <Circle cx={20} cy={20} r={18.5} fill={palette.white} stroke={palette.grey_300} />
    <Path
      d="m12 28 1.3-5.8L24.5 11a2.3 2.3 0 0 1 3.2 0l1.3 1.3a2.3 2.3 0 0 1 0 3.2L17.8 26.7ZM21.8 13.7l4.5 4.5"
      fill={palette.pastel_green}
      stroke={palette.shark}
      strokeWidth={1.8}
      strokeLinejoin="round"
    />
  </Svg>
);
