/*
 * Draws a cross from two diagonals between 2.5 and 13.5, so its round ends stay 1.5 inside the
 * 16-unit box.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { colorNames } from '#/ui-kit/colorNames';

export const X = (props: SvgProps) => (
  <Svg
    width={16}
    height={16}
    viewBox="0 0 16 16"
    fill="none"
    strokeLinecap="round"
    strokeLinejoin="round"
    stroke={colorNames.dusty_gray}
    strokeWidth={2}
    {...props}
  >
    <Path d="m2.5 2.5 11 11M13.5 2.5l-11 11" />
  </Svg>
);
