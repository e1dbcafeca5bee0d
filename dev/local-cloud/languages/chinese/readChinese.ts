import type { ReadPiece } from '../../learning/createPhraseReader';
import type { Reader } from '../../media/saidPieces';
import { readInContext } from './chineseContexts';

/** The synthesiser's names for the sounds at the beginning of a syllable. */
const INITIALS: Record<string, string> = {
  b: 'p',
  p: 'ph',
  m: 'm',
  f: 'f',
  d: 't',
  t: 'th',
  n: 'n',
  l: 'l',
  g: 'k',
  k: 'kh',
  h: 'X',
  j: 'tS;',
  q: 'tS;h',
  x: 'S;',
  zh: 'ts.',
  ch: 'ts.h',
  sh: 's.',
  r: 'z.',
  z: 'ts',
  c: 'tsh',
  s: 's',
  y: 'j',
  w: 'w',
};

/** The rest of a syllable: its vowels, which carry the tone, and the nasal that may end it. */
const FINALS: Record<string, [vowels: string, nasal?: string]> = {
  a: ['A'],
  ai: ['ai'],
  an: ['a', 'n'],
  ang: ['A', 'N'],
  ao: ['Au'],
  e: ['o-'],
  ei: ['ei'],
  en: ['@', 'n'],
  eng: ['@', 'N'],
  er: ['@r'],
  i: ['i'],
  ia: ['iA'],
  ian: ['iE', 'n'],
  iang: ['iA', 'N'],
  iao: ['jAu'],
  ie: ['iE'],
  in: ['i', 'n'],
  ing: ['i', 'N'],
  io: ['io'],
  iong: ['jong'],
  iou: ['iou'],
  iu: ['iou'],
  o: ['o'],
  ong: ['ong'],
  ou: ['ou'],
  u: ['u'],
  ua: ['wA'],
  uai: ['uai'],
  uan: ['ua', 'n'],
  uang: ['wA', 'N'],
  ui: ['uei'],
  un: ['u@', 'n'],
  uo: ['uo'],
  ü: ['y'],
  üan: ['y&', 'n'],
  üe: ['yE'],
  ün: ['y@', 'n'],
};

/** By the marks above the vowels; a syllable without one is light. */
const TONES: Record<string, number> = { '\u0304': 1, '\u0301': 2, '\u030c': 3, '\u0300': 4 };
const TONE_MARK = /[\u0300\u0301\u0304\u030c]/;
const LIGHT = 5;
const TONE_NAMES = ['', '55', '35', '214', '51', '11'];

type Syllable = { initial: string; final: string; hasR: boolean; tone: number };

const SYLLABLE =
  /([zcs]h|[bcdfghj-np-tw-z])?((?:[aeiou]\p{M}*)+(?:n(?![aeiou])(?:g(?![aeiou]))?)?)(r(?![aeiou]))?|[’']/gu;

/** The syllables of a word in pinyin, or nothing if it is none. */
const splitPinyin = (word: string): Syllable[] | undefined => {
  const plain = word.toLowerCase().normalize('NFD');
  const syllables: Syllable[] = [];
  let length = 0;
  for (const [whole, initial = '', marked, r] of plain.matchAll(SYLLABLE)) {
    length += whole.length;
    if (!marked) continue;
    const mark = TONE_MARK.exec(marked)?.[0];
    let final = marked.replace(mark ?? '', '').normalize('NFC');
    if (/^[jqxy]$/.test(initial)) final = final.replace(/^u/, 'ü');
    if (initial === 'y') final = final.replace(/^(?=[aeo])/, 'i');
    if (final === 'e' && r && !initial) final = 'er';
    if (!FINALS[final]) return undefined;
    const hasR = Boolean(r) && final !== 'er';
    syllables.push({ initial, final, hasR, tone: mark ? TONES[mark]! : LIGHT });
  }
  return length === plain.length ? syllables : undefined;
};

const nameSounds = ({ initial, final, hasR, tone }: Syllable) => {
  const toneName = TONE_NAMES[tone]!;
  const begin = (tone === LIGHT ? '' : "'") + (INITIALS[initial] ?? '');
  const [vowels, nasal = ''] = FINALS[final]!;
  const isHummed = final === 'i' && /^(?:[zcs]h?|r)$/.test(initial);
  if (hasR) {
    // Only round vowels are still heard before it.
    if (/o|[uü]$/.test(final)) return `${begin}${vowels}${toneName}@r`;
    const glide = isHummed ? '' : ({ i: 'j', u: 'w', ü: 'y' }[final[0]!] ?? '');
    return `${begin}${glide}@r${toneName}`;
  }
  if (isHummed) return `${begin}${/h|r/.test(initial) ? 'i.' : 'i['}${toneName}`;
  if (final === 'e' && tone === LIGHT) return `${begin}@${toneName}`;
  return (begin + vowels + toneName + nasal).replace('jj', 'j');
};

/**
 * Two low tones don't follow each other: the first one rises. In a word each does so that stands before
 * another, elsewhere only one before a tone that is still low: "wǒ hěn hǎo" is said "wǒ hén hǎo".
 */
const raiseLowTones = (syllables: readonly Syllable[], toneAfter: number) => {
  let next = toneAfter;
  return syllables
    .toReversed()
    .map((syllable, index, all) => {
      const isRaised = syllable.tone === 3 && (next === 3 || all[index - 1]?.tone === 3);
      next = isRaised ? 2 : syllable.tone;
      return { ...syllable, tone: next };
    })
    .toReversed();
};

/** "mǎi 买" is said once, as the pinyin tells. */
const joinPinyin = (pieces: readonly ReadPiece[]): readonly ReadPiece[] => {
  const text = pieces.map((piece) => piece.text).join('');
  const reading = /^(\P{Script=Han}+) \p{Script=Han}+$/u.exec(text)?.[1];
  return reading?.split(' ').every(splitPinyin) ? [{ text, reading }] : pieces;
};

/** Behind a word, 儿 is no syllable but colours the last one: 聊天儿 is "liáotiānr". */
const joinR = (pieces: readonly ReadPiece[]): ReadPiece[] =>
  pieces.flatMap((piece, index) => {
    const isR = (place: number) =>
      Boolean(pieces[place - 1]?.reading) &&
      !pieces[place]?.reading &&
      pieces[place]?.text.startsWith('儿');
    if (isR(index + 1)) return [{ text: `${piece.text}儿`, reading: `${piece.reading}r` }];
    if (!isR(index)) return [piece];
    return piece.text === '儿' ? [] : [{ text: piece.text.slice(1) }];
  });

/**
 * The synthesiser reads other characters by itself. It changes "not" and "one" before the next tone, but
 * only if it reads that too, and spells words that end in an r out in English.
 */
const mendCharacters = (text: string, toneAfter: number) =>
  text
    .replace(/不$/, toneAfter === 4 ? "[['pu35]]" : '不')
    .replace(/(?<![第十百零一二三四五六七八九])一$/, (one) =>
      toneAfter ? `[['ji${toneAfter === 4 ? 35 : 51}]]` : one,
    )
    .replace(/(?<=\p{Script=Han})儿/gu, '[[@r11]]')
    // Right before a character, it would overhear these.
    .replace(/[,.!?;:](?=\p{Script=Han})/gu, '$& ')
    // Beside a bracket or a quotation mark, it would leave out what its own names for sounds say.
    .replace(/[^\p{L}\p{M}\p{N}\s[\]'’@.。，、！？；：,!?;:…+&-]/gu, ' ');

const LATIN_WORD = /([\p{Script=Latin}\p{M}’']+)/u;

/** Readings, and pinyin in a text, are named sound by sound. */
export const readChinese: Reader = (pieces) => {
  let toneAfter = 0;
  const sayWord = (word: string, isReading: boolean) => {
    const isPinyin = isReading || TONE_MARK.test(word.normalize('NFD'));
    const syllables = raiseLowTones((isPinyin && splitPinyin(word)) || [], toneAfter);
    const said = mendCharacters(word, toneAfter);
    if (word.trim()) toneAfter = syllables[0]?.tone ?? 0;
    return syllables.length ? `[[${syllables.map(nameSounds).join('')}]]` : said;
  };
  // From the end on: a tone depends on the next one.
  return readInContext(joinR(joinPinyin(pieces)))
    .toReversed()
    .map(({ text, reading }) => {
      const words = (reading ?? text).split(LATIN_WORD).toReversed();
      const said = words.map((word) => sayWord(word, reading !== undefined));
      return { text, reading, said: said.toReversed().join('') };
    })
    .toReversed();
};
