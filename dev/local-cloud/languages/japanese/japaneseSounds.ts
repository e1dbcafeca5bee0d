/** The synthesiser's names of the consonants, with the kana that have them before a, i, u, e and o. */
const ROWS: Record<string, string> = {
  '': 'あいうえお',
  k: 'かきくけこ',
  g: 'がぎぐげご',
  s: 'さ-すせそ',
  's\\': '-し---',
  z: 'ざ-ずぜぞ',
  'd_z\\': '-じ---',
  t: 'た--てと',
  't_s\\': '-ち---',
  t_s: '--つ--',
  d: 'だ--でど',
  n: 'なにぬねの',
  h: 'は--へほ',
  C: '-ひ---',
  'p\\': '--ふ--',
  b: 'ばびぶべぼ',
  p: 'ぱぴぷぺぽ',
  m: 'まみむめも',
  j: 'や-ゆ-よ',
  'r`': 'らりるれろ',
  w: 'わ----',
  v: '--ゔ--',
};
const VOWELS = 'aiueo';
const SMALL_VOWELS: Record<string, string> = {
  ...{ ぁ: 'a', ぃ: 'i', ぅ: 'u', ぇ: 'e', ぉ: 'o' },
  ...{ ゃ: 'a', ゅ: 'u', ょ: 'o', ゎ: 'a' },
};

type Syllable = { consonant: string; vowel: string };

const syllables = new Map<string, Syllable>([
  ['を', { consonant: '', vowel: 'o' }],
  ['ぢ', { consonant: 'd_z\\', vowel: 'i' }],
  ['づ', { consonant: 'z', vowel: 'u' }],
]);
for (const [consonant, row] of Object.entries(ROWS)) {
  for (const [index, kana] of [...row].entries()) {
    if (kana !== '-') syllables.set(kana, { consonant, vowel: VOWELS[index]! });
  }
}

/** What is left of "き" in "きゃ", of "う" in "うぃ" and of "く" in "くぉ". */
const joinSmall = ({ consonant, vowel }: Syllable, small: string) => {
  if (!consonant) return vowel === 'u' ? 'w' : 'j';
  if ('ゃゅょ'.includes(small)) return /[\\C]$/.test(consonant) ? consonant : `${consonant}|_j`;
  return vowel === 'u' && /^[kg]$/.test(consonant) ? `${consonant}|w` : consonant;
};

const readSyllable = ([kana = '', small]: string): Syllable | undefined => {
  const syllable = syllables.get(kana);
  if (!syllable || !small) return syllable;
  return { consonant: joinSmall(syllable, small), vowel: SMALL_VOWELS[small]! };
};

/** ん is made where the next consonant is, and っ holds it; ス is a す that lost its vowel. */
const readVowelless = (kana: string, next: Syllable | undefined) => {
  const first = next?.consonant.replace(/[_|].*/, '');
  if (kana === 'ス') return 's';
  if (kana === 'っ') return first || '?';
  if (first === undefined) return 'N\\';
  if (/^[pbm]$/.test(first)) return 'm';
  if (/^(?:[tdn]|r`)$/.test(first)) return 'n';
  return /^[kg]$/.test(first) ? 'N' : 'u~';
};

/**
 * A word in hiragana as the synthesiser's names for sounds. From kana it would make "shiubun" of しんぶん and
 * "ihpai" of いっぱい, and stretch short vowels until they sound like long ones.
 */
export const toSounds = (word: string) => {
  const sounds: string[] = [];
  // です and ます lose their vowel: "des", "maska".
  const kana = word.replace(/(?<=[でま])す(?=か|$)/, 'ス');
  const letters = kana.match(/.[ぁぃぅぇぉゃゅょゎ]?/gu) ?? [];
  let vowel = '';
  for (const [index, letter] of letters.entries()) {
    const syllable = readSyllable(letter);
    if (syllable) {
      // The high beat of the word. Were none marked, the last one would be drawn out.
      const stress = vowel ? '' : "'";
      vowel = syllable.vowel;
      if (syllable.consonant) sounds.push(syllable.consonant);
      sounds.push(stress + vowel);
    } else if (letter === 'ー') {
      sounds.push(vowel);
    } else {
      sounds.push(readVowelless(letter, readSyllable(letters[index + 1] ?? '')));
    }
  }
  return `[[${sounds.join('|')}]]`;
};
