/*
 * Draws black, red and gold bands, which RoundFlag clips to a disc.
 */
import { Path, type SvgProps } from 'react-native-svg';
import { RoundFlag } from './RoundFlag';

/**
 * Heights of 11, 10 and 11 fill the 32 units.
 */
export const GermanFlagSVG = (props: SvgProps) => (
  <RoundFlag {...props}>
    <Path fill="#262628" d="M0 0h32v11H0z" />
    <Path fill="#E0322E" d="M0 11h32v10H0z" />
    <Path fill="#FBCB3C" d="M0 21h32v11H0z" />
  </RoundFlag>
);
