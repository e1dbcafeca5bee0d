// Pictures drawn by rule from their subject: the banners of the word sets and the lesson cards.
import { palette } from '../../src/ui-kit/palette';
import { blob, box, dice, disc, glint, thing, waves } from './parts';
import type { Picture } from './pictures';

/** Things from the words of each set, in the order of the course. */
const setSubjects = `house bread thumbs-up
hot-beverage mobile-phone woman
cityscape health-worker red-question-mark
dog sun index-pointing-at-the-viewer
automobile elephant writing-hand
glass-of-milk sleeping-face thinking-face
green-book wrapped-gift shopping-bags
hand-with-fingers-splayed door briefcase
night-with-stars game-die person-running
cat deciduous-tree teacher
bus ice-cream eyes
bed money-bag convenience-store
red-apple name-badge credit-card
ear waving-hand bus-stop
egg handbag window
full-moon fork-and-knife-with-plate wedding
train bird croissant
teapot framed-picture world-map
alarm-clock cooked-rice birthday-cake
girl mantelpiece-clock sailboat
school foot 1st-place-medal
bicycle chair telephone-receiver
tulip fish parachute
desktop-computer sandwich crescent-moon
peacock hospital sunrise
airplane cheese-wedge butterfly
snow-capped-mountain envelope cherries
luggage wine-glass snowflake
mans-shoe key four-leaf-clover
horse steaming-bowl label
globe-showing-europe-africa soccer-ball station
hotel bouquet sun-behind-small-cloud
hatching-chick cooking strawberry
camera bathtub star
teacup-without-handle microphone baby
cow sailboat bank
top-hat basketball balance-scale
umbrella potato envelope
beer-mug framed-picture mirror
pig clapper-board sunset
candle church ticket
crown coat airplane
unicorn wrapped-gift scissors
mouse candy boxing-glove
fire tangerine frog
taxi evergreen-tree kite
castle rooster pencil
dress snail tooth
lion newspaper clown-face
beach-with-umbrella airplane-departure beverage-box
sunflower broccoli fork-and-knife
birthday-cake guitar cactus
party-popper turtle light-bulb
elephant pizza ring
teddy-bear banana desert-island
rabbit violin couch-and-lamp
delivery-truck tomato hammer
leaf-fluttering-in-wind sports-medal pill
lemon 2nd-place-medal bottle-with-popping-cork
tent alien mirror
snake sloth onion
passenger-ship scissors military-helmet
watermelon sauropod artist-palette
ewe pot-of-food shield
ice radio glasses
musical-keyboard triangular-flag leafy-green
snowman factory zzz
bear shortcake wheel
waving-hand backpack receipt
snail toolbox shushing-face
wolf cherry-blossom train
chocolate-bar skull high-voltage
baby-chick camera hot-beverage
horse-racing pen glowing-star
television crown post-office
monkey maple-leaf gloves
duck honey-pot bow-and-arrow
microscope statue-of-liberty bone
umbrella hole banana
desert yarn seedling
whale frog firefighter
brain tokyo-tower ladder
spider luggage performing-arts
trophy cat strawberry
honeybee bucket graduation-cap
rainbow scarf pretzel
carrot lion ant
bicycle toolbox sports-medal
butterfly mushroom broom`
  .split('\n')
  .map((line) => line.split(' '));

/**
 * The banners and the lesson cards both pick a row by the remainder of their number, so adding or
 * dropping a row recolours pictures in both series. With six rows, number 6 gets row 0, and number
 * 7 gets row 1 again.
 */
const grounds: [sky: string, far: string, near: string, sun: string][] = [
  ['#BDF0E0', '#8FE3C2', palette.pastel_green, '#FFF1C2'],
  ['#C9EBFF', '#8FD3FA', '#5BBCF2', '#FFFFFF'],
  ['#FFEFC4', '#FBDB8C', palette.cream_can, '#FFFFFF'],
  ['#FFDCD3', '#FDB7A6', '#F88F78', '#FFF1C2'],
  ['#F7DDF1', palette.classic_rose, '#E5A0D2', '#FFFFFF'],
  ['#DCE6FF', '#B5C8F7', '#8FA9EC', '#FFF1C2'],
];

/**
 * The number picks the colours and the side of the sun and goes into the dice, while the subject
 * only names the three things. Set 8 and the old set 6 both pass 8, so they share a ground.
 */
const banner = (subject: string[], number: number): string => {
  // The throws are taken in a fixed order: one for the hill, one for the curve of the far hill,
  // four for the glints. A new call between them shifts which throw the later ones get.
  const roll = dice(number);
  const [sky, far, near, sun] = grounds[number % grounds.length]!;
  // The cast checks nothing at run time. A subject needs three names: with two, the third would be
  // undefined, and a fourth would be dropped silently.
  const [first, second, third] = subject as [string, string, string];
  // Turns a share of the width into a position. Odd numbers put the sun at about 303 and the
  // clouds at 68 and 102, even ones the sun at 216 and the clouds at 318 and 352.
  const x = (share: number) => 379 * share;
  // Both hills hang on this height, so they move together, and a smaller value lifts them because
  // y grows downwards. With 125, the far hill ends at 103 on the right, and the near one runs from
  // 147 to 133.
  const hill = 118 + roll() * 14;
  // Later shapes cover earlier ones. The near hill has to follow the far one, which also reaches
  // down to the bottom edge and would hide it.
  return [
    box(0, 0, 379, 176, 0, sky),
    disc(x(number % 2 ? 0.8 : 0.57), 42, 30, sun, 'opacity="0.8"'),
    blob(x(number % 2 ? 0.18 : 0.84), 34, 30, 11, '#FFFFFF', number),
    blob(x(number % 2 ? 0.27 : 0.93), 39, 22, 8, '#FFFFFF', number + 1),
    `<path fill="${far}" d="M0 ${hill}Q${95 + roll() * 40} ${hill - 52} 200 ${hill - 6}T379 ${hill - 22}V176H0Z"/>`,
    `<path fill="${near}" d="M0 ${hill + 22}Q120 ${hill - 4} 236 ${hill + 16}T379 ${hill + 8}V176H0Z"/>`,
    // The set's name is written on the left.
    thing(second, 178, 98, 64, { turn: -5 }),
    thing(third, 340, 98, 62, { turn: 5 }),
    thing(first, 259, 86, 92),
    ...[0.1, 0.38, 0.64, 0.92].map((share, i) =>
      glint(x(share), 18 + roll() * 34, 4 + (i % 2) * 2, i % 2 ? '#FFFFFF' : near),
    ),
  ].join('');
};

/**
 * The position of a line makes its key and file name: the first becomes base_vocab_set_1 with
 * Set1.jpg. A line slipped into the middle would renumber the sets after it, and change their
 * grounds too.
 */
export const setBanners: Record<string, Picture> = Object.fromEntries([
  ...setSubjects.map((subject, i) => [
    `base_vocab_set_${i + 1}`,
    {
      file: `base_vocab_sets/Set${i + 1}.jpg`,
      width: 379,
      height: 176,
      draw: banner(subject, i + 1),
    },
  ]),
  [
    'base_vocab_set_6_old',
    {
      file: 'base_vocab_sets/Set6_old.jpg',
      width: 379,
      height: 176,
      draw: banner(['teapot', 'cookie', 'shortcake'], 8),
    },
  ],
]);

/** Things that are heard before they are seen, one a lesson. */
const heard =
  'ear bell cat-face drum dog-face telephone rooster guitar train honeybee violin frog trumpet cow-face alarm-clock owl flute ship parrot saxophone lion horse-face accordion helicopter duck maracas wolf bicycle musical-keyboard elephant microphone trophy'.split(
    ' ',
  );

/**
 * Lessons count from 0, unlike the sets: ear is level 0 with Level0.png. Rooster, at level 6, gets
 * the ground of ear again.
 */
export const lessonCards: Record<string, Picture> = Object.fromEntries(
  heard.map((name, level) => {
    const [sky, far, near, sun] = grounds[level % grounds.length]!;
    return [
      `pronunciation_lesson_card_${level}`,
      {
        file: `icons/pronunciation_lessons/Level${level}.png`,
        width: 106,
        height: 120,
        draw: [
          box(0, 0, 106, 120, 10, sky),
          blob(50, 62, 46, 46, far, level + 1),
          `<path fill="${near}" d="M0 100Q50 84 106 98V110a10 10 0 0 1-10 10H10a10 10 0 0 1-10-10Z"/>`,
          disc(90, 16, 7, sun),
          waves(80, 54, 13, palette.shark, 3.2),
          thing(name, 46, 62, 66),
        ].join(''),
      },
    ];
  }),
);
