import { need, readTable } from '../learning/readTable';

/**
 * Small scenes for words that no single icon shows. `scenes.tsv` has for each the layout and the
 * things in it: `cat@16,9,15` is a cat of size 15 around that place in a square of 32, and a fourth
 * number turns it. `~cat` stands back, `!cat` is crossed out, `*cat` is ringed, `<cat` looks the
 * other way.
 */
export type Scene = { layout: string; things: readonly string[] };

type Spot = { x: number; y: number; size: number; turn?: number };
type Layout = { spots: (count: number) => Spot[]; below?: string; above?: string };
type DrawThing = (name: string) => string;

const RED = '#F8312F';
const GREEN = '#00A651';
const INK = '#433B6B';

const at = (x: number, y: number, size: number): Spot => ({ x, y, size });

const drawAt = ({ x, y, size, turn = 0 }: Spot, body: string, isMirrored = false) => {
  const scale = size / 32;
  const turned = turn ? ` rotate(${turn})` : '';
  const scaled = isMirrored ? `${-scale} ${scale}` : scale;
  return `<g transform="translate(${x} ${y})${turned} scale(${scaled}) translate(-16 -16)">${body}</g>`;
};

const circle = ({ x, y, size }: Spot) =>
  `<circle cx="${x}" cy="${y}" r="${size / 2 - 0.7}" fill="none" stroke="${RED}" stroke-width="1.4"/>`;

const crossOut = ({ x, y, size }: Spot) => {
  const reach = size * 0.42;
  return `<path d="M${x - reach} ${y - reach}l${2 * reach} ${2 * reach}m0 ${-2 * reach}l${-2 * reach} ${2 * reach}" fill="none" stroke="${RED}" stroke-width="${Math.min(2, size * 0.11)}" stroke-linecap="round"/>`;
};

const row = (count: number) => {
  const step = 32 / count;
  return Array.from({ length: count }, (_, index) =>
    at(step * (index + 0.5), 16, Math.min(17, step * 0.96)),
  );
};

/** Between the things of a row. */
const way = (count: number) => {
  const gap = 3.4;
  const size = (32 - gap * (count - 1)) / count;
  return Array.from({ length: count }, (_, index) => at(size / 2 + index * (size + gap), 16, size));
};

const NINE = Array.from({ length: 9 }, (_, index) =>
  at(5.5 + 10.5 * (index % 3), 5.5 + 10.5 * Math.floor(index / 3), 10),
);

const layouts: Record<string, Layout> = {
  row: { spots: row },
  group: {
    spots: (count) =>
      count === 3
        ? [at(8, 9, 15), at(24, 9, 15), at(16, 23, 15)]
        : [at(8, 8, 14.5), at(24, 8, 14.5), at(8, 24, 14.5), at(24, 24, 14.5)],
  },
  /** The second is small and tells more of the first. */
  badge: { spots: () => [at(13, 14, 25), at(25.5, 24, 14)] },
  only: { spots: () => [at(16, 16, 28)] },
  many: { spots: () => NINE },
  or: {
    spots: () => [at(8, 10, 15), at(24, 22, 15)],
    above: `<path d="M22 4L10 28" stroke="${INK}" stroke-width="1.8" stroke-linecap="round"/>`,
  },
};

const FAMILY = [at(16, 5, 9.5), at(7, 16, 9.5), at(25, 16, 9.5), at(7, 27, 9), at(25, 27, 9)];

/** A grandparent, two children of hers, and a child of each; a hyphen where nobody is shown. */
const drawFamily = (things: readonly string[], draw: DrawThing) => {
  const has = (index: number) => things[index] !== undefined && things[index] !== '-';
  const lines = ['M16 9v2M7 16v-5H25v5', has(3) ? 'M7 20v4' : '', has(4) ? 'M25 20v4' : ''].join(
    '',
  );
  const people = things.map((thing, index) =>
    has(index) ? drawThing(thing, FAMILY[index], draw) : '',
  );
  return `<path d="${lines}" fill="none" stroke="${INK}" stroke-width="1"/>${people.join('')}`;
};

/** The seven days, free ones in another colour, the wanted ones marked, and what one may do then. */
const drawWeek = (free: readonly number[]) => (things: readonly string[], draw: DrawThing) => {
  const days = Array.from({ length: 7 }, (_, index) => {
    const isWanted = things.includes(String(index + 1));
    const x = 0.4 + index * 4.5;
    const plain = free.includes(index + 1) ? '#FFC9A3' : '#AEDDFF';
    const top = isWanted ? 0.5 : 2.5;
    return `<rect x="${x}" y="${top}" width="4.1" height="${isWanted ? 9 : 5}" rx="1" fill="${isWanted ? RED : plain}" stroke="${INK}" stroke-width=".4"/>`;
  });
  const pictures = things.filter((thing) => !/^\d$/.test(thing));
  return days.join('') + pictures.map((thing) => drawThing(thing, at(16, 21, 21), draw)).join('');
};

/** Three weeks of five days: `x` where something was done. */
const drawDays = (things: readonly string[], draw: DrawThing) => {
  const checks = things.flatMap((week, line) =>
    [...week].map((day, column) => {
      const [x, y] = [5 + column * 5.5, 14 + line * 5.5];
      return day === 'x'
        ? `<path d="M${x - 1.5} ${y}l1.2 1.5 2-3" fill="none" stroke="${GREEN}" stroke-width="1.3" stroke-linecap="round" stroke-linejoin="round"/>`
        : '';
    }),
  );
  return draw('calendar-page') + checks.join('');
};

const drawBubble = (bubble: string) => (things: readonly string[], draw: DrawThing) =>
  [
    drawThing(things[0]!, at(7.2, 24.2, 14.4), draw),
    drawThing(bubble, at(21.5, 10.5, 21), draw),
    drawThing(things[1]!, at(21.5, bubble === 'thought' ? 10.3 : 9, 11.5), draw),
  ].join('');

const drawWay = (things: readonly string[], draw: DrawThing) => {
  const spots = way(things.length);
  const arrows = spots
    .slice(1)
    .map(({ x, size }) => drawThing('arrow', at(x - size / 2 - 1.7, 16, 4.6), draw));
  return (
    things.map((thing, index) => drawThing(thing, spots[index], draw)).join('') + arrows.join('')
  );
};

const special: Record<string, (things: readonly string[], draw: DrawThing) => string> = {
  family: drawFamily,
  // From Monday; in Israel from Sunday, with Friday and Saturday free.
  week: drawWeek([6, 7]),
  'week-from-sunday': drawWeek([1, 7]),
  days: drawDays,
  says: drawBubble('speech'),
  thinks: drawBubble('thought'),
  way: drawWay,
  free: (things, draw) => things.map((thing) => drawThing(thing, undefined, draw)).join(''),
};

function drawThing(text: string, given: Spot | undefined, draw: DrawThing) {
  const [, signs = '', name = '', place] = /^([~!*<]*)([\w-]+)(?:@(.+))?$/.exec(text) ?? [];
  const [x = 16, y = 16, size = 32, turn = 0] = place?.split(',').map(Number) ?? [];
  const spot = place || !given ? { x, y, size, turn } : given;
  if (name === 'ring-mark') return circle(spot);
  const drawn = drawAt(spot, draw(name), signs.includes('<'));
  return [
    signs.includes('~') ? `<g opacity=".35">${drawn}</g>` : drawn,
    signs.includes('*') ? circle({ ...spot, size: spot.size * 1.12 + 1.4 }) : '',
    signs.includes('!') ? crossOut(spot) : '',
  ].join('');
}

/** The names of the things in a scene, the telling ones first. */
export const listThings = ({ things }: Scene): string[] =>
  things.flatMap((thing) => /^[*<]*([a-z][\w-]+)/.exec(thing)?.[1] ?? []);

export const loadScenes = (): Map<string, Scene> =>
  new Map(
    readTable('scenes.tsv').map((line) => [
      need(line, 'name'),
      { layout: need(line, 'layout'), things: need(line, 'things').split(' ') },
    ]),
  );

/** The drawing within a square of 32. */
export const drawScene = ({ layout, things }: Scene, draw: DrawThing): string => {
  const drawSpecial = special[layout];
  if (drawSpecial) return drawSpecial(things, draw);
  const { spots, below = '', above = '' } = layouts[layout] ?? {};
  if (!spots) throw new Error(`There is no layout "${layout}".`);
  const drawn = spots(things.length).map((spot, index) =>
    drawThing(things[index % things.length]!, spot, draw),
  );
  return [below, ...drawn, above].join('');
};
