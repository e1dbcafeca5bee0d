// Pictures drawn by rule from their subject: the banners of the word sets and the lesson cards.
import { palette } from '../../src/ui-kit/palette';
import { blob, box, dice, disc, glint, thing, waves } from './parts';
import type { Picture } from './pictures';

/** What each word set is about, from the first words of a language to its finer ones. */
const setSubjects = `waving-hand handshake smiling-face
house-with-garden deciduous-tree bicycle
red-apple pear grapes
cat dog paw-prints
sun cloud umbrella-with-rain-drops
hot-beverage croissant honey-pot
books pencil backpack
bread cheese-wedge egg
automobile bus bus-stop
t-shirt jeans running-shoe
hand-with-fingers-splayed red-heart ear
soccer-ball basketball tennis
cow pig chicken
train luggage ticket
guitar drum violin
tulip sunflower rose
couch-and-lamp television potted-plant
carrot tomato broccoli
alarm-clock watch calendar
airplane ticket globe-showing-europe-africa
cooking salt shallow-pan-of-food
envelope postbox package
beach-with-umbrella spiral-shell palm-tree
birthday-cake wrapped-gift balloon
mountain evergreen-tree hiking-boot
shopping-cart receipt money-bag
bed crescent-moon alarm-clock
stethoscope thermometer adhesive-bandage
ram ewe sheaf-of-rice
pizza spaghetti green-salad
telephone mobile-phone speech-balloon
ship anchor ring-buoy
paintbrush artist-palette framed-picture
hammer screwdriver toolbox
lion elephant giraffe
snowman snowflake skis
key door locked
cityscape station taxi
strawberry cherries watermelon
chair books light-bulb
movie-camera popcorn clapper-board
bird nest-with-eggs feather
school graduation-cap globe-showing-americas
glasses watch ring
rainbow sun-behind-rain-cloud droplet
tractor ear-of-corn farmer
camera framed-picture sunrise-over-mountains
bathtub soap toothbrush
castle crown princess
honeybee butterfly blossom
rocket full-moon ringed-planet
newspaper radio microphone
wine-glass fork-and-knife-with-plate candle
horse carrot hut
hospital ambulance health-worker
tent camping fire
chess-pawn game-die puzzle-piece
bank coin credit-card
rabbit hedgehog mushroom
sailboat fishing-pole whale
sewing-needle thread dress
police-officer fire-engine firefighter
laptop printer computer-mouse
ice-cream doughnut chocolate-bar
world-map backpack compass
bell church wedding
penguin polar-bear seal
microscope test-tube dna
musical-keyboard musical-notes saxophone
fountain statue-of-liberty classical-building
bear fox deciduous-tree
balance-scale scroll judge
factory construction-worker gear
pineapple coconut parrot
hourglass-done mantelpiece-clock spiral-calendar
memo scroll fountain-pen
octopus crab spiral-shell
baseball bowling trophy
baby teddy-bear carousel-horse
volcano desert cactus
performing-arts circus-tent ballet-shoes
magnet battery light-bulb
turtle frog lotus
satellite telescope milky-way
bridge-at-night ferry night-with-stars
heart-with-ribbon bouquet love-letter
crystal-ball thought-balloon magic-wand
sports-medal running-shirt chequered-flag
trophy party-popper glowing-star`
  .split('\n')
  .map((line) => line.split(' '));

const grounds: [sky: string, far: string, near: string, sun: string][] = [
  ['#BDF0E0', '#8FE3C2', palette.pastel_green, '#FFF1C2'],
  ['#C9EBFF', '#8FD3FA', '#5BBCF2', '#FFFFFF'],
  ['#FFEFC4', '#FBDB8C', palette.cream_can, '#FFFFFF'],
  ['#FFDCD3', '#FDB7A6', '#F88F78', '#FFF1C2'],
  ['#F7DDF1', palette.classic_rose, '#E5A0D2', '#FFFFFF'],
  ['#DCE6FF', '#B5C8F7', '#8FA9EC', '#FFF1C2'],
];

const banner = (subject: string[], number: number): string => {
  const roll = dice(number);
  const [sky, far, near, sun] = grounds[number % grounds.length]!;
  const [first, second, third] = subject as [string, string, string];
  const x = (share: number) => 379 * share;
  const hill = 118 + roll() * 14;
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
