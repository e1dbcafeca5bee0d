/*
 * Draws a ticked box with an opaque fill and a tick coloured separately from the border. The
 * viewBox is fixed, so size scales the tick too.
 */
import Svg, { Path, Rect, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

type Props = SvgProps & {
  backgroundColor?: string;
  borderColor?: string;
  checkColor?: string;
  size?: number;
};

/**
 * A width or height among the props is spread after size and wins over it.
 */
export const BasicMarkedCheckboxSvg = ({
  backgroundColor = palette.white,
  borderColor = palette.shark,
  checkColor = palette.shark,
  size = 20,
  ...props
}: Props) => (
  <Svg width={size} height={size} viewBox="0 0 20 20" fill="none" {...props}>
    <Rect
      x={1}
      y={1}
      width={18}
      height={18}
      rx={4}
      fill={backgroundColor}
      stroke={borderColor}
      strokeWidth={1.5}
    />
    <Path
      d="m5.6 10.3 3 3 5.8-6.4"
      stroke={checkColor}
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
