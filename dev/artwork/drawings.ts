// The app's larger drawings: scenes of the brain, people and everyday things, and the badges.
import { palette } from '../../src/ui-kit/palette';
import {
  arrow,
  blob,
  box,
  brain,
  bubble,
  card,
  disc,
  glint,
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
import { flashcard, type Picture } from './pictures';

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
  grey_200,
  grey_300,
  grey_400,
  gunpowder,
} = palette;

const face = '-medium-light';
const brown = '-medium';

type Drawing = [name: string, width: number, height: number, draw: string];

/** A scene on its soft ground. */
const scene = (
  name: string,
  width: number,
  height: number,
  colour: string,
  ...inside: string[]
): Drawing => [
  name,
  width,
  height,
  [
    blob(width / 2, height * 0.49, width * 0.48, height * 0.46, colour, name.length),
    sparks(width, height, name.length, 7),
    shadow(width / 2, height * 0.94, width * 0.34),
    ...inside,
  ].join(''),
];

/** Two or three things as the picture of a tile: one large, the others leaning on it. */
const tile = (name: string, first: string, second?: string, third?: string): Drawing => [
  name,
  80,
  80,
  [
    thing(first, second ? 35 : 40, second ? 36 : 40, second ? 60 : 72),
    second ? thing(second, 60, 57, 36) : '',
    third ? thing(third, 65, 17, 25, { turn: 10 }) : '',
  ].join(''),
];

const single = (name: string, object: string, size = 80): Drawing => [
  name,
  size,
  size,
  thing(object, size / 2, size / 2, size),
];

/** A piece of a jigsaw. Each side, clockwise from the top, has a knob (1) or a hole for one (-1). */
const puzzlePiece = (name: string, ...sides: [number, number, number, number]): Drawing => {
  const side = (knob: number, turn: number) => {
    const at = (along: number, out: number) => {
      const [x, y] = [along - 42, -42 - out * knob];
      const [cos, sin] = [
        [1, 0],
        [0, 1],
        [-1, 0],
        [0, -1],
      ][turn]! as [number, number];
      return `${70 + x * cos - y * sin} ${70 + x * sin + y * cos}`;
    };
    return `L${at(30, 0)}C${at(38, 0)} ${at(35, 8)} ${at(32, 13)}C${at(28, 22)} ${at(34, 27)} ${at(42, 27)}C${at(50, 27)} ${at(56, 22)} ${at(52, 13)}C${at(49, 8)} ${at(46, 0)} ${at(54, 0)}L${at(84, 0)}`;
  };
  return [name, 140, 140, `<path fill="${white}" d="M28 28${sides.map(side).join('')}Z"/>`];
};

/** A cat curled up around its tail. */
const cat = (x: number, y: number, size: number, fur: string, collar: string) => {
  const shade = '#00000018';
  return `<g transform="translate(${x} ${y}) scale(${size / 100})">
    <path fill="${fur}" d="M-46 26C-50 2-24-16 8-16 38-16 54 2 52 18 51 30 42 34 30 34H-34Q-44 34-46 26Z"/>
    ${stroke('M4-15q3 7 1 12M18-14q4 6 2 12M32-9q4 5 2 11', shade, 5)}
    <path fill="${shade}" d="M10 34C6 16 20 4 34 6 48 8 54 18 51 24 48 31 42 34 30 34Z"/>
    ${stroke('M46 27Q24 38-6 30', fur, 11)}${stroke('M-2 31.500l-4-1.500', '#FFFFFFAA', 11)}
    <path fill="${fur}" d="M-50 2l-1-25q0-4 4-2l15 10h10l14-10q4-2 4 2l0 25Z"/>
    <path fill="#F7A8B4" d="M-46-6l-1-11 9 6ZM-9-6l1-11-9 6Z"/>
    <ellipse cx="-27" cy="4" rx="26" ry="21" fill="${fur}"/>
    ${stroke('M-44 17q17 13 34 0', collar, 5)}${disc(-27, 24, 4, '#FBCB3C')}
    ${stroke('M-42 1q5 5 10 0M-22 1q5 5 10 0', ink, 2.6)}<path fill="#E4677A" d="M-30 7h6l-3 4Z"/>
    ${stroke('M-27 11q-3 4-6 1M-27 11q3 4 6 1', ink, 1.8)}${stroke('M-52 6l-8-2M-52 11l-8 1M-2 6l8-2M-2 11l8 1', '#26262866', 1.5)}</g>`;
};
const letterBall = (letter: string, x: number, y: number, r: number, colour: string) =>
  `${disc(x, y, r, colour)}${words(letter, x, y + r * 0.42, r * 1.4)}`;
const tan = '#E2B07A';
const grey = '#A9B4C8';
const nap = (x: number, y: number, size: number) => thing('zzz', x, y, size);

const reviewScene = (name: string, height: number, singled?: boolean): Drawing => [
  name,
  341,
  height,
  [
    blob(
      170,
      height * 0.47,
      160,
      height * 0.45,
      singled === undefined ? light_blue : singled ? green_100 : light_red,
      4,
    ),
    flashcard(
      170,
      height * 0.39,
      142,
      'sailboat',
      singled === undefined ? 0 : singled ? 6 : -6,
      singled === undefined ? grey_300 : singled ? pastel_green : flamingo,
    ),
    mark(false, 42, height * 0.45, singled === false ? 36 : 27, singled === true),
    mark(true, 299, height * 0.45, singled === true ? 36 : 27, singled === false),
    singled === true ? '' : arrow(110, height * 0.82, 46, height * 0.68, flamingo, 7, -0.2),
    singled === false ? '' : arrow(232, height * 0.82, 296, height * 0.68, pastel_green, 7, 0.2),
    thing(`backhand-index-pointing-up${face}`, 170, height * 0.83, 96, {
      turn: singled === undefined ? 0 : singled ? 12 : -12,
    }),
  ].join(''),
];

const rating = (name: string, object: string): Drawing[] => [
  single(`ActiveEmojiRating${name}FeedbackSVG`, object, 56),
  [
    `InActiveEmojiRating${name}FeedbackSVG`,
    56,
    56,
    `<filter id="calm"><feColorMatrix type="saturate" values="0"/></filter><g filter="url(#calm)" opacity="0.45">${thing(object, 28, 28, 56)}</g>`,
  ],
];

const slide = (name: string, colour: string, ...inside: string[]) =>
  scene(name, 300, 260, colour, ...inside);

const all: Drawing[] = [
  // Covers and errors
  scene(
    'UpdateSVG',
    200,
    200,
    green_100,
    phone(
      100,
      96,
      82,
      `${arrow(0, 22, 0, -30, pastel_green, 9)}${box(-22, 38, 44, 8, 4, grey_200)}${box(-22, 38, 30, 8, 4, pastel_green)}`,
    ),
    thing('rocket', 156, 62, 58),
    thing('gear', 42, 146, 46),
  ),
  ['CloudErrorSVG', 72, 60, `${thing('cloud', 34, 28, 68)}${mark(false, 56, 43, 15)}`],
  scene(
    'SadRedRobotSvg',
    200,
    180,
    light_red,
    `<g transform="translate(100 90)">${box(-44, 34, 88, 34, 14, flamingo)}${stroke('M0 -52v-16', '#B53C2B', 6)}${disc(0, -72, 8, cream_can)}${box(-62, -52, 124, 84, 24, flamingo)}${box(-46, -36, 92, 50, 18, gunpowder)}${disc(-20, -14, 9, light_blue)}${disc(20, -14, 9, light_blue)}${stroke('M-12 6q12 -10 24 0', light_blue, 4)}${box(-74, -22, 12, 28, 6, '#B53C2B')}${box(62, -22, 12, 28, 6, '#B53C2B')}${stroke('M24 -2v7', dodger_blue, 5)}</g>`,
  ),
  scene(
    'DeletionSuccessfulSvg',
    200,
    180,
    green_100,
    thing('wastebasket', 92, 96, 116),
    mark(true, 146, 126, 26),
  ),
  scene(
    'CelebrationWithBalloons',
    180,
    180,
    light_orange,
    thing('balloon', 48, 66, 74, { turn: -14 }).replaceAll('#f8312f', dodger_blue),
    thing('balloon', 132, 60, 74, { turn: 14 }).replaceAll('#f8312f', pastel_green),
    thing('balloon', 90, 48, 86),
    thing('party-popper', 88, 130, 72),
  ),
  single('WarningIconSvg', 'warning', 48),
  single('TimerSvg', 'stopwatch', 48),

  // Reviews
  scene(
    'GirlWithReviewSvg',
    341,
    239,
    light_blue,
    thing(`woman-raising-hand${face}`, 96, 140, 176),
    flashcard(220, 112, 112, 'butterfly', 5),
    mark(false, 182, 204, 20),
    mark(true, 262, 204, 20),
  ),
  reviewScene('ReviewEitherWaySvg', 306),
  reviewScene('ReviewToWrongSvg', 296, false),
  reviewScene('ReviewToCorrectSvg', 296, true),
  scene(
    'ReviewTapAndFlipSvg',
    295,
    239,
    light_orange,
    flashcard(108, 102, 98, 'house-with-garden', -6),
    card(198, 112, 98, 127, {
      turn: 6,
      fill: green_100,
      inside: `${words('casa', 0, 2, 24, ink)}${lines(0, 20, [54, 34], 7, pastel_green)}`,
    }),
    arrow(112, 24, 190, 28, dodger_blue, 6, 0.28),
    thing(`backhand-index-pointing-up${face}`, 116, 190, 82),
  ),
  [
    'ReviewAnswerButtonsSvg',
    315,
    118,
    `${box(8, 18, 142, 82, 41, light_red)}${box(165, 18, 142, 82, 41, green_100)}${mark(false, 79, 59, 31)}${mark(true, 236, 59, 31)}`,
  ],
  scene(
    'ReviewStaticSVG',
    260,
    200,
    light_blue,
    flashcard(80, 94, 80, 'teapot', -12),
    flashcard(180, 94, 80, 'bicycle', 12),
    flashcard(130, 96, 92, 'red-apple'),
  ),
  scene(
    'ClockAndGuyAndLightbulbSvg',
    280,
    240,
    light_blue,
    thing('alarm-clock', 60, 150, 98),
    thing(`man-raising-hand${brown}`, 158, 148, 156),
    thing('light-bulb', 222, 52, 70, { turn: 10 }),
  ),
  scene(
    'NinetyNinePercentWowGuySvg',
    280,
    240,
    light_orange,
    thing(`man-shrugging${face}`, 140, 160, 146),
    bubble(140, 50, 142, 62, pastel_green, 'left', words('99%', 0, 15, 42, white)),
  ),
  scene(
    'SuperheroineSvg',
    280,
    240,
    classic_rose,
    thing(`woman-superhero${face}`, 140, 134, 186),
    thing('high-voltage', 40, 76, 52, { turn: -12 }),
    thing('flexed-biceps', 236, 84, 54),
  ),

  // Tiles
  tile('WordsNavSvg', 'open-book', 'red-apple', 'butterfly'),
  tile('PronunciationNavSvg', 'studio-microphone', 'mouth'),
  [
    'GrammarNavColorSVG',
    80,
    80,
    `${thing('puzzle-piece', 35, 36, 62).replaceAll('#c3ef3c', pastel_green)}${thing('input-latin-letters', 60, 57, 36)}`,
  ],
  tile('CustomSentenceSVG', 'spiral-notepad', 'pencil'),
  tile('QELNavSvg', 'woman-teacher-medium-light', 'graduation-cap'),
  tile('WeeklyCoachingNavSvg', `woman-technologist${face}`, 'speech-balloon'),
  [
    'QuickChatsTileIconSvg',
    80,
    80,
    `${bubble(32, 28, 52, 34, pastel_green, 'left', `${disc(-13, 0, 4, white)}${disc(0, 0, 4, white)}${disc(13, 0, 4, white)}`)}${bubble(52, 54, 46, 28, cream_can, 'right', lines(0, -6, [28, 18], 5, white))}`,
  ],
  [
    'WordGameIconSvg',
    80,
    80,
    `${brain(36, 40, 58, { left: [-0.52, 0.3], right: [0.56, -0.36], legs: false })}${thing('game-die', 62, 60, 30)}`,
  ],
  tile('GrammarGuideIconSvg', 'books', 'compass'),
  puzzlePiece('GrammarGuidePuzzle1Svg', 1, -1, 1, -1),
  puzzlePiece('GrammarGuidePuzzle2Svg', -1, -1, 1, 1),
  puzzlePiece('GrammarGuidePuzzle3Svg', 1, 1, 1, -1),
  puzzlePiece('GrammarGuidePuzzle4Svg', -1, -1, -1, 1),
  [
    'ReviewNavSvg',
    46,
    57,
    card(23, 28, 38, 50, {
      inside: `${box(-15, -20, 30, 26, 4, light_blue)}${person(`woman${face}`, 0, -7, 26)}${mark(false, -8, 15, 5.5)}${mark(true, 8, 15, 5.5)}`,
    }),
  ],
  tile('SentenceSetsTileIconSvg', 'card-index-dividers', 'speech-balloon'),
  tile('SearchForSentencesTileIconSvg', 'page-with-curl', 'magnifying-glass-tilted-left'),
  tile('GrammarArticlesTileIconSvg', 'newspaper', 'glasses'),
  tile('TopicsUnlockedTileIconSvg', 'globe-showing-europe-africa', 'unlocked', 'airplane'),
  single('GrammarArticleIconSvg', 'page-facing-up', 40),
  single('AchievementsTrophySVG', 'trophy', 28),
  [
    'WordGameLeaderboardIconSVG',
    80,
    80,
    `${box(6, 42, 22, 32, 4, dodger_blue)}${box(29, 26, 22, 48, 4, cream_can)}${box(52, 50, 22, 24, 4, pastel_green)}${words('2', 17, 64, 15, white)}${words('1', 40, 52, 18, white)}${words('3', 63, 69, 13, white)}${thing('crown', 40, 14, 24)}`,
  ],
  tile('NotesTakingSVG', 'notebook-with-decorative-cover', 'memo'),
  [
    'VideoTileSVG',
    100,
    80,
    `${box(3, 6, 94, 68, 11, ink)}<clipPath id="screen">${box(8, 11, 84, 58, 7, ink)}</clipPath><g clip-path="url(#screen)">${box(8, 11, 84, 58, 0, '#BDE9FF')}${disc(76, 24, 7, cream_can)}<path fill="${green_300}" d="M8 54Q30 30 52 46T92 40V70H8Z"/><path fill="${pastel_green}" d="M8 62Q36 46 62 56T92 54V70H8Z"/></g>${stroke('M16 62H84', '#FFFFFF99', 4)}${stroke('M16 62H42', flamingo, 4)}${disc(42, 62, 3.6, white)}${disc(50, 37, 15, white)}<path fill="${ink}" stroke="${ink}" stroke-width="3" stroke-linejoin="round" d="M46.500 31v12l10-6Z"/>`,
  ],
  tile('DatingLifeTopicIconSvg', 'heart-with-ribbon', 'rose'),
  tile('RestaurantsTopicIconSvg', 'fork-and-knife-with-plate', 'wine-glass'),
  tile('ShoppingTopicIconSvg', 'shopping-bags', 'credit-card'),
  tile('SocializingTopicIconSvg', 'waving-hand', 'speech-balloon'),
  tile('TransportTopicIconSvg', 'bus', 'bicycle'),
  tile('MakingPlansSvg', 'spiral-calendar', 'alarm-clock'),
  tile('WeatherSvg', 'sun-behind-rain-cloud', 'umbrella'),
  tile('DoctorSvg', `woman-health-worker${face}`, 'stethoscope'),
  tile('RestaurantSvg', 'bellhop-bell', 'fork-and-knife'),
  tile('EatingSvg', 'spaghetti', 'green-salad'),
  scene(
    'EmptySILISVG',
    220,
    170,
    light_blue,
    thing('open-book', 102, 104, 122),
    thing('magnifying-glass-tilted-left', 156, 70, 78),
    thing('red-apple', 52, 46, 38),
  ),
  scene(
    'ExploreNoResultsSVG',
    220,
    180,
    light_orange,
    thing('magnifying-glass-tilted-left', 140, 76, 96),
    brain(80, 106, 96, { mood: 'puzzled', left: [-0.62, 0.3], right: [0.6, -0.1] }),
  ),
  scene(
    'SeeItLearnItNoResultsSVG',
    220,
    180,
    green_100,
    flashcard(150, 84, 76, 'seedling', 8),
    thing(`woman-shrugging${face}`, 76, 112, 116),
  ),
  [
    'UnlockSetsSVG',
    74,
    71,
    `${thing('unlocked', 37, 38, 56)}${glint(11, 17, 8)}${glint(65, 22, 7, pastel_green)}${glint(62, 58, 6, flamingo)}`,
  ],

  // Streak, reports and notifications
  scene(
    'BrainWithMegaphoneSVG',
    200,
    175,
    green_100,
    brain(86, 90, 100, { left: [-0.62, 0.3], right: [0.58, -0.08] }),
    thing('megaphone', 154, 70, 62, { turn: -8 }),
  ),
  tile('PushNotificationsSVG', 'bell', 'mobile-phone'),
  scene(
    'ProgressReportModalSVG',
    240,
    180,
    light_blue,
    thing('bar-chart', 90, 100, 112),
    thing('trophy', 176, 104, 86),
  ),
  tile('VideosWatchedSVG', 'clapper-board', 'check-mark-button'),
  scene(
    'WowProgressSVG',
    240,
    190,
    light_orange,
    thing('chart-increasing', 162, 92, 106),
    brain(74, 108, 96, { mood: 'wow', left: [-0.58, -0.42], right: [0.58, -0.42] }),
  ),
  scene(
    'LoadingPizzaDrippingSVG',
    240,
    200,
    light_orange,
    stroke('M98 116v34M118 128v44M137 138v22', '#FCD53F', 10),
    thing('pizza', 120, 94, 142),
  ),
  single('ClockSVG', 'alarm-clock', 80),
  single('TargetArrowSvg', 'bullseye', 32),
  single('StreakBadgeSVG', 'sports-medal', 28),
  ...rating('Bad', 'slightly-frowning-face'),
  ...rating('Neutral', 'neutral-face'),
  ...rating('Good', 'grinning-face-with-smiling-eyes'),

  // Getting started
  slide(
    'SlideOneSVG',
    light_blue,
    thing('globe-showing-europe-africa', 150, 186, 110),
    bubble(70, 62, 96, 48, pastel_green, 'left', words('¡Hola!', 0, 8, 22, white)),
    bubble(226, 62, 108, 48, cream_can, 'right', words('Bonjour', 0, 7, 19, ink)),
    person(`woman${face}`, 78, 152, 92),
    person(`man${brown}`, 222, 152, 92, cream_can),
  ),
  slide(
    'SlideTwoSVG',
    light_orange,
    flashcard(80, 112, 88, 'strawberry', -12),
    flashcard(222, 112, 88, 'guitar', 12),
    flashcard(150, 118, 106, 'sailboat'),
  ),
  slide(
    'SlideThreeSVG',
    classic_rose,
    person(`woman${face}`, 104, 156, 176),
    waves(178, 160, 22, flamingo, 6),
    thing('studio-microphone', 232, 152, 88),
  ),
  slide(
    'SlideFourSVG',
    green_100,
    brain(150, 140, 132, { left: [-0.58, -0.46], right: [0.58, -0.46] }),
    thing('trophy', 238, 70, 66),
    thing('fire', 62, 70, 66),
  ),
  scene(
    'LeaveReviewSVG',
    222,
    200,
    light_orange,
    thing('door', 150, 120, 140),
    brain(74, 138, 88, { mood: 'puzzled', left: [-0.6, 0.3], right: [0.56, -0.06] }),
  ),
  scene(
    'UserFluencyGoalsSVG',
    300,
    260,
    green_100,
    thing('snow-capped-mountain', 156, 146, 190),
    thing('triangular-flag', 164, 52, 56),
    `<path fill="#00D26A" d="M36 226C40 186 62 160 100 172S190 192 222 176 268 200 268 226Q268 236 258 236H46Q36 236 36 226Z"/>`,
    thing(`woman-walking-facing-right${face}`, 84, 168, 104),
    thing('backpack', 222, 194, 46),
  ),
  scene(
    'LearnCreateReviewCycleSvg',
    300,
    260,
    light_blue,
    ...[0, 120, 240].map((a) =>
      arrow(
        150 + 84 * Math.cos(((a - 62) * Math.PI) / 180),
        132 + 84 * Math.sin(((a - 62) * Math.PI) / 180),
        150 + 84 * Math.cos(((a + 2) * Math.PI) / 180),
        132 + 84 * Math.sin(((a + 2) * Math.PI) / 180),
        pastel_green,
        8,
        0.16,
      ),
    ),
    thing('open-book', 150, 48, 70),
    flashcard(226, 180, 56, 'red-apple'),
    thing('light-bulb', 74, 180, 70),
  ),
  scene(
    'BrainWithWaterSVG',
    160,
    150,
    light_blue,
    brain(72, 78, 86, { left: [-0.6, 0.3], right: [0.62, -0.06] }),
    thing('cup-with-straw', 132, 70, 46),
  ),
  scene(
    'BrainWithBooksSVG',
    160,
    150,
    light_orange,
    thing('books', 122, 106, 58),
    brain(66, 76, 86, { left: [-0.58, -0.4], right: [0.6, 0.18] }),
  ),
  scene(
    'BrainIQFullSVG',
    160,
    150,
    green_100,
    brain(78, 92, 86, { left: [-0.58, -0.4], right: [0.58, -0.4] }),
    box(40, 8, 74, 26, 8, white, `stroke="${ink}" stroke-width="3.5"`),
    box(116, 16, 5, 10, 2.5, ink),
    ...[0, 1, 2, 3].map((i) => box(46 + i * 16, 14, 13, 14, 3.5, pastel_green)),
  ),
  single('FlashTipSVG', 'light-bulb', 40),
  scene(
    'CoolGuySvg',
    200,
    180,
    light_blue,
    thing('smiling-face-with-sunglasses', 100, 88, 120),
    thing('thumbs-up', 166, 124, 54),
  ),
  single('LockSvg', 'locked', 36),
  tile('EarTrainingIconSvg', 'ear-medium-light', 'musical-notes'),
  tile('BasicsOfSpellingIconSvg', 'input-latin-letters', 'pencil'),
  tile('VideoTaskIconSvg', 'television', 'play-button'),

  // Pronunciation
  [
    'EarTrainingIntroductionMouthLettersSvg',
    190,
    96,
    `${blob(95, 48, 93, 46, light_blue, 3)}${thing('mouth', 48, 50, 70)}${waves(84, 50, 12, flamingo, 4)}${[
      ['a', 120, 36, pastel_green],
      ['t', 142, 66, dodger_blue],
      ['n', 166, 38, cream_can],
    ]
      .map(([l, x, y, c]) => letterBall(String(l), Number(x), Number(y), 14, String(c)))
      .join('')}`,
  ],
  [
    'EarTrainingIntroductionMouthBubblesSvg',
    220,
    145,
    `${blob(110, 76, 106, 66, light_blue, 5)}${sparks(220, 145, 5, 7)}${thing('mouth', 110, 100, 84)}${bubble(58, 38, 84, 46, pastel_green, 'right', words('sh', 0, 9, 28, white))}${bubble(162, 38, 84, 46, cream_can, 'left', words('ch', 0, 9, 28, ink))}`,
  ],
  scene(
    'EarTrainingIntroductionThinkingGirlSvg',
    190,
    157,
    light_blue,
    person(`woman${face}`, 84, 82, 132),
    thing('thought-balloon', 146, 40, 62),
  ),
  scene(
    'EarTrainingIntroductionTalkingGirlSvg',
    200,
    173,
    light_orange,
    thing(`woman-raising-hand${face}`, 84, 102, 128),
    bubble(152, 44, 74, 46, pastel_green, 'left', lines(0, -9, [46, 30], 7, white)),
  ),
  scene(
    'EarTrainingReviewIntroductionBrainIdeaSvg',
    210,
    180,
    light_orange,
    brain(100, 112, 104, { left: [-0.58, -0.4], right: [0.58, -0.4] }),
    thing('light-bulb', 100, 36, 60),
  ),
  single('EarTrainingReviewPracticeOkHandSvg', `ok-hand${face}`, 92),
  [
    'EarTrainingReviewPracticePairCardSvg',
    190,
    100,
    [
      [0, 'ship', 'ship'],
      [1, 'ewe', 'sheep'],
    ]
      .map(([i, object, word]) =>
        card(50 + Number(i) * 90, 50, 78, 88, {
          edge: i ? grey_300 : pastel_green,
          inside: `${thing(String(object), 0, -14, 44)}${words(String(word), 0, 30, 15, ink)}`,
        }),
      )
      .join(''),
  ],
  scene(
    'BasicsOfSpellingHappyFaceWithList',
    182,
    164,
    light_blue,
    thing('clipboard', 126, 88, 92),
    thing('grinning-face-with-smiling-eyes', 62, 96, 84),
  ),
  scene(
    'BasicsOfSpellingCelebratingHands',
    178,
    128,
    light_orange,
    thing(`raising-hands${face}`, 89, 70, 104),
    thing('confetti-ball', 34, 40, 34),
    thing('party-popper', 146, 38, 36, { flip: true }),
  ),
  scene(
    'BasicsOfSpellingCoolDude',
    141,
    173,
    green_100,
    thing('smiling-face-with-sunglasses', 70, 72, 84),
    thing(`call-me-hand${face}`, 98, 132, 54),
  ),
  [
    'BasicsOfSpellingConnectedBrainSvg',
    147,
    147,
    `<path fill="#FFB3DD" d="M70 22c-16-10-34 0-36 14-16 2-24 18-16 32-10 12-4 32 12 36 4 18 26 24 40 12Z"/><path fill="#FF86CB" d="M77 22c16-10 34 0 36 14 16 2 24 18 16 32 10 12 4 32-12 36-4 18-26 24-40 12Z"/><g transform="translate(0 9)">${stroke('M56 36 42 66 60 92M91 36 105 66 87 92M56 36H91M42 66 73.500 62 105 66M60 92 73.500 62 87 92M56 36 73.500 62 91 36', gunpowder, 2.6)}${[
      [56, 36, pastel_green],
      [91, 36, cream_can],
      [42, 66, dodger_blue],
      [105, 66, flamingo],
      [60, 92, cream_can],
      [87, 92, pastel_green],
      [73.5, 62, white],
    ]
      .map(([x, y, c]) =>
        disc(Number(x), Number(y), 7, String(c), `stroke="${gunpowder}" stroke-width="2"`),
      )
      .join('')}</g>`,
  ],
  scene(
    'MinimalPairOnboardingFourCatsSvg',
    300,
    260,
    light_blue,
    cat(86, 82, 108, tan, flamingo),
    cat(216, 82, 108, grey, dodger_blue),
    cat(86, 188, 108, white, pastel_green),
    cat(216, 188, 108, '#8C88A6', cream_can),
  ),
  scene(
    'MinimalPairOnboardingSleepingCatSvg',
    280,
    220,
    light_blue,
    cat(138, 132, 180, grey, dodger_blue),
    nap(84, 44, 52),
  ),
  scene(
    'MinimalPairOnboardingTanSleepingCatSvg',
    280,
    220,
    light_orange,
    cat(138, 132, 180, tan, flamingo),
    nap(84, 44, 52),
  ),
  scene(
    'MinimalPairOnboardingTwoSleepingCatsSvg',
    300,
    240,
    green_100,
    cat(112, 86, 136, grey, dodger_blue),
    cat(184, 176, 136, tan, flamingo),
    nap(230, 52, 46),
  ),
  scene(
    'MinimalPairOnboardingCatWomanSvg',
    230,
    185,
    classic_rose,
    person(`woman${face}`, 88, 96, 156),
    cat(156, 142, 94, tan, flamingo),
  ),
  scene(
    'MinimalPairOnboardingCoolGuySvg',
    220,
    200,
    light_blue,
    thing('smiling-face-with-sunglasses', 104, 96, 128),
    thing(`thumbs-up${face}`, 174, 140, 58),
  ),
  scene(
    'MinimalPairOnboardingEarSoundGuySvg',
    240,
    220,
    light_orange,
    person(`man${brown}`, 104, 118, 178),
    waves(166, 92, 13, flamingo, 5),
    thing('musical-notes', 206, 50, 50),
    disc(196, 158, 32, white),
    thing(`ear${brown}`, 196, 158, 46),
  ),
  // White text reaches into its left half.
  [
    'GraduateSVG',
    190,
    170,
    `${shadow(136, 160, 42)}${thing(`woman-student${face}`, 136, 100, 108)}${thing('scroll', 172, 138, 32)}`,
  ],

  // Word game
  scene(
    'BrainGameSvg',
    140,
    140,
    light_blue,
    brain(66, 74, 80, { left: [-0.6, -0.3], right: [0.6, 0.16] }),
    thing('game-die', 114, 98, 34),
  ),
  scene(
    'BrainGameGoSvg',
    110,
    110,
    green_100,
    brain(54, 56, 64, { left: [-0.58, -0.42], right: [0.58, -0.42] }),
  ),
  [
    'BrainBookFlySvg',
    200,
    170,
    `${blob(100, 80, 94, 74, light_blue, 3)}${sparks(200, 170, 3, 7)}${thing('open-book', 100, 122, 92)}${brain(100, 72, 84, { legs: false, left: [-0.64, -0.42], right: [0.64, -0.42] })}${stroke('M22 118h22M14 132h26M160 118h20M164 132h24', grey_400, 4)}`,
  ],
  scene(
    'BrainQuestionMarkSvg',
    150,
    150,
    light_orange,
    brain(74, 88, 84, { mood: 'puzzled', left: [-0.6, 0.28], right: [0.56, -0.3] }),
    thing('red-question-mark', 116, 34, 44),
  ),
  [
    'BrainRocketSvg',
    150,
    150,
    `${blob(75, 74, 70, 68, light_blue, 2)}${sparks(150, 150, 5, 7)}${brain(58, 56, 62, { mood: 'wow', legs: false, left: [-0.6, -0.4], right: [0.5, -0.56] })}${thing('rocket', 82, 86, 108)}`,
  ],
  scene(
    'BrainWinnerTrophySvg',
    150,
    150,
    green_100,
    brain(64, 86, 78, { left: [-0.58, -0.42], right: [0.56, -0.2] }),
    thing('trophy', 118, 56, 50),
  ),

  // Profile and settings
  scene(
    'OfferHelpSVG',
    240,
    180,
    green_100,
    thing(`woman-tipping-hand${face}`, 106, 98, 136),
    thing('ring-buoy', 190, 118, 60),
    bubble(192, 42, 66, 40, pastel_green, 'left', words('?', 0, 11, 30, white)),
  ),
  tile('SurveySVG', 'clipboard', 'pencil'),
  scene(
    'StruggleSurveySVG',
    240,
    170,
    light_orange,
    thing(`woman-shrugging${face}`, 92, 92, 132),
    bubble(186, 50, 74, 46, light_blue, 'left', lines(0, -13, [48, 34, 42], 6, dodger_blue)),
    thing('books', 186, 118, 62),
  ),
  scene(
    'CafeTalkSVG',
    240,
    170,
    classic_rose,
    person(`woman${face}`, 72, 90, 96, dodger_blue),
    person(`man${brown}`, 168, 90, 96, cream_can),
    bubble(82, 26, 58, 30, light_blue, 'left', lines(0, -7, [36, 24], 5, dodger_blue)),
    bubble(160, 26, 48, 30, light_orange, 'right', lines(0, -7, [28, 18], 5, flamingo)),
    box(20, 132, 200, 12, 6, '#B97A56'),
    thing('hot-beverage', 98, 118, 34),
    thing('hot-beverage', 142, 118, 34, { flip: true }),
  ),
  scene(
    'IdeaPersonSVG',
    220,
    200,
    light_orange,
    person(`man${face}`, 98, 110, 156),
    thing('light-bulb', 174, 52, 62),
  ),
  [
    'TutorSvg',
    199,
    122,
    `<path fill="${grey_200}" d="M12 116a88 88 0 0 1 176 0Z"/>${sparks(199, 122, 6, 7)}${stroke('M26 30h12M32 24v12', pastel_green, 4)}${person(`woman${face}`, 100, 64, 104)}${disc(89, 50, 9, 'none', `stroke="${gunpowder}" stroke-width="2.6"`)}${disc(111, 50, 9, 'none', `stroke="${gunpowder}" stroke-width="2.6"`)}${stroke('M98 50h4', gunpowder, 2.6)}${lines(166, 52, [40, 26, 34], 5, dodger_blue)}${lines(34, 66, [30, 40], 5, cream_can)}`,
  ],
  single('FlameSVGActive', 'fire', 48),
  [
    'FlameSVGInactive',
    48,
    48,
    `<filter id="calm"><feColorMatrix type="saturate" values="0"/></filter><g filter="url(#calm)" opacity="0.4">${thing('fire', 24, 24, 48)}</g>`,
  ],
  single('MetricsSVG', 'bar-chart', 28),
  tile('AchievementsCategoryStrongStartSVG', 'seedling', 'glowing-star'),
  tile('AchievementsCategoryLearningJourneySVG', 'world-map', 'hiking-boot'),
  single('AchievementsEarnedInfoTrophySVG', 'trophy', 30),
  [
    'AchievementsEarnedNoneInfoTrophySVG',
    30,
    30,
    `<filter id="calm"><feColorMatrix type="saturate" values="0"/></filter><g filter="url(#calm)" opacity="0.55">${thing('trophy', 15, 15, 30)}</g>`,
  ],
];

const entry = ([name, width, height, draw]: Drawing): [string, Picture] => [
  name,
  { file: `drawings/${name}.png`, width, height, draw },
];

export const sceneDrawings: Record<string, Picture> = Object.fromEntries(all.map(entry));

/** The thing on each badge, by the name that the badge's drawings carry. */
const badgeThings: [
  stem: string,
  object: string,
  exceptions?: { earned?: string; unearned?: string },
][] = [
  [
    'LanguageStudent',
    'globe-showing-europe-africa',
    { unearned: 'AchievementUnearnedLanguageStudentSVG' },
  ],
  ['HowToDoReviews', 'card-index-dividers'],
  ['CompletedFirstReview', 'check-mark-button'],
  ['CompletedFirstVocabSet', 'open-book'],
  ['CompletedGuidedLearning', 'graduation-cap'],
  ['CompletedGuidedLearningWeek1', '1st-place-medal'],
  ['CompletedGuidedLearningWeek2', '2nd-place-medal'],
  [
    'CompletedGuidedLearningWeek3',
    '3rd-place-medal',
    { earned: 'AchievemenEarnedCompletedGuidedLearningWeek3SVG' },
  ],
  ['CompletedGuidedLearningChapter1', 'triangular-flag'],
  ['LearnHowEarTrainersWork', 'ear'],
  ['CompletedFirstPronunciationLesson', 'studio-microphone'],
  ['ReadMore', 'light-bulb'],
  ['WordsComeFirst', 'input-latin-letters'],
  ['SkipWord', 'next-track-button'],
  ['KnowWord', 'brain'],
  ['PersonalizeImage', 'camera-with-flash'],
  ['TranslationHelp', 'speech-balloon'],
  ['OutWithOld', 'wastebasket'],
  ['ChangeItUp', 'framed-picture'],
  ['MoreImageResults', 'magnifying-glass-tilted-left'],
  ['BeAKorvelin', 'artist-palette'],
  ['Perfection', 'hundred-points'],
  ['Persistence', 'flexed-biceps-medium'],
  ['DejaVu', 'counterclockwise-arrows-button'],
];

const badgeGrounds: [string, string][] = [
  [green_100, green_300],
  [light_blue, '#8FD3FA'],
  [light_orange, cream_can],
  ['#F9E4F4', classic_rose],
];

/** Between middle and light grey, so that the dark parts of a thing stay visible on the dark ground. */
const greys = `<filter id="greys" color-interpolation-filters="sRGB"><feColorMatrix values="${'0.1 0.3 0.05 0 0.33 '.repeat(3)}0 0 0 1 0"/></filter>`;

export const badges: Record<string, Picture> = Object.fromEntries(
  badgeThings.flatMap(([stem, object, exceptions = {}], i) => {
    const [outer, inner] = badgeGrounds[i % badgeGrounds.length]!;
    const earned = `${box(0, 0, 118, 118, 14, outer)}${disc(59, 59, 44, inner)}${glint(20, 22, 7, white)}${glint(99, 94, 8, white)}${thing(object, 59, 59, 64)}`;
    const unearned = `${greys}${box(0, 0, 116, 116, 14, ink)}${disc(58, 58, 43, '#3A3A3E')}<g filter="url(#greys)">${thing(object, 58, 58, 62)}</g>`;
    const file = (kind: string) => `drawings/achievements/${stem}${kind}.png`;
    return [
      [
        exceptions.earned ?? `AchievementEarned${stem}SVG`,
        { file: file('Earned'), width: 118, height: 118, draw: earned },
      ],
      [
        exceptions.unearned ?? `AchievementUnEarned${stem}SVG`,
        { file: file('Unearned'), width: 116, height: 116, draw: unearned },
      ],
    ];
  }),
);
