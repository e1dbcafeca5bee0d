/*
 * Draws an info sign as a grey disc with a stem and a separate dot.
 */
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

/**
 * Each shape sets its own colour, so props cannot recolour them.
 */
export const InfoCircleAltSvg = (props: SvgProps) => (
  <Svg width={20} height={20} viewBox="0 0 20 20" fill="none" {...props}>
    <Circle cx={10} cy={10} r={10} fill={palette.grey_200} />
    <Path d="M10 9.3v5.2" stroke={palette.grey_600} strokeWidth={2} strokeLinecap="round" />
    <Circle cx={10} cy={5.9} r={1.2} fill="#475569" />
  </Svg>
);
