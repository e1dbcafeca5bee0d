/*
 * Draws a right-pointing arrow; the shaft ends at 19.5,12, exactly where the two head strokes
 * meet, so move both together.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

export const SwipeLikeButtonArrowSvg = (props: SvgProps) => (
  <Svg
    width={24}
    height={24}
    viewBox="0 0 24 24"
    fill="none"
    strokeLinecap="round"
    strokeLinejoin="round"
    stroke={palette.shark}
    strokeWidth={2.2}
    {...props}
  >
    <Path d="M4 12h15.5M13 5.5l6.5 6.5-6.5 6.5" />
  </Svg>
);
