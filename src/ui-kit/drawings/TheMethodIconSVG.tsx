/*
 * Draws a light bulb circled by two arrows on a pale disc.
 */
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

/**
 * The second arrow is the first turned half round the centre 40,40: 17,44 becomes 63,36. Change
 * them as a pair. The root sets no fill, so the arrow path needs its own fill of "none" to avoid
 * being filled black.
 */
export const TheMethodIconSVG = (props: SvgProps) => (
  <Svg
    width={80}
    height={80}
    viewBox="0 0 80 80"
    strokeLinecap="round"
    strokeLinejoin="round"
    {...props}
  >
    <Circle cx={40} cy={40} r={38} fill={palette.green_100} />
    <Path
      fill="none"
      stroke={palette.lochinvar}
      strokeWidth={5}
      d="M17 44a24 24 0 0 1 40-21l5 5M62 17v11H51M63 36a24 24 0 0 1-40 21l-5-5M18 63V52h11"
    />
    <Path
      fill={palette.cream_can}
      stroke={palette.shark}
      strokeWidth={2.4}
      d="M34 49c0-4-5-5.5-5-11.5a11 11 0 0 1 22 0c0 6-5 7.5-5 11.5ZM35.5 54.5h9"
    />
  </Svg>
);
