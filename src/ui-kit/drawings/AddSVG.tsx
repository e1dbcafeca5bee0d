/*
 * Draws a plus from two crossing 16-unit strokes; props come last, so a caller can change size or
 * colour.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

export const AddSVG = (props: SvgProps) => (
  <Svg
    width={24}
    height={24}
    viewBox="0 0 24 24"
    fill="none"
    strokeLinecap="round"
    strokeLinejoin="round"
    stroke={palette.shark}
    strokeWidth={2.5}
    {...props}
  >
    <Path d="M12 4v16M4 12h16" />
  </Svg>
);
