/*
 * Draws a crossed-out picture on a grey square.
 */
import Svg, { Circle, Path, Rect, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

/**
 * The slash is stroked twice: first 12 wide in the background grey, which cuts a gap through the
 * picture, then 4 wide on top, which leaves 4 units clear on either side.
 */
export const ImageNotFoundPlaceholderSvg = (props: SvgProps) => (
  <Svg width={160} height={160} viewBox="0 0 160 160" {...props}>
    <Rect width={160} height={160} fill={palette.grey_100} />
    <Rect
      x={36}
      y={42}
      width={88}
      height={72}
      rx={10}
      fill={palette.white}
      stroke={palette.grey_400}
      strokeWidth={4}
    />
    <Circle cx={60} cy={64} r={8} fill={palette.cream_can} />
    <Path
      d="m42 104 24-24 14 13 16-19 23 27v2a7 7 0 0 1-7 7H47a5 5 0 0 1-5-6Z"
      fill={palette.green_300}
    />
    <Path d="m34 126 92-94" stroke={palette.grey_100} strokeWidth={12} />
    <Path d="m34 126 92-94" stroke={palette.grey_400} strokeWidth={4} strokeLinecap="round" />
  </Svg>
);
