import { type Changes, changeSounds } from '../../media/changeSounds';
import type { Comparison } from '../../media/listen';

/** The voice's names for sounds that have others in our IPA. After "r" it adds a trace of a vowel. */
const NAMES: Changes = [
  [/ɪ\^|["ˌ ]/g, ''],
  // Only a preposition alone gets this vowel, to be heard at all.
  [/ˈə/g, ''],
  [/tʃʲ|dʒʲ/g, 'tɕ'],
  [/ʑ/g, 'zʲ'],
  [/ɲ/g, 'nʲ'],
  [/ʃ/g, 'ʂ'],
  [/ʒ/g, 'ʐ'],
  [/ɭ/g, 'l'],
  [/y/g, 'ɨ'],
  [/[ʌɑ]/g, 'a'],
];

/** Weak vowels are more or less open, and stressed ones change beside soft consonants. */
const VOWELS = { a: 'aɐəæ', e: 'eɛ', i: 'iɪ', ɨ: 'ɨ', o: 'oɵ', u: 'uʊʉ' };
const VOWEL = Object.values(VOWELS).join('');

/** Its vowels in a row, the stressed ones as capitals: "iA" for "dʲɪˈla". */
const getVowels = (ipa: string) =>
  [...ipa.matchAll(new RegExp(`(ˈ?)[^ˈ${VOWEL}]*([${VOWEL}])`, 'gu'))]
    .map(([, stress, sound = '']) => {
      const [vowel = ''] =
        Object.entries(VOWELS).find(([, sounds]) => sounds.includes(sound)) ?? [];
      return stress ? vowel.toUpperCase() : vowel;
    })
    .join('');

/**
 * Its consonants in a row, with a dash for each vowel. Dictionaries differ in how long they are, and in how
 * soft before each other; the last one changes with the next word. At the end, its names tell only of t, d,
 * s, z and n whether they are soft.
 */
const getConsonants = (ipa: string) =>
  ipa
    .replace(/[ˈː]|\P{L}/gu, '')
    .replace(new RegExp(`(?<![tdszn])ʲ(?![${VOWEL}])|ʲ(?=[^${VOWEL}])`, 'gu'), '')
    .replace(new RegExp(`[${VOWEL}]`, 'gu'), '-')
    .replace(/[td]ʲ?(?=[td])|tɕ(?=ʂ)/gu, (first) => (first === 'tɕ' ? 't' : ''))
    .replace(/(ts|[^-]ʲ?)\1/gu, '$1')
    .replace(/[bdɡvzʐ](?=ʲ?$)/, (last) => 'ptkfsʂ'['bdɡvzʐ'.indexOf(last)]!);

const STRONG: Record<string, string> = {
  а: 'A',
  е: 'E',
  ё: 'O',
  и: '[IƗ]',
  о: 'O',
  у: 'U',
  ы: 'Ɨ',
  э: 'E',
  ю: 'U',
  я: 'A',
};
const WEAK: Record<string, string> = {
  а: 'a',
  е: '[eiɨ]',
  и: '[iɨ]',
  о: 'a',
  у: 'u',
  ы: 'ɨ',
  э: '[ei]',
  ю: 'u',
  я: '[ai]',
};

/** The vowels of a spelled word, as a pattern. */
const spellVowels = (word: string) =>
  [
    ...word
      .toLowerCase()
      // Before the stress, it sounds like е.
      .replace(/(?:я|(?<=[чщ])а)(?!\u0301)(?=.*[\u0301ё])/g, 'е')
      .matchAll(/([аеёиоуыэюя])(\u0301?)/g),
  ]
    .map(([, letter = '', stress]) => (stress || letter === 'ё' ? STRONG : WEAK)[letter])
    .join('');

const isSpelled = (reading: string) => /\p{Script=Cyrillic}/u.test(reading);

const toPattern = (word: string) => {
  const vowels = isSpelled(word) ? spellVowels(word) : getVowels(word);
  // Words of one syllable may lean on the next one.
  return /^(?:\[[^\]]*\]|.)$/.test(vowels) ? '.' : vowels;
};

export const compareRussian: Comparison = ({ pieces, sounds }) => {
  const readings = pieces
    .map(({ text, reading = text }) => reading.trim())
    .filter((reading) => /\p{L}/u.test(reading));
  const words = readings.flatMap((reading) => reading.split(/[ ‿]/));
  const unknown = words.find(
    (word) => isSpelled(word) && !/[\u0301ё]/i.test(word) && toPattern(word) !== '.',
  );
  if (unknown) return `the stress of "${unknown}" is written nowhere`;
  const heard = changeSounds(sounds.join(''), NAMES);
  // "Или" is hardly stressed in a sentence.
  const vowels = heard === 'ɪlʲɪ' ? 'Ii' : getVowels(heard);
  const isRight =
    new RegExp(`^${words.map(toPattern).join('')}$`).test(vowels) &&
    (readings.some(isSpelled) || getConsonants(heard) === getConsonants(readings.join('')));
  return isRight ? undefined : `said "${heard}" instead of "${readings.join(' ')}"`;
};
