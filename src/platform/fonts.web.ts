import figtreeLatin400 from '@fontsource/figtree/files/figtree-latin-400-normal.woff2';
import figtreeLatin500Italic from '@fontsource/figtree/files/figtree-latin-500-italic.woff2';
import figtreeLatin500 from '@fontsource/figtree/files/figtree-latin-500-normal.woff2';
import figtreeLatin700 from '@fontsource/figtree/files/figtree-latin-700-normal.woff2';
import figtreeLatin900 from '@fontsource/figtree/files/figtree-latin-900-normal.woff2';
import figtreeLatinExtended400 from '@fontsource/figtree/files/figtree-latin-ext-400-normal.woff2';
import figtreeLatinExtended500Italic from '@fontsource/figtree/files/figtree-latin-ext-500-italic.woff2';
import figtreeLatinExtended500 from '@fontsource/figtree/files/figtree-latin-ext-500-normal.woff2';
import figtreeLatinExtended700 from '@fontsource/figtree/files/figtree-latin-ext-700-normal.woff2';
import figtreeLatinExtended900 from '@fontsource/figtree/files/figtree-latin-ext-900-normal.woff2';
import latoLatin from '@fontsource/lato/files/lato-latin-400-normal.woff2';
import latoLatinExtended from '@fontsource/lato/files/lato-latin-ext-400-normal.woff2';
import phoneticRegular from '@fontsource/noto-sans/files/noto-sans-latin-ext-400-normal.woff2';
import phoneticBold from '@fontsource/noto-sans/files/noto-sans-latin-ext-700-normal.woff2';
import rubikCyrillic400Italic from '@fontsource/rubik/files/rubik-cyrillic-400-italic.woff2';
import rubikCyrillic400 from '@fontsource/rubik/files/rubik-cyrillic-400-normal.woff2';
import rubikCyrillic600 from '@fontsource/rubik/files/rubik-cyrillic-600-normal.woff2';
import rubikCyrillic800 from '@fontsource/rubik/files/rubik-cyrillic-800-normal.woff2';
import rubikHebrew400 from '@fontsource/rubik/files/rubik-hebrew-400-normal.woff2';
import rubikHebrew600 from '@fontsource/rubik/files/rubik-hebrew-600-normal.woff2';
import rubikHebrew800 from '@fontsource/rubik/files/rubik-hebrew-800-normal.woff2';
import ubuntuCyrillic from '@fontsource/ubuntu/files/ubuntu-cyrillic-400-normal.woff2';
import ubuntuLatin from '@fontsource/ubuntu/files/ubuntu-latin-400-normal.woff2';
import ubuntuLatinExtended from '@fontsource/ubuntu/files/ubuntu-latin-ext-400-normal.woff2';
import { Asset } from 'expo-asset';

/**
 * One file for each script, as the number that Metro gives the asset. RANGES is typed by these
 * keys, so a new script can't be added without its range.
 */
type Face = {
  latin: number;
  latinExtended: number;
  cyrillic: number;
  hebrew: number;
  phonetic: number;
};

/**
 * The order matters for U+20AA, which lies in both latinExtended and hebrew: of two rules that
 * cover a character the later one wins, so the Hebrew file draws it. Elsewhere the ranges are cut
 * to stay apart, as phonetic leaves out U+0301 because cyrillic has it.
 */
const RANGES: Record<keyof Face, string> = {
  latin:
    'U+0000-00FF, U+0131, U+0152-0153, U+02BB-02BC, U+02C6, U+02DA, U+02DC, U+2000-206F, U+20AC, U+2122, U+2212',
  latinExtended: 'U+0100-0130, U+0132-0151, U+0154-01CC, U+01DD-024F, U+1E00-1EFF, U+20A0-20AB',
  // With the accent that shows where Russian is stressed: a letter and its mark come from one file.
  cyrillic: 'U+0301, U+0400-045F, U+0490-0491, U+04B0-04B1, U+2116',
  hebrew: 'U+0590-05FF, U+20AA, U+FB1D-FB4F',
  // Sound symbols, and the tone marks of Chinese readings.
  phonetic:
    'U+01CD-01DC, U+0250-02BA, U+02BD-02C5, U+02C7-02D9, U+02DD-0300, U+0302-036F, U+1D00-1DBF',
};

const book: Face = {
  latin: figtreeLatin400,
  latinExtended: figtreeLatinExtended400,
  cyrillic: rubikCyrillic400,
  hebrew: rubikHebrew400,
  phonetic: phoneticRegular,
};
/**
 * Only the Latin letters are heavier than in book; the other scripts share its files.
 */
const medium: Face = {
  latin: figtreeLatin500,
  latinExtended: figtreeLatinExtended500,
  cyrillic: rubikCyrillic400,
  hebrew: rubikHebrew400,
  phonetic: phoneticRegular,
};
/**
 * Hebrew and the sound symbols stay upright here, while Latin and Cyrillic have italic files.
 */
const mediumItalic: Face = {
  latin: figtreeLatin500Italic,
  latinExtended: figtreeLatinExtended500Italic,
  cyrillic: rubikCyrillic400Italic,
  hebrew: rubikHebrew400,
  phonetic: phoneticRegular,
};
/**
 * Latin at 700 is paired with Rubik at 600.
 */
const bold: Face = {
  latin: figtreeLatin700,
  latinExtended: figtreeLatinExtended700,
  cyrillic: rubikCyrillic600,
  hebrew: rubikHebrew600,
  phonetic: phoneticBold,
};
/**
 * The sound symbols come no heavier than in bold, so both share one file.
 */
const black: Face = {
  latin: figtreeLatin900,
  latinExtended: figtreeLatinExtended900,
  cyrillic: rubikCyrillic800,
  hebrew: rubikHebrew800,
  phonetic: phoneticBold,
};
/**
 * Replaces the Latin files alone; Cyrillic, Hebrew and the sound symbols stay those of book.
 */
const lato: Face = { ...book, latin: latoLatin, latinExtended: latoLatinExtended };
const ubuntu: Face = {
  ...book,
  latin: ubuntuLatin,
  latinExtended: ubuntuLatinExtended,
  cyrillic: ubuntuCyrillic,
};

/**
 * The whole span that CSS allows for a weight.
 */
const ANY_WEIGHT = '1 1000';

// A face takes every weight it is asked for: the browser would thicken an already bold one. A font
// that has all weights, as those of some languages, takes the nearest one named here.
const FACES: [family: string, weights: string, face: Face][] = [
  ['CircularStd-Book', '1 599', book],
  ['CircularStd-Book', '600 1000', bold],
  ['CircularStd-Medium', ANY_WEIGHT, medium],
  ['CircularStd-MediumItalic', ANY_WEIGHT, mediumItalic],
  ['CircularStd-Bold', '700', bold],
  ['CircularStd-Black', '900', black],
  ['Lato-Regular', ANY_WEIGHT, lato],
  ['Ubuntu', ANY_WEIGHT, ubuntu],
];

/**
 * One pair for each entry, so CircularStd-Book comes twice, with "1 599" and with "600 1000".
 */
export const FONT_FAMILIES = FACES.map(([family, weights]) => [family, weights] as const);

/**
 * Gives one rule for each script, so the eight entries of FACES make 40. With "swap" a text shows
 * in a fallback font until its file has come.
 */
const fontFaceRules = ([family, weights, face]: (typeof FACES)[number]): string[] =>
  (Object.keys(RANGES) as (keyof Face)[]).map(
    (script) =>
      `@font-face { font-family: "${family}"; font-weight: ${weights}; font-display: swap; ` +
      `src: url("${Asset.fromModule(face[script]).uri}") format("woff2"); ` +
      `unicode-range: ${RANGES[script]}; }`,
  );

const FIRST_SCREEN = ['CircularStd-Book', 'CircularStd-Medium', 'CircularStd-Bold'];
/**
 * After this the start goes on without the files, and the letters change when they arrive.
 */
const PATIENCE_MS = 3000;

/**
 * The browser fetches a file only when a text on the page needs its letters. Those of every screen
 * are waited for, within reason: texts would jump when they come.
 */
export const loadFonts = async (): Promise<void> => {
  const sheet = document.createElement('style');
  sheet.textContent = FACES.flatMap(fontFaceRules).join('\n');
  // Has to be in the page before document.fonts.load is called, which would find no such family
  // otherwise and resolve at once with nothing loaded.
  document.head.append(sheet);
  // Without a text of its own, load asks for the files that a space needs: the Latin one of each
  // family. Other scripts are fetched when a text uses them.
  await Promise.race([
    Promise.all(FIRST_SCREEN.map((family) => document.fonts.load(`16px "${family}"`))),
    new Promise((resolve) => setTimeout(resolve, PATIENCE_MS)),
  ]);
};
