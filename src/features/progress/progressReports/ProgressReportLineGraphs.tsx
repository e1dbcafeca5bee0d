import Svg, { Circle, Polyline, Text as SvgText } from 'react-native-svg';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';

const LABEL_RISE = 20;

type Point = {
  /** Shares of the drawing's width and height, from the top left. */
  at: [x: number, y: number];
  label: string;
  /** A share of the drawing's width. */
  fontSize: number;
};
type Size = {
  width: number;
  height: number;
};

/** The last point is where the learner stands now. */
const LineGraph = ({ points, width, height }: Size & { points: readonly Point[] }) => (
  <Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`} style={overflowing}>
    <Polyline
      points={points.map(({ at: [x, y] }) => `${x * width},${y * height}`).join(' ')}
      fill="none"
      stroke={palette.shark}
      strokeWidth={1.4}
    />
    {points.map(({ at: [x, y], label, fontSize }, index) => {
      const isLast = index === points.length - 1;
      const color = isLast ? palette.lochinvar : palette.shark;
      return [
        <Circle key={`dot ${x}`} cx={x * width} cy={y * height} r={5} fill={color} />,
        <SvgText
          key={`label ${x}`}
          x={x * width}
          y={y * height - LABEL_RISE}
          fill={color}
          fontFamily={isLast ? config.font_bold : config.font}
          fontSize={fontSize * width}
          textAnchor="middle"
        >
          {label}
        </SvgText>,
      ];
    })}
  </Svg>
);

/** From nothing to the first count. */
export const FirstProgressReportLineGraph = ({ value, ...size }: Size & { value: number }) => (
  <LineGraph
    {...size}
    points={[
      { at: [0.05, 0.9], label: '0', fontSize: 0.15 },
      { at: [0.85, 0.55], label: `+${value}`, fontSize: 0.15 },
    ]}
  />
);

type Labels = {
  /** The two counts before, and what has been gained since. */
  labels: readonly [number, number, number];
};

export const SecondProgressReportLineGraph = ({ labels, ...size }: Size & Labels) => (
  <LineGraph
    {...size}
    points={[
      { at: [0.1, 0.9], label: String(labels[0]), fontSize: 0.1 },
      { at: [0.45, 0.75], label: String(labels[1]), fontSize: 0.1 },
      { at: [0.85, 0.45], label: `+${labels[2]}`, fontSize: 0.13 },
    ]}
  />
);

const overflowing = { overflow: 'visible' } as const;
