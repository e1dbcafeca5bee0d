export type Stroke = {
  color: string;
  width: number;
  /** As SVG writes paths. */
  path: string;
  lastX: number;
  lastY: number;
};

/** The paper's colour, which is what erasing leaves. */
const PAPER = '#FFFFFF';

const isTransparent = (color: string) => /^#([\da-f]{3}0|[\da-f]{6}00)$/i.test(color);

const round = (value: number) => Math.round(value * 10) / 10;

export const startStroke = (color: string, width: number, x: number, y: number): Stroke => ({
  color: isTransparent(color) ? PAPER : color,
  width,
  // A line to where it stands: a tap leaves a dot.
  path: `M${round(x)} ${round(y)}L${round(x)} ${round(y)}`,
  lastX: x,
  lastY: y,
});

/** Leads the last stroke on to a point, in a curve through the middles between the points. */
export const addPoint = (strokes: Stroke[], x: number, y: number): Stroke[] => {
  const stroke = strokes.at(-1);
  if (!stroke) return strokes;
  const { path, lastX, lastY } = stroke;
  const curve = [lastX, lastY, (lastX + x) / 2, (lastY + y) / 2].map(round).join(' ');
  return [...strokes.slice(0, -1), { ...stroke, path: `${path}Q${curve}`, lastX: x, lastY: y }];
};
