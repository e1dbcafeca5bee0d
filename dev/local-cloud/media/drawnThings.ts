/** Things that no ready icon shows, drawn like those: flat, in their colours, in a square of 32. */

const red = '#F8312F';
/**
 * A dark shade goes under or over its plain colour to give depth without gradients. In
 * `thick-book` this one fills 24 units of width and `red` covers the first 22, so a strip of 2
 * remains as the edge of the cover. In `curtains` it draws the folds on top of the cloth.
 */
const darkRed = '#CA0B4A';
const orange = '#FF822D';
/**
 * Palette values are pasted into attributes as they are, here also in the handwritten markup of
 * `belt` and `passport`. A new value must therefore be a paint that SVG understands and must
 * contain no quotation mark.
 */
const yellow = '#FCD53F';
const green = '#44BB5B';
/**
 * Besides shading green things, as in the collar of `sweater` or the veins of `leaf`, this is the
 * board colour of `blackboard` and `hard-sum`, so a change of shade recolours those two as well.
 */
const darkGreen = '#008463';
const blue = '#00A6ED';
/**
 * In `button` a disc of this colour with its centre at y 17 lies under a blue one of the same size
 * at y 16, which leaves a crescent at most 1 unit thick along the bottom. The inner pair is
 * shifted the other way, so its dark edge shows at the top and the middle looks sunken.
 */
const darkBlue = '#0074BA';
/**
 * Window panes (`levels`, `shop`, `room`, `balcony`) and the skies of `field` and `hill` share
 * this value, so it has to stand out against pale walls as well as against green.
 */
const lightBlue = '#AEDDFF';
const violet = '#8D65C5';
const pink = '#FF8BC4';
const skin = '#FFC83D';
/**
 * Used for the neck, which would otherwise merge with head and chest. In `body` the neck runs from
 * y 10 to 14 and is painted over the head, then the torso covers it from y 13 down. In `body-back`
 * the head comes last instead, so that the hair hides the top of the neck.
 */
const skinShade = '#F59F00';
const wood = '#A56953';
/**
 * Hair has this colour too, in `body-back`, `sitting-person` and `photo`, so changing it for the
 * furniture also changes the people.
 */
const darkWood = '#6D4534';
const lightWood = '#D9A071';
const white = '#FFFFFF';
/**
 * A touch darker than `white`, so that the two can be told apart where they meet, as in the hollow
 * of `plate`. The entry called `paper` does not use it: its sheets are made of `light` and
 * `white`.
 */
const paper = '#F4F4F4';
/**
 * The shadow side of white things. Each cube in `sugar-cubes` is a square of 12 in this colour
 * with a white one of 10.5 on the same corner, so 1.5 units stay visible on the right and at the
 * bottom.
 */
const light = '#E1E1E6';
const grey = '#9B9B9B';
const dark = '#636363';
/**
 * Pale shapes need an outline to show on a pale ground, and the speech bubbles take theirs from
 * here. Signs such as `arrow` and the dots for eyes use it as well.
 */
const ink = '#433B6B';

/**
 * Returns markup as text, like the helpers below, so pictures are put together with `+`. SVG has
 * no depth setting here: what comes later in the string is painted over what came before, and
 * swapping two terms can hide one of them. One path may hold several separate outlines, each
 * starting with its own `M`, as the two halves of `cliff`-like scenes or the side walls of `room`
 * do.
 */
const shape = (fill: string, path: string) => `<path fill="${fill}" d="${path}"/>`;
/**
 * `x` and `y` are the top left corner, unlike in `disc` and `oval`, which take the centre. Only
 * `rx` is written, because SVG uses it for `ry` too. Half the height gives round ends: the foot of
 * `lamp` is 3 high with a radius of 1.5. Width and height must not be negative, which matters
 * where they are computed, as in `wall`.
 */
const box = (fill: string, x: number, y: number, width: number, height: number, radius = 0) =>
  `<rect fill="${fill}" x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}"/>`;
/**
 * The position is the centre, so a dot reaches `radius` to both sides. To keep it inside the
 * square, its centre must lie at least that far from 0 and from 32: the first of the `dots` at x 3
 * with radius 1.7 spans 1.3 to 4.7.
 */
const disc = (fill: string, x: number, y: number, radius: number) =>
  `<circle fill="${fill}" cx="${x}" cy="${y}" r="${radius}"/>`;
/**
 * Despite their names, `width` and `height` are radii, measured from the centre. The water of
 * `lake`, given as 16, 18, 12, 8, therefore covers x 4 to 28 and y 10 to 26, twice the numbers
 * passed in.
 */
const oval = (fill: string, x: number, y: number, width: number, height: number) =>
  `<ellipse fill="${fill}" cx="${x}" cy="${y}" rx="${width}" ry="${height}"/>`;
/**
 * `fill="none"` is needed because SVG would otherwise fill the area inside a bent path with black.
 * Round caps add half the stroke width at both ends, so the shaft of `arrow`, width 5 from x 4,
 * really begins at 1.5. `more` takes whole attributes, here dash patterns. The caps lengthen
 * dashes too: "2 4" at width 2 shows dashes of 4 and gaps of 2, and a gap no larger than the width
 * would close up. A full circle has to end slightly beside its start, as in `sketch`, since an arc
 * between equal points is not drawn.
 */
const line = (stroke: string, width: number, path: string, more = '') =>
  `<path fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more} d="${path}"/>`;
/**
 * Turns its parts as one group about the middle of the square, clockwise for positive degrees
 * because y grows downwards. Parts are written upright, so they may lie outside the square before
 * the turn: the head of `acoustic-guitar` begins at y -6, and 45 degrees bring the point 16, -6 to
 * about 31.6, 0.4. Parts are painted in the order given. A group that needs another pivot, like
 * the bowl of `bent-spoon`, writes its own transform.
 */
const turned = (degrees: number, ...parts: string[]) =>
  `<g transform="rotate(${degrees} 16 16)">${parts.join('')}</g>`;
/**
 * Places can be coordinates or plain counters, and their order is the painting order. Joining with
 * an empty string keeps the commas of an array out of the markup. Calls can be nested for a grid:
 * `calendar-page` gets 5 by 3 squares that way. `map` also hands over the index, so a `draw` with
 * an optional second parameter would receive it there. Where a drawing picks a colour by place,
 * the result must be a whole number within the list: in `street` the places 5, 15 and 25 become 0,
 * 1 and 2 through `(y / 10) | 0`.
 */
const along = (places: readonly number[], draw: (place: number) => string) =>
  places.map(draw).join('');

/**
 * The grey box must come first. The white one covers it except for 1.5 units on the right and 1 at
 * the bottom, which look like a shadow. `paper` uses the whole sheet twice, turned by -8 and by 6
 * degrees, so the shadow turns along with it.
 */
const sheet = box(light, 6, 2, 21, 28, 2) + box(white, 5, 2, 20.5, 27, 2);
/**
 * Not to be confused with the `grass` entry of the table, which draws its own blades and ground.
 * Changing one leaves the other as it was.
 */
const grass = box(green, 1, 20, 30, 11, 3);
/**
 * Fills nearly the whole square, so it has to be the first term of a picture. `street` and
 * `curved-road` both lay their markings on it.
 */
const tarmac = box(dark, 1, 1, 30, 30, 4);
/**
 * The opening ends at y 31, exactly where the frame ends, so there is no sill at the bottom. It
 * spans x 8 to 24. The door leaf of `door-open` is hinged at x 8 and reaches x 19, which leaves
 * the bright gap of 5 units that makes the door look open.
 */
const doorway = box(darkWood, 5, 1, 22, 30, 2) + box('#FFEFB8', 8, 4, 16, 27);
/**
 * Path data and no element: `body` and `body-back` pass it to `shape`, so that front and back
 * share one outline. It is symmetrical about x 16, for example 5.7 on the left and 26.3 on the
 * right, and a change to one arm has to be mirrored in the other. The trunk ends at y 27, while
 * the trunks begin at 25.5 and hide that edge.
 */
const torso = 'M12.5 13h7q5.5 0 6 5.5l.8 9.5h-3.3l-1.5-8V27h-11v-7L9 28H5.7l.8-9.5q.5-5.5 6-5.5Z';
/**
 * `water` is finished markup, or an empty string for an empty glass. It goes between the pale
 * inside, which would otherwise cover it, and the white streak, which has to shine on top. The
 * sides slant, so water must narrow with them. The inner left wall runs from x 6.5 at y 2.5 to x 9
 * at y 28, which puts it at about 6.8 for y 6 and 7.8 for y 16. The full and the half glass start
 * at 7 and 8, just inside it.
 */
const glass = (water: string) =>
  shape('#8FC3EA', 'M5 1h22l-2.8 27.5a2.8 2.8 0 0 1-2.7 2.5h-11a2.8 2.8 0 0 1-2.7-2.5Z') +
  shape('#E4F3FF', 'M6.5 2.5h19L23 28a1.5 1.5 0 0 1-1.5 1.5h-11A1.5 1.5 0 0 1 9 28Z') +
  water +
  line(white, 1.5, 'M10.5 7l1.5 16');
/**
 * The lighter strip is the top 2 of 6 units and reads as the floor, with its dark front below.
 * `stage` adds this last, because the curtains hang down to y 30 and the backdrop to y 26, and
 * both should end behind the floor.
 */
const stageFloor = box(darkWood, 1, 25, 30, 6, 1) + box(wood, 1, 25, 30, 2);
/**
 * `x` and `y` name the corner of a cell of 14 units, and the square inside it is 0.3 smaller on
 * every side. Neighbours at 2 and 16 thus end at 15.7 and start at 16.3, which leaves a seam of
 * 0.6 between them.
 */
const puzzlePiece = (fill: string, x: number, y: number) =>
  `<g transform="translate(${x} ${y})">${box(fill, 0.3, 0.3, 13.4, 13.4, 1)}</g>`;
/**
 * Three of the four cells; the one at 16, 16 stays free. The table adds the yellow piece there for
 * `puzzle` and a dashed outline for `puzzle-unfinished`. The discs are the knobs and must follow
 * the squares: the blue one spans x 13.9 to 19.1, and the red square, which starts at 16.3, would
 * cut it off if it were painted later. Knobs that touch the fourth piece are left to the entry
 * that has one.
 */
const puzzle =
  puzzlePiece(blue, 2, 2) +
  puzzlePiece(red, 16, 2) +
  puzzlePiece(green, 2, 16) +
  disc(blue, 16.5, 9, 2.6) +
  disc(green, 9, 16, 2.6);
/**
 * The two wooden strips come after the storeys because they cover the joints at y 18 and y 25. The
 * lower one also covers the upper edge of the ground, and the dark cellar starts right beneath it
 * at 25.5. The door ends at 24.5, so it stands on that strip. Moving a storey means moving its
 * strip, windows or door as well.
 */
const levels =
  shape(red, 'M16 1L30 11H2Z') +
  box('#FFE9B8', 5, 11, 22, 7) +
  box('#FFD98A', 5, 18, 22, 7) +
  box(lightWood, 0, 24.5, 32, 7.5, 1) +
  box(dark, 6, 25.5, 20, 5.5) +
  box(wood, 5, 17.5, 22, 1) +
  box(wood, 5, 24.5, 22, 1) +
  box(lightBlue, 9, 12.5, 4, 3.5) +
  box(lightBlue, 19, 12.5, 4, 3.5) +
  box(darkWood, 14, 19.5, 4, 5);
/**
 * The awning consists of six stripes, 5 units wide, from x 1 to 31; even counters give red, so it
 * begins with red and ends with white. The arc radius of 2.5 is half the stripe's width, which
 * makes the lower end a half circle that reaches y 13.5. Step, width and radius have to change
 * together. `stall` repeats the same path in green, so its awning has to be changed separately.
 */
const shop =
  box('#FFE9B8', 3, 10, 26, 20, 1) +
  box(lightBlue, 5, 15, 15, 10, 1) +
  box(wood, 22, 15, 5, 15, 1) +
  along([0, 1, 2, 3, 4, 5], (index) =>
    shape(index % 2 ? white : red, `M${1 + index * 5} 3h5v8a2.5 2.5 0 0 1-5 0Z`),
  );
/**
 * The right half mirrors the left one about x 16: edges at 2, 13 and 5 become 30, 19 and 27. The
 * opening is 6 units wide at the top and 22 at y 24, so what stands behind is seen mostly low
 * down. The folds come last, since the cloth would cover them. The `curtain` entry is a separate
 * drawing in orange.
 */
const curtains =
  shape(red, 'M2 3h11q0 15-8 21v6H2Z') +
  shape(red, 'M30 3H19q0 15 8 21v6h3Z') +
  line(darkRed, 1, 'M6 5q0 12-2 18M10 5q0 10-4 16M26 5q0 12 2 18M22 5q0 10 4 16');

/**
 * The values are the inside of a picture without an `<svg>` around it, so whoever shows one has to
 * supply that, with a view box of 32 by 32. Keys are plain strings to the type, so a misspelt name
 * compiles and finds `undefined`. The strings are built once, when the module loads, and come out
 * the same each time. In `whole-pizza` sine and cosine are rounded to hundredths for that reason
 * too: the first slice, at 0.3 radians, lands at 23.68, 18.4, whatever the last digits of the
 * cosine are.
 */
export const drawnThings: Record<string, string> = {
  arrow: line(ink, 5, 'M4 16H27M18 6.5L27.5 16L18 25.5'),
  'arrow-to-bar': line(ink, 4, 'M2 16H22M14.5 8.5L22 16L14.5 23.5') + line(red, 4, 'M28 4V28'),
  'u-turn': line(ink, 4, 'M27 27V17a10 10 0 0 0-20 0v9M1.8 20.5L7 26.5L12.5 20.5'),
  arc:
    line(ink, 2, 'M3 26Q16-8 28 23', 'stroke-dasharray="2 4"') + line(ink, 2, 'M23 20l5 4 1.5-6'),
  dots: along([3, 9.5, 16, 22.5, 29], (x) => disc(ink, x, 16, 1.7)),
  'not-equal': line(ink, 4.5, 'M4 11H28M4 21H28') + line(red, 4, 'M23 3L9 29'),
  'sound-waves': line(ink, 3.5, 'M5 11q4 5 0 10M13 7q7 9 0 18M21 3q10 13 0 26'),
  drops: along(
    [0, 1, 2],
    (i) => disc(lightBlue, 6 + i * 10, 8 + i * 3, 2.6) + disc(blue, 8 + i * 9, 22 - i * 2, 2.2),
  ),
  speech: `<path fill="${white}" stroke="${ink}" stroke-width="1.2" stroke-linejoin="round" d="M5 2h22a4 4 0 0 1 4 4v14a4 4 0 0 1-4 4H12l-8.5 6.5L5.5 24H5a4 4 0 0 1-4-4V6a4 4 0 0 1 4-4Z"/>`,
  'speech-blue': `<path fill="${lightBlue}" stroke="${ink}" stroke-width="1.2" stroke-linejoin="round" d="M5 2h22a4 4 0 0 1 4 4v14a4 4 0 0 1-4 4h-.5l2 6.5L20 24H5a4 4 0 0 1-4-4V6a4 4 0 0 1 4-4Z"/>`,
  thought: `<g fill="${white}" stroke="${ink}" stroke-width="1.2"><path d="M8 23a6.5 6.5 0 0 1-3-12a7 7 0 0 1 9-8a8 8 0 0 1 12.5 4a7 7 0 0 1 1 13.5a7 7 0 0 1-9.5 3.5a7 7 0 0 1-10-1Z"/><circle cx="5.5" cy="26.5" r="2.2"/><circle cx="2" cy="30" r="1.3"/></g>`,
  'calendar-page':
    box(light, 1, 3, 30, 28, 3) +
    shape(red, 'M4 2h24a3 3 0 0 1 3 3v5H1V5a3 3 0 0 1 3-3Z') +
    along([9, 23], (x) => box(ink, x - 1, 0, 2, 5, 1)) +
    along([5, 10.5, 16, 21.5, 27], (x) =>
      along([14, 19.5, 25], (y) => box(white, x - 2.3, y - 2.3, 4.6, 4.6, 0.8)),
    ),
  body:
    disc(skin, 16, 6, 5.2) +
    box(skinShade, 14, 10, 4, 4) +
    shape(skin, torso) +
    shape(blue, 'M10.5 25.5h11V31h-4.5l-1-2.5-1 2.5h-4.5Z') +
    disc(skinShade, 16, 22, 0.6) +
    disc(ink, 14.2, 5.6, 0.7) +
    disc(ink, 17.8, 5.6, 0.7) +
    line(ink, 0.7, 'M14.3 8q1.7 1.3 3.4 0'),
  'body-back':
    box(skinShade, 14, 10, 4, 4) +
    shape(skin, torso) +
    shape(blue, 'M10.5 25.5h11V31h-4.5l-1-2.5-1 2.5h-4.5Z') +
    disc(darkWood, 16, 6, 5.4) +
    line(skinShade, 0.8, 'M16 15.5V24M12.5 16.5q.5 2.5 2 3M19.5 16.5q-.5 2.5-2 3'),
  'bent-leg':
    line(skin, 7.5, 'M3.5 12L20 9L17 26') +
    shape(blue, 'M0 6.5l9.5-1.8 1.5 10L0 17.5Z') +
    shape(red, 'M13 25h8l7 3.5a1.5 1.5 0 0 1 0 2.5H13Z'),
  'throat-inside':
    shape(skin, 'M8 2h10q7 0 8 8l3 5-3 1v3q0 3-3 3h-2v9H8v-8Q1 17 2 9q1-6 6-7Z') +
    line(red, 3, 'M25 17.5h-6q-4 0-4 5V31') +
    disc(ink, 21, 10, 1.2),
  'sitting-person':
    box(wood, 5, 5, 2.5, 26, 1) +
    box(wood, 5, 20, 15, 2.5, 1) +
    box(wood, 17, 21, 2.5, 10, 1) +
    disc(skin, 13, 5.5, 4.3) +
    shape(darkWood, 'M8.5 5.5a4.5 4.5 0 0 1 9-1.2q-4 .7-5.5-.5-1 3-3.5 1.7Z') +
    line(violet, 6, 'M12.5 13V17') +
    line(darkBlue, 4.5, 'M12.5 18.5H22V27') +
    line(skin, 2.2, 'M13 13.5l4 4h4') +
    line(ink, 3, 'M22 29.5h4'),
  belt:
    box(wood, 0, 11, 32, 10, 1.5) +
    box(darkWood, 0, 12.5, 32, 0.8) +
    box(darkWood, 0, 18.7, 32, 0.8) +
    along([21.5, 25.5, 29.5], (x) => disc(darkWood, x, 16, 0.9)) +
    `<rect fill="none" stroke="${yellow}" stroke-width="2.5" x="6" y="8.5" width="12" height="15" rx="2"/>` +
    line(yellow, 2, 'M7 16H16'),
  nail: turned(
    45,
    box(grey, 9, 2, 14, 3.5, 1.5),
    box('#B9B9BF', 14, 5, 4, 20),
    shape('#B9B9BF', 'M14 25h4l-2 6Z'),
    box(white, 14.8, 6, 0.9, 18),
  ),
  button:
    disc(darkBlue, 16, 17, 14) +
    disc(blue, 16, 16, 14) +
    disc(darkBlue, 16, 16, 10) +
    disc('#2DB9F5', 16, 16.5, 9.5) +
    along([12.5, 19.5], (x) => disc(ink, x, 12.5, 1.7) + disc(ink, x, 19.5, 1.7)) +
    line(white, 1.2, 'M12.5 12.5L19.5 19.5M19.5 12.5L12.5 19.5'),
  curtain:
    box(lightBlue, 6, 4, 20, 22) +
    box(white, 15.3, 4, 1.4, 22) +
    box(white, 6, 14, 20, 1.4) +
    shape(orange, 'M3 3h11q0 14-7 17l1 10H3Z') +
    shape(orange, 'M29 3H18q0 14 7 17l-1 10h5Z') +
    line('#D8610F', 0.9, 'M6 5v12M9.5 5q0 7-2 11M26 5v12M22.5 5q0 7 2 11') +
    box(darkWood, 1, 1.5, 30, 2.5, 1.2),
  pillow:
    shape(
      lightBlue,
      'M4 7q12 3 24 0 3 0 2 3-2 7 0 13 1 3-2 3-12-3-24 0-3 0-2-3 2-6 0-13-1-3 2-3Z',
    ) +
    shape(
      white,
      'M5.5 9q10.5 2.5 21 0 2 0 1.2 2-1.5 5 0 10 .8 2-1.2 2-10.5-2.5-21 0-2 0-1.2-2 1.5-5 0-10-.8-2 1.2-2Z',
    ) +
    line(lightBlue, 1, 'M9 13q3 1 4 3M23 20q-3-1-4-3'),
  blanket:
    box(darkRed, 3, 20, 26, 8, 3) +
    box(red, 3, 14, 26, 9, 3) +
    box('#FF6723', 3, 7, 26, 10, 3) +
    along(
      [8, 14, 20],
      (x) => box(yellow, x, 7, 3, 10) + box(orange, x, 17, 3, 6) + box(red, x, 23, 3, 5),
    ) +
    along([6, 11, 16, 21, 26], (x) => line(yellow, 1, `M${x} 28v2.5`)),
  table:
    shape(lightWood, 'M5 8h22l4 6H1Z') +
    box(wood, 1, 14, 30, 3, 0.8) +
    along([3, 26], (x) => box(darkWood, x, 17, 3, 13, 0.5)),
  plate:
    disc(light, 16, 16.5, 14.5) +
    disc(white, 16, 16, 14.5) +
    disc(light, 16, 16, 9.5) +
    disc(paper, 16, 16.5, 9),
  'broken-plate':
    shape(lightBlue, 'M14 3A14 14 0 0 0 3 22l8-3 2-6 3-3Z') +
    shape('#8FC3EA', 'M18 3a14 14 0 0 1 11 12l-7-2-2 3-3-5Z') +
    shape(lightBlue, 'M29 19a14 14 0 0 1-11 11l-1-8 4-4Z') +
    shape('#8FC3EA', 'M5 25a14 14 0 0 0 9 5l-1-8Z') +
    line(white, 1, 'M11.5 8q-4 3-4 8M22 7.5q3 2 3.5 4.5M25 22q-1.5 2.5-3.5 3.5'),
  fork: turned(
    35,
    line(grey, 2.6, 'M16 14V30'),
    line('#B9B9BF', 2, 'M11 2v8q0 4 5 4t5-4V2M14.3 2v9M17.7 2v9'),
  ),
  bottle:
    shape(green, 'M13 5h6v6q5 2 5 7v10a3 3 0 0 1-3 3H11a3 3 0 0 1-3-3V18q0-5 5-7Z') +
    box(darkGreen, 12.5, 1, 7, 4.5, 1) +
    box(white, 8, 18.5, 16, 7) +
    line('#9FE3AE', 1.3, 'M11 15q1-1.5 2.5-2'),
  'glass-full': glass(
    shape(blue, 'M7 6h18l-2 21a1.5 1.5 0 0 1-1.5 1.3h-11A1.5 1.5 0 0 1 9 27Z') +
      oval('#5CCBFA', 16, 6, 9, 1.2),
  ),
  'glass-half': glass(shape(blue, 'M8 16h16l-1 11a1.5 1.5 0 0 1-1.5 1.3h-11A1.5 1.5 0 0 1 9 27Z')),
  'glass-empty': glass(''),
  stove:
    box(light, 3, 4, 26, 27, 2) +
    box(dark, 3, 4, 26, 3, 1) +
    box(ink, 6, 15, 20, 12, 1.5) +
    box(orange, 8, 17, 16, 8, 1) +
    along([8, 13, 18, 23], (x) => disc(dark, x + 0.5, 11, 1.5)),
  faucet:
    shape('#B9B9BF', 'M9 12h11q8 0 8 9v2h-6v-2q0-2.5-3-2.5H9Z') +
    box(grey, 4, 10, 6, 11, 1.5) +
    box(grey, 14, 6, 4, 7) +
    box(red, 9, 3, 14, 4, 2) +
    shape(blue, 'M25 24.5q3.5 4 0 6-3.5-2 0-6Z'),
  shelf:
    along(
      [10, 26],
      (y) =>
        box(wood, 1, y, 30, 2.5, 0.7) + shape(darkWood, `M4 ${y + 2.5}h3v3ZM28 ${y + 2.5}h-3v3Z`),
    ) +
    box(red, 5, 2, 4, 8) +
    box(blue, 9, 3, 3, 7) +
    box(yellow, 12, 1.5, 4, 8.5) +
    box(green, 21, 5, 6, 5, 1) +
    disc(orange, 9, 21.5, 4.5) +
    box(violet, 18, 17, 4, 9) +
    box(pink, 22, 19, 4, 7),
  bookcase:
    box(darkWood, 1, 1, 30, 30, 1.5) +
    along(
      [3, 12.5, 22],
      (y) =>
        box('#8A5A44', 3, y, 26, 7.5) +
        along([0, 1, 2, 3, 4, 5, 6], (i) =>
          box(
            [red, yellow, blue, green, white, violet, orange][((i * 3 + y * 2) % 7) | 0]!,
            4 + i * 3.5,
            y + (i % 3) * 0.7,
            2.9,
            7.5 - (i % 3) * 0.7,
            0.3,
          ),
        ),
    ),
  room:
    shape('#FFE9B8', 'M1 2h30v20H1Z') +
    shape('#FFDB8F', 'M1 2l6 4v13l-6 7ZM31 2l-6 4v13l6 7Z') +
    shape(lightWood, 'M7 19h18l6 7v5H1v-5Z') +
    box(white, 11.5, 6.5, 9, 8, 0.5) +
    box(lightBlue, 12.5, 7.5, 7, 6),
  'open-house':
    shape(red, 'M16 1L31 13H1Z') + box(darkWood, 3, 13, 26, 18, 1) + box('#FFE9B8', 5, 13, 22, 16),
  levels,
  balcony:
    box('#F5C79B', 1, 1, 30, 30, 1) +
    box(white, 9, 4, 14, 17) +
    box(lightBlue, 10, 5, 5.5, 15) +
    box(lightBlue, 16.5, 5, 5.5, 15) +
    box(dark, 3, 26, 26, 3, 0.5) +
    along([4, 8, 12, 16, 20, 24, 28], (x) => line(ink, 1.2, `M${x} 17V26`)) +
    line(ink, 1.8, 'M3 17H29') +
    disc(red, 7, 15.5, 2) +
    disc(pink, 10, 15, 2) +
    disc(red, 25, 15.5, 2) +
    disc(pink, 22, 15, 2),
  shop,
  stall:
    box(wood, 3, 10, 2, 21) +
    box(wood, 27, 10, 2, 21) +
    box(lightWood, 2, 22, 28, 8, 1) +
    along([0, 1, 2, 3, 4, 5], (i) =>
      shape(i % 2 ? white : green, `M${1 + i * 5} 3h5v8a2.5 2.5 0 0 1-5 0Z`),
    ),
  'door-open': doorway + shape(wood, 'M8 4l11 3.5V31H8Z') + disc(yellow, 16.5, 19, 1.2),
  prison:
    box(grey, 1, 1, 30, 30, 2) +
    box(ink, 4, 4, 24, 24) +
    disc(skin, 16, 15, 5.5) +
    shape(orange, 'M7 28q0-7 9-7t9 7Z') +
    disc(ink, 14, 14.5, 0.8) +
    disc(ink, 18, 14.5, 0.8) +
    line(ink, 0.8, 'M14 18q2-1.5 4 0') +
    along([7, 13, 19, 25], (x) => box('#C9C9D1', x - 0.9, 3, 1.8, 26)),
  stairs:
    shape(lightWood, 'M2 30v-6h7v-6h7v-6h7V6h8v24Z') +
    along([0, 1, 2, 3], (i) => box(red, 2 + i * 7, 23 - i * 6, i === 3 ? 8 : 7, 2)),
  wall:
    box(light, 1, 5, 30, 22, 1) +
    along([0, 1, 2, 3], (row) =>
      along(row % 2 ? [0, 1, 2, 3] : [0, 1, 2], (i) => {
        // Odd rows are shifted by half a brick so that the joints do not line up. Even rows start
        // at 1.5, 11.5 and 21.5. Odd rows would start at -3.5, 6.5, 16.5 and 26.5, and `Math.max`
        // pulls the first one in to 1.5, the edge of the wall, which is why they need four bricks
        // and not three.
        const x = row % 2 ? Math.max(1.5, -3.5 + i * 10) : 1.5 + i * 10;
        // The right end is computed apart from the left, so that a brick cut at one side keeps its
        // other end. In odd rows the ends are 5.5, 15.5, 25.5 and 30.5, the last one cut from
        // 35.5. Both outer bricks are therefore 4 wide and the inner ones 9, with a joint of 1
        // between neighbours as in the even rows.
        const end = row % 2 ? Math.min(30.5, 5.5 + i * 10) : x + 9;
        // Comparing the parities of brick and row alternates the two reds along a row and starts
        // the next row with the other one. Rows are 5.4 apart and bricks 4.6 high, which leaves
        // joints of 0.8. The last row ends at 26.4, inside the light wall that ends at 27 and
        // shows through as mortar.
        return box(
          i % 2 === row % 2 ? '#D5513B' : '#E56B4E',
          x,
          5.6 + row * 5.4,
          end - x,
          4.6,
          0.4,
        );
      }),
    ),
  floor:
    shape('#FFE9B8', 'M1 3h30v10H1Z') +
    shape(lightWood, 'M1 13h30v17H1Z') +
    line(
      wood,
      0.9,
      'M1 18H31M1 24H31M8 13V18M20 13V18M4 18V24M15 18V24M26 18V24M10 24V30M22 24V30',
    ) +
    line(white, 1.5, 'M1 13H31'),
  bench:
    along([8, 13], (y) => box(lightWood, 2, y, 28, 3.5, 1)) +
    box(wood, 1, 19, 30, 3.5, 1) +
    along([5, 24.5], (x) => box(dark, x, 7, 2.5, 22, 0.8)),
  fence:
    along([2, 8.6, 15.2, 21.8, 28], (x) => shape(white, `M${x - 2} 31V12l2-3 2 3v19Z`)) +
    box(white, 0, 16, 32, 2.5) +
    box(white, 0, 24, 32, 2.5),
  lamp:
    shape(yellow, 'M10 2h12l5 14H5Z') +
    box('#FFF3B0', 5, 16, 22, 1.5) +
    box(dark, 14.8, 17.5, 2.4, 10) +
    box(dark, 9, 27, 14, 3, 1.5),
  street:
    tarmac +
    box('#D9D9DE', 1, 1, 6, 30, 1) +
    box('#D9D9DE', 25, 1, 6, 30, 1) +
    along([3, 13, 23], (y) => box(white, 15, y, 2, 6)) +
    along(
      [5, 15, 25],
      (y) =>
        box([red, blue, orange][(y / 10) | 0]!, 1, y - 3, 5, 7, 0.8) +
        box([green, yellow, violet][(y / 10) | 0]!, 26, y - 3, 5, 7, 0.8),
    ),
  crossing:
    shape(dark, 'M5 10h22l5 21H0Z') +
    along([0, 1, 2, 3], (i) =>
      shape(white, `M${8 + i * 4.3} 12h2.7l${(i - 1.5) * 1.6 + 0.3} 17h-3.8Z`),
    ),
  path:
    grass +
    box('#8FD98A', 1, 8, 30, 23, 3) +
    shape('#F3D9A4', 'M8 31q-3-8 7-11t5-8l3-4h2q2 8-5 12t-2 11Z'),
  narrow:
    box('#D5513B', 1, 2, 11.5, 28, 1) +
    box('#D5513B', 19.5, 2, 11.5, 28, 1) +
    box('#F3D9A4', 12.5, 2, 7, 28) +
    line(ink, 1.8, 'M3 16H11M8 13l3 3-3 3M29 16H21M24 13l-3 3 3 3'),
  wide:
    box('#D5513B', 1, 2, 3, 28, 1) +
    box('#D5513B', 28, 2, 3, 28, 1) +
    box('#F3D9A4', 4, 2, 24, 28) +
    line(ink, 2, 'M6.5 16H25.5M10.5 12l-4 4 4 4M21.5 12l4 4-4 4'),
  tunnel:
    shape(green, 'M0 30Q3 4 16 3t16 27Z') +
    shape(ink, 'M8 30V20a8 8 0 0 1 16 0v10Z') +
    shape(grey, 'M13 30l2-11h2l2 11Z'),
  barrier:
    box(grey, 2, 10, 5, 21, 1) +
    box(white, 4, 13, 27, 5, 1) +
    along([8, 16, 24], (x) => shape(red, `M${x} 13h4l-2 5h-4Z`)),
  river:
    box('#8FD98A', 1, 1, 30, 30, 4) +
    shape(blue, 'M13 1h6q-2 6 3 11t2 11-2 8H7q2-4 0-9t4-10 2-11Z') +
    line(white, 1, 'M14 9q2-1 3 0M15 17q2-1 4 0M11 25q2-1 4 0') +
    disc(darkGreen, 6, 8, 3) +
    disc(darkGreen, 27, 7, 2.5) +
    disc(darkGreen, 28, 23, 2.5),
  lake:
    box('#8FD98A', 1, 1, 30, 30, 4) +
    oval(blue, 16, 18, 12, 8) +
    line(white, 1, 'M10 16q2-1 4 0M17 20q2-1 4 0M12 22q1.5-1 3 0') +
    along([5, 10, 23, 28], (x) => shape(darkGreen, `M${x} 2l3 7h-6Z`)),
  waves:
    box(blue, 0, 10, 32, 16, 1) +
    shape(blue, 'M0 11q4-5 8 0 4-5 8 0 4-5 8 0 4-5 8 0v3H0Z') +
    line(white, 1.1, 'M3 18q2-1.5 4 0M14 21q2-1.5 4 0M24 17q2-1.5 4 0M8 23q2-1.5 4 0'),
  field:
    box(lightBlue, 1, 2, 30, 11, 2) +
    box('#E8B84A', 1, 12, 30, 19, 2) +
    line(
      '#B98722',
      1.3,
      'M14 12L3 31M15.3 12L11 31M16.7 12L21 31M18 12L29 31M12 12L1 21M20 12L31 21',
    ),
  plain: box(green, 0, 13, 32, 6, 2) + box(wood, 0, 17, 32, 4, 1),
  hill:
    box(lightBlue, 1, 2, 30, 29, 3) +
    shape(green, 'M1 27q6-1 9-8 6-9 12 0 3 7 9 8v1a3 3 0 0 1-3 3H4a3 3 0 0 1-3-3Z') +
    disc(darkGreen, 16, 10, 3) +
    box(wood, 15.4, 12, 1.2, 4),
  cliff: shape(wood, 'M0 16h18l-3 6 2 4-3 6H0Z') + shape(green, 'M0 13h19a1.5 1.5 0 0 1 0 4H0Z'),
  soil:
    box(wood, 1, 8, 30, 20, 3) +
    disc(darkWood, 8, 17, 1.2) +
    disc(darkWood, 20, 21, 1.5) +
    disc(darkWood, 26, 14, 1),
  roots:
    box(wood, 0, 13, 32, 18, 3) +
    box(green, 0, 12, 32, 2.5, 1) +
    line(green, 2, 'M16 12V4') +
    shape(green, 'M16 7q-7 1-8-5 7-1 8 5ZM16 6q1-6 8-5-1 6-8 5Z') +
    line('#F6DDBB', 2, 'M16 13V28M16 16q-7 1-9 8M16 16q7 1 9 8M16 21l-4 6M16 21l4 6'),
  grass:
    along([1, 5, 9, 13, 17, 21, 25], (x) =>
      shape(
        x % 8 === 1 ? green : darkGreen,
        `M${x} 30q2-10-1-${18 + (x % 5) * 2} 6 5 6 ${18 + (x % 5) * 2}Z`,
      ),
    ) + box(green, 0, 27, 32, 4, 2),
  leaf:
    shape(green, 'M29 3Q8 2 5 15q-1 7 3 10 5 3 11-1Q29 17 29 3Z') +
    line(darkGreen, 1.5, 'M3 30Q10 18 22 10M12 19l-1-7M17 14l0-6M12 20l8 0M17 15l7-1'),
  'town-square':
    box('#F3D9A4', 1, 1, 30, 30, 2) +
    along(
      [1, 9, 17, 25],
      (x) =>
        box([red, blue, orange, violet][(x / 8) | 0]!, x, 1, 6, 6, 0.5) +
        box([green, violet, red, blue][(x / 8) | 0]!, x, 25, 6, 6, 0.5),
    ) +
    box(yellow, 1, 9, 6, 6, 0.5) +
    box(pink, 25, 9, 6, 6, 0.5) +
    box(green, 1, 17, 6, 6, 0.5) +
    box(yellow, 25, 17, 6, 6, 0.5),
  'control-tower':
    box(light, 12, 14, 8, 17) +
    shape(blue, 'M6 6h20l-3 9H9Z') +
    box(dark, 5, 4, 22, 2.5, 1) +
    line(dark, 1.2, 'M16 4V0') +
    line(white, 1, 'M13 7v7M19 7v7'),
  'deep-water':
    box(lightBlue, 1, 1, 30, 6, 1) +
    box('#5CCBFA', 1, 6, 30, 8) +
    box(blue, 1, 14, 30, 8) +
    box(darkBlue, 1, 22, 30, 9, 1) +
    line(white, 2.2, 'M7 8V27M3 23l4 4.5L11 23'),
  box:
    shape('#F0B36B', 'M3 8h26v22H3Z') + box('#D9914A', 3, 8, 26, 4) + box('#FFDDA8', 13, 8, 6, 9),
  'box-back': shape('#B5713A', 'M3 12h26v10H3Z'),
  'box-front':
    shape('#F0B36B', 'M3 17h26v14H3Z') + shape('#D9914A', 'M3 17l-3 5h5l2-5ZM29 17l3 5h-5l-2-5Z'),
  'sugar-cubes':
    box(light, 3, 17, 12, 12, 1.5) +
    box(white, 3, 17, 10.5, 10.5, 1.5) +
    box(light, 17, 17, 12, 12, 1.5) +
    box(white, 17, 17, 10.5, 10.5, 1.5) +
    box(light, 10, 4, 12, 12, 1.5) +
    box(white, 10, 4, 10.5, 10.5, 1.5),
  flour:
    shape('#F3E3C8', 'M7 6h18q4 12 2 25H5Q3 18 7 6Z') +
    box(lightWood, 6, 3, 20, 4, 1) +
    line('#E0A030', 1.5, 'M16 27V13') +
    along(
      [15, 19, 23],
      (y) => oval('#E0A030', 13.5, y, 1.4, 2.2) + oval('#E0A030', 18.5, y, 1.4, 2.2),
    ),
  pepper:
    box(darkWood, 10, 13, 12, 17, 2) +
    box(wood, 11, 8, 10, 5, 1) +
    disc(darkWood, 16, 5, 4) +
    along([4, 7, 25, 28], (x) => disc(ink, x, 27 + (x % 3), 1.4)),
  'half-apple':
    shape(red, 'M16 8q-4-3-8-1-6 4-4 13 3 9 8 10 2 0 4-1Z') +
    shape('#FFF3C9', 'M16 10q-3-2-6.5-.8-4.5 3-3 10.5 2.5 7 6 8 2 0 3.5-1Z') +
    oval(darkWood, 12.5, 18, 1, 2) +
    line(darkWood, 1.8, 'M16 8q0-4 2-6') +
    line(grey, 1.5, 'M19 8q5-2 8 2 3 6 0 13-3 7-8 6Z', 'stroke-dasharray="2 3"'),
  'pie-part': disc('#D9D9E6', 16, 16, 13.5) + shape(red, 'M17.5 14.5V0A14.5 14.5 0 0 1 32 14.5Z'),
  'broken-egg':
    oval(white, 16, 17, 14, 8) +
    oval(white, 25, 20, 6, 5) +
    disc(yellow, 15, 16, 5) +
    shape('#F3D9C4', 'M2 9q3-5 8-5l-2 4-3-1Z'),
  mud: shape(darkWood, 'M6 14q-3-8 5-8 5-5 9 1 9-1 7 7 4 6-3 9-4 6-9 2-8 4-9-3-5-3 0-8Z'),
  scale: along(
    [0],
    () =>
      box(dark, 14.8, 8, 2.4, 20) +
      box(dark, 8, 28, 16, 3, 1.5) +
      line(dark, 2, 'M4 17L28 7') +
      shape(yellow, 'M0 18h9a4.5 4.5 0 0 1-9 0ZM23.5 10h8.5a4.3 4.3 0 0 1-8.5 0Z'),
  ),
  puzzle: puzzle + puzzlePiece(yellow, 16, 16) + disc(red, 23, 16, 2.6) + disc(yellow, 16, 23, 2.6),
  'puzzle-unfinished': puzzle + line(grey, 1, 'M17 17h13v13H17Z', 'stroke-dasharray="2 2"'),
  blueprint:
    box(darkBlue, 2, 4, 28, 24, 1.5) +
    line(white, 1.3, 'M8 23V14l8-6 8 6v9ZM13.5 23v-6h5v6') +
    line('#5CCBFA', 0.7, 'M5 26H27M5 25v2M27 25v2'),
  'long-pencil':
    box(yellow, 6, 13, 20, 6) +
    box('#F9A825', 6, 16, 20, 3) +
    box(pink, 0, 13, 4, 6, 1.5) +
    box(grey, 3, 13, 3, 6) +
    shape('#E5B887', 'M26 13l6 3-6 3Z') +
    shape(ink, 'M30 15l2 1-2 1Z'),
  'short-pencil':
    box(yellow, 13, 13, 6, 6) +
    box('#F9A825', 13, 16, 6, 3) +
    box(pink, 7, 13, 4, 6, 1.5) +
    box(grey, 10, 13, 3, 6) +
    shape('#E5B887', 'M19 13l6 3-6 3Z') +
    shape(ink, 'M23 15l2 1-2 1Z'),
  sketch: sheet + line(ink, 1.2, 'M9 23v-8l6-5.5 6 5.5v8ZM13.5 23v-4.5h3V23M20 7a2 2 0 1 0 .1 0'),
  paper: turned(-8, sheet) + turned(6, sheet),
  'torn-paper':
    shape(white, 'M3 3h11l-2 5 3 4-3 5 3 5-3 4 1 4H3Z') +
    shape(white, 'M20 1h10v27H19l-1-4 3-4-3-5 3-5-3-4Z') +
    line(grey, 1, 'M5.5 9h4M5.5 13h5M5.5 17h4M5.5 21h5M23 7h4.5M23 11h4.5M23 15h4.5M23 19h4.5'),
  pocket:
    box(darkBlue, 0, 0, 32, 32, 3) +
    box(ink, 9, 1.5, 13, 18, 2) +
    box(lightBlue, 10.5, 3, 10, 15, 1) +
    shape('#2E86D1', 'M4 12h24v11l-12 7-12-7Z') +
    line(yellow, 1, 'M6 14.5h20M6 16v6l10 6 10-6v-6', 'stroke-dasharray="2 1.5"'),
  straight: line(ink, 3, 'M2 26L30 6'),
  engine:
    box(grey, 7, 11, 18, 14, 2) +
    box(dark, 10, 6, 12, 5, 1) +
    along([11, 16, 21], (x) => box(red, x - 1.5, 3, 3, 4, 0.7)) +
    box(dark, 2, 14, 5, 8, 1) +
    disc(dark, 26, 19, 5) +
    disc(light, 26, 19, 2.2) +
    line(light, 1.3, 'M10 15H20M10 18H20M10 21H20') +
    box(dark, 9, 25, 14, 4, 1),
  'gray-circle': disc(grey, 16, 16, 14),
  'pink-circle': disc(pink, 16, 16, 14),
  barbell:
    box(grey, 2, 15, 28, 2) +
    along([3, 25], (x) => box(ink, x, 8, 4, 16, 1.5)) +
    box(dark, 0, 11, 3, 10, 1) +
    box(dark, 29, 11, 3, 10, 1),
  lectern:
    shape(wood, 'M4 4h24l-3 8H7Z') +
    box(darkWood, 9, 12, 14, 18, 1) +
    disc(yellow, 16, 20, 3.5) +
    line(ink, 1.2, 'M12 4V0M20 4V0'),
  skirt:
    shape(pink, 'M10 6h12l8 21q-14 5-28 0Z') +
    box(violet, 9.5, 3, 13, 4, 1) +
    line('#E05AA0', 1, 'M12 9L7 27M16 9V29M20 9L25 27'),
  sweater:
    shape(green, 'M11 4h10l6 4 4 18-5 1.5-3-11V29H9V16.5L6 27.5 1 26 5 8Z') +
    shape(darkGreen, 'M11 4q5 5 10 0l1 2q-6 6-12 0Z') +
    line(
      white,
      1.3,
      'M9.5 15l2.6 2 2.6-2 2.6 2 2.6-2 2.6 2M9.5 19.5l2.6 2 2.6-2 2.6 2 2.6-2 2.6 2',
    ) +
    box(darkGreen, 9, 26.5, 14, 3, 0.8),
  'whole-pizza':
    disc('#D98A3D', 16, 16, 15) +
    disc(yellow, 16, 16, 12.5) +
    along([0, 1, 2, 3, 4, 5], (i) =>
      disc(
        red,
        16 + (8 * Math.round(100 * Math.cos(i + 0.3))) / 100,
        16 + (8 * Math.round(100 * Math.sin(i + 0.3))) / 100,
        2.2,
      ),
    ) +
    disc(red, 16, 16, 2) +
    along([9, 20], (x) => disc(darkGreen, x, 12, 1)),
  chessboard:
    box(darkWood, 1, 1, 30, 30, 1) +
    along([0, 1, 2, 3, 4, 5], (x) =>
      along([0, 1, 2, 3, 4, 5], (y) =>
        box((x + y) % 2 ? wood : '#F6DDBB', 2.5 + x * 4.5, 2.5 + y * 4.5, 4.5, 4.5),
      ),
    ),
  'board-game':
    box(white, 1, 1, 30, 30, 3) +
    along(
      [0, 1, 2, 3, 4, 5],
      (i) =>
        disc([red, blue, yellow, green, violet, orange][i]!, 5 + i * 4.4, 6, 1.8) +
        disc([green, yellow, blue, red, orange, violet][i]!, 5 + i * 4.4, 26, 1.8),
    ) +
    along(
      [0, 1, 2],
      (i) =>
        disc([blue, red, green][i]!, 5, 11 + i * 5, 1.8) +
        disc([yellow, green, red][i]!, 27, 11 + i * 5, 1.8),
    ) +
    shape(red, 'M12 20a3 3 0 0 1 1-5 2.5 2.5 0 1 1 4 0 3 3 0 0 1 1 5Z'),
  menu:
    box(darkRed, 4, 1, 24, 30, 2) +
    box('#FFF6E0', 6.5, 3.5, 19, 25, 1) +
    line(darkRed, 1.4, 'M13 6v3q0 1.5 1 1.5V14M13.8 6v3M19 14V6q-2 2-1.5 5H19') +
    line(grey, 1, 'M9 18h9M9 21h8M9 24h9') +
    line(darkRed, 1, 'M21.5 18h1.5M21.5 21h1.5M21.5 24h1.5'),
  billboard:
    box(dark, 7, 20, 2.5, 12) +
    box(dark, 22.5, 20, 2.5, 12) +
    box(ink, 0, 1, 32, 21, 1.5) +
    box(yellow, 1.5, 2.5, 29, 18, 1),
  'dark-room': box('#1C1C2E', 0, 0, 32, 32, 4),
  brake:
    box(dark, 18, 1, 3, 17, 1) +
    turned(
      -12,
      box(ink, 9, 17, 15, 9, 1.5),
      line(grey, 1.2, 'M12 19.5v4M15 19.5v4M18 19.5v4M21 19.5v4'),
    ) +
    shape(darkRed, 'M1 27q1-5 6-4l8 2 3 3q1 3-2 3H2Z'),
  shovel:
    turned(
      40,
      box(lightWood, 14.5, 5, 3, 15),
      line(red, 2.5, 'M12 3h8'),
      shape(grey, 'M10 18h12v7q-2 5-6 7-4-2-6-7Z'),
    ) + shape(wood, 'M0 32q5-8 13 0Z'),
  mask:
    box('#1C1C2E', 3, 11, 26, 8, 4) +
    disc(white, 11, 15, 2.6) +
    disc(white, 21, 15, 2.6) +
    disc('#1C1C2E', 11.5, 15, 1.2) +
    disc('#1C1C2E', 21.5, 15, 1.2),
  'bent-spoon':
    line('#B9B9BF', 3, 'M5 28L14 17Q17 12 11 9') +
    `<g transform="rotate(-65 8 7)">${oval('#B9B9BF', 8, 5, 4, 5.5)}</g>` +
    line(ink, 2, 'M27 19Q27 6 19 5M22.5 2l-4 3 4 3.5'),
  stage: box('#2B2350', 1, 2, 30, 24) + shape('#5A4A9A', 'M13 2h6l5 24H8Z') + curtains + stageFloor,
  crack: line(white, 2.4, 'M14 1l4 8-6 5 7 5-5 6 3 6M18 9l7-3M12 14l-7-1M19 19l7 3'),
  blackboard:
    box(wood, 0, 2, 32, 23, 1.5) +
    box(darkGreen, 2, 4, 28, 19) +
    line(white, 1.7, 'M8 9V17M14 9v8M11 13h6M22 10h5q-3 2 0 6h-5') +
    box(lightWood, 3, 25, 26, 2),
  passport:
    box(darkRed, 5, 1, 22, 30, 2.5) +
    `<g fill="none" stroke="${yellow}" stroke-width="1.3"><circle cx="16" cy="12" r="6"/><path d="M10 12h12M16 6q-5 6 0 12M16 6q5 6 0 12"/></g>` +
    line(yellow, 1.5, 'M10.5 23h11M12.5 26.5h7'),
  'steering-wheel':
    `<circle cx="16" cy="16" r="13" fill="none" stroke="${ink}" stroke-width="3.5"/>` +
    line(dark, 3.5, 'M4 15H28M16 16V28') +
    disc(ink, 16, 16, 4.5),
  podium:
    box(yellow, 11, 5, 10, 26) +
    box(light, 1, 13, 10, 18) +
    box(lightWood, 21, 17, 10, 14) +
    line(ink, 2, 'M14.5 12l2-1.5V19'),
  signpost:
    box(wood, 14.5, 2, 3, 29, 1) +
    shape(blue, 'M16 4h10l4 4-4 4H16Z') +
    shape(orange, 'M16 14H6l-4 4 4 4h10Z'),
  'curved-road': tarmac + line(white, 2.5, 'M11 27V18q0-5 5-5h9M20 7.5l6 5.5-6 5.5'),
  rope:
    line('#C68642', 6, 'M3 16H29') +
    line('#F3D9A4', 1.3, 'M4 18l3-4M9 18l3-4M14 18l3-4M19 18l3-4M24 18l3-4'),
  napkin:
    shape('#FF8F7A', 'M16 3L30 27H2Z') + shape(red, 'M16 3v24H2Z') + line(white, 1.2, 'M6 24.5H26'),
  'thick-book':
    box(blue, 1, 5, 3.5, 22, 0.7) +
    box(white, 1, 9, 3.5, 1.5) +
    box(darkRed, 7, 3, 24, 24, 1.5) +
    box(red, 7, 3, 22, 24, 1.5) +
    box(yellow, 7, 7, 22, 2) +
    box(yellow, 7, 21, 22, 2) +
    box('#FFE9B8', 12, 12, 12, 5, 0.6) +
    line(ink, 1.4, 'M8.5 30H28M10.5 28.5L8.5 30l2 1.5M26 28.5l2 1.5-2 1.5'),
  photo: turned(
    -7,
    box(light, 4, 2, 25, 29, 1.5),
    box(white, 3.5, 1.5, 24.5, 28.5, 1.5),
    box(lightBlue, 6, 4, 19.5, 18),
    shape(green, 'M6 22v-5q9-5 19.5 0v5Z'),
    disc(yellow, 22, 8, 2.2),
    disc(skin, 14, 12, 3.6),
    shape(red, 'M8.5 22q0-6 5.5-6t5.5 6Z'),
    line(darkWood, 1.8, 'M11 10.5q3-3.5 6 0'),
  ),
  shirt:
    shape('#8FC3EA', 'M10 4h12l6 4 3.5 17-5.5 1.5-2-8V30H8V18.5l-2 8L.5 25 4 8Z') +
    shape(lightBlue, 'M10 4h12l4 2.7L24 30H8L6 6.7Z') +
    box(white, 14.6, 10, 2.8, 20) +
    along([13, 17.5, 22, 26.5], (y) => disc(darkBlue, 16, y, 0.8)) +
    box('#8FC3EA', 19, 13.5, 3.8, 4.5, 0.6) +
    shape(white, 'M10.5 2.5L16 9.5 12 14 8.5 4.5ZM21.5 2.5L16 9.5l4 4.5 3.5-9.5Z') +
    shape(darkBlue, 'M10.5 2.5q5.5 2.5 11 0L16 9.5Z') +
    line(white, 1.8, 'M1.9 24.5l3.7 1.1M30.1 24.5l-3.7 1.1'),
  'acoustic-guitar': turned(
    45,
    box(darkWood, 14.3, -2, 3.4, 16),
    box(wood, 13.2, -6, 5.6, 6, 1.2),
    along([-4.5, -1.8], (y) => disc(yellow, 12.6, y, 0.9) + disc(yellow, 19.4, y, 0.9)),
    disc('#D9822B', 16, 14.5, 6.3),
    disc('#D9822B', 16, 25, 8.8),
    disc('#F6B45F', 16, 14.5, 5),
    disc('#F6B45F', 16, 25, 7.5),
    box(darkWood, 14.3, 8, 3.4, 5),
    disc(darkWood, 16, 18, 3),
    box(darkWood, 12.5, 26, 7, 1.8, 0.6),
    line(white, 0.4, 'M15.1-2V26.5M16-2V26.5M16.9-2V26.5'),
  ),
  'roast-chicken':
    oval(light, 16, 26, 15.5, 4.5) +
    oval(white, 16, 25, 15.5, 4.5) +
    along([4.5, 9, 24, 28], (x) => oval(green, x, 24.5, 3, 2)) +
    line(paper, 2.6, 'M24 12.5L28.5 6') +
    disc(paper, 27.5, 5, 1.7) +
    disc(paper, 29.8, 6.6, 1.7) +
    shape('#C8702A', 'M3 19Q3 8 14 7.5q12-.5 14 9 .5 8-6 8.5H9q-6 0-6-6Z') +
    shape('#E59545', 'M4 17.5Q5 8.5 14 8.5q10 0 12.5 7-2 6-11.5 6-9 0-11-4Z') +
    shape('#C8702A', 'M13 20q-1-7 6-9 5-1 6.5 1.5 1 3-2.5 6.5-5 4-10 1Z') +
    shape('#EDA55A', 'M14.5 18.5q-.5-5 5-6.5 3.5-.8 4.5 1 .5 2-2.5 4.5-3.5 2.5-7 1Z') +
    line('#FFD9A3', 1.2, 'M7 14q1.5-3 5-3.5'),
  soup:
    line(grey, 1.3, 'M11 9q-2-2 0-4t0-4M17 9q-2-2 0-4t0-4') +
    shape(blue, 'M1 14h30q0 11-9 15H10Q1 25 1 14Z') +
    box(darkBlue, 10, 28, 12, 3, 1) +
    oval('#5CCBFA', 16, 14, 15, 4.6) +
    oval(orange, 16, 14.4, 12.8, 3.4) +
    along([9, 15, 20], (x) => oval(green, x, 13.5 + (x % 2), 1.4, 0.7)) +
    along([12, 18, 23], (x) => oval(yellow, x, 15.3 - (x % 2), 1.5, 0.8)),
  cup:
    oval(light, 15, 28, 14, 2.8) +
    oval(white, 15, 27.3, 14, 2.6) +
    line(darkRed, 3, 'M24 11h2.5a4 4 0 0 1 0 8.5H23') +
    shape(red, 'M4 7h21v10q0 9.5-7 9.5h-7Q4 26.5 4 17Z') +
    oval(darkRed, 14.5, 7, 10.5, 3) +
    oval(white, 14.5, 7, 9, 2.1) +
    line('#FF8A84', 1.5, 'M7.5 13v5'),
  'street-corner':
    shape(dark, 'M0 21L16 32L32 21V32H0Z') +
    shape(light, 'M0 15.8L16 26L32 15.8V21L16 31.5L0 21Z') +
    shape('#FFD98A', 'M1 5L16 2V26L1 16.5Z') +
    shape(orange, 'M31 5L16 2V26L31 16.5Z') +
    shape(lightBlue, 'M3.5 7.5L7.5 7V11L3.5 10.5ZM10 6.7L14 6V11.7L10 11.2Z') +
    shape(lightBlue, 'M28.5 7.5L24.5 7V11L28.5 10.5ZM22 6.7L18 6V11.7L22 11.2Z') +
    shape(darkWood, 'M9 14.5L13 15.5V24L9 21.5Z') +
    shape(lightBlue, 'M18.5 15.5L26 14V19L18.5 23.5Z'),
  'station-hall':
    shape(darkRed, 'M1 31V15Q1 3 16 3t15 12v16Z') +
    shape('#FFE9B8', 'M4 31V17Q4 9 16 9t12 8v14Z') +
    box(light, 4, 27, 6, 4) +
    box(light, 22, 27, 6, 4) +
    disc(white, 16, 5.5, 4.5) +
    `<circle cx="16" cy="5.5" r="4.5" fill="none" stroke="${ink}" stroke-width="1"/>` +
    line(ink, 1, 'M16 3V5.5L18 6.5'),
  sky:
    box('#5CCBFA', 1, 1, 30, 30, 4) +
    line(ink, 1, 'M5 21q1.5-1.5 2.5.5 1-2 2.5-.5M10.5 25q1.2-1.2 2 .4.8-1.6 2-.4'),
  'painted-wall':
    box('#E8D3B0', 1, 1, 30, 30, 2) +
    shape(blue, 'M3 1H22V15H10V27H1V3Q1 1 3 1Z') +
    box(darkBlue, 8, 12, 15, 6, 2.5) +
    box('#5CCBFA', 9.5, 13, 12, 1.3, 0.6) +
    line(dark, 1.5, 'M23 15h4v6H19v3') +
    box(red, 17, 23, 4, 9, 1.6),
  'mountain-trail':
    shape(darkGreen, 'M0 31L14 9q2-2.5 4 0L32 31Z') +
    shape(green, 'M0 31L14 9q1-1.3 2-1.3L20 31Z') +
    line(
      white,
      1.7,
      'M7 29.5q16 .5 15-4.5-1-3-8-3.5t-1.5-4.5Q19 15.5 16 10.5',
      'stroke-dasharray="1.6 2.6"',
    ),
  'sheet-to-fold':
    box(light, 5, 3, 23, 28, 1.5) +
    box(white, 4, 2, 23, 28, 1.5) +
    line(grey, 1.2, 'M15.5 3V29M15.5 3L4.5 14M15.5 3L26.5 14', 'stroke-dasharray="2 2.4"'),
  'folded-sheet':
    shape(white, 'M16 2L28 14V30H4V14Z') +
    shape(light, 'M16 2V14H4ZM16 2V14H28Z') +
    line(grey, 1, 'M16 2V30M4 14H28'),
  'paper-plane':
    shape(light, 'M31 4L11 18.5V29L16 21.5Z') +
    shape(white, 'M31 4L1 14.5L11 18.5ZM31 4L14 20L23.5 26.5Z') +
    line(grey, 0.7, 'M31 4L11 18.5'),
  'text-lines': line(ink, 3, 'M3 7H28M3 16H24M3 25H15'),
  'name-tag':
    box(darkBlue, 0, 5, 32, 22, 3) +
    box(white, 2, 11, 28, 14, 1.5) +
    disc(white, 16, 8, 1.3) +
    line(ink, 1.7, 'M4.5 22.5l3-9 3 9M5.6 19.5h3.8') +
    along([13, 18.5], (x) => line(ink, 1.6, `M${x} 22.5V17M${x} 18.5q1.5-2 3-1 .7.5.7 2V22.5`)) +
    line(ink, 1.6, 'M27.5 17V22.5M27.5 19.8a1.9 2.5 0 1 0 0 .1'),
  'hard-sum':
    box(wood, 0, 2, 32, 23, 1.5) +
    box(darkGreen, 2, 4, 28, 19) +
    line(
      white,
      1.5,
      'M4.5 13l1.5-1 2 7L11 7.5h9M12.5 12l4.5 6M17 12l-4.5 6M19 10.5q1-1 1.5 0t-1.7 2.7h2',
    ) +
    line(white, 1.5, 'M28 8h-4.5l2.5 5.5-2.5 5.5H28'),
  soldier:
    shape(darkGreen, 'M3 32q0-8 8-8.5h10q8 .5 8 8.5Z') +
    box(skinShade, 13, 20, 6, 5) +
    disc(skin, 16, 14.5, 8) +
    line(darkWood, 1, 'M8.6 13Q9 22.5 16 23.2Q23 22.5 23.4 13') +
    disc(ink, 13, 15, 1.1) +
    disc(ink, 19, 15, 1.1) +
    line(ink, 1, 'M13.5 18.7h5') +
    shape('#44911B', 'M6.5 11.5Q6 1 16 1t9.5 10.5Z') +
    box('#2F6B12', 5, 10, 22, 2.6, 1.3),
};
