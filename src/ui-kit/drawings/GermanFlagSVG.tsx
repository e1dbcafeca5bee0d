import Svg, { Circle, ClipPath, Defs, G, Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

export const GermanFlagSVG = (props: SvgProps) => (
  <Svg width={32} height={32} viewBox="0 0 32 32" {...props}>
    <Defs>
      <ClipPath id="GermanFlagSVG">
        <Circle cx={16} cy={16} r={16} />
      </ClipPath>
    </Defs>
    <G clipPath="url(#GermanFlagSVG)">
      <Path fill="#262628" d="M0 0h32v11H0z" />
      <Path fill="#E0322E" d="M0 11h32v10H0z" />
      <Path fill="#FBCB3C" d="M0 21h32v11H0z" />
    </G>
    <Circle cx={16} cy={16} r={15.5} fill="none" stroke={palette.black} strokeOpacity={0.12} />
  </Svg>
);
