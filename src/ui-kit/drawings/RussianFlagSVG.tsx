/*
 * Draws white, blue and red bands, which RoundFlag clips to a disc.
 */
import { Path, type SvgProps } from 'react-native-svg';
import { RoundFlag } from './RoundFlag';

/**
 * The bands meet at 11 and 21.
 */
export const RussianFlagSVG = (props: SvgProps) => (
  <RoundFlag {...props}>
    <Path fill="#FFFFFF" d="M0 0h32v11H0z" />
    <Path fill="#2456B4" d="M0 11h32v10H0z" />
    <Path fill="#DE3A33" d="M0 21h32v11H0z" />
  </RoundFlag>
);
