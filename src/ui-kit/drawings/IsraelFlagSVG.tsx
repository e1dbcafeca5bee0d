/*
 * Draws two blue stripes and a star on white, clipped by RoundFlag.
 */
import { Path, type SvgProps } from 'react-native-svg';
import { RoundFlag } from './RoundFlag';

/**
 * The star is two outlined triangles, one pointing up, one down.
 */
export const IsraelFlagSVG = (props: SvgProps) => (
  <RoundFlag {...props}>
    <Path fill="#FFFFFF" d="M0 0h32v32H0z" />
    <Path fill="#2A5DC0" d="M0 4.5h32V9H0zM0 23h32v4.5H0z" />
    <Path
      fill="none"
      stroke="#2A5DC0"
      strokeWidth={1.2}
      d="m16 11 4.3 7.5h-8.6zM16 21l-4.3-7.5h8.6z"
    />
  </RoundFlag>
);
