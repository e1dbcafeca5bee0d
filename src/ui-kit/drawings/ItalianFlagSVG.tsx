/*
 * Draws green, white and red upright bands, which RoundFlag clips to a disc.
 */
import { Path, type SvgProps } from 'react-native-svg';
import { RoundFlag } from './RoundFlag';

/**
 * Widths of 11, 10 and 11 fill the 32 units.
 */
export const ItalianFlagSVG = (props: SvgProps) => (
  <RoundFlag {...props}>
    <Path fill="#1B9A55" d="M0 0h11v32H0z" />
    <Path fill="#FFFFFF" d="M11 0h10v32H11z" />
    <Path fill="#DB3B40" d="M21 0h11v32H21z" />
  </RoundFlag>
);
