/*
 * Draws a page with a folded corner and two lines of text. Each path sets its own stroke colour,
 * so a stroke prop does not recolour the icon.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

export const ArticlesIconSVG = (props: SvgProps) => (
  <Svg
    width={24}
    height={25}
    viewBox="0 0 24 25"
    strokeLinejoin="round"
    strokeLinecap="round"
    strokeWidth={1.8}
    {...props}
  >
    <Path
      fill={palette.white}
      stroke={palette.darkest_grey}
      d="M4 4.5A2 2 0 0 1 6 2.5h8.5L20 8v12.5a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2ZM14.5 2.5V8H20"
    />
    <Path fill="none" stroke={palette.dodger_blue} d="M8 13h8M8 17.5h5.5" />
  </Svg>
);
