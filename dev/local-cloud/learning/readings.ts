import { createHash } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';
import type { LanguageCode, LanguagePairCode } from '@tavrel/models';
import { GemUtils } from '@tavrel/utils';
import { createDotAdder } from './createDotAdder';
import { createFormFinder } from './forms';
import { type MarkedWord, readMarkedSentence, splitReading, toPlainText } from './markedSentence';
import { contentFolder, merge, need, type Row, readTable, variantOf } from './readTable';

/**
 * A stretch of a text, and how it is read if the tables say so: in furigana, pinyin or vowel points, with
 * a mark on the stressed vowel (`сто́ит`), or in IPA, as the tables of its language write it.
 */
export type ReadPiece = { text: string; reading?: string };

/** Korean writes particles on to its words: where one could end that begins a longer one. */
const listEndsWithin = (begin: number, end: number) =>
  Array.from({ length: Math.max(0, end - begin - 2) }, (_, index) => begin + 2 + index);

/** These run their words together. Those of Japanese are found by its reader, which then asks for each. */
const UNSPACED: readonly LanguageCode[] = ['zh-CN'];

export const WORD = /[\p{L}\p{M}\p{N}]+(?:['’״׳"-][\p{L}\p{M}\p{N}]+)*/gu;

/** As a row of a table writes it. */
export const getReading = ({ reading, diacritics, ipa }: Row) => reading ?? ipa ?? diacritics;

/** Ways to look a text up: German tells "Weg" from "weg", but any word may begin a sentence. */
const toKeys = (text: string) => {
  const exact = text.normalize('NFC').replaceAll("'", '’');
  return [exact, exact.toLowerCase()];
};

const toKana = (reading: string) =>
  GemUtils.gemToParts(reading)
    .map(({ text, furigana }) => furigana ?? text)
    .join('');

const load = (language: LanguageCode) => {
  const pair: LanguagePairCode = `en-US_${language}`;
  const isSpaced = !UNSPACED.includes(language);
  const isJoined = language === 'ko-KR';
  const phrases = new Map<string, string>();
  const sentences = new Map<string, ReadPiece[]>();
  const words = new Set<string>();
  let longest = 1;
  let addDots: ReturnType<typeof createDotAdder> | undefined;

  const countWords = (text: string) => (isSpaced ? (text.match(WORD)?.length ?? 1) : text.length);
  const addPhrase = (text: string, reading: string | undefined) => {
    if (!reading) return;
    for (const key of toKeys(text)) if (!phrases.has(key)) phrases.set(key, reading);
    longest = Math.max(longest, countWords(text));
  };

  const getPhrase = (text: string) =>
    toKeys(text)
      .map((key) => phrases.get(key))
      .find(Boolean);

  /** In company, a Chinese character is often read otherwise than alone. */
  const addWord = (text: string, reading: string | undefined) => {
    if (language !== 'zh-CN' || text.length > 1) addPhrase(text, reading);
    else if (reading && !sentences.has(text)) sentences.set(text, [{ text, reading }]);
  };

  /** Of the text from `begin` on, the longest stretch that is known. */
  const findPhrase = (text: string, ends: readonly number[], begin: number) => {
    for (const end of ends.toReversed()) {
      const reading = getPhrase(text.slice(begin, end));
      if (reading) return { end, reading };
    }
    const [end = begin] = ends;
    const reading = addDots?.(text.slice(begin, end).toLowerCase());
    return reading && { end, reading };
  };

  /** Reads a text by the words and phrases in it. */
  const readWords = (text: string): ReadPiece[] => {
    const words = isSpaced
      ? [...text.matchAll(WORD)].map(({ 0: word, index }) => [index, index + word.length] as const)
      : Array.from(text, (_, index) => [index, index + 1] as const);
    const pieces: ReadPiece[] = [];
    let done = 0;
    for (const [place, [begin]] of words.entries()) {
      if (begin < done) continue;
      const ends = words.slice(place, place + longest).map(([, end]) => end);
      if (isJoined) ends.unshift(...listEndsWithin(begin, ends[0]!));
      // In "l’amour", the word begins after the article.
      const article = /^\p{L}+[’'](?=\p{L})/u.exec(text.slice(begin, ends[0]))?.[0] ?? '';
      const begins = article ? [begin, begin + article.length] : [begin];
      for (const place of begins) {
        const found = findPhrase(text, ends, place);
        if (!found) continue;
        if (place > done) pieces.push({ text: text.slice(done, place) });
        pieces.push({ text: text.slice(place, found.end), reading: found.reading });
        done = found.end;
        break;
      }
    }
    if (done < text.length) pieces.push({ text: text.slice(done) });
    return pieces;
  };

  const readMarkedWord = ({ before, text, reading, after }: MarkedWord): ReadPiece[] => [
    ...(before ? [{ text: before }] : []),
    ...(reading ? [{ text, reading: getPhrase(reading) ?? reading }] : readWords(text)),
    ...(after ? [{ text: after }] : []),
  ];

  // The first to say how a text is read is right: what stands in `readings.tsv` is there to be heard.
  for (const row of readTable(variantOf[pair] ?? pair, 'readings.tsv')) {
    const [text, reading] = [need(row, 'text'), need(row, 'reading')];
    // A hyphen stands for what the voice itself makes of it.
    if (row.inCompany === '-') for (const key of toKeys(text)) phrases.set(key, '');
    else addPhrase(text, row.inCompany ?? reading);
    if (row.inCompany) sentences.set(text, [{ text, reading }]);
  }
  for (const row of merge(pair, 'words.tsv', 'id', ['ipa'])) {
    if (!row.learn) continue;
    for (const word of [row.learn, ...(row.synonyms?.split(', ') ?? [])]) {
      words.add(word.toLowerCase());
    }
    addWord(row.learn, getReading(row));
    // Who asks with vowel points means this word, not another that is written alike.
    if (row.diacritics) addPhrase(row.diacritics, getReading(row));
  }
  for (const { synonyms } of merge(pair, 'words.tsv', 'id')) {
    for (const synonym of synonyms?.split(', ') ?? []) {
      const { text, reading } = splitReading(synonym, language);
      addWord(text, reading);
    }
  }
  if (language === 'ja-JP') {
    // Learners write in kana what they can't write otherwise yet.
    for (const reading of [...phrases.values()]) {
      const kana = toKana(reading);
      // What is short or has は or へ could as well be particles.
      if (kana.length > 2 && !/.[はへ]/.test(kana)) addPhrase(kana, reading);
    }
  }
  const marked = merge(pair, 'sentences.tsv', 'word').map((row) =>
    readMarkedSentence(need(row, 'learn'), language),
  );
  for (const { text, reading } of marked.flat()) addWord(text, reading);
  if (language === 'ru-RU') {
    addDots = createDotAdder([...phrases.keys(), ...marked.flat().map(({ text }) => text)]);
  }
  for (const words of marked) {
    sentences.set(toPlainText(words), words.flatMap(readMarkedWord));
  }
  for (const table of ['topics.tsv', 'coaching.tsv']) {
    for (const row of merge(pair, table, 'id')) {
      const reading = getReading(row);
      const text = need(row, 'learn');
      if (reading) sentences.set(text, [{ text, reading }]);
    }
  }
  const forms = createFormFinder([variantOf[pair] ?? pair, 'forms.tsv']);
  const findRoots = (form: string): ReadPiece[] => {
    const written = form.toLowerCase();
    if (words.has(written)) return [];
    const possible = forms.findPossible(written).filter((text) => words.has(text));
    return possible.map((text) => ({ text, reading: getPhrase(text) }));
  };

  return { readWords, sentences, findRoots };
};

const loaded = new Map<LanguageCode, ReturnType<typeof load>>();

const getTables = (language: LanguageCode) => {
  const tables = loaded.get(language) ?? load(language);
  loaded.set(language, tables);
  return tables;
};

/**
 * What the content's tables know of how a text is read. A sentence of theirs has the readings of its own
 * row; any other text has those of the words and phrases in it. The pieces together are the text.
 */
export const findReadings = (language: LanguageCode, text: string): ReadPiece[] => {
  const tables = getTables(language);
  return tables.sentences.get(text) ?? tables.readWords(text);
};

/** The words that a word may be a form of. */
export const findRoots = (language: LanguageCode, form: string) =>
  getTables(language).findRoots(form);

const TABLES = [
  'words.tsv',
  'sentences.tsv',
  'topics.tsv',
  'coaching.tsv',
  'readings.tsv',
  'forms.tsv',
];
const editions = new Map<LanguageCode, string>();

/** Another one whenever the tables that tell how texts are read have changed. */
export const getReadingsEdition = (language: LanguageCode) => {
  const known = editions.get(language);
  if (known) return known;
  const pair: LanguagePairCode = `en-US_${language}`;
  const files = [variantOf[pair] ?? pair, pair].flatMap((folder) =>
    TABLES.map((table) => path.join(contentFolder, folder, table)),
  );
  const hash = createHash('sha1');
  for (const file of files.filter(existsSync)) hash.update(readFileSync(file));
  const edition = hash.digest('hex');
  editions.set(language, edition);
  return edition;
};
