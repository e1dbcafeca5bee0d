/*
 * Draws two overlapping speech bubbles with faces as an SVG icon. Later shapes are painted over
 * earlier ones, so the green bubble covers a corner of the yellow one.
 */
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';
import { palette } from './palette';

/**
 * Caller props are spread last and can replace the 80 by 80 size, while the viewBox keeps the
 * drawing in proportion.
 */
export const SocializingTopicIconSvg = (props: SvgProps) => (
  <Svg width={80} height={80} viewBox="0 0 80 80" fill="none" {...props}>
    <Path
      fill={palette.cream_can}
      d="M40 30h24a10 10 0 0 1 10 10v14a10 10 0 0 1-10 10v9L53 64H40a10 10 0 0 1-10-10V40a10 10 0 0 1 10-10Z"
    />
    <Path
      fill={palette.pastel_green}
      d="M16 8h28a10 10 0 0 1 10 10v16a10 10 0 0 1-10 10H28L16 54V44A10 10 0 0 1 6 34V18A10 10 0 0 1 16 8Z"
    />
    <Circle cx={23} cy={22} r={2.8} fill={palette.shark} />
    <Circle cx={37} cy={22} r={2.8} fill={palette.shark} />
    <Path d="M22 30q8 8 16 0" stroke={palette.shark} strokeWidth={3} strokeLinecap="round" />
    <Circle cx={61} cy={44} r={2.8} fill={palette.shark} />
    <Path d="M47 56q9 5 16-2" stroke={palette.shark} strokeWidth={3} strokeLinecap="round" />
  </Svg>
);
