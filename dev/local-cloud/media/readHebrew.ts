import type { ReadPiece } from '../learning/createPhraseReader';
import { readForeignWord } from './readForeignWord';
import { hasVowelPoints, toHebrewReading } from './readVowelPoints';
import type { Reader, SaidPiece } from './saidPieces';

const PATAH = '\u05b7';
const DAGESH = '\u05bc';

/**
 * What nobody knows, with vowels that it may have: ו and י are mostly vowels between consonants, and no more
 * than two other consonants stand together.
 */
const guessVowels = (word: string) => {
  const letters = word.match(/[א-ת]['\u2019\u05f3]?(?:ו(?!ו)|י(?![יו]))?/g) ?? [];
  let isOpen = true;
  const pointed = letters.map((letter, index) => {
    const [consonant = '', vowel] = [
      letter.replace(/(?<=.)[וי]$/, ''),
      /(?<=.)[וי]$/.exec(letter)?.[0],
    ];
    const [next = '', after] = letters.slice(index + 1);
    const wasOpen = isOpen;
    isOpen = !vowel && !next ? wasOpen : Boolean(vowel);
    if (vowel) return consonant + (vowel === 'ו' ? 'וֹ' : '\u05b4י');
    if (!next) return /[חע]/.test(consonant) && wasOpen ? consonant + PATAH : consonant;
    const isLastVowel = !after && next.length === 1;
    const closes = index > 0 && wasOpen && !isLastVowel;
    isOpen = !closes;
    if (closes) return consonant;
    return consonant + (isLastVowel && next !== 'ה' && word.includes('ו') ? '\u05b5' : PATAH);
  });
  return pointed.join('').replace(/^[בכפ]/, `$&${DAGESH}`);
};

/** The little words before a name in Latin letters, "be-" of "ב-London". */
const LITTLE_WORDS: Record<string, string> = {
  ב: 'בֶּ',
  ה: 'הַ',
  ו: 'וֶ',
  כ: 'כֶּ',
  ל: 'לֶ',
  מ: 'מִ',
  ש: 'שֶׁ',
};

const readUnknown = async (text: string) => {
  const parts = text.split(
    /([א-ת]+['\u2019\u05f3]?[א-ת]*|\p{Script=Latin}[\p{Script=Latin}\p{M}]*)/u,
  );
  const said: string[] = [];
  for (const [index, part] of parts.entries()) {
    if (index % 2 === 0) said.push(part);
    else if (/^\p{Script=Latin}/u.test(part)) said.push(await readForeignWord(part));
    else said.push(toHebrewReading(LITTLE_WORDS[part] ?? guessVowels(part)));
  }
  return said.join('').replace(/(?<=\]\])-(?=\[\[)/g, ' ');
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
