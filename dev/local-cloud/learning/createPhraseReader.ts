import type { LanguageCode } from '@tavrel/models';

/**
 * A stretch of a text, and how it is read if the tables say so: in furigana, pinyin or vowel points, with
 * a mark on the stressed vowel (`сто́ит`), or in IPA, as the tables of its language write it.
 */
export type ReadPiece = { text: string; reading?: string };

export const WORD = /[\p{L}\p{M}\p{N}]+(?:['’״׳"-][\p{L}\p{M}\p{N}]+)*/gu;

/** In "l’amour", the word begins after the article. */
const ARTICLE = /^\p{L}+[’'](?=\p{L})/u;

type Stretch = readonly [begin: number, end: number];

const listWords = (text: string): Stretch[] =>
  [...text.matchAll(WORD)].map(({ 0: word, index }) => [index, index + word.length]);

/** Chinese runs its words together. Those of Japanese are found by its reader, which then asks for each. */
const listCharacters = (text: string): Stretch[] =>
  Array.from({ length: text.length }, (_, index) => [index, index + 1]);

/** Korean writes particles on to its words: where one could end that begins a longer one. */
const listEndsWithin = ([begin, end]: Stretch) =>
  Array.from({ length: Math.max(0, end - begin - 2) }, (_, index) => begin + 2 + index);

/** Ways to look a text up: German tells "Weg" from "weg", but any word may begin a sentence. */
const toKeys = (text: string) => {
  const exact = text.normalize('NFC').replaceAll("'", '’');
  return [exact, exact.toLowerCase()];
};

/** Reads texts by the words and phrases in them. The first reading that it is told of one is right. */
export const createPhraseReader = (language: LanguageCode) => {
  const split = language === 'zh-CN' ? listCharacters : listWords;
  const readings = new Map<string, string>();
  let longest = 1;

  const find = (text: string) =>
    toKeys(text)
      .map((key) => readings.get(key))
      .find(Boolean);

  /** Of the text from `begin` on, the longest stretch that is known. */
  const findLongest = (text: string, begin: number, ends: readonly number[]) => {
    for (const end of ends.toReversed()) {
      const reading = find(text.slice(begin, end));
      if (reading) return { begin, end, reading };
    }
    return undefined;
  };

  return {
    add: (text: string, reading: string | undefined) => {
      if (reading === undefined) return;
      for (const key of toKeys(text)) if (!readings.has(key)) readings.set(key, reading);
      longest = Math.max(longest, split(text).length);
    },
    find,
    readings: readings as ReadonlyMap<string, string>,
    /** `guess` is asked how a word is read that isn't known. */
    read: (text: string, guess?: (word: string) => string | undefined): ReadPiece[] => {
      const guessWord = ([begin, end]: Stretch) => {
        const reading = guess?.(text.slice(begin, end).toLowerCase());
        return reading && { begin, end, reading };
      };
      const words = split(text);
      const pieces: ReadPiece[] = [];
      let done = 0;
      for (const [place, word] of words.entries()) {
        const [begin, end] = word;
        if (begin < done) continue;
        const ends = words.slice(place, place + longest).map((each) => each[1]);
        if (language === 'ko-KR') ends.unshift(...listEndsWithin(word));
        const article = ARTICLE.exec(text.slice(begin, end))?.[0];
        const found =
          findLongest(text, begin, ends) ??
          (article && findLongest(text, begin + article.length, ends)) ??
          guessWord(word);
        if (!found) continue;
        if (found.begin > done) pieces.push({ text: text.slice(done, found.begin) });
        pieces.push({ text: text.slice(found.begin, found.end), reading: found.reading });
        done = found.end;
      }
      if (done < text.length) pieces.push({ text: text.slice(done) });
      return pieces;
    },
  };
};
