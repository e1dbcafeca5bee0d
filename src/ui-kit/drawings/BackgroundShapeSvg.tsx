/*
 * Draws two translucent wavy shapes and two dots in one fill inherited from the Svg. Where the
 * shapes overlap, the colour looks denser.
 */
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

export const BackgroundShapeSvg = (props: SvgProps) => (
  <Svg width={376} height={420} viewBox="0 0 376 420" fill={palette.white} {...props}>
    <Path fillOpacity={0.3} d="M376 0c-52 8-70 62-120 92S128 126 84 190 60 330 0 420h376Z" />
    <Path fillOpacity={0.35} d="M376 132c-40 4-54 44-92 68s-96 26-128 76-10 100-52 144h272Z" />
    <Circle cx={58} cy={236} r={13} fillOpacity={0.35} />
    <Circle cx={196} cy={66} r={8} fillOpacity={0.35} />
  </Svg>
);
