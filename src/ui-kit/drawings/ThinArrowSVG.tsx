/*
 * Draws an upward arrow; the head's tip at 10,3.2 lies just above the shaft's end at 3.5, so the
 * strokes join without a gap.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

export const ThinArrowSVG = (props: SvgProps) => (
  <Svg
    width={20}
    height={20}
    viewBox="0 0 20 20"
    fill="none"
    strokeLinecap="round"
    strokeLinejoin="round"
    stroke={palette.white}
    strokeWidth={1.8}
    {...props}
  >
    <Path d="M10 17V3.5M4 9.2l6-6 6 6" />
  </Svg>
);
