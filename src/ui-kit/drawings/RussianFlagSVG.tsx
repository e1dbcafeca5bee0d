import Svg, { Circle, ClipPath, Defs, G, Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

export const RussianFlagSVG = (props: SvgProps) => (
  <Svg width={32} height={32} viewBox="0 0 32 32" {...props}>
    <Defs>
      <ClipPath id="RussianFlagSVG">
        <Circle cx={16} cy={16} r={16} />
      </ClipPath>
    </Defs>
    <G clipPath="url(#RussianFlagSVG)">
      <Path fill="#FFFFFF" d="M0 0h32v11H0z" />
      <Path fill="#2456B4" d="M0 11h32v10H0z" />
      <Path fill="#DE3A33" d="M0 21h32v11H0z" />
    </G>
    <Circle cx={16} cy={16} r={15.5} fill="none" stroke={palette.black} strokeOpacity={0.12} />
  </Svg>
);
