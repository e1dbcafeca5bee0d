/*
 * Draws a loudspeaker with two sound waves. The color prop paints the outlines and fills the
 * speaker, while the waves stay unfilled.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

export const AudioSVG = ({ color = palette.shark, ...props }: SvgProps) => (
  <Svg
    width={24}
    height={24}
    viewBox="0 0 24 24"
    stroke={color}
    strokeWidth={2}
    strokeLinecap="round"
    strokeLinejoin="round"
    {...props}
  >
    <Path d="M3.5 9.3v5.4h3.8l5 4.3V5l-5 4.3Z" fill={color} />
    <Path d="M16 9q2.6 3 0 6M19 6q5.2 6 0 12" fill="none" />
  </Svg>
);
