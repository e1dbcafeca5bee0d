/*
 * Draws a camera on a white disc. The camera is laid out on a 24-unit grid, and the shift of 4
 * centres it in the 32-unit box: its middle moves from 12 to 16.
 */
import Svg, { Circle, G, Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

export const CameraCircleSVG = (props: SvgProps) => (
  <Svg width={32} height={32} viewBox="0 0 32 32" fill="none" {...props}>
    <Circle cx={16} cy={16} r={15} fill={palette.white} stroke={palette.grey_300} />
    <G transform="translate(4 4)">
      <Path
        fill={palette.shark}
        d="M8.3 7 9.6 5h4.8l1.3 2H18a2 2 0 0 1 2 2v7.5a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2V9a2 2 0 0 1 2-2Z"
      />
      <Circle
        cx={12}
        cy={12.5}
        r={3}
        fill={palette.shark}
        stroke={palette.white}
        strokeWidth={1.5}
      />
    </G>
  </Svg>
);
