/*
 * Draws a solid pencil inside a rounded frame.
 */
import Svg, { Path, Rect, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

/**
 * The white lines come last because they mark off the pencil's parts by crossing its dark fill.
 */
export const PersonalDrawingSVG = (props: SvgProps) => (
  <Svg width={32} height={32} viewBox="0 0 34 34" fill="none" {...props}>
    <Rect x={1.5} y={1.5} width={31} height={31} rx={7} stroke={palette.shark} strokeWidth={2} />
    <Path
      fill={palette.shark}
      d="m8.5 25.5 1.3-5.6L20.7 9a2.5 2.5 0 0 1 3.5 0l.8.8a2.5 2.5 0 0 1 0 3.5L14.1 24.2Z"
    />
    <Path d="m18.3 11.4 4.3 4.3M9.8 19.9l4.3 4.3" stroke={palette.white} strokeWidth={1.3} />
  </Svg>
);
