/*
 * Draws a white card in front of a tilted, half-transparent blue one.
 */
import Svg, { Path, Rect, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

/**
 * The blue card comes first so that the white one covers part of it. It turns about its own
 * centre: 8 + 12.5 / 2 is 14.25, and 3.5 + 17 / 2 is 12.
 */
export const MyFlashcardsIconSVG = (props: SvgProps) => (
  <Svg width={24} height={25} viewBox="0 0 24 25" fill="none" {...props}>
    <Rect
      x={8}
      y={3.5}
      width={12.5}
      height={17}
      rx={2}
      fill={palette.dodger_blue}
      fillOpacity={0.55}
      transform="rotate(15 14.25 12)"
    />
    <Rect
      x={3.5}
      y={4}
      width={12.5}
      height={17}
      rx={2}
      fill={palette.white}
      stroke={palette.darkest_grey}
      strokeWidth={1.6}
    />
    <Rect x={6} y={6.8} width={7.5} height={6.5} rx={1} fill={palette.darkest_grey} />
    <Path fill={palette.darkest_grey} d="M6 16h2.5v2.5H6zM11 16h2.5v2.5H11z" />
  </Svg>
);
