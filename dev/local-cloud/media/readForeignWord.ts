import { nameSounds } from './voice';

/** Spellings that only English has, and short names that are spelled out. */
const ENGLISH =
  /[Oo]o|ee|[Oo]u|ew|ck|[Ww]h|gh|[Ss]h|tion|fy$|[a-z]{2}[^aeiou\s]e$|^[A-Z]{2,3}$|^Mc|^J/;

/** English sounds as Hebrew speakers say them; the longest names first. */
const ENGLISH_SOUNDS: [RegExp, string][] = [
  [/^(?:i:|I2|I|i)/, 'i'],
  [/^(?:u:|U|u)/, 'u'],
  [/^(?:0|O:|O@|O|o)/, 'o'],
  [/^(?:e@|E|e|3:|3|@)/, 'e'],
  [/^(?:A:|A@|A|aa|a#?|V)/, 'a'],
  [/^N/, 'n|g'],
  [/^[rR]/, 'Q"'],
  [/^T/, 't'],
  [/^D/, 'd'],
  [/^[bdfghjklmnpstvwzSZ]/, ''],
];
/** Two for one; an English "r" that is written is heard in Hebrew. */
const PAIRS: Record<string, string> = {
  ...{ aI: 'a|j', aU: 'a|u', eI: 'e|j', OI: 'o|j', oU: 'o', '@L': 'e|l' },
  ...{ 'A@': 'a|Q"', 'O@': 'o|Q"', 'e@': 'e|Q"', '3:': 'e|Q"', '3': 'e|Q"' },
};

const readEnglish = async (word: string) => {
  const names = (await nameSounds('en', word)).split(/[_ ]+/);
  return names.flatMap((name) => {
    const stress = name.startsWith("'") ? "'" : '';
    const plain = name.replace(/^['",]+/, '');
    const pair = PAIRS[plain];
    if (pair) return [stress + pair];
    const found = ENGLISH_SOUNDS.find(([pattern]) => pattern.test(plain));
    return found ? [stress + (found[1] || plain)] : [];
  });
};

/** Letters as most languages read them: "London", "Ikea", "Thomas". */
const LETTERS: [RegExp, string][] = [
  [/^(?:sch|sh)/, 'S'],
  [/^ch/, 'tS'],
  [/^ph/, 'f'],
  [/^th/, 't'],
  [/^h$/, ''],
  [/^c(?=[eiy])/, 's'],
  [/^(?:ck|cc|c|q|k+)/, 'k'],
  [/^x/, 'k|s'],
  [/^j/, 'dZ'],
  [/^y(?=[aeiou])/, 'j'],
  [/^y/, 'i'],
  [/^w/, 'v'],
  [/^r+/, 'Q"'],
  [/^([bdfglmnpstvz])\1?/, '$1'],
  [/^[aeiouh]/, '$&'],
];

const readLetters = (word: string) => {
  const sounds: string[] = [];
  let rest = word.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();
  while (rest) {
    const [pattern, sound] = LETTERS.find(([letters]) => letters.test(rest)) ?? [/^./u, ''];
    const [letters] = pattern.exec(rest)!;
    if (sound) sounds.push(letters.replace(pattern, sound) || sound);
    rest = rest.slice(letters.length);
  }
  const vowels = sounds.flatMap((sound, index) => (/^[aeiou]$/.test(sound) ? [index] : []));
  const stressed = vowels.at(-2) ?? vowels[0];
  return sounds.map((sound, index) => {
    // "Ike-a"
    const stop = /^[aeo]$/.test(sound) && /^[aeiou]$/.test(sounds[index - 1] ?? '') ? '?|' : '';
    return stop + (index === stressed ? `'${sound}` : sound);
  });
};

/** A name in Latin letters, as Hebrew speakers say it. */
export const readForeignWord = async (word: string) =>
  `[[${(ENGLISH.test(word) ? await readEnglish(word) : readLetters(word)).join('|')}]]`;
