/*
 * Draws a ringed tick in a 16-unit square, scaled as a whole by one number.
 */
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

/**
 * A width or height passed alongside size wins, because the remaining props are spread after it.
 */
type Props = SvgProps & { size?: number };

/**
 * Radius 7.5 plus half the default stroke width of 1 makes 8, so the ring just touches the box
 * edge.
 */
export const SelectedWeekdayCheckmarkSvg = ({ size = 16, ...props }: Props) => (
  <Svg width={size} height={size} viewBox="0 0 16 16" fill="none" {...props}>
    <Circle cx={8} cy={8} r={7.5} fill="#D8FFEB" stroke={palette.black} />
    <Path
      d="m4.8 8.2 2.2 2.2 4.2-4.7"
      stroke="#04172A"
      strokeWidth={1.5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
