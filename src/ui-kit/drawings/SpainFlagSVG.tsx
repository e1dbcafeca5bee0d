/*
 * Paints a flag in 32-unit coordinates as children of RoundFlag, which also receives the caller's
 * props.
 */
import { Path, type SvgProps } from 'react-native-svg';
import { RoundFlag } from './RoundFlag';

/**
 * Order matters, as later paths cover earlier ones: red fills the square, then the yellow band
 * from y 8 to 24 leaves 8 units of red above and below, and the emblem goes on top.
 */
export const SpainFlagSVG = (props: SvgProps) => (
  <RoundFlag {...props}>
    <Path fill="#D2322D" d="M0 0h32v32H0z" />
    <Path fill="#FBCB3C" d="M0 8h32v16H0z" />
    <Path fill="#F4F1EC" d="M5.6 13.4h1.3v6H5.6zM15.1 13.4h1.3v6h-1.3z" />
    <Path fill="#C88A1E" d="M5.2 12.6h2.1v1H5.2zM14.7 12.6h2.1v1h-2.1z" />
    <Path fill="#3A6FB5" d="M5.2 19.2h2.1v1H5.2zM14.7 19.2h2.1v1h-2.1z" />
    <Path fill="#F4F1EC" d="M8 13.4h6v4.1a3 3 0 0 1-6 0z" />
    <Path fill="#C2272D" d="M8 13.4h3v3.3H8zM11 16.7h3v.8a3 3 0 0 1-3 3z" />
    <Path fill="#C88A1E" d="m8.2 10.3 1.4.900L11 9.6l1.4 1.6 1.4-.9-.5 2.3H8.7z" />
  </RoundFlag>
);
