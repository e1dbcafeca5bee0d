/*
 * Draws a completion picture: scattered stars, a thick ring over them, and a fixed "100%" above
 * the caller's subtitle. Everything sits in a 344 by 187 box that scales with the given width.
 */
import Svg, { Circle, Path, type SvgProps, Text } from 'react-native-svg';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';

/**
 * width is narrowed to a required number because the height is calculated from it: 172 gives 172 *
 * 187 / 344 = 93.5, which keeps the proportions.
 */
type Props = Omit<SvgProps, 'width'> & { subtitle: string; width: number };

/**
 * Each row holds x, y, scale and colour. The x,y pair is also the React key, so two stars must not
 * share a position. The scale applies to the outline too: at 0.6 its width of 4 becomes 2.4. "as
 * const" keeps the rows as tuples, so destructuring gives each value its own type.
 */
const stars = [
  [40, 42, 1.2, palette.cream_can],
  [86, 132, 0.8, palette.dodger_blue],
  [22, 110, 0.7, palette.flamingo],
  [302, 38, 0.9, palette.flamingo],
  [262, 140, 1.2, palette.cream_can],
  [322, 108, 0.7, palette.dodger_blue],
  [106, 26, 0.6, palette.pastel_green],
  [242, 24, 0.6, palette.pastel_green],
] as const;

/** A full ring among stars, for a list that has been finished. */
export const StarBackgroundSVG = ({ subtitle, width, ...props }: Props) => (
  <Svg width={width} height={(width * 187) / 344} viewBox="0 0 344 187" {...props}>
    {stars.map(([x, y, size, colour]) => (
      <Path
        key={`${x},${y}`}
        transform={`translate(${x} ${y}) scale(${size})`}
        fill={colour}
        stroke={colour}
        strokeWidth={4}
        strokeLinejoin="round"
        d="m0-11 3.2 7.2 7.8.8-5.8 5.3L6.8 10 0 6l-6.8 4 1.6-7.7L-11-3l7.8-.8Z"
      />
    ))}
    <Circle
      cx={172}
      cy={93}
      r={66}
      fill={palette.white}
      stroke={palette.pastel_green}
      strokeWidth={14}
    />
    <Text
      x={172}
      y={95}
      textAnchor="middle"
      fontFamily={config.font_bold}
      fontSize={21}
      fill={palette.shark}
    >
      100%
    </Text>
    <Text
      x={172}
      y={115}
      textAnchor="middle"
      fontFamily={config.font}
      fontSize={14}
      fill={palette.shark}
    >
      {subtitle}
    </Text>
  </Svg>
);
