/*
 * Turns a text into pieces to be spoken: numbers, signs and short forms are put into words first,
 * while each piece keeps the spelling that was written. The rules cut the text into stretches, the
 * joined words go to the caller's reader, and the pieces it returns are traced back to places in
 * the original. Each rule searches the original text, and a stretch once written out is closed to
 * later rules.
 */
import type { LanguageCode } from '@tavrel/models';
import { chineseNumbers } from '../languages/chinese/chineseNumbers';
import { hebrewNumbers } from '../languages/hebrew/hebrewNumbers';
import { japaneseNumbers } from '../languages/japanese/japaneseNumbers';
import { romaji } from '../languages/japanese/romaji';
import { koreanNumbers } from '../languages/korean/koreanNumbers';
import { dutchNumbers } from '../languages/latin-script/dutchNumbers';
import { frenchNumbers } from '../languages/latin-script/frenchNumbers';
import { germanNumbers } from '../languages/latin-script/germanNumbers';
import { italianNumbers } from '../languages/latin-script/italianNumbers';
import { portugueseAccents } from '../languages/latin-script/portugueseAccents';
import { portugueseNumbers } from '../languages/latin-script/portugueseNumbers';
import {
  dutchShortForms,
  frenchShortForms,
  germanShortForms,
  italianShortForms,
  portugueseShortForms,
  spanishShortForms,
} from '../languages/latin-script/shortForms';
import { mexicanNumbers, spanishNumbers } from '../languages/latin-script/spanishNumbers';
import { russianNumbers } from '../languages/russian/russianNumbers';
import { joinSaid, type SaidPiece } from './saidPieces';
import type { WriteOutRule } from './WriteOutRule';

/** A stretch of a text, and its words where it has been written out. */
type Stretch = { text: string; words?: string };

/**
 * Order counts where two rules match the same place: the earlier one wins. A language without an
 * entry still goes through UNSAID and ANGLES.
 */
const rulesOf: Partial<Record<LanguageCode, readonly WriteOutRule[]>> = {
  'de-DE': [...germanShortForms, ...germanNumbers],
  'es-ES': [...spanishNumbers, ...spanishShortForms],
  'es-MX': [...mexicanNumbers, ...spanishShortForms],
  'fr-FR': [...frenchShortForms, ...frenchNumbers],
  'he-IL': hebrewNumbers,
  'it-IT': [...italianShortForms, ...italianNumbers],
  'ja-JP': [...japaneseNumbers, ...romaji],
  'ko-KR': koreanNumbers,
  'nl-NL': [...dutchShortForms, ...dutchNumbers],
  'pt-BR': [...portugueseNumbers, ...portugueseShortForms, ...portugueseAccents],
  'ru-RU': russianNumbers,
  'zh-CN': chineseNumbers,
};

/** The voices would name an emoji ("red heart"), and stop at characters that are none. */
const UNSAID: WriteOutRule = [
  /[\0\p{Cs}]|(?:\p{Emoji_Presentation}|\p{Extended_Pictographic}\uFE0F)(?:\p{Extended_Pictographic}|\p{Emoji_Modifier}|\uFE0F|\u200D)*/gu,
  () => '',
];

/** A heart, "<3". Before a word, the synthesiser would take the sign for markup, and say no more. */
const ANGLES: WriteOutRule = [/<3(?![\d.,])|</g, () => ' '];

const applyRule = (
  text: string,
  stretches: readonly Stretch[],
  [pattern, write]: WriteOutRule,
): Stretch[] => {
  // The search covers the whole text and not one stretch at a time, so a lookahead still sees what
  // follows the stretch. matchAll throws if a pattern lacks the g flag.
  const matches = [...text.matchAll(pattern)];
  let end = 0;
  return stretches.flatMap((stretch) => {
    let place = end;
    end += stretch.text.length;
    // Empty words count as written out too, hence the comparison with undefined.
    if (stretch.words !== undefined) return [stretch];
    const parts: Stretch[] = [];
    for (const match of matches) {
      const matchEnd = match.index + match[0].length;
      if (match.index < place || matchEnd > end) continue;
      const words = write(...(match as unknown as [string, ...string[]]));
      // A rule may decline a match; its text then stays open to later rules.
      if (words === undefined) continue;
      parts.push({ text: text.slice(place, match.index) }, { text: match[0], words });
      place = matchEnd;
    }
    return [...parts, { text: text.slice(place, end) }].filter((part) => part.text);
  });
};

/** The place in the text that belongs to one in its words; there is none within a number. */
const findAskedPlace = (stretches: readonly Stretch[], inWords: number) => {
  // With "Um 17 Uhr 30." for "Um 17:30 Uhr.", 5 falls inside the words from 3 to 12 and has no
  // place, while 12 leads to the end of "17:30 Uhr".
  let [asked, begin] = [0, 0];
  for (const { text, words = text } of stretches) {
    const end = begin + words.length;
    // Being strict, this passes over stretches with empty words, so an emoji at the end joins the
    // piece before it.
    if (inWords < end) {
      if (inWords === begin) return asked;
      return words === text ? asked + inWords - begin : undefined;
    }
    asked += text.length;
    begin = end;
  }
  return asked;
};

/** Reads a text as if its numbers, times and prices stood there in words. */
export const readWrittenOut = async (
  language: LanguageCode,
  text: string,
  read: (words: string) => SaidPiece[] | Promise<SaidPiece[]>,
): Promise<SaidPiece[]> => {
  const stretches = [UNSAID, ANGLES, ...(rulesOf[language] ?? [])].reduce<Stretch[]>(
    (parts, rule) => applyRule(text, parts, rule),
    [{ text }],
  );
  const pieces: SaidPiece[] = [];
  let group: SaidPiece[] = [];
  let [begin, inWords] = [0, 0];
  for (const piece of await read(stretches.map((part) => part.words ?? part.text).join(''))) {
    group.push(piece);
    // The count is right as long as the texts of the pieces join up to the words that were given
    // to the reader.
    inWords += piece.text.length;
    const end = findAskedPlace(stretches, inWords);
    // The group grows until it ends at a place that the original has as well.
    if (end === undefined) continue;
    const asked = text.slice(begin, end);
    const isSame = group.length === 1 && piece.text === asked;
    pieces.push(isSame ? piece : { text: asked, said: joinSaid(group) });
    [begin, group] = [end, []];
  }
  return pieces;
};
