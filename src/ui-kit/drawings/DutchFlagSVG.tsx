/*
 * Paints stripes 11, 10 and 11 units high, 32 in all, as children of RoundFlag.
 */
import { Path, type SvgProps } from 'react-native-svg';
import { RoundFlag } from './RoundFlag';

export const DutchFlagSVG = (props: SvgProps) => (
  <RoundFlag {...props}>
    <Path fill="#C8313E" d="M0 0h32v11H0z" />
    <Path fill="#FFFFFF" d="M0 11h32v10H0z" />
    <Path fill="#24509B" d="M0 21h32v11H0z" />
  </RoundFlag>
);
