import Svg, { Circle, ClipPath, Defs, G, Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

export const MexicoFlagSVG = (props: SvgProps) => (
  <Svg width={32} height={32} viewBox="0 0 32 32" {...props}>
    <Defs>
      <ClipPath id="MexicoFlagSVG">
        <Circle cx={16} cy={16} r={16} />
      </ClipPath>
    </Defs>
    <G clipPath="url(#MexicoFlagSVG)">
      <Path fill="#147A4E" d="M0 0h11v32H0z" />
      <Path fill="#FFFFFF" d="M11 0h10v32H11z" />
      <Path fill="#D4303A" d="M21 0h11v32H21z" />
      <Path
        fill="none"
        stroke="#3E9B63"
        strokeWidth={1.2}
        strokeLinecap="round"
        d="M12.3 16.5a3.8 3.8 0 0 0 7.4 0"
      />
      <Path fill="#8A5A35" d="M14 17.3c-.4-2.3.6-4.3 2.6-5.2l1.8.7-1 .9c1.3 1 1.5 3-.1 4.6z" />
      <Path fill="#FBCB3C" d="m18.4 12.8-1 .9-.5-1.2z" />
    </G>
    <Circle cx={16} cy={16} r={15.5} fill="none" stroke={palette.black} strokeOpacity={0.12} />
  </Svg>
);
