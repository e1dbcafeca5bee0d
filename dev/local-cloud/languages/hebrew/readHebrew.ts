import type { ReadPiece } from '../../learning/createPhraseReader';
import { readForeignWord } from '../../media/readForeignWord';
import type { Reader, SaidPiece } from '../../media/saidPieces';
import { guessVowels, hasKnownPattern } from './guessVowels';
import { hasVowelPoints, toHebrewReading } from './readVowelPoints';

/** The little words before a name in Latin letters, "be-" of "ב-London". */
const LITTLE_WORDS: Record<string, string> = {
  ב: 'בֶּ',
  ה: 'הָ',
  ו: 'וֶ',
  כ: 'כֶּ',
  ל: 'לֶ',
  מ: 'מִ',
  ש: 'שֶׁ',
};

const NAMES: Record<string, string> = {
  tʃ: 'tS',
  dʒ: 'dZ',
  ʃ: 'S',
  ʒ: 'Z',
  χ: 'X',
  ʁ: 'Q"',
  ʔ: '?',
  ɡ: 'g',
};

/** The synthesiser wants the mark of the stress at the vowel. */
const nameIpa = (ipa: string) =>
  ipa
    .replace(/ˈ([^aeiou]*)/g, '$1ˈ')
    .split(' ')
    .map((word) => {
      const sounds = word.match(/ˈ?(?:ts|tʃ|dʒ|.)/gu) ?? [];
      const named = sounds.map((sound) => {
        const plain = sound.replace('ˈ', '');
        return (plain === sound ? '' : "'") + (NAMES[plain] ?? plain);
      });
      return `[[${named.join('|')}]]`;
    })
    .join(' ');

/** Two parts of one word; only the second is stressed. */
const joinParts = (first: string, second: string) => {
  const isApart = /[aeiou]\]\]$/.test(first) && /^\[\['?[aeiou]/.test(second);
  return `${first.replace("'", '').slice(0, -2)}|${isApart ? '?|' : ''}${second.slice(2)}`;
};

/** A line parts the little words from the word that they are written on to. */
const readReading = (reading: string) =>
  reading
    .split(' ')
    .map((word) =>
      word
        .split('|')
        .map((part) => (/\p{Script=Latin}/u.test(part) ? nameIpa(part) : toHebrewReading(part)))
        .reduce(joinParts),
    )
    .join(' ');

const readUnknown = async (text: string) => {
  const parts = text.split(
    /([א-ת]+['\u2019\u05f3]?[א-ת]*|\p{Script=Latin}[\p{Script=Latin}\p{M}]*)/u,
  );
  const said: string[] = [];
  for (const [index, part] of parts.entries()) {
    // The synthesiser leaves out a word that a quotation mark or a bracket touches.
    if (index % 2 === 0) said.push(part.replace(/[^\s.,!?:;…-]/gu, ' '));
    else if (/^\p{Script=Latin}/u.test(part)) said.push(await readForeignWord(part));
    else if (LITTLE_WORDS[part]) said.push(toHebrewReading(LITTLE_WORDS[part]));
    // More words have "the" or "and" in front than begin with an "h" or a "v".
    else if (/^[הו].{3}/.test(part) && !hasKnownPattern(part)) {
      said.push(readReading(`${LITTLE_WORDS[part[0]!]}|${guessVowels(part.slice(1))}`));
    } else said.push(toHebrewReading(guessVowels(part)));
  }
  return said.join('').replace(/(?<=\]\])-(?=\[\[)/g, ' ');
};

const readPiece = async (piece: ReadPiece): Promise<SaidPiece> => {
  const { text, reading = hasVowelPoints(text) ? text : undefined } = piece;
  return { ...piece, said: reading ? readReading(reading) : await readUnknown(text) };
};

/** Sentences tell "in the" from "house", but they are said as one word: "babáyit". */
const joinPrefixes = (pieces: SaidPiece[]) => {
  for (const [index, piece] of pieces.entries()) {
    const next = pieces[index + 1];
    if (!next?.said.startsWith('[[') || !piece.said.endsWith(']]')) continue;
    piece.said = piece.said.replace("'", '').replace(/\]\]$/, '|');
    next.said = next.said.slice(2);
  }
  return pieces;
};

export const readHebrew: Reader = async (pieces) =>
  joinPrefixes(await Promise.all(pieces.map(readPiece)));
