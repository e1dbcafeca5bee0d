/**
 * Spells pointed Hebrew in Esperanto letters. The text is decomposed first, so that points stand
 * apart from their letters, and then each run of letters goes through readWord, which builds the
 * sound from left to right. What a letter gives can depend on its place in the word and on whether
 * the letter before it already had a vowel.
 */
const DAGESH = '\u05bc';
const SIN_DOT = '\u05c2';
const HOLAM = '\u05b9';
const PATAH = '\u05b7';
const SHVA = '\u05b0';
const GERESH = /['\u05f3\u2019]/;

const VOWELS: Record<string, string> = {
  '\u05b1': 'e',
  '\u05b2': 'a',
  '\u05b3': 'o',
  '\u05b4': 'i',
  '\u05b5': 'e',
  '\u05b6': 'e',
  '\u05b7': 'a',
  '\u05b8': 'a',
  '\u05b9': 'o',
  '\u05ba': 'o',
  '\u05bb': 'u',
  '\u05c7': 'o',
};

const CONSONANTS: Record<string, string> = {
  א: '',
  ב: 'v',
  ג: 'g',
  ד: 'd',
  ה: 'h',
  ו: 'v',
  ז: 'z',
  ח: 'ĥ',
  ט: 't',
  י: 'j',
  כ: 'ĥ',
  ך: 'ĥ',
  ל: 'l',
  מ: 'm',
  ם: 'm',
  נ: 'n',
  ן: 'n',
  ס: 's',
  ע: '',
  פ: 'f',
  ף: 'f',
  צ: 'c',
  ץ: 'c',
  ק: 'k',
  ר: 'r',
  ש: 'ŝ',
  ת: 't',
};
const WITH_DAGESH: Record<string, string> = { ב: 'b', כ: 'k', ך: 'k', פ: 'p' };
const WITH_GERESH: Record<string, string> = { ג: 'ĝ', ז: 'ĵ', צ: 'ĉ', ץ: 'ĉ' };
/** At the start of a word these are followed by a short "e" when they carry a shva. */
const SONOROUS = 'בוילמנר';

type Letter = { letter: string; marks: string; geresh: boolean };

const splitLetters = (word: string): Letter[] =>
  [...word.matchAll(/([א-ת])([\u05b0-\u05c7]*)(['\u05f3\u2019]?)/g)].map((match) => ({
    letter: match[1]!,
    marks: match[2]!,
    geresh: GERESH.test(match[3]!),
  }));

const readWord = (word: string) => {
  const letters = splitLetters(word);
  let sound = '';
  // Starts as true so that a vav opening a word stays a consonant.
  let hadVowel = true;
  letters.forEach(({ letter, marks, geresh }, index) => {
    const isLast = index === letters.length - 1;
    const vowel = [...marks].map((mark) => VOWELS[mark] ?? '').join('');
    // A vav is a vowel after a letter that has none: in שָׁלוֹם the lamed has no point, so the vav
    // gives "o" and the word "ŝalom". In מִצְוֹת the shva before it counts as a vowel, so it gives
    // "vo", as in "micvot".
    if (letter === 'ו' && !hadVowel && (marks === DAGESH || marks.includes(HOLAM))) {
      sound += marks === DAGESH ? 'u' : 'o';
      hadVowel = true;
      return;
    }
    // These only lengthen the vowel before them.
    const isSilent =
      !marks && ((letter === 'ה' && isLast) || (letter === 'י' && /[ie]$/.test(sound)));
    if (isSilent) return;

    let consonant = CONSONANTS[letter]!;
    if (geresh) consonant = WITH_GERESH[letter] ?? consonant;
    else if (marks.includes(DAGESH)) consonant = WITH_DAGESH[letter] ?? consonant;
    else if (marks.includes(SIN_DOT)) consonant = 's';

    // A patah under a last ח, ע or ה sounds before its consonant: רוּחַ gives "ruaĥ".
    const isFurtive = isLast && marks.includes(PATAH) && 'חעה'.includes(letter);
    const isShortE = index === 0 && marks.includes(SHVA) && SONOROUS.includes(letter);
    sound += isFurtive ? `a${consonant}` : consonant + (isShortE ? 'e' : vowel);
    hadVowel = Boolean(vowel) || marks.includes(SHVA);
  });
  return sound;
};

/**
 * A dagesh or a sin dot alone does not count as pointing.
 */
export const hasVowelPoints = (text: string) => /[\u05b0-\u05bb\u05c7]/.test(text);

/**
 * Pointed Hebrew as Esperanto letters, which stand for exactly the sounds that Hebrew needs.
 * The synthesiser's own Hebrew voice leaves out the vowels of most words.
 */
export const toHebrewReading = (text: string) =>
  text
    .normalize('NFD')
    .replace(/\u05be/g, ' ')
    .replace(/[א-ת\u05b0-\u05c7'\u05f3\u2019]+/g, readWord);
