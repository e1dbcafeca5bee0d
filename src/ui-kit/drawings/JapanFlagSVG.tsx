/*
 * Draws a red disc in the centre of a white field, clipped by RoundFlag.
 */
import { Circle, Path, type SvgProps } from 'react-native-svg';
import { RoundFlag } from './RoundFlag';

export const JapanFlagSVG = (props: SvgProps) => (
  <RoundFlag {...props}>
    <Path fill="#FFFFFF" d="M0 0h32v32H0z" />
    <Circle cx={16} cy={16} r={7} fill="#D63345" />
  </RoundFlag>
);
