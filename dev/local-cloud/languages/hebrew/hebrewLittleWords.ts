import type { HebrewWord } from './hebrewWords';

/** "And", "that", "when", "in", "to", "like", "from" and "the", in the order in which they can follow. */
export const LITTLE_WORDS = /^ו?(?:כש|ש)?[בלכמ]?ה?$/;

const isThroat = (reading: string) => /^[אהחער]|^ˈ?[aeiouhχʁ]/.test(reading);

const SOFT: Record<string, string> = { b: 'v', k: 'χ', p: 'f' };

/** After most little words, a hard first letter turns soft. */
const soften = (base: string, reading: string) =>
  /^[בכפ]/.test(base)
    ? reading
        .replace(/^(ˈ?)([bkp])/, (_, stress: string, sound: string) => stress + SOFT[sound])
        .replace(/^([בכפ][\u05b0-\u05bb]*)\u05bc/, '$1')
    : reading;

/** The little words with their vowels, and the word after them: a line parts what is read apart. */
export const joinLittleWords = (
  little: string,
  base: string,
  { reading, isLoan }: Pick<HebrewWord, 'reading' | 'isLoan'>,
  hasArticle: boolean,
) => {
  const letters = [...little];
  const vowels = letters.map((letter, index) => {
    const next = letters[index + 1];
    const after = next ?? base[0]!;
    if (letter === 'ו') return /[בומפ]/.test(after) && !(isLoan && !next) ? 'וּ' : 'וֶ';
    if (letter === 'ש') return 'שֶׁ';
    // With a patah, it would end the little words in "ah".
    if (letter === 'ה') return 'הָ';
    if (letter === 'מ') return isThroat(next ?? reading) ? 'מֵ' : 'מִ';
    if (letter === 'כ') return next === 'ש' ? 'כְּ' : 'כֶּ';
    return hasArticle ? `${letter}ַּ` : `${letter}ֶּ`;
  });
  // "uvabáyit"
  const said = vowels.map((vowel, index) =>
    index > 0 && /[בכ]/.test(letters[index]!) && letters[index - 1] === 'ו'
      ? vowel.replace('ּ', '')
      : vowel,
  );
  const isSoft = /[ובלכ]$/.test(little) && !hasArticle && !isLoan;
  return `${said.join('')}|${isSoft ? soften(base, reading) : reading}`;
};
