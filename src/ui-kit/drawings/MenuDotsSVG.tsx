/*
 * Draws three dots in a row.
 */
import Svg, { Circle, type SvgProps } from 'react-native-svg';

/**
 * The color prop becomes the fill of each dot, so a fill passed to the Svg changes nothing.
 */
export const MenuDotsSVG = ({ color = 'black', ...props }: SvgProps) => (
  <Svg width={25} height={5} viewBox="0 0 25 5" {...props}>
    <Circle cx={2.5} cy={2.5} r={2.5} fill={color} />
    <Circle cx={12.5} cy={2.5} r={2.5} fill={color} />
    <Circle cx={22.5} cy={2.5} r={2.5} fill={color} />
  </Svg>
);
