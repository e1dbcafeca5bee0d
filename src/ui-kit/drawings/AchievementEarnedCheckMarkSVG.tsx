/*
 * Draws a tick on a green disc with a white rim. The radius of 12.5 plus half the stroke of 2
 * makes 13.5, which just fills the 27-unit box.
 */
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

export const AchievementEarnedCheckMarkSVG = (props: SvgProps) => (
  <Svg width={27} height={27} viewBox="0 0 27 27" fill="none" {...props}>
    <Circle
      cx={13.5}
      cy={13.5}
      r={12.5}
      fill={palette.pastel_green}
      stroke={palette.white}
      strokeWidth={2}
    />
    <Path
      d="m8 13.8 4 4L19.3 10"
      stroke={palette.shark}
      strokeWidth={2.4}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
