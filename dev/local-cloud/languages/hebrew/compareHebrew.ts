import type { Comparison } from '../../media/listen';
import { hasVowelPoints } from './readVowelPoints';

/** A word of one syllable needs no mark; two of a phrase may both have one. */
const simplify = (sounds: string) =>
  sounds
    .replace(/[\sˌ]/g, '')
    .replace(/ɡ/g, 'g')
    .replace(/ˈ([^aeiou]*)(?=[aeiou])/g, '$1ˈ');

const isSame = (heard: string, wanted: string) => {
  const hasStress = (wanted.match(/[aeiou]/g) ?? []).length > 1 && wanted.includes('ˈ');
  const plain = (sounds: string) => sounds.replaceAll('ˈ', '');
  return hasStress ? heard === wanted : plain(heard) === plain(wanted);
};

/**
 * What vowel points ask for, as a pattern of sounds, step by step. A shva may be said or not, but the
 * second of two is said, except in loans.
 */
const POINTS: readonly (readonly [RegExp, string])[] = [
  [/[^א-ת\u05b0-\u05bc\u05bf-\u05c7'’׳]/g, ''],
  [/ג(\P{L}*)['’׳]/gu, 'dʒ$1'],
  [/ז(\P{L}*)['’׳]/gu, 'ʒ$1'],
  [/[צץ](\P{L}*)['’׳]/gu, 'tʃ$1'],
  [
    /(?<=[א-ת]\u05b0[\u05bc\u05c1\u05c2]*[א-ת])\u05b0(?=[\u05bc\u05c1\u05c2]*[א-ת][\u05b0-\u05c7ו])/g,
    'e',
  ],
  // Vowels before the dots of their letters: these belong to the consonant.
  [/([e\u05b0-\u05bb\u05c7]+)([\u05bc\u05c1\u05c2]+)/g, '$2$1'],
  [/(?<=[א-ת][\u05bc\u05c1\u05c2]*)ו\u05bc(?![e\u05b0-\u05bb])/g, 'u'],
  [/^ו\u05bc(?![e\u05b0-\u05bb])/g, 'u'],
  [/(?<=[א-ת][\u05bc\u05c1\u05c2]*)ו\u05b9/g, 'o'],
  [/(?<=[\u05b4\u05b5\u05b6])י(?![e\u05b0-\u05bcuo])/g, ''],
  [/([חעה]\u05bc?)\u05b7$/g, 'a$1'],
  [/(?<!^)ה\u05bc?$/g, ''],
  [/ש\u05bc?\u05c2/g, 's'],
  [/ש\u05bc?\u05c1?/g, 'ʃ'],
  [/ב\u05bc/g, 'b'],
  [/[כך]\u05bc/g, 'k'],
  [/פ\u05bc/g, 'p'],
  [/\u05bc/g, ''],
  [/\u05b0/g, 'e?'],
  [/[\u05b2\u05b7\u05b8]/g, 'a'],
  [/[\u05b1\u05b5\u05b6]/g, 'e'],
  [/\u05b4/g, 'i'],
  [/[\u05b3\u05b9\u05ba\u05c7]/g, 'o'],
  [/\u05bb/g, 'u'],
  [/[אע]/g, ''],
  [/[בו]/g, 'v'],
  [/[חכך]/g, 'χ'],
  [/[טת]/g, 't'],
  [/[צץ]/g, 'ts'],
  [/[סשׂ]/g, 's'],
];
const LETTERS: Record<string, string> = {
  ...{ ג: 'g', ד: 'd', ה: 'h', ז: 'z', י: 'j', ל: 'l', מ: 'm', ם: 'm', נ: 'n', ן: 'n' },
  ...{ פ: 'f', ף: 'f', ק: 'k', ר: 'ʁ' },
};

const toPattern = (pointed: string) =>
  pointed
    .normalize('NFD')
    .split(/[\s\u05be|-]+/)
    .map((word) =>
      POINTS.reduce((text, [pattern, sound]) => text.replace(pattern, sound), word).replace(
        /[א-ת]/g,
        (letter) => LETTERS[letter]!,
      ),
    )
    .join('');

export const compareHebrew: Comparison = ({ pieces, sounds }) => {
  const { text = '', reading = hasVowelPoints(text) ? text : '' } = pieces[0] ?? {};
  const heard = simplify(sounds.join(''));
  if (!/\p{Script=Latin}/u.test(reading)) {
    const pattern = toPattern(reading);
    const plain = heard.replace(/[ˈʔ]/g, '');
    const isRight = !reading || new RegExp(`^${pattern}$`).test(plain);
    return isRight ? undefined : `said "${heard}" instead of "${reading}"`;
  }
  const wanted = simplify(reading);
  return isSame(heard, wanted) ? undefined : `said "${heard}" instead of "${wanted}"`;
};
