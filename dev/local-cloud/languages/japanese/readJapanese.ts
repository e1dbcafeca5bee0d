import { GemUtils } from '@tavrel/utils';
import { hiraganaToKatakana, katakanaToHiragana } from '../../learning/kana';
import type { Reader } from '../../media/saidPieces';
import { toSounds } from './japaneseSounds';
import { lookUp, type PlacedToken, type Token, tokenize } from './japaneseWords';
import { readCounted } from './readCounted';

/** Characters and the hiragana above them. */
type Furigana = { begin: number; end: number; kana: string; isGuessed?: boolean };

type Stretch = { begin: number; end: number };

const isOver = (one: Stretch, other: Stretch) => one.begin < other.end && one.end > other.begin;

const KANJI = /[\p{Script=Han}々〇ヶ]/u;

/** After e, i only makes the vowel longer, as u does after o. */
const lengthenE = (kana: string) =>
  kana.replace(/(?<=[えけせてねへめれげぜでべぺ])い|(?<=[エケセテネヘメレゲゼデベペ])イ/g, 'ー');
const lengthen = (kana: string) =>
  lengthenE(kana).replace(/(?<=[おこそとのほもよろごぞどぼぽょ])う/g, 'ー');

/** Where the furigana of a reading such as `食[た]べ 物[もの]` stand in the text. */
const placeFurigana = (text: string, reading: string, begin: number): Furigana[] => {
  const parts = GemUtils.gemToParts(reading);
  if (parts.map((part) => part.text).join('') !== text) {
    // The text is in kana itself. Of おもう, it takes 思[おも]う to know that the u isn't part of the o.
    const kana = parts.map((part) => lengthen(part.furigana ?? part.text)).join('');
    return [{ begin, end: begin + text.length, kana: hiraganaToKatakana(kana), isGuessed: true }];
  }
  let end = begin;
  return parts.flatMap(({ text: written, furigana }) => {
    const place = end;
    end += written.length;
    return furigana ? [{ begin: place, end, kana: furigana }] : [];
  });
};

/** How high the voice is before and after it rises, and before and after it falls. */
const PITCHES: Record<string, [string, string]> = { '↑': ['-30%', '+25%'], '↓': ['+30%', '-15%'] };

const PITCHED = /^[ぁ-ゖァ-ヺー]+(?:[↑↓][ぁ-ゖァ-ヺー]+)+$/;

/** Kana in which arrows show where the voice rises and falls, which the synthesiser doesn't know. */
const toPitchedReading = (text: string) => {
  const [first = '', ...rest] = text.split(/(?=[↑↓])/);
  const parts = [
    [PITCHES[rest[0]![0]!]![0], first],
    ...rest.map((part) => [PITCHES[part[0]!]![1], part.slice(1)]),
  ];
  return parts.map(([pitch, kana]) => `<prosody pitch='${pitch}'>${kana}</prosody>`).join('');
};

const isNumber = (token?: Token) => token?.pos_detail_1 === '数';
const isSuffix = (token?: Token) => token?.pos_detail_1 === '接尾';

const LONGEST_PHRASE = 6;

/** The longest phrase of the tables that begins with the first token. */
const findPhrase = (text: string, tokens: readonly PlacedToken[]): Furigana[] => {
  const { begin, pos, surface_form: surface } = tokens[0]!;
  // No へいき "calm" in へ いきます.
  if (pos === '助詞' && /^[はへ]$/.test(surface)) return [];
  for (let count = Math.min(LONGEST_PHRASE, tokens.length); count > 0; count--) {
    const last = tokens[count - 1]!;
    const next = tokens[count];
    // 人 is another word in 三人, and 十一 is read otherwise in 十一本.
    const isPart =
      (count === 1 && isSuffix(last)) || (isNumber(last) && (isNumber(next) || isSuffix(next)));
    const phrase = text.slice(begin, last.end);
    const known = isPart ? undefined : lookUp(phrase);
    const furigana = known ? placeFurigana(phrase, known, begin) : [];
    if (furigana.length > 0) return furigana;
  }
  return [];
};

/** A form of a word that the tables know: 弾き as in 弾く. */
const findRoot = (_: string, [token]: readonly PlacedToken[]) => {
  const { surface_form: surface, basic_form: root, begin, end } = token!;
  // Only the kanji of 来る is read in three ways.
  const known = root === surface || root === '来る' ? undefined : lookUp(root);
  if (!known) return [];
  const furigana = placeFurigana(root, known, begin);
  const stem = (furigana.at(-1)?.end ?? end) - begin;
  return surface.startsWith(root.slice(0, stem)) ? furigana : [];
};

const findNumber = (text: string, tokens: readonly PlacedToken[]): Furigana[] => {
  const { begin } = tokens[0]!;
  const count = tokens.findIndex(
    (token, index) =>
      !isNumber(token) && !(/^[.,]$/.test(token.surface_form) && isNumber(tokens[index + 1])),
  );
  if (count === 0) return [];
  const next = count > 0 ? tokens[count] : undefined;
  const counter = next && (isSuffix(next) || /^[月つ]$/.test(next.surface_form)) ? next : undefined;
  const end = counter?.end ?? next?.begin ?? text.length;
  const number = text.slice(begin, counter?.begin ?? end);
  const counted = readCounted(
    number,
    counter?.surface_form ?? '',
    katakanaToHiragana(counter?.reading ?? ''),
  );
  const isFirstOfMonth = counted === 'いちにち' && text[begin - 1] === '月';
  return [{ begin, end, kana: isFirstOfMonth ? 'ついたち' : counted, isGuessed: true }];
};

const findInDictionary = (_: string, [token]: readonly PlacedToken[]) => {
  const { surface_form: surface, pronunciation, begin } = token!;
  return KANJI.test(surface) && pronunciation
    ? placeFurigana(surface, `${surface}[${lengthenE(pronunciation)}]`, begin).map((each) => ({
        ...each,
        isGuessed: true,
      }))
    : [];
};

/** What words beside it tell of a reading. */
const BY_NEIGHBOURS: [RegExp, string][] = [
  // Before t, d and n, as in 何ですか.
  [/何(?=[だでとなの])/y, 'なん'],
  [/(?<=月)一日(?![中間])/y, 'ついたち'],
  [/十分(?=[待か歩寝]|ぐらい|くらい|ほど)/y, 'じゅっぷん'],
  // 毎日水を is no mineral water.
  [/(?<![粧酸下])水(?=[をがはもの])/y, 'みず'],
  // 大学に通う, but 道を通る.
  [/(?<=[にへ])通っ/y, 'かよっ'],
  // 会議を行う.
  [/(?<=を)行(?=[っいうわえ])/y, 'おこな'],
  [/(?<=[（(])笑(?=[）)])/y, 'わらい'],
];

const findByNeighbours = (text: string, [token]: readonly PlacedToken[]): Furigana[] => {
  const { begin } = token!;
  for (const [pattern, kana] of BY_NEIGHBOURS) {
    pattern.lastIndex = begin;
    const [found] = pattern.exec(text) ?? [];
    if (found) return [{ begin, end: begin + found.length, kana }];
  }
  return [];
};

/** How all is read that isn't kana: as given, or else in the first way that is found. */
const findFurigana = (text: string, tokens: readonly PlacedToken[], given: readonly Furigana[]) => {
  const found = [...given];
  for (const [index, token] of tokens.entries()) {
    if (found.some((each) => isOver(each, token))) continue;
    const rest = tokens.slice(index);
    const ways = [findByNeighbours, findPhrase, findNumber, findRoot, findInDictionary];
    for (const find of ways) {
      const furigana = find(text, rest).filter(
        (each) => !found.some((other) => isOver(each, other)),
      );
      found.push(...furigana);
      if (furigana.length > 0) break;
    }
  }
  return found.sort((one, other) => one.begin - other.begin);
};

/** A stretch of the text, parted where its furigana begin and end. */
const split = (text: string, furigana: readonly Furigana[], stretch: Stretch) => {
  const parts: { text: string; kana?: string; isGuessed?: boolean }[] = [];
  let done = stretch.begin;
  for (const each of furigana) {
    if (!isOver(each, stretch)) continue;
    if (each.begin > done) parts.push({ text: text.slice(done, each.begin) });
    // What began in the word before is said there.
    if (each.begin >= done) parts.push({ ...each, text: text.slice(each.begin, each.end) });
    done = each.end;
  }
  if (done < stretch.end) parts.push({ text: text.slice(done, stretch.end) });
  return parts;
};

/** How a word sounds, in hiragana; whatever has no sound that is known remains as it is. */
const pronounce = (text: string, furigana: readonly Furigana[], token: PlacedToken) => {
  const { begin, end, pronunciation, surface_form: surface } = token;
  const isRead = furigana.some((each) => isOver(each, token));
  // 行こ う, or what the dictionary has taken apart.
  if (!isRead && /^[うウ]$/.test(surface) && lengthen(text.slice(0, end)).endsWith('ー'))
    return 'ー';
  if (!isRead && pronunciation && surface === text.slice(begin, end)) {
    const kana = katakanaToHiragana(pronunciation);
    // Only in ている does the i belong to another word.
    return /^(?![てで]い)[ぁ-ゖ]/.test(surface) ? lengthenE(kana) : kana;
  }
  const kana = split(text, furigana, token)
    .map(({ text: written, kana = katakanaToHiragana(written) }) =>
      // Where signs for long vowels are set, it is in katakana: ヤマノウエ has none.
      katakanaToHiragana(lengthen(kana)),
    )
    .join('');
  // A few words end with the particle, as 実は does.
  return surface.endsWith('は') && pronunciation?.endsWith('ワ') ? kana.replace(/は$/, 'わ') : kana;
};

/** A stretch with its furigana, as the tables write them; nothing if they don't know all of it. */
const writeReading = (text: string, furigana: readonly Furigana[], stretch: Stretch) => {
  const parts = split(text, furigana, stretch);
  return parts.some(({ kana }) => kana) && !parts.some(({ isGuessed }) => isGuessed)
    ? parts.map((part) => (part.kana ? ` ${part.text}[${part.kana}]` : part.text)).join('')
    : undefined;
};

const OPENING = /^[「『（(]$/;

/** Marks make pauses; the synthesiser would spell the names of all others. */
const sayMark = (mark: string) => {
  if (OPENING.test(mark)) return '';
  return /^[、。，．！？!?,.…:;]+$/.test(mark) ? mark : ' ';
};

/** The Japanese voice only spells Latin letters. */
const sayForeign = (word: string) =>
  /\p{Script=Latin}/u.test(word) ? `<voice name='en-us'>${word}</voice>` : word;

/** A word in kana or, if it is written in other letters, just as it is. */
type SpokenWord = { begin: number; kana: string; foreign: string; marks: string };

/** Words together with the particles and endings that belong to them, and with the marks around them. */
const joinWords = (text: string, tokens: readonly PlacedToken[], furigana: readonly Furigana[]) => {
  const words: SpokenWord[] = [];
  for (const [index, token] of tokens.entries()) {
    const { begin, pos, surface_form: surface } = token;
    // Who writes わたし は makes no pause there.
    if (!surface.trim() && words.at(-1)?.kana) continue;
    const sound = pronounce(text, furigana, token);
    // The word before has said it.
    if (!sound) continue;
    const kana = /^[ぁ-ゖー]+$/.test(sound) ? sound : '';
    const foreign = !kana && /[\p{L}\p{N}-]/u.test(surface) ? surface : '';
    const isPart =
      ['助詞', '助動詞'].includes(pos) ||
      isSuffix(token) ||
      tokens[index - 1]?.pos === '接頭詞' ||
      // Behind a blank, the dictionary takes them for "but" and "so".
      /^[がで]$/.test(surface) ||
      // As in 食べちゃった.
      /^[ちじ]ゃ[いうえっ]/.test(surface) ||
      // What the dictionary doesn't know has fallen apart: え ん どう, すご ー い, き ょう.
      /^[んーっゃゅょぁぃぅぇぉ]/.test(surface) ||
      sound === 'ー' ||
      furigana.some((each) => each.begin < begin && begin < each.end) ||
      words.at(-1)?.kana.endsWith('っ');
    const last = words.at(-1);
    const isBegun = last?.kana || last?.foreign;
    const goesOn =
      kana || foreign
        ? !isBegun || (!last?.marks && (kana ? last?.kana && isPart : last?.foreign))
        : !OPENING.test(surface);
    const word = last && goesOn ? last : { begin, kana: '', foreign: '', marks: '' };
    if (word !== last) words.push(word);
    word.kana += kana;
    word.foreign += foreign;
    if (!kana && !foreign && isBegun) word.marks += sayMark(surface);
  }
  return words;
};

export const readJapanese: Reader = async (pieces) => {
  const text = pieces.map((piece) => piece.text).join('');
  if (PITCHED.test(text)) return [{ text, said: toPitchedReading(text) }];
  let length = 0;
  const given = pieces.flatMap((piece) => {
    const begin = length;
    length += piece.text.length;
    return piece.reading ? placeFurigana(piece.text, piece.reading, begin) : [];
  });
  const tokens = await tokenize(text);
  const furigana = findFurigana(text, tokens, given);
  const words = joinWords(text, tokens, furigana);
  return words.map(({ begin, kana, foreign, marks }, index) => {
    const end = words[index + 1]?.begin ?? text.length;
    return {
      text: text.slice(begin, end),
      reading: writeReading(text, furigana, { begin, end }),
      said: `${kana ? toSounds(kana) : sayForeign(foreign)}${marks} `,
    };
  });
};
