/*
 * Draws bars, a row of six pointed shapes and a scalloped strip, all in one inherited colour at
 * half opacity. Three bars reach past the 375-unit width and look cut off by the edge: the second
 * runs from 150 to 420.
 */
import Svg, { Path, Rect, type SvgProps } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

export const BackgroundSvg = (props: SvgProps) => (
  <Svg
    width={375}
    height={543}
    viewBox="0 0 375 543"
    fill={palette.light_blue}
    fillOpacity={0.5}
    {...props}
  >
    <Rect x={-40} y={10} width={250} height={44} rx={22} />
    <Rect x={150} y={76} width={270} height={44} rx={22} />
    <Rect x={-30} y={142} width={190} height={44} rx={22} />
    <Path d="M32 372 45 226q7-10 14 0L72 372ZM86 372 99 206q7-10 14 0L126 372ZM140 372 153 232q7-10 14 0L180 372ZM194 372 207 212q7-10 14 0L234 372ZM248 372 261 238q7-10 14 0L288 372ZM302 372 315 218q7-10 14 0L342 372Z" />
    <Rect x={14} y={376} width={347} height={20} rx={10} />
    <Path d="M0 410h375v96q-31.25 56-62.5 0q-31.25 56-62.5 0q-31.25 56-62.5 0q-31.25 56-62.5 0q-31.25 56-62.5 0q-31.25 56-62.5 0Z" />
  </Svg>
);
