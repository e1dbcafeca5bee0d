/*
 * Draws a left arrow as one filled outline, so a caller recolours it with fill, not with stroke.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

export const BackArrowSVG = (props: SvgProps) => (
  <Svg width={16} height={16} viewBox="0 0 16 16" fill={palette.shark} {...props}>
    <Path d="M7.3 1.7a1 1 0 0 1 0 1.4L3.9 7H14a1 1 0 0 1 0 2H3.9l3.4 3.9a1 1 0 0 1-1.5 1.3L.9 8.7a1 1 0 0 1 0-1.3l4.9-5.6a1 1 0 0 1 1.5-.1Z" />
  </Svg>
);
