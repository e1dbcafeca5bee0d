import type { ReadPiece } from '../learning/createPhraseReader';
import { readForeignWord } from './readForeignWord';
import { hasVowelPoints, toHebrewReading } from './readVowelPoints';
import type { Reader, SaidPiece } from './saidPieces';

const PATAH = '\u05b7';
const DAGESH = '\u05bc';

const ENDINGS: Record<string, string> = { תי: 'תִּי', נו: 'נוּ', ים: 'ִים', ות: 'וֹת' };

/** How most words are read that look like this, whatever their root. */
const PATTERNS: readonly (readonly [RegExp, string])[] = [
  [/^([אהימנת])ת([^וי])([^וי])([^וי])$/, '$1ִתְ$2ַ$3ֵּ$4'],
  [/^([אהימנת])([סש])ת([^וי])([^וי])([^וי]?)$/, '$1ִ$2ְתַּ$3ֵּ$4$5'],
  [/^([אהימנת])ת([^וי])([^וי])([^וי])([^וי])$/, '$1ִתְ$2ַ$3ְ$4ֵּ$5'],
  [/^מת([^וי])([^וי])([^וי])ת$/, 'מִתְ$1ַ$2ֶּ$3ֶת'],
  [/^מת([^וי])([^וי])([^וי])(ים|ות)$/, 'מִתְ$1ַ$2ְּ$3$4'],
  [/^הת([^וי])([^וי])([^וי])(תי|נו)$/, 'הִתְ$1ַ$2ַּ$3ְ$4'],
  [/^([הנ])([^וי])([^וי])([^וי])(תי|נו)$/, '$1ִ$2ְ$3ַ$4ְ$5'],
  [/^([^וי])י([^וי])([^וי])(תי|נו)$/, '$1ִי$2ַּ$3ְ$4'],
  [/^([^וי])([^וי])([^וי])(תי|נו)$/, '$1ָ$2ַ$3ְ$4'],
  [/^ל([אהחע])([^וי])ו([^וי])$/, 'לַ$1ֲ$2וֹ$3'],
  [/^ל([^וי])([^וי])ו([^וי])$/, 'לִ$1ְ$2וֹ$3'],
  [/^לה([^וי])([^וי])י([^וי])$/, 'לְהַ$1ְ$2ִי$3'],
  [/^להת([^וי])([^וי])([^וי])$/, 'לְהִתְ$1ַ$2ֵּ$3'],
  [/^ל([^וי])([^וי])([^וי])$/, 'לְ$1ַ$2ֵּ$3'],
  [/^([למ])([^וי])([^וי])([^וי])([^וי])$/, '$1ְ$2ַ$3ְ$4ֵּ$5'],
  [/^([^וי])ו([^וי])([^וי])ת$/, '$1וֹ$2ֶ$3ֶת'],
  [/^([^וי])ו([^וי])([^וי])(ים|ות)$/, '$1וֹ$2ְ$3$4'],
  [/^([^וי])י([^וי])([^וי])ו([^וי])(ים)?$/, '$1ִ$2ְ$3ּוּ$4$5'],
  [/^מ([^וי])ו([^וי])([^וי])([^וי])ת$/, 'מְ$1וּ$2ְ$3ֶּ$4ֶת'],
  [/^מ([^וי])ו([^וי])([^וי])([^וי])(ים|ות)?$/, 'מְ$1וּ$2ְ$3ָּ$4$5'],
  // "bikur, bdika, tafkid, mesudar, tsayeret"
  [/^([^וי])י([^וי])ו([^וי])(ים)?$/, '$1ִ$2ּוּ$3$4'],
  [/^([^וי])([^וי])י([^וי])(?:ה|(ות))$/, '$1ְ$2ִי$3ָ$4'],
  [/^ת([^וי])([^וי])י([^וי])(ים)?$/, 'תַּ$1ְ$2ִי$3$4'],
  [/^מ([^וי])ו([^וי])([^וי])(ים|ות)?$/, 'מְ$1וּ$2ָּ$3$4'],
  [/^מ([^וי])ו([^וי])([^וי])ת$/, 'מְ$1וּ$2ֶּ$3ֶת'],
  [/^ה([^וי])([^וי])([^וי])ה$/, 'הַ$1ְ$2ָ$3ָה'],
  [/^([^וי])([^וי])ו([^וי])$/, '$1ָ$2וּ$3'],
  [/^([^וי])([^וי])ו([^וי])ה$/, '$1ְ$2וּ$3ָה'],
];

/**
 * What nobody knows, with vowels that it may have: ו and י are mostly vowels between consonants, and no more
 * than two other consonants stand together.
 */
const guessVowels = (word: string) => {
  const pattern = PATTERNS.find(([letters]) => letters.test(word));
  if (pattern) {
    const pointed = word.replace(...pattern).replace(/^[בכפ]/, `$&${DAGESH}`);
    return pointed.replace(/(?:תי|נו|ים|ות)$/, (ending) => ENDINGS[ending]!);
  }
  const letters =
    word.replace(/וו/g, 'ב').match(/[א-ת]['\u2019\u05f3]?(?:ו(?!ו)|י(?![יו]))?/g) ?? [];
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
    return (
      consonant +
      (isLastVowel && !/[אה]/.test(next + consonant) && word.includes('ו') ? '\u05b5' : PATAH)
    );
  });
  return pointed.join('').replace(/^[בכפ]|פ$/g, `$&${DAGESH}`);
};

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
    else if (/^[הו].{3}/.test(part) && !PATTERNS.some(([letters]) => letters.test(part))) {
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
