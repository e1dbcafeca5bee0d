import Svg, { Circle, ClipPath, Defs, G, Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

export const IsraelFlagSVG = (props: SvgProps) => (
  <Svg width={32} height={32} viewBox="0 0 32 32" {...props}>
    <Defs>
      <ClipPath id="IsraelFlagSVG">
        <Circle cx={16} cy={16} r={16} />
      </ClipPath>
    </Defs>
    <G clipPath="url(#IsraelFlagSVG)">
      <Path fill="#FFFFFF" d="M0 0h32v32H0z" />
      <Path fill="#2A5DC0" d="M0 4.5h32V9H0zM0 23h32v4.5H0z" />
      <Path
        fill="none"
        stroke="#2A5DC0"
        strokeWidth={1.2}
        d="m16 11 4.3 7.5h-8.6zM16 21l-4.3-7.5h8.6z"
      />
    </G>
    <Circle cx={16} cy={16} r={15.5} fill="none" stroke={palette.black} strokeOpacity={0.12} />
  </Svg>
);
