/*
 * Draws a slanted green pen with a dark outline.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

/**
 * The path's last piece is a bare line with no area, so it gets only the stroke.
 */
export const PenSVG = (props: SvgProps) => (
  <Svg
    width={32}
    height={32}
    viewBox="0 0 32 32"
    stroke={palette.shark}
    strokeWidth={2}
    strokeLinejoin="round"
    {...props}
  >
    <Path
      fill={palette.pastel_green}
      d="m5 27 1.7-7.5L21.5 4.7a2.8 2.8 0 0 1 4 0l1.8 1.8a2.8 2.8 0 0 1 0 4L12.5 25.3ZM18.5 7.7l5.8 5.8"
    />
  </Svg>
);
