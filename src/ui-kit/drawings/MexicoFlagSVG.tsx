/*
 * Draws green, white and red upright bands with a small emblem in the middle, clipped by
 * RoundFlag.
 */
import { Path, type SvgProps } from 'react-native-svg';
import { RoundFlag } from './RoundFlag';

/**
 * The emblem comes after the bands, or they would cover it. Its green arc spans 11.9 to 20.1,
 * inside the white band from 11 to 21.
 */
export const MexicoFlagSVG = (props: SvgProps) => (
  <RoundFlag {...props}>
    <Path fill="#147A4E" d="M0 0h11v32H0z" />
    <Path fill="#FFFFFF" d="M11 0h10v32H11z" />
    <Path fill="#D4303A" d="M21 0h11v32H21z" />
    <Path
      fill="none"
      stroke="#3E9B63"
      strokeWidth={1.1}
      strokeLinecap="round"
      d="M11.9 16.2a4.1 4.1 0 0 0 8.2 0M16 18.4v1.8"
    />
    <Path
      fill="#8A5A35"
      d="M13.6 12.3c.5-1 1.7-1.3 2.5-.7l.5.6c1.1-.9 2.5-1.1 3.7-.7-.1 2.3-1 4.3-2.7 5.3l.5 1.2-1.2-.5-.3 1-.8-1c-1.4-.4-2.1-1.8-1.8-3.2l.3-1.2z"
    />
    <Path fill="#6B4226" d="M16.7 15.8c.3-1.6 1.5-3 3.3-3.6-.2 1.9-1.3 3.3-3.3 3.6z" />
    <Path fill="#FBCB3C" d="m13.7 12.1-1.3.900 1.4.300z" />
  </RoundFlag>
);
