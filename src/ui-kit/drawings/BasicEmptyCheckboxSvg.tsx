/*
 * Draws an unticked box whose fill is only 40% opaque. The viewBox stays 20 by 20 whatever the
 * size, so border and corners scale along with it.
 */
import Svg, { Rect, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

type Props = SvgProps & { backgroundColor?: string; borderColor?: string; size?: number };

export const BasicEmptyCheckboxSvg = ({
  backgroundColor = palette.white,
  borderColor = palette.shark,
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
      fillOpacity={0.4}
      stroke={borderColor}
      strokeWidth={1.5}
    />
  </Svg>
);
