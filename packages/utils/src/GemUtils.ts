export type GemPart = { text: string; furigana?: string };

const ANNOTATED_WORD = / ?([^ \u3000[\]]+)\[([^[\]]+)\]/g;
const KANA = /[\u3041-\u30ff]/;
const VOWELS = 'あいうえおぁぃぅぇぉ';

/** Katakana as hiragana, as readings are written. */
const toHiragana = (text: string) =>
  text.replace(/[\u30a1-\u30f6]/g, (kana) => String.fromCharCode(kana.charCodeAt(0) - 0x60));

/** A long vowel (ー) may be spelled out in the reading. */
const isReadAs = (text: string, reading: string) => {
  const kana = toHiragana(text);
  const heard = toHiragana(reading);
  return (
    kana.length === heard.length &&
    [...kana].every((each, i) => each === heard[i] || (each === 'ー' && VOWELS.includes(heard[i]!)))
  );
};

/** Kana read themselves: only what stands between them carries the reading. */
const splitWord = (word: string, reading: string): GemPart[] => {
  if (word === reading) return [{ text: word }];
  let start = 0;
  while (start < word.length && KANA.test(word.charAt(start))) start += 1;
  // Kana at the beginning may belong to the word before (は山[やま]) or to this one (お茶[おちゃ]).
  let readingStart = Math.min(start, reading.length);
  while (!isReadAs(word.slice(start - readingStart, start), reading.slice(0, readingStart))) {
    readingStart -= 1;
  }
  let end = word.length;
  let readingEnd = reading.length;
  while (
    end > start &&
    KANA.test(word.charAt(end - 1)) &&
    isReadAs(word.charAt(end - 1), reading.charAt(readingEnd - 1))
  ) {
    end -= 1;
    readingEnd -= 1;
  }
  if (start >= end || readingStart >= readingEnd) return [{ text: word, furigana: reading }];
  return [
    { text: word.slice(0, start) },
    { text: word.slice(start, end), furigana: reading.slice(readingStart, readingEnd) },
    { text: word.slice(end) },
  ].filter(({ text }) => text !== '');
};

/**
 * Reads a Japanese text in which a word is followed by its reading in square brackets, as in
 * 食べ物[たべもの]. A blank before a word shows where it begins (私は 母[はは]です) and is left out.
 */
export const gemToParts = (reading: string): GemPart[] => {
  const parts: GemPart[] = [];
  const addPlain = (text: string) => {
    if (/[[\]]/.test(text)) throw new Error('Unreadable reading text');
    if (text) parts.push({ text });
  };
  let position = 0;
  for (const match of reading.matchAll(ANNOTATED_WORD)) {
    addPlain(reading.slice(position, match.index));
    parts.push(...splitWord(match[1]!, match[2]!));
    position = match.index + match[0].length;
  }
  addPlain(reading.slice(position));
  return parts;
};
