import Svg, { Circle, ClipPath, Defs, G, Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

export const SpainFlagSVG = (props: SvgProps) => (
  <Svg width={32} height={32} viewBox="0 0 32 32" {...props}>
    <Defs>
      <ClipPath id="SpainFlagSVG">
        <Circle cx={16} cy={16} r={16} />
      </ClipPath>
    </Defs>
    <G clipPath="url(#SpainFlagSVG)">
      <Path fill="#D2322D" d="M0 0h32v32H0z" />
      <Path fill="#FBCB3C" d="M0 8.5h32v15H0z" />
      <Path fill="#B4502F" d="M8 13h6v4.5a3 3 0 0 1-6 0z" />
      <Path fill="#F7E7C0" d="M11 13h3v3.8h-3zM8 16.8h3v3.6a3 3 0 0 1-3-2.9z" />
      <Path fill="#B4502F" d="M8.2 10.8 9.3 12h3.4l1.1-1.2L12.4 11 11 9.7 9.6 11z" />
    </G>
    <Circle cx={16} cy={16} r={15.5} fill="none" stroke={palette.black} strokeOpacity={0.12} />
  </Svg>
);
