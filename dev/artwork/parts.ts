// What every picture of the app is made of: flat things and people, soft shapes in our colours.
import { icons } from '@iconify-json/fluent-emoji-flat';
import { palette } from '../../src/ui-kit/palette';

/**
 * Turns names and numbers into pieces of SVG markup, plain strings that callers join into a
 * picture. In a joined string, what comes later is painted over what came before, so the order of
 * the pieces is the order of the layers. Things, cards, bubbles, phones and people are placed by
 * their centre, while a box is placed by its top left corner and words by their baseline. No state
 * outlives a call except the counter inside a dice closure, which starts from a given seed, so the
 * same arguments give the same string.
 */
export const ink = palette.shark;
const { pastel_green, cream_can, dodger_blue, flamingo, classic_rose } = palette;

type Turn = { turn?: number; flip?: boolean; fade?: number };

/**
 * SVG applies the transforms from right to left: the body is mirrored, then rotated in degrees,
 * then moved. It must therefore be drawn around 0,0, and a positive turn stays clockwise on screen
 * even when flipped.
 */
const placed = (x: number, y: number, { turn = 0, flip, fade = 1 }: Turn, body: string) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})${flip ? ' scale(-1 1)' : ''}" opacity="${fade}">${body}</g>`;

const bodyOf = (name: string): string => {
  // An alias is followed for one step: its parent has to be a real icon in the set.
  const icon = icons.icons[name] ?? icons.icons[icons.aliases?.[name]?.parent ?? ''];
  // Pictures are drawn while their module loads, so a misspelt name stops the import instead of
  // leaving a gap in an image.
  if (!icon) throw new Error(`There is no thing called "${name}" to draw`);
  return icon.body;
};

/** A thing or a person, by its name in the set, centred on a point. */
export const thing = (name: string, x: number, y: number, size: number, turn: Turn = {}) =>
  placed(
    x,
    y,
    turn,
    `<svg x="${-size / 2}" y="${-size / 2}" width="${size}" height="${size}" viewBox="0 0 32 32">${bodyOf(name)}</svg>`,
  );

/** Repeatable chance, so that drawing again changes nothing. */
export const dice = (seed: number) => {
  // The multiplication spreads neighbouring seeds far apart, and the shift by zero cuts the
  // product to an unsigned 32-bit number.
  let state = (seed * 2654435761) >>> 0;
  return () => {
    // Math.imul may return a negative number; the shift by zero brings the sum back to 0 up to 2
    // ** 32 - 1, so the result below stays under 1.
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0;
    return state / 2 ** 32;
  };
};

/** A soft, slightly uneven shape that things stand before. */
export const blob = (x: number, y: number, rx: number, ry: number, fill: string, seed = 1) => {
  const roll = dice(seed);
  const points = Array.from({ length: 7 }, (_, i) => {
    // The seed also turns the starting angle, in radians, so two seeds differ in more than their
    // roughness.
    const angle = (i / 7) * 2 * Math.PI + seed;
    const reach = 0.86 + 0.14 * roll();
    return [x + rx * reach * Math.cos(angle), y + ry * reach * Math.sin(angle)] as const;
  });
  // Wraps around the ring of seven: -1 gives point 6 and 8 gives point 1.
  const at = (i: number) => points[(i + 7) % 7]!;
  const curves = points.map((_, i) => {
    const [a, b, c, d] = [at(i - 1), at(i), at(i + 1), at(i + 2)];
    const k = 5.4;
    // A cubic curve from b to c. Its handle at c runs along d - b, and the next curve leaves c
    // along the same line, so no corner shows where they meet. A larger k shortens the handles and
    // flattens the shape.
    return `C${b[0] + (c[0] - a[0]) / k} ${b[1] + (c[1] - a[1]) / k} ${c[0] - (d[0] - b[0]) / k} ${c[1] - (d[1] - b[1]) / k} ${c[0]} ${c[1]}`;
  });
  return `<path fill="${fill}" d="M${at(0).join(' ')}${curves.join('')}Z"/>`;
};

export const disc = (x: number, y: number, r: number, fill: string, more = '') =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}" ${more}/>`;

export const box = (
  x: number,
  y: number,
  w: number,
  h: number,
  r: number,
  fill: string,
  more = '',
) => `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${r}" fill="${fill}" ${more}/>`;

export const stroke = (d: string, colour: string, width: number, more = '') =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;

export const shadow = (x: number, y: number, rx: number) =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${rx * 0.09}" fill="${ink}" opacity="0.1"/>`;

/**
 * The control points lie at a fifth of r from the centre, which pulls the sides in and leaves four
 * sharp tips.
 */
export const glint = (x: number, y: number, r: number, fill: string = cream_can) =>
  `<path fill="${fill}" d="M${x} ${y - r}Q${x + r * 0.2} ${y - r * 0.2} ${x + r} ${y}Q${x + r * 0.2} ${y + r * 0.2} ${x} ${y + r}Q${x - r * 0.2} ${y + r * 0.2} ${x - r} ${y}Q${x - r * 0.2} ${y - r * 0.2} ${x} ${y - r}Z"/>`;

/** A few glints and dots around the edge of a picture. */
export const sparks = (w: number, h: number, seed = 1, count = 6) => {
  // The offset keeps the rolls apart from those of a blob drawn with the same seed, as portraits
  // do.
  const roll = dice(seed + 40);
  const colours = [cream_can, dodger_blue, flamingo, pastel_green, classic_rose];
  const unit = Math.min(w, h) / 100;
  return Array.from({ length: count }, (_, i) => {
    // Each spark stays within 0.2 to 0.7 of its own slot, so neighbours are at least half a slot
    // apart: 30 degrees when there are six.
    const angle = ((i + 0.2 + roll() * 0.5) / count) * 2 * Math.PI;
    const x = w / 2 + w * 0.45 * Math.cos(angle);
    const y = h * 0.46 + h * 0.41 * Math.sin(angle);
    const colour = colours[i % colours.length]!;
    return i % 2
      ? disc(x, y, (1 + roll()) * unit, colour)
      : glint(x, y, (3 + 2 * roll()) * unit, colour);
  }).join('');
};

type Card = Turn & { fill?: string; edge?: string; inside?: string };

/** A flashcard; what lies on it is drawn around its centre. */
export const card = (x: number, y: number, w: number, h: number, options: Card = {}) => {
  const { fill = palette.white, edge = palette.grey_300, inside = '' } = options;
  const r = Math.min(w, h) * 0.1;
  return placed(
    x,
    y,
    options,
    `${box(-w / 2, -h / 2 + h * 0.03, w, h, r, ink, 'opacity="0.12"')}${box(-w / 2, -h / 2, w, h, r, fill, `stroke="${edge}" stroke-width="${Math.min(w, h) * 0.018}"`)}${inside}`,
  );
};

/** Lines of writing that say nothing in particular. */
export const lines = (
  x: number,
  y: number,
  widths: number[],
  thick: number,
  colour: string = palette.grey_300,
) =>
  widths
    .map((width, i) => box(x - width / 2, y + i * thick * 2, width, thick, thick / 2, colour))
    .join('');

export const bubble = (
  x: number,
  y: number,
  w: number,
  h: number,
  fill: string,
  tail: 'left' | 'right',
  inside = '',
) => {
  const side = tail === 'left' ? -1 : 1;
  const foot = x + side * w * 0.22;
  // The tail starts at 0.4 of the height, inside the box that ends at 0.5, so no seam shows
  // between them.
  return `<path fill="${fill}" d="M${foot - h * 0.16} ${y + h * 0.4}L${foot + side * h * 0.3} ${y + h * 0.82}L${foot + h * 0.2} ${y + h * 0.4}Z"/>${box(x - w / 2, y - h / 2, w, h, h * 0.32, fill)}<g transform="translate(${x} ${y})">${inside}</g>`;
};

export const arrow = (
  x1: number,
  y1: number,
  x2: number,
  y2: number,
  colour: string,
  width: number,
  bend = 0,
) => {
  // Moves the control point sideways by bend times the length. From 136,330 to 80,316 with -0.2 it
  // goes from 108,323 to 110.8,311.8, so the arrow arches upwards; one running the other way needs
  // 0.2 for the same arch.
  const [mx, my] = [(x1 + x2) / 2 + (y2 - y1) * bend, (y1 + y2) / 2 - (x2 - x1) * bend];
  // A quadratic curve arrives along the line from its control point, so the head follows the bend.
  const angle = Math.atan2(y2 - my, x2 - mx);
  const wing = (by: number) =>
    `${x2 - width * 2.6 * Math.cos(angle + by)} ${y2 - width * 2.6 * Math.sin(angle + by)}`;
  return stroke(
    `M${x1} ${y1}Q${mx} ${my} ${x2} ${y2}M${wing(0.65)}L${x2} ${y2}L${wing(-0.65)}`,
    colour,
    width,
  );
};

export const mark = (right: boolean, x: number, y: number, r: number, faded = false) =>
  `<g opacity="${faded ? 0.3 : 1}">${disc(x, y, r, right ? pastel_green : flamingo)}${stroke(
    right
      ? `M${x - r * 0.42} ${y + r * 0.04}l${r * 0.3} ${r * 0.32}l${r * 0.54} ${-r * 0.66}`
      : `M${x - r * 0.34} ${y - r * 0.34}l${r * 0.68} ${r * 0.68}m0 ${-r * 0.68}l${-r * 0.68} ${r * 0.68}`,
    palette.white,
    r * 0.2,
  )}</g>`;

export const waves = (
  x: number,
  y: number,
  r: number,
  colour: string,
  width: number,
  toLeft = false,
) => {
  const s = toLeft ? -1 : 1;
  return [0.5, 1, 1.5]
    .map((k) => {
      const [dx, dy] = [r * k * 0.5 * s, r * k * 0.7];
      return stroke(
        `M${x + dx} ${y - dy}Q${x + dx + r * k * 0.5 * s} ${y} ${x + dx} ${y + dy}`,
        colour,
        width,
      );
    })
    .join('');
};

type Mood = 'happy' | 'wow' | 'puzzled' | 'asleep';

/** The brain that accompanies the learner, with arms that reach for two points around it. */
export const brain = (
  x: number,
  y: number,
  size: number,
  {
    mood = 'happy',
    left = [-0.62, -0.1],
    right = [0.62, -0.1],
    legs = true,
  }: { mood?: Mood; left?: [number, number]; right?: [number, number]; legs?: boolean } = {},
) => {
  // Face and limbs are measured in hundredths of the size, but the hand positions left and right
  // are fractions of it: 0.62 is 62 of these units.
  const u = size / 100;
  const limb = (d: string) => stroke(d, '#8E2F76', 5 * u);
  const arm = (side: number, [tx, ty]: [number, number]) =>
    `${limb(`M${side * 34 * u} ${6 * u}Q${side * 50 * u} ${18 * u} ${tx * size} ${ty * size}`)}${disc(tx * size, ty * size, 5 * u, '#FF6DC6')}`;
  const eye = (ex: number) =>
    mood === 'asleep'
      ? stroke(`M${(ex - 6) * u} ${-2 * u}q${6 * u} ${6 * u} ${12 * u} 0`, ink, 2.6 * u)
      : `${disc(ex * u, -4 * u, 9 * u, palette.white)}${disc((ex + (mood === 'puzzled' ? 3 : 1)) * u, (mood === 'puzzled' ? -7 : -3) * u, 4.6 * u, ink)}${disc((ex + 2.5) * u, -5.5 * u, 1.5 * u, palette.white)}`;
  const mouth =
    mood === 'wow'
      ? `<ellipse cx="0" cy="${15 * u}" rx="${5 * u}" ry="${6.5 * u}" fill="#8E2F56"/>`
      : mood === 'happy'
        ? `<path d="M${-10 * u} ${10 * u}h${20 * u}a${10 * u} ${10 * u} 0 0 1 ${-20 * u} 0Z" fill="#8E2F56"/>`
        : stroke(
            `M${-7 * u} ${14 * u}q${7 * u} ${mood === 'puzzled' ? -4 * u : 4 * u} ${14 * u} 0`,
            '#8E2F56',
            3 * u,
          );
  // Limbs come before the brain so that it hides their joints, and the face comes last.
  return `<g transform="translate(${x} ${y})">${
    legs
      ? `${limb(`M${-12 * u} ${30 * u}V${56 * u}h${-7 * u}M${12 * u} ${30 * u}V${56 * u}h${7 * u}`)}`
      : ''
  }${arm(-1, left)}${arm(1, right)}${thing('brain', 0, 0, size)}${eye(-13)}${eye(13)}${mouth}</g>`;
};

export const phone = (x: number, y: number, w: number, inside: string, turn: Turn = {}) => {
  const h = w * 1.95;
  // The contents are centred but not clipped, so they must fit the white screen, 0.88 of the width
  // across.
  return placed(
    x,
    y,
    turn,
    `${box(-w / 2, -h / 2 + 3, w, h, w * 0.14, ink, 'opacity="0.14"')}${box(-w / 2, -h / 2, w, h, w * 0.14, palette.grey_700)}${box(-w * 0.44, -h / 2 + w * 0.07, w * 0.88, h - w * 0.14, w * 0.09, palette.white)}${inside}`,
  );
};

export const words = (text: string, x: number, y: number, size: number, fill: string = ink) =>
  `<text x="${x}" y="${y}" font-family="Figtree" font-weight="800" font-size="${size}" fill="${fill}" text-anchor="middle">${text}</text>`;

/** The shaded side of each skin, for the neck. */
const necks: Record<string, string> = {
  'medium-light': '#D19479',
  medium: '#AB6A55',
  'medium-dark': '#75443E',
};

/** Someone down to the shoulders; the shirt ends, softly rounded, at the lower edge of the square. */
export const person = (
  name: string,
  x: number,
  y: number,
  size: number,
  shirt: string = pastel_green,
) => {
  const u = size / 100;
  // A name without one of these endings gets the medium-light neck.
  const tone = /medium(-light|-dark)?$/.exec(name)?.[0] ?? 'medium-light';
  // The head spans -50 to 18 units and is painted last, so it covers the top of the neck, which
  // starts at 8.
  return `<g transform="translate(${x} ${y})"><path fill="${shirt}" d="M${-44 * u} ${42 * u}C${-42 * u} ${25 * u} ${-24 * u} ${20 * u} 0 ${20 * u}S${42 * u} ${25 * u} ${44 * u} ${42 * u}Q${44 * u} ${50 * u} ${36 * u} ${50 * u}H${-36 * u}Q${-44 * u} ${50 * u} ${-44 * u} ${42 * u}Z"/><path fill="${necks[tone]}" d="M${-11 * u} ${8 * u}h${22 * u}v${14 * u}q${-11 * u} ${12 * u} ${-22 * u} 0Z"/>${thing(name, 0, -16 * u, 68 * u)}</g>`;
};
