/** The syllables of each consonant with a, i, u, e and o; "-" where there is none. */
const SYLLABLES: Record<string, string> = {
  '': 'あいうえお',
  k: 'かきくけこ',
  g: 'がぎぐげご',
  s: 'さしすせそ',
  z: 'ざじずぜぞ',
  t: 'たちつてと',
  d: 'だぢづでど',
  n: 'なにぬねの',
  h: 'はひふへほ',
  b: 'ばびぶべぼ',
  p: 'ぱぴぷぺぽ',
  m: 'まみむめも',
  y: 'や-ゆ-よ',
  r: 'らりるれろ',
  w: 'わ---を',
  f: '--ふ--',
  j: '-じ---',
  sh: '-し---',
  ch: '-ち---',
  ts: '--つ--',
};
const SMALL_Y: Record<string, string> = { a: 'ゃ', u: 'ゅ', o: 'ょ' };

const toSyllable = (consonant: string, vowel: string) => {
  const plain = SYLLABLES[consonant]?.['aiueo'.indexOf(vowel)];
  if (plain && plain !== '-') return plain;
  // "kya", and "sha", which is written without a y.
  const stem = SYLLABLES[consonant.length > 1 ? consonant.replace(/y$/, '') : consonant]?.[1];
  return stem && stem !== '-' ? stem + (SMALL_Y[vowel] ?? '') : undefined;
};

/** "tabemasu" as "たべます"; undefined for what can't be Japanese. */
export const romajiToHiragana = (text: string): string | undefined => {
  let kana = '';
  let rest = text.toLowerCase().replace(/[\s'’]/g, '');
  while (rest) {
    const [, consonants = '', vowel] = /^([a-z]*?)([aiueo])/.exec(rest) ?? [];
    if (/^n(?![aiueoy])/.test(rest)) {
      kana += 'ん';
      rest = rest.slice(1);
    } else if (/^([kstpgdbzjc])\1|^tch/.test(rest)) {
      kana += 'っ';
      rest = rest.slice(1);
    } else if (rest.startsWith('-')) {
      kana += 'ー';
      rest = rest.slice(1);
    } else {
      const found = vowel && toSyllable(consonants, vowel);
      if (!found) return undefined;
      kana += found;
      rest = rest.slice(consonants.length + 1);
    }
  }
  return kana || undefined;
};

/** "パン" as "ぱん": whoever types doesn't always know which of the two a word is written in. */
export const katakanaToHiragana = (text: string) =>
  text.replace(/[\u30a1-\u30f6]/g, (letter) => String.fromCharCode(letter.charCodeAt(0) - 0x60));

export const hiraganaToKatakana = (text: string) =>
  text.replace(/[ぁ-ゖ]/g, (letter) => String.fromCharCode(letter.charCodeAt(0) + 0x60));
