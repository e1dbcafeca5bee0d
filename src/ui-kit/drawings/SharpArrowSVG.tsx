/*
 * Draws a left-pointing chevron whose stroke colour and width can be replaced through props.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

/**
 * Without a width the height is used for both sides, so height 30 gives a 30 by 30 arrow.
 */
export const SharpArrowSVG = ({ height = 20, width, ...props }: SvgProps) => (
  <Svg
    width={width ?? height}
    height={height}
    viewBox="0 0 100 100"
    fill="none"
    stroke={palette.black}
    strokeWidth={7}
    {...props}
  >
    <Path d="M50 0 10 50l40 50" />
  </Svg>
);
