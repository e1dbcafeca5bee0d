import Svg, { Circle, ClipPath, Defs, G, Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

export const JapanFlagSVG = (props: SvgProps) => (
  <Svg width={32} height={32} viewBox="0 0 32 32" {...props}>
    <Defs>
      <ClipPath id="JapanFlagSVG">
        <Circle cx={16} cy={16} r={16} />
      </ClipPath>
    </Defs>
    <G clipPath="url(#JapanFlagSVG)">
      <Path fill="#FFFFFF" d="M0 0h32v32H0z" />
      <Circle cx={16} cy={16} r={7} fill="#D63345" />
    </G>
    <Circle cx={16} cy={16} r={15.5} fill="none" stroke={palette.black} strokeOpacity={0.12} />
  </Svg>
);
