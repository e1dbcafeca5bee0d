import Svg, { Circle, ClipPath, Defs, G, Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

export const ItalianFlagSVG = (props: SvgProps) => (
  <Svg width={32} height={32} viewBox="0 0 32 32" {...props}>
    <Defs>
      <ClipPath id="ItalianFlagSVG">
        <Circle cx={16} cy={16} r={16} />
      </ClipPath>
    </Defs>
    <G clipPath="url(#ItalianFlagSVG)">
      <Path fill="#1B9A55" d="M0 0h11v32H0z" />
      <Path fill="#FFFFFF" d="M11 0h10v32H11z" />
      <Path fill="#DB3B40" d="M21 0h11v32H21z" />
    </G>
    <Circle cx={16} cy={16} r={15.5} fill="none" stroke={palette.black} strokeOpacity={0.12} />
  </Svg>
);
