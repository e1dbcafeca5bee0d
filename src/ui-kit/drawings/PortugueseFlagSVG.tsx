/*
 * Draws a yellow rhombus and a blue disc on green, clipped by RoundFlag.
 */
import { Circle, Path, type SvgProps } from 'react-native-svg';
import { RoundFlag } from './RoundFlag';

/**
 * Each shape partly covers the one before, so their order matters.
 */
export const PortugueseFlagSVG = (props: SvgProps) => (
  <RoundFlag {...props}>
    <Path fill="#1E9E50" d="M0 0h32v32H0z" />
    <Path fill="#FBD13C" d="m16 5.5 13.5 10.5L16 26.5 2.5 16z" />
    <Circle cx={16} cy={16} r={5.6} fill="#25479A" />
    <Path fill="none" stroke="#FFFFFF" strokeWidth={1.2} d="M10.8 14.6c3.6-.8 7.5.2 10.4 3" />
  </RoundFlag>
);
