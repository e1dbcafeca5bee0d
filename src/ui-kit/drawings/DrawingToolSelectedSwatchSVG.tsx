/*
 * Draws a colour swatch within a white ring. backgroundColor fills the inner disc of radius 14.5,
 * and the white shows from there out to 19.
 */
import Svg, { Circle, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

type Props = SvgProps & { backgroundColor?: string };

export const DrawingToolSelectedSwatchSVG = ({ backgroundColor, ...props }: Props) => (
  <Svg width={40} height={40} viewBox="0 0 40 40" fill="none" {...props}>
    <Circle cx={20} cy={20} r={19} fill={palette.white} stroke={palette.alto} />
    <Circle cx={20} cy={20} r={14.5} fill={backgroundColor} stroke={palette.alto} />
  </Svg>
);
