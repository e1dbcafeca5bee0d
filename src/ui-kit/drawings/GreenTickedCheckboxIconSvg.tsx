/*
 * Draws a checkbox with a green inner square and a dark tick.
 */
import Svg, { Path, Rect, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

type Props = SvgProps & { size?: number };

/**
 * A width or height in the props still wins over size, as they are spread later. The 1.5 border
 * straddles its edge, so the 0.75 inset makes it end exactly at 0 and 22.
 */
export const GreenTickedCheckboxIconSvg = ({ size = 22, ...props }: Props) => (
  <Svg width={size} height={size} viewBox="0 0 22 22" fill="none" {...props}>
    <Rect
      x={0.75}
      y={0.75}
      width={20.5}
      height={20.5}
      rx={5}
      fill={palette.white}
      stroke={palette.shark}
      strokeWidth={1.5}
    />
    <Rect x={3.5} y={3.5} width={15} height={15} rx={2.5} fill={palette.pastel_green} />
    <Path
      d="m7 11.3 2.8 2.9 5.4-6.2"
      stroke={palette.shark}
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
