/*
 * Draws a camera whose lens has the body's grey and shows only by its white rim. The 24-unit
 * drawing is enlarged to 38.
 */
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

export const CameraSVG = (props: SvgProps) => (
  <Svg width={38} height={38} viewBox="0 0 24 24" fill="none" {...props}>
    <Path
      fill={palette.grey_600}
      d="M8.3 7 9.6 5h4.8l1.3 2H18a2 2 0 0 1 2 2v7.5a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2V9a2 2 0 0 1 2-2Z"
    />
    <Circle
      cx={12}
      cy={12.5}
      r={3.2}
      fill={palette.grey_600}
      stroke={palette.white}
      strokeWidth={1.4}
    />
  </Svg>
);
