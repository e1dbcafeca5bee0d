/*
 * Draws a two-layer flame in a 20 by 24 box.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

/**
 * The white-edged orange shape comes first and the smaller inner flame is painted over it;
 * swapping them would hide the inner one. Both fills are fixed on the paths, so a fill prop does
 * not recolour them.
 */
export const StreakFlamePropsSVG = (props: SvgProps) => (
  <Svg width={20} height={24} viewBox="0 0 20 24" fill="none" {...props}>
    <Path
      fill="#FF7500"
      stroke={palette.white}
      strokeWidth={1}
      d="M11.3.8c.8 3.8 6.9 6.8 6.9 13.7a8.2 8.2 0 0 1-16.4 0c0-3.1 1.3-5.3 3-7.2.3 1.8 1.1 2.9 2.3 3.5C7 6.7 8.2 3.2 11.3.8Z"
    />
    <Path
      fill={palette.cream_can}
      d="M10.2 11.5c.5 1.9 3.3 3.3 3.3 6.3a3.5 3.5 0 0 1-7 0c0-2.5 2.6-3.6 3.7-6.3Z"
    />
  </Svg>
);
