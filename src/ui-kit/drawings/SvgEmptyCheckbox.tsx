/*
 * Draws the unticked box on the same 20-unit canvas as SvgCheckedCheckbox.
 */
import Svg, { Rect, type SvgProps } from 'react-native-svg';
import { colorNames } from '#/ui-kit/colorNames';
import { palette } from '#/ui-kit/palette';

/**
 * Half of the 1.6 border lies outside the square, reaching 0.2 from the canvas edge, so a border
 * wider than 2 would be cut off.
 */
export const SvgEmptyCheckbox = (props: SvgProps) => (
  <Svg width={20} height={20} viewBox="0 0 20 20" fill="none" {...props}>
    <Rect
      x={1}
      y={1}
      width={18}
      height={18}
      rx={4}
      fill={palette.white}
      stroke={colorNames.silver}
      strokeWidth={1.6}
    />
  </Svg>
);
