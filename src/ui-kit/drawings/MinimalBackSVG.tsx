/*
 * Draws an arrowhead that points left, or right when flipped.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

type Props = SvgProps & { flipped?: boolean };

/**
 * The matrix maps x to 200 - x, so the tip moves from 60 to 140 and stays inside the box.
 */
export const MinimalBackSVG = ({ flipped = false, ...props }: Props) => (
  <Svg
    width={20}
    height={20}
    viewBox="0 0 200 200"
    fill="none"
    strokeLinecap="round"
    strokeLinejoin="round"
    stroke={palette.shark}
    strokeWidth={20}
    {...props}
  >
    <Path d="M130 30 60 100l70 70" transform={flipped ? 'matrix(-1 0 0 1 200 0)' : undefined} />
  </Svg>
);
