/*
 * Draws a filled checkbox with a tick, using the same 18-unit rounded square as SvgEmptyCheckbox
 * so the two line up when swapped.
 */
import Svg, { Path, Rect, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

/**
 * checkColor reaches only the tick; the box keeps its green, and a stroke prop does not change the
 * tick.
 */
type Props = SvgProps & { checkColor?: string };

export const SvgCheckedCheckbox = ({ checkColor = palette.shark, ...props }: Props) => (
  <Svg width={20} height={20} viewBox="0 0 20 20" fill="none" {...props}>
    <Rect x={1} y={1} width={18} height={18} rx={4} fill={palette.pastel_green} />
    <Path
      d="m5.4 10.3 3.2 3.2 6-6.6"
      stroke={checkColor}
      strokeWidth={2.2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
