/*
 * Draws a turn-back arrow in a square of the given size.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

/**
 * size sets both sides, but an explicit width or height replaces it for that side, since the other
 * props are applied later.
 */
type Props = SvgProps & { size?: number };

export const UndoArrowSvg = ({ size = 24, ...props }: Props) => (
  <Svg
    width={size}
    height={size}
    viewBox="0 0 24 24"
    fill="none"
    strokeLinecap="round"
    strokeLinejoin="round"
    stroke={palette.black}
    strokeWidth={2.2}
    {...props}
  >
    <Path d="M4 5.5v7h7M4.5 12a9 9 0 0 1 15.5 6.5" />
  </Svg>
);
