import type { LanguageCode } from '@tavrel/models';

/** A word of a sentence with the text around it, as the app draws it. */
export type MarkedWord = {
  before: string;
  text: string;
  after: string;
  /** What it means here; empty for words that the translation does without. */
  known: string;
  root: string;
  /** Else it is the text itself, or follows from the forms that words take. */
  isRootGiven: boolean;
  /** Furigana, pinyin or, for Hebrew, the word with its vowel points. */
  reading?: string;
  isTaught: boolean;
};

/** Of people in the sentences; nobody looks them up. */
const NAMES = new Set(['Anna']);

export const isName = ({ known }: Pick<MarkedWord, 'known'>) => NAMES.has(known);

const WORD = /^((?:(?![*’])[\s\p{P}])*)(\*?)([^{}]*)\{([^{}<]*)(?:<([^{}]*))?\}/u;
const OPENING = /[¿¡"«„“‘「]*$/;

/** Of "猫[ねこ]" and "漂亮[piàoliang]". */
export const splitReading = (
  marked: string,
  language: LanguageCode,
): { text: string; reading?: string } => {
  if (!marked.includes('[')) return { text: marked };
  if (language === 'ja-JP') return { text: marked.replace(/\[[^\]]*\]| /g, ''), reading: marked };
  const [text, reading] = marked.split(/[[\]]/);
  return { text: text!, reading };
};

/**
 * Reads sentences as the content files write them: each word is followed by its meaning in braces,
 * `perros{dogs<perro}` also by its dictionary form, `猫[ねこ]{cat}` has a reading, and a star stands
 * before the word that the sentence teaches.
 */
export const readMarkedSentence = (marked: string, language: LanguageCode): MarkedWord[] => {
  const words: MarkedWord[] = [];
  let rest = marked;
  while (rest.includes('{')) {
    const match = WORD.exec(rest);
    if (!match?.[3]) throw new Error(`Unreadable sentence: ${marked}`);
    const [whole, gap = '', star, markedText = '', known = '', root] = match;
    const before = OPENING.exec(gap)![0];
    const previous = words.at(-1);
    if (previous) previous.after = gap.slice(0, gap.length - before.length);
    const { text, reading } = splitReading(markedText, language);
    words.push({
      before,
      text,
      after: '',
      known,
      root: root ?? text,
      isRootGiven: root !== undefined,
      reading,
      isTaught: star === '*',
    });
    rest = rest.slice(whole.length);
  }
  words.at(-1)!.after = rest;
  return words;
};

export const toPlainText = (words: readonly MarkedWord[]) =>
  words.map(({ before, text, after }) => before + text + after).join('');

/** What the synthesiser is to read: Hebrew needs its vowel points. */
export const toSpokenText = (words: readonly MarkedWord[], language: LanguageCode) =>
  language === 'he-IL'
    ? words.map(({ before, text, reading, after }) => before + (reading ?? text) + after).join('')
    : toPlainText(words);
