/*
 * Draws a house with a green body and a white door.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

/**
 * Line width and joins come from the Svg, but each path sets its own colours, so a caller's fill
 * or stroke does not reach them.
 */
export const HomeIconActiveSvg = (props: SvgProps) => (
  <Svg
    width={24}
    height={24}
    viewBox="0 0 24 24"
    strokeLinecap="round"
    strokeLinejoin="round"
    strokeWidth={1.8}
    {...props}
  >
    <Path
      fill={palette.pastel_green}
      stroke={palette.shark}
      d="M3.5 11.2 12 3.7l8.5 7.5v7.3a2 2 0 0 1-2 2h-13a2 2 0 0 1-2-2Z"
    />
    <Path fill={palette.white} stroke={palette.shark} d="M9.5 20.5v-5a2.5 2.5 0 0 1 5 0v5Z" />
  </Svg>
);
