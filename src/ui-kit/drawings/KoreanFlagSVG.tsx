/*
 * Draws a tilted red and blue disc among four groups of bars, clipped by RoundFlag.
 */
import { Circle, G, Path, type SvgProps } from 'react-native-svg';
import { RoundFlag } from './RoundFlag';

/**
 * Two half discs meet on a straight line, and the circles of half their radius bend it into an S.
 * A bar is about 6 long, so the dashes split it into 2.6, a gap of 0.8, and 2.6.
 */
export const KoreanFlagSVG = (props: SvgProps) => (
  <RoundFlag {...props}>
    <Path fill="#FFFFFF" d="M0 0h32v32H0z" />
    <G transform="rotate(33 16 16)">
      <Path fill="#D63A45" d="M9.5 16a6.5 6.5 0 0 1 13 0z" />
      <Path fill="#1F4AA8" d="M9.5 16a6.5 6.5 0 0 0 13 0z" />
      <Circle cx={12.75} cy={16} r={3.25} fill="#D63A45" />
      <Circle cx={19.25} cy={16} r={3.25} fill="#1F4AA8" />
    </G>
    <G stroke="#262628" strokeWidth={1.1}>
      <Path d="m4.6 10.8 3.3-5M6 11.7l3.3-5M7.4 12.6l3.3-5" />
      <Path d="m27.4 21.2-3.3 5M26 20.3l-3.3 5M24.6 19.4l-3.3 5" strokeDasharray="2.6 0.8" />
      <Path d="m27.4 10.8-3.3-5M24.6 12.6l-3.3-5" strokeDasharray="2.6 0.8" />
      <Path d="m26 11.7-3.3-5" />
      <Path d="m4.6 21.2 3.3 5M7.4 19.4l3.3 5" />
      <Path d="m6 20.3 3.3 5" strokeDasharray="2.6 0.8" />
    </G>
  </RoundFlag>
);
