/*
 * Draws an up arrow beside a down arrow. Each path sets its own stroke, so a stroke prop does not
 * change the colours.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

export const ChangeDifficultyIconSVG = (props: SvgProps) => (
  <Svg
    width={24}
    height={25}
    viewBox="0 0 24 25"
    fill="none"
    strokeLinecap="round"
    strokeLinejoin="round"
    strokeWidth={2}
    {...props}
  >
    <Path stroke={palette.darkest_grey} d="M7.5 21V4.5M3.5 8.5l4-4 4 4" />
    <Path stroke={palette.dodger_blue} d="M16.5 4v16.5M12.5 16.5l4 4 4-4" />
  </Svg>
);
