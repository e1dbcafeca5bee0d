/*
 * Draws a pale backdrop of three mist and sky bars, six tall shapes on a long bar and a wavy band.
 * The caller's props are spread last, so a passed width or style replaces the default while the
 * viewBox keeps the coordinates valid.
 */
import Svg, { G, Path, Rect, type SvgProps } from 'react-native-svg';

const SKY = '#CDEBFF';
const MIST = '#E4F4FF';

/** Six tall shapes on a bar, like an audience seen from behind. */
const SHAPES = [0, 1, 2, 3, 4, 5].map((place) => 30 + 54 * place);

/**
 * Shapes start at 30, 84 and so on up to 300; each is 12 + 18 + 12 = 42 wide, so the last ends at
 * 342, within the bar's 14 to 361.
 */
export const BackgroundSvg = (props: SvgProps) => (
  <Svg
    width={375}
    height={543}
    viewBox="0 0 375 543"
    preserveAspectRatio="xMaxYMax meet"
    {...props}
  >
    <G opacity={0.5}>
      <Rect x={-60} y={20} width={300} height={46} rx={23} fill={MIST} />
      <Rect x={170} y={92} width={290} height={46} rx={23} fill={SKY} />
      <Rect x={-40} y={164} width={210} height={46} rx={23} fill={MIST} />
      {SHAPES.map((x) => (
        <Path key={x} d={`M${x} 372l12-128q9-18 18 0l12 128Z`} fill={SKY} />
      ))}
      <Rect x={14} y={372} width={347} height={20} rx={10} fill={SKY} />
      <Path d={`M0 420h375v84${'q-37.5 44-75 0'.repeat(5)}Z`} fill={MIST} />
    </G>
  </Svg>
);
