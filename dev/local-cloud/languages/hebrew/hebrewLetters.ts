/**
 * A consonant of a word with the vowel after it. `written` is what stands for both without vowel points,
 * where many vowels have a letter of their own: the "do" of "dod" is `דו`.
 */
export type HebrewLetter = {
  letter: string;
  vowel: Vowel;
  isHard: boolean;
  /** Only where a mark says so, as in loans. */
  isStressed: boolean;
  written: string;
};

const MARKS = {
  '-': '',
  '.': '\u05b0',
  ':': '\u05b0',
  a: '\u05b7',
  A: '\u05b8',
  e: '\u05b6',
  E: '\u05b5',
  Y: '\u05b5',
  i: '\u05b4',
  I: '\u05b4',
  o: '\u05b9',
  u: '\u05bb',
};
/**
 * Short names for the vowels, by their signs: qamats is A, tsere E. I and Y are i and E with a letter of
 * their own. A colon is a shva that may be said, a dot one that closes the syllable.
 */
export type Vowel = keyof typeof MARKS;

const LETTERS_OF_VOWELS: Partial<Record<Vowel, string>> = { I: 'י', Y: 'י', o: 'ו', u: 'ו' };

const SHORT_SHVA: Record<string, Vowel> = {
  '\u05b1': 'e',
  '\u05b2': 'a',
  '\u05b3': 'o',
  '\u05c7': 'o',
};

const STRESS = '\u05ab';
const DAGESH = '\u05bc';
const FINAL: Record<string, string> = { כ: 'ך', מ: 'ם', נ: 'ן', פ: 'ף', צ: 'ץ' };
const NOT_FINAL = Object.fromEntries(Object.entries(FINAL).map(([plain, last]) => [last, plain]));

export const removeVowelPoints = (text: string) =>
  text.normalize('NFD').replace(/[\u0591-\u05bd\u05bf-\u05c7]/g, '');

export const isGuttural = (letter: string) => /^[אהחע]/.test(letter);

const toVowel = (marks: string): Vowel => {
  const short = [...marks].map((mark) => SHORT_SHVA[mark]).find(Boolean);
  const [name] = Object.entries(MARKS).find(([, mark]) => mark && marks.includes(mark)) ?? ['-'];
  return short ?? (name as Vowel);
};

/** Takes a word apart, given without and with vowel points; nothing where the two don't fit. */
export const splitHebrew = (plain: string, pointed: string): HebrewLetter[] | undefined => {
  const letters: HebrewLetter[] = [];
  for (const [, letter = '', marks = ''] of pointed
    .normalize('NFD')
    .matchAll(/([א-ת])([\u05ab\u05b0-\u05c7]*)/g)) {
    const last = letters.at(-1);
    const isVowel = last?.vowel === '-' && letter === 'ו' && /^[\u05bc\u05b9]$/.test(marks);
    if (isVowel) last.vowel = marks === DAGESH ? 'u' : 'o';
    else if (!marks && letter === 'י' && last && 'ieE'.includes(last.vowel)) continue;
    // Written twice for one
    else if (!marks && /[וי]/.test(letter) && last?.letter === letter) continue;
    else {
      letters.push({
        letter: (NOT_FINAL[letter] ?? letter) + marks.replace(/[^\u05c1\u05c2]/g, ''),
        vowel: toVowel(marks),
        isHard: marks.includes(DAGESH),
        isStressed: marks.includes(STRESS),
        written: '',
      });
    }
  }
  let place = 0;
  const spelt = plain.replace(/[ךםןףץ]$/, (last) => NOT_FINAL[last]!);
  for (const [index, each] of letters.entries()) {
    if (spelt[place] !== each.letter[0]) return undefined;
    const next = letters[index + 1];
    const end = next ? spelt.indexOf(next.letter[0]!, place + 1) : spelt.length;
    if (end < 0) return undefined;
    each.written = spelt.slice(place, end);
    place = end;
  }
  return letters;
};

/** The letter with another vowel, which may have a letter of its own. */
export const withVowel = (each: HebrewLetter, vowel: Vowel): HebrewLetter => {
  const [letter = ''] = each.letter;
  // "לגייס": a consonant may itself be written twice.
  const isDouble = /[וי]/.test(letter) && each.written.startsWith(letter + letter);
  const consonant = isDouble ? letter + letter : letter;
  return { ...each, vowel, written: consonant + (LETTERS_OF_VOWELS[vowel] ?? '') };
};

export type HebrewForm = { plain: string; reading: string };

const closeWord = (word: string) => word.replace(/[כמנפצ](?=[^א-ת]*$)/, (letter) => FINAL[letter]!);

/**
 * Puts a word together. A beginning and an ending have vowel points; an exclamation mark in front of the
 * ending leaves the stress before it, a roof puts it on the ending.
 */
export const joinHebrew = (
  letters: readonly HebrewLetter[],
  beginning = '',
  ending = '',
): HebrewForm => {
  const suffix = ending.replace(/^[!^]/, '');
  const stressed = ending.startsWith('!')
    ? letters.findLastIndex(({ vowel }) => !'-:.'.includes(vowel))
    : ending.startsWith('^')
      ? letters.length - 1
      : letters.findIndex(({ isStressed }) => isStressed);
  const pointed = letters.map(
    ({ letter, vowel, isHard }, index) =>
      letter +
      MARKS[vowel] +
      (isHard ? DAGESH : '') +
      (index === stressed ? STRESS : '') +
      ('IY'.includes(vowel) ? 'י' : ''),
  );
  const written = letters.map((each) => each.written).join('');
  const plain = removeVowelPoints(beginning) + written + removeVowelPoints(suffix);
  const isOpen = !removeVowelPoints(suffix);
  return {
    // No more than two in a row are written, and one at the beginning.
    plain: (isOpen ? closeWord(plain) : plain).replace(/י{3,}/g, 'יי').replace(/^וו/, 'ו'),
    reading: (isOpen ? closeWord : String)(beginning + pointed.join('') + suffix).normalize('NFD'),
  };
};
