/**
 * Draws letters as SVG data URLs: handwriting that is animated stroke by stroke, and Korean words
 * in which one letter is singled out. `toUrl` frames both, in a box 100 units high. A word is a
 * list of syllables, each a list of path strings, and the letter to mark is found by comparing
 * those strings, so it must be exactly the string used in the syllable.
 */
const INK = '#2B2D35';
const RED = '#F05D42';

/**
 * Without the encoding, the "#" of a colour would start a URL fragment and cut the image short.
 */
const toUrl = (width: number, content: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${4 * width}" height="400" viewBox="0 0 ${width} 100" fill="none" stroke="${INK}" stroke-width="8" stroke-linecap="round" stroke-linejoin="round">${content}</svg>`,
  )}`;

/** A letter that writes itself, stroke after stroke, again and again. */
export const drawHandwriting = (strokes: readonly string[]): string => {
  // One share of the time for each stroke and one more in which the whole letter stands. Three
  // strokes give 0.25: the second is drawn from 0.250 to 0.500 of a 4 s loop.
  const part = 1 / (strokes.length + 1);
  const write = (stroke: string, index: number) => {
    const [start, end] = [index * part, (index + 1) * part].map((time) => time.toFixed(3));
    // `pathLength` makes every stroke count as 100 units, so a dash offset of 101 hides it
    // entirely and 0 shows it in full.
    const animation = `<animate attributeName="stroke-dashoffset" values="101;101;0;0" keyTimes="0;${start};${end};1" dur="${strokes.length + 1}s" repeatCount="indefinite"/>`;
    return `<path d="${stroke}" pathLength="100" stroke-dasharray="101">${animation}</path>`;
  };
  return toUrl(100, strokes.map(write).join(''));
};

/**
 * One path per letter. Its numbers must be parted by spaces, because `drawSyllables` removes every
 * comma: that is what the letter arrays leave between items when put into a string.
 */
type Syllable = readonly string[];

/**
 * Two half circles, as an arc that ends where it starts draws nothing. `ring(50, 24, 16)` starts
 * at 34 24, goes 32 to the right and comes back.
 */
const ring = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0`;

/** Korean letters stand within syllables: one alone can be marked or left out only in a drawing. */
const drawSyllables = (syllables: readonly Syllable[], draw: (letter: string) => string) =>
  toUrl(
    110 * syllables.length,
    syllables
      .map((letters, index) => `<g transform="translate(${110 * index})">${letters.map(draw)}</g>`)
      .join('')
      .replaceAll(',', ''),
  );

/**
 * The same word twice: with the marked letter as a thin dotted red outline, then in solid red.
 */
const drawWord = (syllables: readonly Syllable[], marked: string) => ({
  word_learn_missing_letter_img: drawSyllables(syllables, (letter) =>
    letter === marked
      ? `<path d="${letter}" stroke="${RED}" stroke-width="3" stroke-dasharray="1 7"/>`
      : `<path d="${letter}"/>`,
  ),
  word_learn_txt_bold_img: drawSyllables(
    syllables,
    (letter) => `<path d="${letter}"${letter === marked ? ` stroke="${RED}"` : ''}/>`,
  ),
});

const eu = 'M10 54H90';
export const drawnSilver = drawWord([[ring(50, 24, 16), eu, 'M26 70V92H80']], eu);

const hieut = `M30 8H48M16 20H62${ring(39, 40, 11)}`;
export const drawnKoreanCulture = drawWord(
  [
    [`M24 8H44M12 20H56${ring(34, 40, 11)}`, 'M72 8V64M72 34H88', 'M26 72V94H82'],
    ['M22 10H76V34', 'M8 50H92M50 50V64', 'M22 74H76V96'],
    ['M28 8H72V34H28Z', 'M8 50H92M50 50V64', 'M24 74V94H82'],
    [hieut, 'M39 60V74M10 76H66', 'M78 8V96M78 48H92'],
  ],
  hieut,
);
