// The few words of the JSON animation format that our animations are written in.
type Value = number | number[];
type Keyframe = [frame: number, value: Value];

const list = (value: Value) => (Array.isArray(value) ? value : [value]);

/** A fixed value, or one that glides from keyframe to keyframe. */
export const move = (...keys: [Value] | Keyframe[]) => {
  // A first argument that is no array, or a lone argument, is a fixed value: `move([50, 80])`
  // holds still at that point, so one keyframe by itself can't be written this way.
  if (!Array.isArray(keys[0]) || keys.length === 1) return { a: 0, k: keys[0] as Value };
  return { a: 1, k: keyframes(keys as Keyframe[], 0.6) };
};

/** The same without easing, for things that turn evenly. */
export const turn = (...keys: Keyframe[]) => ({ a: 1, k: keyframes(keys, 0) });

/**
 * Each keyframe but the last carries the bezier handles for the glide to the next one. An ease of
 * 0.6 gives x 0.4 coming in and 0.36 going out, slow at both ends; 0 puts the handles on the
 * corners, which is a straight line.
 */
const keyframes = (keys: Keyframe[], ease: number) =>
  keys.map(([t, value], i) =>
    i === keys.length - 1
      ? { t, s: list(value) }
      : { t, s: list(value), i: { x: [1 - ease], y: [1] }, o: { x: [ease * 0.6], y: [0] } },
  );

type Animated = { a: number; k: unknown };

export const place = ({
  anchor = [0, 0, 0],
  at = [0, 0, 0],
  scale = [100, 100, 100],
  spin = 0,
  opacity = 100,
}: {
  anchor?: number[];
  at?: number[] | Animated;
  scale?: number[] | Animated;
  spin?: number | Animated;
  opacity?: number | Animated;
} = {}) => {
  // What `move` or `turn` returned is an object and passes through untouched; bare numbers and
  // arrays get wrapped as fixed values.
  const animated = (value: Value | Animated) =>
    typeof value === 'object' && !Array.isArray(value) ? value : { a: 0, k: value };
  return {
    a: animated(anchor),
    p: animated(at),
    s: animated(scale),
    r: animated(spin),
    o: animated(opacity),
  };
};

/**
 * Needs `#` and six digits: `#FF8000` becomes `[1, 0.502, 0, 1]`, the last being alpha. A
 * three-digit form would yield NaN.
 */
export const colour = (hex: string) => [
  ...[1, 3, 5].map(
    (i) => Math.round((Number.parseInt(hex.slice(i, i + 2), 16) / 255) * 1000) / 1000,
  ),
  1,
];

export const fill = (hex: string) => ({
  ty: 'fl',
  c: { a: 0, k: colour(hex) },
  o: { a: 0, k: 100 },
  r: 1,
});

export const outline = (hex: string, width: number) => ({
  ty: 'st',
  c: { a: 0, k: colour(hex) },
  o: { a: 0, k: 100 },
  w: { a: 0, k: width },
  lc: 2,
  lj: 2,
});

export const ellipse = (x: number, y: number, width: number, height = width) => ({
  ty: 'el',
  d: 1,
  p: { a: 0, k: [x, y] },
  s: { a: 0, k: [width, height] },
});

/**
 * As with `ellipse`, x and y are the centre, not a corner.
 */
export const box = (x: number, y: number, width: number, height: number, radius: number) => ({
  ty: 'rc',
  d: 1,
  p: { a: 0, k: [x, y] },
  s: { a: 0, k: [width, height] },
  r: { a: 0, k: radius },
});

/**
 * The in and out handles are offsets from the point itself; left out, they are zero and the corner
 * stays sharp.
 */
type Point = [x: number, y: number, inX?: number, inY?: number, outX?: number, outY?: number];

export const curve = (points: Point[], closed = true) => ({
  i: points.map(([, , x = 0, y = 0]) => [x, y]),
  o: points.map(([, , , , x = 0, y = 0]) => [x, y]),
  v: points.map(([x, y]) => [x, y]),
  c: closed,
});

export const path = (points: Point[], closed = true) => ({
  ty: 'sh',
  ks: { a: 0, k: curve(points, closed) },
});

/**
 * The transform has to close the item list. A fill or outline paints the shapes listed before it
 * in the group.
 */
export const group = (...items: object[]) => ({
  ty: 'gr',
  it: [...items, { ty: 'tr', ...place({ at: [0, 0], anchor: [0, 0], scale: [100, 100] }) }],
});

type Life = { from?: number; to: number; start?: number };

/**
 * `rest` is spread last, so it can override any shared field.
 */
const layer = (
  ty: number,
  name: string,
  ks: object,
  { from = 0, to, start = 0 }: Life,
  rest: object,
) => ({
  ddd: 0,
  ty,
  nm: name,
  sr: 1,
  ks,
  ao: 0,
  ip: from,
  op: to,
  st: start,
  bm: 0,
  ...rest,
});

export const shapes = (name: string, ks: object, life: Life, ...items: object[]) =>
  layer(4, name, ks, life, { shapes: items });

export const picture = (name: string, id: string, ks: object, life: Life) =>
  layer(2, name, ks, life, { refId: id });

export const solid = (
  name: string,
  hex: string,
  width: number,
  height: number,
  ks: object,
  life: Life,
  rest: object = {},
) => layer(1, name, ks, life, { sc: hex, sw: width, sh: height, ...rest });

/**
 * `id` must match an entry in the `assets` handed to `animation`. A `start` of 30 shows the nested
 * frame 0 at frame 30.
 */
export const inner = (
  name: string,
  id: string,
  width: number,
  height: number,
  ks: object,
  life: Life,
  rest: object = {},
) => layer(0, name, ks, life, { refId: id, w: width, h: height, ...rest });

/**
 * Earlier layers lie on top. Numbering starts at 1, but a layer's own `ind` wins.
 */
export const animation = (
  name: string,
  size: [number, number],
  rate: number,
  [from, to]: [number, number],
  layers: object[],
  assets: object[] = [],
  deep = false,
) => ({
  v: '5.7.4',
  nm: name,
  fr: rate,
  ip: from,
  op: to,
  w: size[0],
  h: size[1],
  ddd: deep ? 1 : 0,
  assets,
  layers: layers.map((each, i) => ({ ind: i + 1, ...each })),
});
