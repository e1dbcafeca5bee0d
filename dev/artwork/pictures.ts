// The app's single pictures: file under src/images, design size and drawing.
import { palette } from '../../src/ui-kit/palette';
import {
  arrow,
  blob,
  box,
  brain,
  bubble,
  card,
  disc,
  ink,
  lines,
  mark,
  person,
  phone,
  shadow,
  sparks,
  stroke,
  thing,
  waves,
  words,
} from './parts';

/**
 * Draws the app's single pictures and gathers them in a table from picture name to target file,
 * size and markup. All of this runs once, when the module loads: small helpers turn a few
 * arguments into joined strings from the parts, and the table stores the finished results, not
 * functions. The markup has no outer svg element, so whoever uses an entry has to supply the
 * frame, in the units of canvas where there is one and of width and height otherwise. The
 * flashcard helper and the error drawing are exported beside the table and are not entries in it.
 */
export type Picture = {
  file: string;
  width: number;
  height: number;
  /** Shown at the size that the screen gives; drawn in this one. */
  canvas?: [number, number];
  /**
   * One string is a still picture; an array holds the frames of an animation in playing order, as
   * the entries with a .gif file have.
   */
  draw: string | string[];
};

const {
  green_100,
  green_300,
  pastel_green,
  light_orange,
  cream_can,
  light_blue,
  dodger_blue,
  light_red,
  flamingo,
  classic_rose,
  white,
  lochinvar,
  grey_50,
  grey_100,
  grey_200,
  grey_300,
  grey_400,
  light_warm_blue,
} = palette;

/**
 * Carries its own hyphen so that it can be put straight after a name: woman becomes
 * woman-medium-light. The person helper reads the same ending to choose the colour of the neck, so
 * head and neck change together.
 */
const face = '-medium-light';
/**
 * Ends in plain medium, which person also recognises, so the neck takes the middle shade.
 */
const brown = '-medium';

/** A person before a soft shape, with a few things around. */
const portrait = (colour: string, seed: number, ...inside: string[]) =>
  [
    blob(123, 108, 112, 100, colour, seed),
    sparks(247, 218, seed, 7),
    shadow(123, 207, 84),
    ...inside,
  ].join('');

/**
 * The name serves both as the key in the table and as the file name, so renaming a picture here
 * also moves its file.
 */
const graphic = (name: string, width: number, height: number, draw: string): [string, Picture] => [
  name,
  { file: `graphics/${name}.png`, width, height, draw },
];
/**
 * Takes the path separately because key and file often differ, as with info_icon_grey and
 * icons/i_grey.png. Neither this helper nor graphic sets a canvas, so entries that need one are
 * written out in full.
 */
const icon = (
  name: string,
  file: string,
  width: number,
  height: number,
  draw: string,
): [string, Picture] => [name, { file, width, height, draw }];

/**
 * Drawn once and shared by the portraits of a single speaking child. Its place suits a 247 by 218
 * picture with the head around x 108; the tail points left, back to the speaker.
 */
const hello = bubble(196, 50, 74, 44, pastel_green, 'left', lines(0, -8, [44, 30], 6, white));
/**
 * Everything is a share of w, so a card keeps its proportions at any size. With w at 80 the card
 * is 80 by 104, the picture panel 64 by 56, and the object 44.8 across, centred 15.2 above the
 * middle, which is also the middle of the panel. The two bars of writing start at 0.3 w and end at
 * 0.525 w, inside the lower edge at 0.65 w.
 */
export const flashcard = (
  x: number,
  y: number,
  w: number,
  object: string,
  turn = 0,
  edge: string = grey_300,
) =>
  card(x, y, w, w * 1.3, {
    turn,
    edge,
    inside: `${box(-w * 0.4, -w * 0.54, w * 0.8, w * 0.7, w * 0.07, light_warm_blue)}${thing(object, 0, -w * 0.19, w * 0.56)}${lines(0, w * 0.3, [w * 0.56, w * 0.36], w * 0.075)}`,
  });

/** A chat on a phone in somebody's hand. */
const heldPhone = (x: number, y: number) => {
  // These two tones are fixed and do not follow the skin endings above. The darker one makes the
  // palm and the rim under each finger, the lighter one the fingers and the thumb.
  const [skin, shade] = ['#EEBFAA', '#D99F86'];
  // The darker box sits 2 lower, so a thin rim of it shows below the finger. Fingers start at x 32
  // while the phone, 84 wide, ends at 42, so their tips overlap its edge and seem to hold it.
  const finger = (at: number) =>
    `${box(34, at + 2, 26, 17, 8.5, shade)}${box(32, at, 27, 17, 8.5, skin)}`;
  // Positions count from the middle of the phone. The bubbles are 40 apart and 26 high, and a tail
  // reaches about 21 below its bubble's middle, so it ends before the next bubble begins at 27.
  const chat = [
    bubble(-9, -44, 48, 26, pastel_green, 'left', lines(0, -5, [32, 20], 4, white)),
    bubble(9, -4, 48, 26, cream_can, 'right', lines(0, -5, [32, 20], 4, white)),
    bubble(-9, 36, 48, 26, pastel_green, 'left', lines(0, -5, [32, 20], 4, white)),
  ].join('');
  // The order makes the grip: palm and sleeve go behind the phone, fingers and thumb in front of
  // it. The group is turned by 6 degrees as a whole, so the parts are laid out here as if the
  // phone stood upright.
  return `<g transform="translate(${x} ${y}) rotate(6)">
    <path fill="${shade}" d="M-30 40C-52 44-50 66-38 76L-24 92H30L50 66V20H20Z"/>
    <path fill="${dodger_blue}" d="M-30 84H36a7 7 0 0 1 7 7l3 16H-39l2-16a7 7 0 0 1 7-7Z"/>
    ${phone(0, 0, 84, chat)}${[-14, 6, 26, 46].map(finger).join('')}
    <path fill="${skin}" d="M-58 34c0-9 12-13 17-5l17 29c6 11-5 20-13 13C-48 62-58 50-58 34Z"/></g>`;
};

/**
 * Left and right share this one layout. The side is a factor of -1 or 1 on the horizontal offsets
 * and the tilt, so changing an offset moves it in both pictures, mirrored.
 */
const swipe = (w: number, h: number, side: -1 | 1) => {
  const middle = w / 2;
  // The side also stands for the answer: left has the red shape, the cactus and a cross, right has
  // the green shape, the house and a tick.
  const colour = side < 0 ? light_red : green_100;
  // The hand comes last because it has to lie over both the card and the arrow. For the left
  // picture, 219 wide, the arrow runs from about x 153 to x 31, and the hand stands at 117.5, near
  // where the movement starts.
  return [
    blob(middle, h * 0.46, w * 0.47, h * 0.43, colour, 3),
    flashcard(
      middle + side * 12,
      h * 0.4,
      w * 0.46,
      side < 0 ? 'cactus' : 'house-with-garden',
      side * 9,
      side < 0 ? flamingo : pastel_green,
    ),
    mark(side > 0, middle + side * w * 0.33, h * 0.14, w * 0.1),
    arrow(
      middle - side * w * 0.2,
      h * 0.8,
      middle + side * w * 0.36,
      h * 0.8,
      side < 0 ? flamingo : pastel_green,
      7,
    ),
    thing(`backhand-index-pointing-up${face}`, middle - side * 8, h * 0.82, w * 0.42, {
      turn: side * 12,
    }),
  ].join('');
};

/**
 * Fits the 96 by 133 frame and no other: the coloured ground leaves a margin of 2 on each side,
 * and the card sits in its middle. What is passed as inside is therefore measured from the centre
 * of the card, not from the corner of the thumbnail.
 */
const thumbnail = (colour: string, inside: string) =>
  `${box(2, 2, 92, 129, 10, colour)}${card(48, 66, 66, 92, { inside })}`;

/**
 * Serves both a wide banner and a nearly square picture. The offsets of speaker, bubble and waves
 * from the middle are shares of one common size, so the group keeps its shape while the ground and
 * the white blob stretch with the frame.
 */
const lesson = (w: number, h: number, colour: string, speaker: string, object: string) => {
  // Takes whichever side is tighter: 320 by 155 gives 155, limited by the height, and 375 by 390
  // gives 270, limited by the width. Without the width limit the bubble would run out of the
  // larger picture.
  const size = Math.min(w * 0.72, h);
  // The person is 0.84 of size and centred 0.35 of size above the lower edge, so the square around
  // it ends 0.07 of size below the frame. The shirt's corners start to round at about 0.353 of
  // size below that centre, just out of sight; raising the person would bring them into view.
  return [
    box(0, 0, w, h, 0, colour),
    blob(w * 0.5, h * 0.56, w * 0.44, h * 0.42, white, 5),
    sparks(w, h, 6, 7),
    // The frame cuts the shirt above its round corners.
    person(speaker, w * 0.5 - size * 0.16, h - size * 0.35, size * 0.84, cream_can),
    bubble(
      w * 0.5 + size * 0.36,
      h * 0.3,
      size * 0.44,
      size * 0.32,
      pastel_green,
      'left',
      thing(object, 0, 0, size * 0.24),
    ),
    waves(w * 0.5 + size * 0.16, h - size * 0.5, size * 0.09, flamingo, size * 0.022),
  ].join('');
};

/**
 * Scales to any frame, since ring, handle and line widths all derive from the radius. The ring is
 * a disc without fill, so the ground shows through the glass.
 */
const lens = (w: number, h: number, colour: string) => {
  const r = Math.min(w, h) * 0.34;
  // The handle makes the drawing longer towards the lower right, so the ring moves a quarter of
  // its radius up and left. With line widths counted, the whole then reaches about 1.4 r to either
  // side of the middle, just under half of the shorter side. In a 32 by 32 frame r is 10.88 and
  // the ring is centred at 13.28.
  const [x, y] = [w / 2 - r * 0.25, h / 2 - r * 0.25];
  // Three quarters of r both across and down is about 1.06 r from the centre, which falls inside
  // the width of the ring, so handle and ring join without a gap.
  return `${disc(x, y, r, 'none', `stroke="${colour}" stroke-width="${r * 0.28}"`)}${stroke(`M${x + r * 0.75} ${y + r * 0.75}l${r * 0.75} ${r * 0.75}`, colour, r * 0.32)}`;
};

/**
 * The thickness is given in the units of the frame and does not scale with it, so a larger chevron
 * needs a larger value to look as heavy.
 */
const chevron = (w: number, h: number, left: boolean, colour: string, thick: number) => {
  // The first value is the x of both open ends, the second that of the tip. Swapping them is
  // enough to turn the chevron round: 12 wide and pointing right, it opens at 2.88 and has its tip
  // at 9.36.
  const [a, b] = left ? [w * 0.78, w * 0.24] : [w * 0.24, w * 0.78];
  // The round ends reach half the thickness beyond the path, so the 12 percent kept free above and
  // below must stay larger than that. At 38 high and 4.4 thick it is 4.56 against 2.2.
  return stroke(`M${a} ${h * 0.12}L${b} ${h / 2}L${a} ${h * 0.88}`, colour, thick);
};

const letterI = (w: number, h: number, ground: string) => {
  // The radius comes from the width alone while the heights below come from h, so the letter sits
  // properly in its disc when the frame is square, as it is for both icons that use it.
  const r = w / 2;
  // The disc stays 4 percent short of the edge so that its outline is not cut. At 42 by 42 the dot
  // is centred at 12.18 and the stem runs from 19.32 to 30.66, plus its round ends.
  return `${disc(r, h / 2, r * 0.96, ground)}${disc(r, h * 0.29, r * 0.13, white)}${stroke(`M${r} ${h * 0.46}V${h * 0.73}`, white, r * 0.22)}`;
};

/**
 * Drawn in fixed coordinates for a frame of 58 by 44: the body spans 2 to 56 across and 2 to 42
 * down. Another size would need a scale around it. The lens is a white disc with a smaller
 * coloured one on top, which leaves a ring 4.5 wide.
 */
const cameraIcon = (colour: string) =>
  `<path fill="${colour}" d="M17 7l3-5h18l3 5h9a6 6 0 0 1 6 6v23a6 6 0 0 1-6 6H8a6 6 0 0 1-6-6V13a6 6 0 0 1 6-6Z"/>${disc(29, 24, 12, white)}${disc(29, 24, 7.5, colour)}${disc(48, 14, 2.4, white)}`;

/**
 * Moves the foot of the fire, at 60,112, to the origin, bends it there and moves it back, so the
 * foot stays still while the tip sways. A wobble of 1 makes it 2.5 percent wider, 5 percent lower
 * and 3 degrees slanted; -1 does the opposite, and 0 leaves it at rest.
 */
const flame = (wobble: number) =>
  `<g transform="translate(60 112) scale(${1 + wobble * 0.025} ${1 - wobble * 0.05}) skewX(${wobble * 3}) translate(-60 -112)">${thing('fire', 60, 60, 112)}</g>`;

/**
 * Draws one frame. Arrow and dots both come full circle in twelve steps, so the animation needs
 * twelve frames, or a multiple, to repeat without a break.
 */
const upload = (step: number) => {
  // Runs from 0 to 11/12 and then starts again. The arrow keeps its length of 90 and climbs 5
  // units a step: at step 6 it goes from 560 to 470.
  const rise = (step % 12) / 12;
  // The white box fills the whole square, so every frame is opaque. Of the three dots one is
  // larger and darker, and it moves on after four steps: the first for steps 0 to 3, the second
  // for 4 to 7, the third for 8 to 11.
  return [
    box(0, 0, 640, 640, 0, white),
    blob(320, 320, 270, 260, green_100, 4),
    flashcard(320, 330, 230, 'sunrise-over-mountains'),
    arrow(320, 590 - rise * 60, 320, 500 - rise * 60, pastel_green, 20),
    ...[0, 1, 2].map((i) =>
      disc(
        275 + i * 45,
        80,
        i === Math.floor(step / 4) % 3 ? 15 : 9,
        i === Math.floor(step / 4) % 3 ? pastel_green : green_300,
      ),
    ),
  ].join('');
};

/**
 * Both states share the same ground and glass, so nothing jumps when the app swaps one for the
 * other. Trouble turns the ground red and lays a warning sign over the lower left. The coordinates
 * belong to the canvas of 84 by 80 that both entries declare.
 */
const magnifier = (trouble: boolean) =>
  [
    blob(42, 40, 41, 39, trouble ? light_red : light_blue, 2),
    thing('magnifying-glass-tilted-left', 42, 40, 56),
    trouble ? thing('warning', 21, 61, 28) : '',
  ].join('');

/**
 * Laid out for 358 by 296, the size handed to sparks. The arms are aimed at the objects: with a
 * size of 170, left reaches 59,207.6, beside the plug at 62,212, and right reaches 280,98.8, at
 * the warning sign. Both objects come after the brain and cover its hands, so moving either of
 * them means changing the arm as well.
 */
export const error = [
  blob(179, 150, 160, 134, light_red, 2),
  sparks(358, 296, 3, 7),
  shadow(180, 278, 100),
  brain(178, 160, 170, { mood: 'puzzled', left: [-0.7, 0.28], right: [0.6, -0.36] }),
  thing('electric-plug', 62, 212, 74, { turn: 30 }),
  thing('warning', 284, 76, 74),
].join('');

/**
 * Keys must be unique, because Object.fromEntries keeps the last of two equal ones without
 * complaint. Entries with a canvas give 0 for width and height, since the screen decides their
 * size. The wobble lists of the fires swing out to 1, back through 0 to -1, and end at -0.6, one
 * step before the 0 they start with, so the loop closes without a doubled frame. The bear is
 * composed in the fire's 120 units and halved to fit 60. In the settings picture even rows are
 * switched on, with the knob at 36.5, and odd rows off, at 25.5.
 */
export const singles: Record<string, Picture> = Object.fromEntries([
  graphic(
    'chat',
    247,
    218,
    portrait(
      light_blue,
      1,
      person(`woman${face}`, 70, 148, 118),
      person(`man${brown}`, 178, 148, 118, cream_can),
      bubble(70, 50, 82, 48, pastel_green, 'left', lines(0, -9, [50, 34], 7, white)),
      bubble(176, 54, 82, 48, cream_can, 'right', lines(0, -9, [50, 34], 7, white)),
    ),
  ),
  graphic(
    'kid_dialog_blue',
    247,
    218,
    portrait(light_blue, 2, person(`boy${face}`, 108, 122, 170), hello),
  ),
  graphic(
    'guy_laptop_blue',
    247,
    218,
    portrait(
      light_blue,
      3,
      thing(`man-technologist${face}`, 120, 124, 164),
      thing('potted-plant', 212, 172, 58),
    ),
  ),
  graphic(
    'guy_laptop_brown',
    247,
    218,
    portrait(
      light_orange,
      4,
      thing('man-technologist-medium-dark', 126, 124, 164),
      thing('hot-beverage', 36, 178, 50),
    ),
  ),
  graphic(
    'girl_dialog_brown',
    247,
    218,
    portrait(light_orange, 5, person('girl-medium-dark', 108, 122, 170), hello),
  ),
  graphic(
    'girl_dialog_blue',
    247,
    218,
    portrait(light_blue, 6, person(`girl${face}`, 108, 122, 170), hello),
  ),
  graphic(
    'guy_holding_artwork',
    247,
    218,
    portrait(
      classic_rose,
      7,
      thing('framed-picture', 180, 92, 92, { turn: 6 }),
      thing(`man-artist${brown}`, 100, 128, 158),
    ),
  ),
  graphic('hand_holding_phone', 247, 218, portrait(green_100, 8, heldPhone(123, 96))),
  graphic(
    'girl_playing_volleyball_next_to_tv',
    247,
    218,
    portrait(
      light_orange,
      9,
      thing('television', 62, 142, 112),
      thing(`woman-playing-handball${face}`, 164, 128, 154),
      // The ball that she holds is too small to tell the game by.
      thing('volleyball', 214, 68, 46),
    ),
  ),
  graphic(
    'trophy',
    247,
    218,
    portrait(
      light_orange,
      10,
      thing('trophy', 123, 120, 158),
      thing('party-popper', 40, 160, 60),
      thing('glowing-star', 206, 60, 48),
    ),
  ),
  graphic(
    'step4',
    220,
    264,
    [
      blob(110, 140, 104, 118, green_100, 3),
      sparks(220, 264, 4, 7),
      shadow(110, 250, 80),
      flashcard(66, 86, 80, 'red-apple', -9),
      flashcard(154, 82, 80, 'bicycle', 9),
      thing(`woman-raising-hand${face}`, 110, 182, 138),
    ].join(''),
  ),
  graphic(
    'tab_bar',
    375,
    60,
    `<path fill="${white}" stroke="${grey_200}" d="M0 14a13 13 0 0 1 13-13h133c12 0 13 25 41.5 25S216 1 229 1h133a13 13 0 0 1 13 13v46H0Z"/>`,
  ),
  graphic(
    'video_banner',
    320,
    155,
    [
      box(0, 0, 320, 155, 0, green_300),
      blob(160, 96, 150, 92, green_100, 6),
      sparks(320, 155, 5, 7),
      thing(`woman-teacher${face}`, 92, 90, 130),
      thing('books', 262, 122, 60),
      disc(196, 74, 32, ink),
      `<path fill="${white}" stroke="${white}" stroke-width="5" stroke-linejoin="round" d="M187 60v28l22-14Z"/>`,
    ].join(''),
  ),
  graphic(
    'onboarding_intro',
    380,
    286,
    [
      blob(190, 150, 180, 128, light_blue, 2),
      sparks(380, 286, 2, 9),
      shadow(190, 272, 140),
      flashcard(74, 122, 82, 'croissant', -12),
      flashcard(306, 122, 82, 'mount-fuji', 12),
      thing('globe-showing-europe-africa', 190, 230, 100),
      brain(190, 120, 140, { left: [-0.66, -0.34], right: [0.66, -0.34] }),
    ].join(''),
  ),
  graphic(
    'onboarding_review_prompt_help',
    522,
    472,
    [
      blob(261, 236, 246, 214, light_orange, 4),
      sparks(522, 472, 7, 9),
      shadow(262, 452, 190),
      flashcard(262, 196, 216, 'sailboat'),
      mark(false, 86, 244, 46),
      mark(true, 438, 244, 46),
      arrow(136, 330, 80, 316, flamingo, 10, -0.2),
      arrow(388, 330, 444, 316, pastel_green, 10, 0.2),
      thing(`backhand-index-pointing-up${face}`, 262, 394, 140),
    ].join(''),
  ),
  graphic(
    'onboarding_complete',
    478,
    470,
    [
      blob(239, 226, 226, 208, green_100, 5),
      sparks(478, 470, 9, 12),
      shadow(240, 448, 160),
      thing('confetti-ball', 92, 370, 108),
      thing('party-popper', 392, 370, 108, { flip: true }),
      brain(239, 240, 250, { left: [-0.56, -0.5], right: [0.56, -0.5] }),
      thing('trophy', 380, 96, 108, { turn: 10 }),
      thing('graduation-cap', 226, 104, 144, { turn: -6 }),
    ].join(''),
  ),
  graphic(
    'onboarding_leave_tutorial',
    222,
    264,
    [
      blob(111, 130, 104, 116, light_orange, 6),
      sparks(222, 264, 3, 7),
      shadow(111, 248, 70),
      brain(111, 148, 130, { mood: 'puzzled', left: [-0.6, 0.26], right: [0.6, -0.3] }),
      disc(170, 58, 34, cream_can),
      box(157, 42, 9, 32, 4, white),
      box(174, 42, 9, 32, 4, white),
    ].join(''),
  ),
  graphic('pronunciation_1', 320, 155, lesson(320, 155, light_blue, `woman${face}`, 'bell')),
  graphic('pronunciation_1_large', 375, 390, lesson(375, 390, light_blue, `woman${face}`, 'bell')),
  graphic(
    'pronunciation_2',
    320,
    155,
    lesson(320, 155, classic_rose, `man-curly-hair${brown}`, 'ear'),
  ),
  graphic(
    'pronunciation_2_large',
    375,
    390,
    lesson(375, 390, classic_rose, `man-curly-hair${brown}`, 'ear'),
  ),
  graphic('swipe_left', 219, 230, swipe(219, 230, -1)),
  graphic('swipe_right', 185, 246, swipe(185, 246, 1)),
  graphic(
    'tap',
    173,
    246,
    [
      blob(86, 116, 82, 110, light_blue, 4),
      flashcard(86, 96, 96, 'teapot'),
      ...[-50, 0, 50].map((a) =>
        stroke(
          `M${86 + 30 * Math.sin((a * Math.PI) / 180)} ${152 - 30 * Math.cos((a * Math.PI) / 180)}l${12 * Math.sin((a * Math.PI) / 180)} ${-12 * Math.cos((a * Math.PI) / 180)}`,
          dodger_blue,
          6,
        ),
      ),
      thing(`backhand-index-pointing-up${face}`, 92, 196, 82),
    ].join(''),
  ),
  graphic(
    'vocabulary_thumbnail',
    96,
    133,
    thumbnail(green_300, `${thing('red-apple', 0, -14, 42)}${lines(0, 20, [40, 26], 6)}`),
  ),
  graphic(
    'root_word_thumbnail',
    96,
    133,
    thumbnail(
      cream_can,
      `${thing('seedling', 0, -14, 44)}${lines(0, 20, [40], 6, pastel_green)}${lines(0, 32, [26], 6)}`,
    ),
  ),
  graphic(
    'word_order_thumbnail',
    96,
    133,
    thumbnail(
      light_blue,
      `${box(-26, -32, 24, 14, 5, pastel_green)}${box(2, -32, 24, 14, 5, cream_can)}${box(-26, -12, 34, 14, 5, dodger_blue)}${box(12, -12, 14, 14, 5, classic_rose)}${stroke('M-24 16h48M-24 30h48', grey_300, 3)}`,
    ),
  ),
  graphic(
    'word_order_demo',
    240,
    296,
    card(120, 148, 226, 280, {
      inside: [
        words('Where does', 0, -104, 17, grey_400),
        words('SPIELEN', 0, -78, 24),
        words('go in the sentence?', 0, -54, 17, grey_400),
        box(-90, -36, 180, 100, 10, light_warm_blue),
        thing('person-playing-handball-medium-light', 0, 14, 88),
        words('Morgen wollen wir', 0, 92, 18),
        words('Handball.', 0, 118, 18),
      ].join(''),
    }),
  ),
  graphic(
    'image_upload_duplicate_error',
    194,
    256,
    [
      blob(97, 128, 92, 112, light_red, 2),
      flashcard(78, 112, 96, 'sunset', -8),
      flashcard(118, 134, 96, 'sunset', 7, flamingo),
      thing('warning', 148, 214, 62),
    ].join(''),
  ),
  graphic(
    'validate_email',
    262,
    230,
    [
      blob(131, 112, 122, 102, light_blue, 3),
      sparks(262, 230, 6, 7),
      shadow(131, 214, 84),
      thing('open-mailbox-with-raised-flag', 96, 136, 148),
      thing('envelope-with-arrow', 196, 72, 84, { turn: 8 }),
      mark(true, 218, 120, 20),
    ].join(''),
  ),
  graphic(
    'maintenance',
    216,
    166,
    [
      blob(108, 84, 102, 76, light_orange, 4),
      sparks(216, 166, 4, 6),
      shadow(108, 156, 78),
      thing(`woman-mechanic${face}`, 92, 88, 128),
      thing('gear', 176, 66, 52),
      thing('toolbox', 174, 132, 50),
    ].join(''),
  ),
  graphic(
    'settings',
    318,
    279,
    [
      blob(159, 138, 150, 126, light_blue, 5),
      sparks(318, 279, 5, 7),
      shadow(159, 262, 100),
      phone(
        160,
        134,
        118,
        [0, 1, 2, 3]
          .map(
            (i) =>
              `${lines(-14, -66 + i * 34, [44], 8)}${box(18, -70 + i * 34, 26, 15, 7.5, i % 2 ? grey_300 : pastel_green)}${disc(i % 2 ? 25.5 : 36.5, -62.5 + i * 34, 5.5, white)}`,
          )
          .join(''),
      ),
      thing('gear', 62, 182, 92),
      thing('gear', 258, 84, 66, { turn: 20 }),
    ].join(''),
  ),
  graphic(
    'reset_data',
    202,
    178,
    [
      blob(101, 88, 96, 82, light_orange, 3),
      sparks(202, 178, 4, 6),
      shadow(101, 168, 66),
      thing('card-file-box', 101, 104, 104),
      stroke('M150 40a58 58 0 1 0 9 62', flamingo, 9),
      stroke('M152 20v22h-22', flamingo, 9),
    ].join(''),
  ),
  icon('info_icon', 'icons/info_icon.png', 18, 18, letterI(18, 18, dodger_blue)),
  icon('info_icon_grey', 'icons/i_grey.png', 42, 42, letterI(42, 42, grey_400)),
  icon(
    'Tooltip_tip',
    'Tooltip_tip.png',
    17,
    8,
    `<path fill="${white}" d="M0 8 7 1.300a2 2 0 0 1 3 0L17 8Z"/>`,
  ),
  icon(
    'email',
    'icons/email.png',
    40,
    30,
    `${box(1.5, 1.5, 37, 27, 5, white, `stroke="${ink}" stroke-width="2.6"`)}${stroke('M4 5l16 12L36 5', ink, 2.6)}`,
  ),
  icon(
    'facebook',
    'icons/facebook.png',
    40,
    40,
    `${disc(20, 20, 19, '#1877F2')}<path fill="${white}" d="M17 39V25h-5v-6h5v-4.300c0-5 3-7.7 7.5-7.7 2.1 0 3.8.3 3.8.3v5h-2.300c-2.4 0-3 1.5-3 3V19h5l-.9 6H23v14Z"/>`,
  ),
  icon(
    'google',
    'icons/google.png',
    40,
    40,
    `<g fill="none" stroke-width="6.5"><path stroke="#EA4335" d="M31.5 9.800A15 15 0 0 0 7 12.5"/><path stroke="#FBBC05" d="M7 12.500a15 15 0 0 0 0 15"/><path stroke="#34A853" d="M7 27.500a15 15 0 0 0 23 3.7"/><path stroke="#4285F4" d="M30 31.200A15 15 0 0 0 35 20H20.5"/></g>`,
  ),
  icon(
    'apple',
    'icons/apple.png',
    40,
    40,
    `<path fill="${ink}" d="M27 10.500c-3 0-4.3 1.6-6.5 1.6-2.3 0-4-1.6-6.7-1.600C10 10.5 6 14 6 20.7 6 28.5 11.5 37 15.5 37c2.3 0 3-1.3 5.5-1.300s3 1.3 5.3 1.300c3 0 5.7-4.7 7.2-8.7-3.2-1.3-4.8-3.9-4.8-7 0-2.7 1.3-4.9 3.6-6.3-1.5-2.7-3.6-4.5-5.3-4.500ZM20.3 9.600c-.2-4 3-7.4 6.7-7.6.4 4-3 7.6-6.7 7.600Z"/>`,
  ),
  icon(
    'arrow_nav_indicator',
    'icons/right_arrow.png',
    12,
    24,
    chevron(12, 24, false, grey_400, 2.6),
  ),
  icon(
    'Loading',
    'icons/Loading.png',
    49,
    49,
    `${disc(24.5, 24.5, 19, 'none', `stroke="${grey_200}" stroke-width="6"`)}${stroke('M24.5 5.500a19 19 0 0 1 19 19', pastel_green, 6)}`,
  ),
  icon(
    'Oops',
    'icons/Oops.png',
    20,
    20,
    `${disc(10, 10, 9.5, flamingo)}${stroke('M10 5v6', white, 2.4)}${disc(10, 14.7, 1.4, white)}`,
  ),
  icon('search', 'icons/search.png', 28.8, 24.9, lens(28.8, 24.9, white)),
  icon('Search_grey', 'icons/Search_grey.png', 17, 17, lens(17, 17, grey_400)),
  icon('arrow_left', 'ArrowLeft.png', 16, 16, chevron(16, 16, true, ink, 2.2)),
  icon('arrow_right', 'Arrowright.png', 16, 16, chevron(16, 16, false, ink, 2.2)),
  icon(
    'lock',
    'icons/lock.png',
    36,
    34,
    `${stroke('M11.5 16v-5a6.5 6.5 0 0 1 13 0v5', white, 3.6)}${box(6, 14.5, 24, 18, 4.5, white)}${disc(18, 22, 2.6, ink)}${stroke('M18 23v4', ink, 2.2)}`,
  ),
  icon(
    'go_back_left_arrow',
    'icons/back_left_arrow.png',
    22,
    38,
    chevron(22, 38, true, white, 4.4),
  ),
  icon('swipe_skip', 'icons/swipe_skip.png', 34, 34, stroke('M5 5l24 24M29 5L5 29', white, 5)),
  icon('swipe_know', 'icons/swipe_know.png', 42, 28, stroke('M5 14l11 10L37 4', white, 5)),
  icon('camera', 'icons/camera.png', 58, 44, cameraIcon(grey_400)),
  icon(
    'onboarding_first_launch_camera',
    'icons/onboarding_first_launch_camera.png',
    58,
    44,
    cameraIcon(lochinvar),
  ),
  [
    'explore_search',
    {
      file: 'graphics/search_explore.png',
      width: 0,
      height: 0,
      canvas: [84, 80],
      draw: magnifier(false),
    },
  ],
  [
    'explore_search_error',
    {
      file: 'graphics/search_explore_error.png',
      width: 0,
      height: 0,
      canvas: [84, 80],
      draw: magnifier(true),
    },
  ],
  [
    'search_black',
    {
      file: 'icons/search_black.png',
      width: 0,
      height: 0,
      canvas: [32, 32],
      draw: lens(32, 32, ink),
    },
  ],
  [
    'internet_service_error',
    {
      file: 'icons/internet_service_error.png',
      width: 92,
      height: 90,
      draw: [
        blob(46, 44, 44, 42, light_red, 4),
        shadow(46, 82, 26),
        thing('cloud', 44, 40, 64),
        thing('electric-plug', 58, 66, 30, { turn: 20 }),
        mark(false, 70, 22, 11),
      ].join(''),
    },
  ],
  [
    'payment_error',
    {
      file: 'graphics/paymentError.png',
      width: 0,
      height: 0,
      canvas: [152, 117],
      draw: [
        blob(76, 58, 72, 54, light_red, 3),
        shadow(76, 110, 48),
        thing('credit-card', 68, 64, 92, { turn: -8 }),
        mark(false, 118, 34, 18),
      ].join(''),
    },
  ],
  [
    'bottom_green_box_triangle',
    {
      file: 'bottom_green_box_triangle.png',
      width: 0,
      height: 0,
      canvas: [40, 20],
      draw: `<path fill="${pastel_green}" d="M0 0h40L23 18a4 4 0 0 1-6 0Z"/>`,
    },
  ],
  [
    // Lies under every picture that is still on its way, whatever the size of its frame.
    'placeholder_image',
    {
      file: 'graphics/placeholder_image.png',
      width: 0,
      height: 0,
      canvas: [200, 200],
      draw: [
        `<path fill="${grey_50}" d="M0 0h200v200H0Z"/>`,
        disc(148, 54, 19, light_orange),
        `<path fill="${grey_100}" d="M0 148q34-46 66-26t58-30 76 8v100H0Z"/>`,
        `<path fill="${grey_200}" d="M0 176q52-34 100-14t100-22v60H0Z"/>`,
      ].join(''),
    },
  ],
  [
    'fire',
    {
      file: 'graphics/fire.gif',
      width: 120,
      height: 120,
      draw: [0, 0.6, 1, 0.6, 0, -0.6, -1, -0.6].map(flame),
    },
  ],
  [
    'bear_on_fire',
    {
      file: 'graphics/bear_on_fire.gif',
      width: 60,
      height: 60,
      draw: [0, 0.6, 1, 0.6, 0, -0.6, -1, -0.6].map(
        (wobble) =>
          `<g transform="scale(0.5)">${flame(wobble)}${thing('bear', 60, 82, 74, { turn: wobble * 3 })}</g>`,
      ),
    },
  ],
  [
    'image_upload_progress',
    {
      file: 'graphics/image_upload_progress.gif',
      width: 640,
      height: 640,
      draw: Array.from({ length: 12 }, (_, step) => upload(step)),
    },
  ],
] as [string, Picture][]);
