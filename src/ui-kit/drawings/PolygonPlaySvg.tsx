/*
 * Draws a rounded triangle pointing right, white unless the caller passes another fill.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

export const PolygonPlaySvg = (props: SvgProps) => (
  <Svg width={30} height={30} viewBox="0 0 30 30" fill={palette.white} {...props}>
    <Path d="M8 6.2v17.6a2.2 2.2 0 0 0 3.3 1.9l14.6-8.8a2.2 2.2 0 0 0 0-3.8L11.3 4.3A2.2 2.2 0 0 0 8 6.2Z" />
  </Svg>
);
