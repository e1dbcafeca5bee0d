// Writes the app's vector animations. Run by hand after changing one:
//   npx tsx dev/artwork/generateAnimations.ts
import { mkdirSync, writeFileSync } from 'node:fs';
import { resolve } from 'node:path';
import sharp from 'sharp';
import { palette } from '../../src/ui-kit/palette';
import {
  animation,
  box,
  curve,
  ellipse,
  fill,
  group,
  inner,
  move,
  outline,
  path,
  picture,
  place,
  shapes,
  solid,
  turn,
} from './animation';
import { dice, thing } from './parts';

/**
 * Shows only part of an outline: start and end are percentages of its length, and the offset turns
 * both along the outline in degrees. Without an offset the part begins where the shape begins.
 */
const trim = (start: object, end: object, offset: object = { a: 0, k: 0 }) => ({
  ty: 'tm',
  s: start,
  e: end,
  o: offset,
  m: 1,
});
/**
 * A value that doesn't change over time, in the form Lottie expects.
 */
const still = (k: number) => ({ a: 0, k });

/**
 * The end of the arc runs ahead to 50% by frame 12 and waits; from frame 20 the start catches up,
 * so the arc has shrunk to nothing at frame 25. It fades out over the last three frames as well,
 * which hides the jump back to frame 8.
 */
const loadingSpinner = () =>
  animation(
    'loading_spinner',
    [140, 140],
    25,
    [8, 25],
    [
      shapes(
        'ring',
        place({
          at: [70, 70, 0],
          spin: turn([8, 0], [25, 201]),
          opacity: move([22, 100], [25, 0]),
        }),
        { to: 25 },
        group(
          ellipse(0, 0, 112),
          trim(move([20, 0], [25, 50]), move([8, 0.1], [12, 50])),
          outline('#FFFFFF', 20),
        ),
      ),
    ],
  );

const loadingSpinnerGray = () => {
  // Two rounds of 50 frames, so that the copy that lags behind has something to show from the start.
  const rounds = [-25, 25];
  // Where the arc ends. Together with the tail, its length goes from 10% to 70% of the ring and
  // back to 70 - 60 = 10%, the length the next round starts with.
  const head = rounds.flatMap((t): [number, number][] => [
    [t, 10],
    [t + 25, 70],
    [t + 49.99, 70],
  ]);
  // Where the arc starts: it waits for half a round while the head runs ahead, then follows.
  const tail = rounds.flatMap((t): [number, number][] => [
    [t, 0],
    [t + 25, 0],
    [t + 49.99, 60],
  ]);
  // At the end of a round the turn of 396 degrees, the tail's 60% (216 degrees) and the offset of
  // -252 add up to 360, a full circle. Change one of the three and the others must follow, or the
  // arc jumps at each restart.
  const spin = rounds.flatMap((t): [number, number][] => [
    [t, 0],
    [t + 49.99, 396],
  ]);
  // Brings the arc back to where it began, so that no jump shows when it starts again.
  const offset = rounds.flatMap((t): [number, number][] => [
    [t, 0],
    [t + 49.99, -252],
  ]);
  const arc = shapes(
    'arc',
    place({ at: [400, 400, 0], spin: turn(...spin) }),
    { from: -25, to: 75 },
    group(
      ellipse(0, 0, 360),
      trim(move(...tail), move(...head), turn(...offset)),
      outline('#C1C1C1', 39),
    ),
  );
  // Places the same arc composition on the canvas for a span of frames; start shifts its clock.
  // The echo starts at 3, so at frame 25 it shows the arc's frame 22, which belongs to the round
  // that began at -25.
  const show = (name: string, from: number, to: number, start: number, opacity: number) =>
    inner(name, 'arc', 800, 800, place({ at: [400, 400, 0], anchor: [400, 400, 0], opacity }), {
      from,
      to,
      start,
    });
  // Plays frames 25 to 75, exactly one round. Rise and fall meet at frame 50 and together show the
  // arc without a gap.
  return animation(
    'loading_spinner_gray',
    [800, 800],
    25,
    [25, 75],
    [show('rise', 25, 50, 0, 100), show('fall', 50, 75, 0, 100), show('echo', 25, 75, 3, 20)],
    [{ id: 'arc', layers: [{ ind: 1, ...arc }] }],
  );
};

const notificationsBell = () => {
  const end = 49.9999897945334;
  // A point with six numbers is x, y, then the curve handle on the incoming side and the one on
  // the outgoing side, both relative to the point. The top point's (-62, 0) and (62, 0) make a
  // smooth dome.
  const bell = shapes(
    'bell',
    place({ at: [250, 120, 0] }),
    { to: 50 },
    group(ellipse(0, -6, 44), fill('#FFC107')),
    group(
      path([
        [0, 0, -62, 0, 62, 0],
        [96, 100, 0, -56, 0, 66],
        [132, 216, -20, -22, 10, 12],
        [118, 240, 14, 0, 0, 0],
        [-118, 240, 0, 0, -14, 0],
        [-132, 216, -10, 12, 20, -22],
        [-96, 100, 0, 66, 0, -56],
      ]),
      fill('#FFC107'),
    ),
  );
  // The ball sits 128 below the layer's own centre, so turning the layer swings it like a
  // pendulum.
  const clapper = shapes(
    'clapper',
    place({
      at: [250, 240, 0],
      spin: move([0, -26], [9, 24], [14, -14], [20, 0], [39, 0], [44, 22], [49, -26]),
    }),
    { to: 50 },
    group(ellipse(0, 128, 66), fill('#FFA000')),
  );
  // Bell and clapper form one composition that is turned as a whole, so their angles add up: the
  // clapper stands at 42 - 26 = 16 degrees at frame 0 and at -30 + 24 = -6 at frame 9. Both rest
  // from frame 20 to 39, and the keys at 49 repeat those at 0 to close the loop. Layers listed
  // first lie on top, here the red dot.
  return animation(
    'notifications_bell',
    [500, 500],
    29.8999938964844,
    [0, end],
    [
      shapes(
        'dot',
        place({
          at: [366, 112, 0],
          scale: move(
            [0, [50, 50, 100]],
            [9, [110, 110, 100]],
            [14, [100, 100, 100]],
            [39, [100, 100, 100]],
            [49, [50, 50, 100]],
          ),
        }),
        { to: 50 },
        group(ellipse(0, 0, 92), fill('#F44336')),
      ),
      inner(
        'ringing',
        'bell',
        500,
        500,
        place({
          anchor: [250, 112, 0],
          at: [250, 112, 0],
          scale: [86, 86, 100],
          spin: move([0, 42], [9, -30], [14, 15], [20, 0], [39, 0], [44, -30], [49, 42]),
        }),
        { to: 50 },
      ),
    ],
    [
      {
        id: 'bell',
        layers: [
          { ind: 1, ...bell },
          { ind: 2, ...clapper },
        ],
      },
    ],
  );
};

const celebration = () => {
  const roll = dice(76);
  const colours = ['#fe942c', '#fedd2c', '#dc385b', '#6457c6'];
  const [w, h] = [3545, 3266];
  // A star with twelve points inside the 55 by 55 piece: even points lie 20 from the centre, odd
  // ones 27. Point 0 is at (47.5, 27.5), and the farthest reach of 27.5 + 27 = 54.5 still fits.
  const jagged = curve(
    Array.from({ length: 24 }, (_, i): [number, number] => {
      const [angle, reach] = [(i / 24) * 2 * Math.PI, i % 2 ? 27 : 20];
      return [27.5 + reach * Math.cos(angle), 27.5 + reach * Math.sin(angle)];
    }),
  );
  const pieces = Array.from({ length: 72 }, (_, i) => {
    const angle = roll() * 2 * Math.PI;
    // With rolls between 0 and 1, a piece lands 500 to 1550 from the centre; the height is then
    // squeezed by 0.85.
    const reach = 500 + roll() * 1050;
    const depth = (roll() - 0.5) * 900;
    const [x, y] = [w / 2 + reach * Math.cos(angle), h / 2 + reach * Math.sin(angle) * 0.85];
    // A function rather than a value, so that each of the three axes gets rolls of its own. The
    // last angle lies between -900 and 900 degrees.
    const swing = () => turn([0, roll() * 360], [76, (roll() - 0.5) * 1800]);
    const size = 130 + roll() * 110;
    // Written out by hand because the piece turns around three axes and its path has its own
    // easing. The handles of the first stretch make it shoot out and slow down by frame 34; then
    // it sinks by 420, as y grows downwards.
    const ks = {
      a: { a: 0, k: [27.5, 27.5, 0] },
      p: {
        a: 1,
        k: [
          { t: 0, s: [w / 2, h / 2, 0], i: { x: 0.2, y: 1 }, o: { x: 0.1, y: 0.6 } },
          { t: 34, s: [x, y, depth], i: { x: 0.8, y: 0.8 }, o: { x: 0.4, y: 0 } },
          { t: 76, s: [x + (roll() - 0.5) * 200, y + 420, depth] },
        ],
      },
      s: move([0, [0, 0, 100]], [6, [size, size, 100]], [60, [size, size, 100]], [76, [0, 0, 100]]),
      rx: swing(),
      ry: swing(),
      rz: swing(),
      or: { a: 0, k: [0, 0, 0] },
      o: still(100),
    };
    // Each third piece is cut to the jagged shape, the rest stay square. Colours go by fours, so
    // every colour turns up in both shapes.
    const masks =
      i % 3 === 0
        ? {
            hasMask: true,
            masksProperties: [
              { inv: false, mode: 'a', pt: { a: 0, k: jagged }, o: still(100), x: still(0) },
            ],
          }
        : {};
    // ddd marks the layer as three-dimensional; Lottie needs it for the depth and for the turns
    // around x and y.
    return {
      ind: i + 1,
      ...solid('piece', colours[i % 4]!, 55, 55, ks, { to: 76 }, { ddd: 1, ...masks }),
    };
  });
  return animation(
    'progress_bar_celebration',
    [w, h],
    25,
    [0, 76],
    [
      inner(
        'confetti',
        'pieces',
        w,
        h,
        place({ at: [w / 2, h / 2, 0], anchor: [w / 2, h / 2, 0] }),
        { to: 76 },
      ),
    ],
    [{ id: 'pieces', layers: pieces }],
    true,
  );
};

const buildingSomething = async () => {
  const objects = [
    'books',
    'speech-balloon',
    'red-apple',
    'headphone',
    'globe-showing-europe-africa',
    'pencil',
    'light-bulb',
    'musical-notes',
  ];
  // The frame at which each object starts to move, in the order of the objects above; the two
  // lists must stay equally long.
  const flights = [27, 56, 83, 110, 161, 187, 214, 241];
  const [w, h] = [373, 350];
  const assets = await Promise.all(
    objects.map(async (object, i) => {
      // Each object is drawn once, centred at size 300, and reduced to 32 colours because the PNG
      // ends up inside the JSON file.
      const png = await sharp(
        Buffer.from(
          `<svg xmlns="http://www.w3.org/2000/svg" width="${w}" height="${h}">${thing(object, w / 2, h / 2, 300)}</svg>`,
        ),
      )
        .png({ palette: true, colours: 32, effort: 10 })
        .toBuffer();
      // The empty folder, the data address and e: 1 tell Lottie that the image is embedded. The id
      // must match the one the layers below ask for.
      return {
        id: `picture${i}`,
        w,
        h,
        u: '',
        p: `data:image/png;base64,${png.toString('base64')}`,
        e: 1,
      };
    }),
  );
  const layers = flights.map((start, i) => {
    // Steps of three eighths of a turn put objects that follow each other far apart, and still
    // fill eight different places. The quarter turn taken off makes the first one rest at the top,
    // at (960, 220).
    const angle = ((i * 3) / 8) * 2 * Math.PI - Math.PI / 2;
    const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
    const rest = [960 + 560 * cos, 540 + 320 * sin, 0];
    // A layer lives for 362 frames, beginning 27 before it moves. The first runs from 0 to 362,
    // the last from 214 to 576, within the 588 of the animation.
    const end = start - 27 + 362;
    // The object flies in along its own direction for 61 frames while its tilt straightens, then
    // rests. The first comes from (960, -460), above the canvas. Over the last 36 frames of the
    // layer it shrinks away.
    return picture(
      objects[i]!,
      `picture${i}`,
      place({
        anchor: [w / 2, h / 2, 0],
        at: move([start, [960 + 1500 * cos, 540 + 1000 * sin, 0]], [start + 61, rest]),
        spin: move([start, cos > 0 ? 40 : -40], [start + 61, 0]),
        scale: move([end - 36, [92, 92, 100]], [end, [0, 0, 100]]),
      }),
      { from: start - 27, to: end },
    );
  });
  // The white ground comes last in the list and so lies behind all objects.
  return animation(
    'building_something',
    [1920, 1080],
    98,
    [0, 588],
    [
      ...layers,
      solid('ground', '#ffffff', 1920, 1080, place({ at: [960, 540, 0], anchor: [960, 540, 0] }), {
        to: 588,
      }),
    ],
    assets,
  );
};

/**
 * The arrow rises and fades out by frame 60, while the tick pops up in the same place from frame
 * 56, so the two overlap briefly. The tick grows to 112 before it settles at 100. At frame 90 the
 * tick is gone and the photo is back at its first height, so the loop closes without a jump.
 */
const imageUpload = () =>
  animation(
    'image_upload',
    [400, 400],
    30,
    [0, 90],
    [
      shapes(
        'arrow',
        place({
          at: move([0, [200, 330, 0]], [45, [200, 262, 0]], [60, [200, 250, 0]]),
          opacity: move([0, 0], [14, 100], [45, 100], [60, 0]),
        }),
        { to: 90 },
        group(
          path(
            [
              [0, 50],
              [0, -40],
            ],
            false,
          ),
          path(
            [
              [-34, -8],
              [0, -42],
              [34, -8],
            ],
            false,
          ),
          outline(palette.white, 30),
        ),
        group(ellipse(0, 4, 150), fill(palette.pastel_green)),
      ),
      shapes(
        'tick',
        place({
          at: [200, 262, 0],
          scale: move(
            [56, [0, 0, 100]],
            [66, [112, 112, 100]],
            [71, [100, 100, 100]],
            [82, [100, 100, 100]],
            [90, [0, 0, 100]],
          ),
        }),
        { to: 90 },
        group(
          path(
            [
              [-34, 2],
              [-9, 27],
              [36, -24],
            ],
            false,
          ),
          outline(palette.white, 22),
        ),
        group(ellipse(0, 0, 150), fill(palette.pastel_green)),
      ),
      shapes(
        'photo',
        place({ at: move([0, [200, 168, 0]], [45, [200, 160, 0]], [90, [200, 168, 0]]) }),
        { to: 90 },
        group(ellipse(62, -42, 40), fill(palette.cream_can)),
        group(
          path([
            [-108, 76],
            [-44, -8],
            [0, 38],
            [36, 2],
            [108, 76],
          ]),
          fill(palette.lochinvar),
        ),
        group(box(0, 0, 260, 196, 22), fill(palette.light_blue)),
        group(box(0, 0, 292, 228, 34), fill(palette.white), outline(palette.grey_300, 6)),
      ),
    ],
  );

const micListening = () => {
  // One wave that spreads and fades over 60 frames; the delay says how far along it already is at
  // frame 0.
  const ring = (delay: number) => {
    // Size in percent, from 60 up to almost 100; the remainder starts it over after 60 frames.
    const grow = (t: number) => 60 + (((t + delay) % 60) / 60) * 40;
    const glow = (t: number) => 46 * (1 - ((t + delay) % 60) / 60);
    // The frame at which a delayed ring reaches its full size and starts again small.
    const turnover = 60 - delay;
    // With a delay of 30 the size is 80 at frame 0, nearly 100 at 29.99, 60 at frame 30 and about
    // 80 again at 60. The last key takes the value of 59.99 because at 60 the remainder would be 0
    // and an undelayed ring would not grow at all. Without a delay the turnover would fall on the
    // last frame, so two keys are enough.
    const keys = (value: (t: number) => number | number[]) =>
      delay
        ? [
            [0, value(0)],
            [turnover - 0.01, value(turnover - 0.01)],
            [turnover, value(turnover)],
            [60, value(59.99 - 0)],
          ]
        : [
            [0, value(0)],
            [60, value(59.99)],
          ];
    return shapes(
      'ring',
      place({
        at: [200, 200, 0],
        scale: turn(...(keys((t) => [grow(t), grow(t), 100]) as [number, number[]][])),
        opacity: turn(...(keys(glow) as [number, number][])),
      }),
      { to: 60 },
      group(ellipse(0, 0, 380), fill(palette.dodger_blue)),
    );
  };
  // A ring starts at 60% of 380, which is 228, just wider than the disc's 216, so it seems to come
  // out from behind the disc. The two rings are half a loop apart.
  return animation(
    'mic_listening',
    [400, 400],
    30,
    [0, 60],
    [
      shapes(
        'microphone',
        place({
          at: [200, 196, 0],
          scale: move(
            [0, [100, 100, 100]],
            [15, [106, 106, 100]],
            [30, [100, 100, 100]],
            [45, [106, 106, 100]],
            [60, [100, 100, 100]],
          ),
        }),
        { to: 60 },
        group(box(0, -24, 52, 96, 26), fill(palette.white)),
        group(
          path(
            [
              [-48, -14, 0, 0, 0, 60],
              [48, -14, 0, 60, 0, 0],
            ],
            false,
          ),
          path(
            [
              [0, 32],
              [0, 62],
            ],
            false,
          ),
          outline(palette.white, 12),
        ),
      ),
      shapes(
        'disc',
        place({ at: [200, 200, 0] }),
        { to: 60 },
        group(ellipse(0, 0, 216), fill(palette.dodger_blue)),
      ),
      ring(0),
      ring(30),
    ],
  );
};

const starSuccess = () => {
  // Ten points, 36 degrees apart, starting at the top: even ones at full reach, odd ones at 0.52
  // of it. A reach of 112 gives inner corners at about 58.
  const star = (reach: number) =>
    path(
      Array.from({ length: 10 }, (_, i): [number, number] => {
        const [angle, r] = [((i * 36 - 90) * Math.PI) / 180, i % 2 ? reach * 0.52 : reach];
        return [r * Math.cos(angle), r * Math.sin(angle)];
      }),
    );
  const colours = [
    palette.pastel_green,
    palette.dodger_blue,
    palette.flamingo,
    palette.classic_rose,
  ];
  // Twelve dots leave between 70 and 160 or 182 from the centre. Odd ones are larger and fly
  // farther, which gives two uneven rings.
  const sparks = Array.from({ length: 12 }, (_, i) => {
    const angle = ((i * 30 + 15) * Math.PI) / 180;
    const at = (r: number) => [200 + r * Math.cos(angle), 200 + r * Math.sin(angle), 0];
    return shapes(
      'spark',
      place({
        at: move([8, at(70)], [40, at(i % 2 ? 182 : 160)]),
        scale: move([8, [0, 0, 100]], [22, [100, 100, 100]], [48, [0, 0, 100]]),
      }),
      { to: 90 },
      group(ellipse(0, 0, i % 2 ? 22 : 15), fill(colours[i % 4]!)),
    );
  });
  // The star overshoots to 116, dips to 96 and settles at 100 by frame 28. The sparks are gone at
  // frame 48 and the star at 90, so the animation ends as empty as it began. The outline has the
  // star's own colour and makes it 13 wider all round, softening its corners.
  return animation(
    'star_success',
    [400, 400],
    30,
    [0, 90],
    [
      shapes(
        'star',
        place({
          at: [200, 200, 0],
          scale: move(
            [0, [0, 0, 100]],
            [14, [116, 116, 100]],
            [22, [96, 96, 100]],
            [28, [100, 100, 100]],
            [78, [100, 100, 100]],
            [90, [0, 0, 100]],
          ),
          spin: move([0, -70], [20, 8], [28, 0]),
        }),
        { to: 90 },
        group(
          path(
            [
              [-22, -2, 0, 0, 10, 22],
              [22, -2, -10, 22, 0, 0],
            ],
            false,
          ),
          outline(palette.shark, 8),
        ),
        group(ellipse(-26, -26, 15), ellipse(26, -26, 15), fill(palette.shark)),
        group(star(112), fill(palette.cream_can), outline(palette.cream_can, 26)),
      ),
      ...sparks,
    ],
  );
};

/** Two digits are enough for drawings; frame rates and last frames stay exact. */
const rounded = (key: string, value: unknown) =>
  typeof value === 'number' && key !== 'fr' && key !== 'op' ? Math.round(value * 100) / 100 : value;

const main = async () => {
  const folder = resolve(__dirname, '../../src/ui-kit/assets/animations');
  mkdirSync(folder, { recursive: true });
  const all = [
    loadingSpinner(),
    loadingSpinnerGray(),
    notificationsBell(),
    celebration(),
    await buildingSomething(),
    imageUpload(),
    micListening(),
    starSuccess(),
  ];
  for (const each of all) {
    // The animation's own name becomes the file name, so two with the same name would overwrite
    // each other. The rounding runs on each value as it is written; two digits are needed to keep
    // a key at 24.99 apart from the next one at 25.
    writeFileSync(resolve(folder, `${each.nm}.json`), `${JSON.stringify(each, rounded)}\n`);
  }
};

void main();
