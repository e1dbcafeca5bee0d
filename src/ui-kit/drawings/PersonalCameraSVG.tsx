/*
 * Draws a solid camera with a white lens ring inside a rounded frame.
 */
import Svg, { Circle, G, Path, Rect, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

/**
 * The shift by 5 moves the camera's 12,12 to 17,17, the centre of the frame in the 34-unit box.
 */
export const PersonalCameraSVG = (props: SvgProps) => (
  <Svg width={32} height={33} viewBox="0 0 34 34" fill="none" {...props}>
    <Rect x={1.5} y={1.5} width={31} height={31} rx={7} stroke={palette.shark} strokeWidth={2} />
    <G transform="translate(5 5)">
      <Path
        fill={palette.shark}
        d="M8.3 7 9.6 5h4.8l1.3 2H18a2 2 0 0 1 2 2v7.5a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2V9a2 2 0 0 1 2-2Z"
      />
      <Circle cx={12} cy={12.5} r={3.2} stroke={palette.white} strokeWidth={1.5} />
    </G>
  </Svg>
);
