/*
 * Draws a flame with a number written over its lower half.
 */
import Svg, { Path, type SvgProps, Text } from 'react-native-svg';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';

/**
 * With number left out, the text element stays empty and only the flame shows.
 */
type Props = SvgProps & { number?: number };

/**
 * The text is anchored by its middle at x 10, half of the 20-unit width, so one digit or several
 * stay centred. The font size is fixed at 14, so longer numbers grow outwards to both sides. It
 * comes last so that the flame layers do not cover it.
 */
export const StreakFlameWithNumberSvg = ({ number, ...props }: Props) => (
  <Svg width={20} height={24} viewBox="0 0 20 24" fill="none" {...props}>
    <Path
      fill="#FF7500"
      stroke="#FF7500"
      d="M11.3.8c.8 3.8 6.9 6.8 6.9 13.7a8.2 8.2 0 0 1-16.4 0c0-3.1 1.3-5.3 3-7.2.3 1.8 1.1 2.9 2.3 3.5C7 6.7 8.2 3.2 11.3.8Z"
    />
    <Path
      fill="#FF7500"
      stroke={palette.white}
      strokeOpacity={0.35}
      strokeWidth={0.8}
      d="M10.5 6.5c.9 2.4 5 4.3 5 8.4a5.5 5.5 0 0 1-11 0c0-1.3.4-2.5 1-3.4 1 1.3 2.2 1.6 3.2 1.5-.5-2.7.3-4.8 1.8-6.5Z"
    />
    <Text
      x={10}
      y={19}
      fill={palette.white}
      fontFamily={config.font_bold}
      fontSize={14}
      textAnchor="middle"
    >
      {number}
    </Text>
  </Svg>
);
