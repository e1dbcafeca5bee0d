/*
 * Draws a clock sized from height alone.
 */
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';
import { verticalScale } from '#/ui-kit/scaling';

type Props = Omit<SvgProps, 'height'> & { height: number };

/**
 * The height goes through verticalScale and the width keeps the 17 to 18 shape: a scaled height of
 * 36 gives 34.
 */
export const ClockIconSvg = ({ height, stroke = '#262628', ...props }: Props) => (
  <Svg
    width={(verticalScale(height) * 17) / 18}
    height={verticalScale(height)}
    viewBox="0 0 17 18"
    fill="none"
    stroke={stroke}
    strokeWidth={1.6}
    strokeLinecap="round"
    strokeLinejoin="round"
    {...props}
  >
    <Circle cx={8.5} cy={9} r={7.5} />
    <Path d="M8.5 4.8V9l2.8 1.8" />
  </Svg>
);
