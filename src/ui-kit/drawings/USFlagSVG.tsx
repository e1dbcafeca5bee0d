/*
 * Paints a striped flag with a dotted blue corner inside RoundFlag.
 */
import { Path, type SvgProps } from 'react-native-svg';
import { RoundFlag } from './RoundFlag';

/**
 * Thirteen stripes of 2.46 fill about 32 units, so seven red lines sit 4.92 apart over white, and
 * the blue corner ends after seven stripes, near 17.23. The stars are 0.01-long strokes whose
 * round caps turn them into dots 1.4 wide.
 */
export const USFlagSVG = (props: SvgProps) => (
  <RoundFlag {...props}>
    <Path fill="#FFFFFF" d="M0 0h32v32H0z" />
    <Path
      stroke="#D4383E"
      strokeWidth={2.46}
      d="M0 1.23h32M0 6.15h32M0 11.07h32M0 15.99h32M0 20.91h32M0 25.83h32M0 30.75h32"
    />
    <Path fill="#2B4A91" d="M0 0h16v17.23H0z" />
    <Path
      stroke="#FFFFFF"
      strokeWidth={1.4}
      strokeLinecap="round"
      d="M2.6 3.0h.01M6.0 3.0h.01M9.4 3.0h.01M12.8 3.0h.01M4.3 6.3h.01M7.7 6.3h.01M11.1 6.3h.01M2.6 9.6h.01M6.0 9.6h.01M9.4 9.6h.01M12.8 9.6h.01M4.3 12.9h.01M7.7 12.9h.01M11.1 12.9h.01"
    />
  </RoundFlag>
);
