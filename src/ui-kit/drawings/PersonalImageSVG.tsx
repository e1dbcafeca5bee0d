/*
 * Draws a framed icon of two stacked pictures in a single colour.
 */
import Svg, { Circle, Path, Rect, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

/**
 * The front picture has no fill, so the rear one is drawn only as the corner that sticks out, or
 * its lines would show through.
 */
export const PersonalImageSVG = ({ color = palette.shark, ...props }: SvgProps) => (
  <Svg width={32} height={32} viewBox="0 0 32 32" fill="none" {...props}>
    <Rect x={1.2} y={1.2} width={29.6} height={29.6} rx={7} stroke={color} strokeWidth={2} />
    <Path
      d="M11 8.5h12.5a2 2 0 0 1 2 2V20"
      stroke={color}
      strokeWidth={1.8}
      strokeLinecap="round"
    />
    <Rect x={6.5} y={11.5} width={16} height={13} rx={2} stroke={color} strokeWidth={1.8} />
    <Path d="m7.5 22.5 4.2-4.5 3 3 2.5-2.6 4.3 4.6Z" fill={color} />
    <Circle cx={17.8} cy={15.2} r={1.4} fill={color} />
  </Svg>
);
