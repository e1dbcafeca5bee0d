import Svg, { Circle, ClipPath, Defs, G, Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

export const PortugueseFlagSVG = (props: SvgProps) => (
  <Svg width={32} height={32} viewBox="0 0 32 32" {...props}>
    <Defs>
      <ClipPath id="PortugueseFlagSVG">
        <Circle cx={16} cy={16} r={16} />
      </ClipPath>
    </Defs>
    <G clipPath="url(#PortugueseFlagSVG)">
      <Path fill="#1E9E50" d="M0 0h32v32H0z" />
      <Path fill="#FBD13C" d="m16 5.5 13.5 10.5L16 26.5 2.5 16z" />
      <Circle cx={16} cy={16} r={5.6} fill="#25479A" />
      <Path fill="none" stroke="#FFFFFF" strokeWidth={1.2} d="M10.8 14.6c3.6-.8 7.5.2 10.4 3" />
    </G>
    <Circle cx={16} cy={16} r={15.5} fill="none" stroke={palette.black} strokeOpacity={0.12} />
  </Svg>
);
