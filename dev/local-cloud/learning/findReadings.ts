import type { LanguageCode, LanguagePairCode } from '@tavrel/models';
import { GemUtils } from '@tavrel/utils';
import { createVowelAdder } from '../languages/hebrew/createVowelAdder';
import { createDotAdder } from '../languages/russian/createDotAdder';
import { createPhraseReader, type ReadPiece } from './createPhraseReader';
import { type MarkedWord, readMarkedSentence, splitReading, toPlainText } from './markedSentence';
import { baseOf, merge, need, type Row, readTable } from './readTable';

/** As a row of a table writes it. */
export const getReading = ({ reading, diacritics, ipa }: Row) => reading ?? ipa ?? diacritics;

/**
 * Learners write in kana what they can't write otherwise yet. What is short or has は or へ could as well
 * be particles.
 */
const listInKana = (furigana: Iterable<string>) =>
  // べんきょうする is also written べんきょうします.
  [...furigana]
    .flatMap((reading) => [reading, reading.replace(/する$/, '')])
    .flatMap((reading) => {
      const parts = GemUtils.gemToParts(reading);
      const kana = parts.map((part) => part.furigana ?? part.text).join('');
      return kana.length > 2 && !/.[はへ](?!ん)/.test(kana) ? [{ kana, reading }] : [];
    });

const load = (language: LanguageCode) => {
  const pair: LanguagePairCode = `en-US_${language}`;
  const phrases = createPhraseReader(language);
  /** Sentences, and what is read otherwise by itself than within a text. */
  const wholeTexts = new Map<string, ReadPiece[]>();

  /** In company, a Chinese character is often read otherwise than alone. */
  const addWord = (text: string, reading: string | undefined) => {
    if (language !== 'zh-CN' || text.length > 1) phrases.add(text, reading);
    else if (reading && !wholeTexts.has(text)) wholeTexts.set(text, [{ text, reading }]);
  };

  // The first to say how a text is read is right: what stands in `readings.tsv` is there to be heard.
  for (const row of readTable(baseOf(pair), 'readings.tsv')) {
    const [text, reading] = [need(row, 'text'), need(row, 'reading')];
    // A hyphen stands for what the voice itself makes of it.
    phrases.add(text, row.inCompany === '-' ? '' : (row.inCompany ?? reading));
    if (row.inCompany) wholeTexts.set(text, [{ text, reading }]);
  }
  const words = merge(pair, 'words.tsv', 'id', ['ipa']);
  for (const row of words) {
    if (!row.learn) continue;
    addWord(row.learn, getReading(row));
    // Who asks with vowel points means this word, not another that is written alike.
    if (row.diacritics) phrases.add(row.diacritics, getReading(row));
  }
  for (const synonym of words.flatMap(({ synonyms }) => synonyms?.split(', ') ?? [])) {
    const { text, reading } = splitReading(synonym, language);
    addWord(text, reading);
  }
  if (language === 'ja-JP') {
    for (const { kana, reading } of listInKana(phrases.readings.values())) {
      phrases.add(kana, reading);
    }
    for (const { learn } of words)
      if (learn && /^[ぁ-ゖー]{3,}$/.test(learn)) phrases.add(learn, learn);
  }
  const sentences = merge(pair, 'sentences.tsv', 'word').map((row) =>
    readMarkedSentence(need(row, 'learn'), language),
  );
  const sentenceWords = sentences.flat();
  for (const { text, reading } of sentenceWords) addWord(text, reading);
  const addDots =
    language === 'ru-RU'
      ? createDotAdder([...phrases.readings.keys(), ...sentenceWords.map(({ text }) => text)])
      : undefined;
  const addVowels = language === 'he-IL' ? createVowelAdder(phrases.find) : undefined;
  const read = (text: string) => {
    const pieces = phrases.read(text, addDots);
    return addVowels ? addVowels(pieces) : pieces;
  };

  const readMarkedWord = ({ before, text, reading, after }: MarkedWord): ReadPiece[] => [
    ...(before ? [{ text: before }] : []),
    ...(reading ? [{ text, reading: phrases.find(reading) ?? reading }] : read(text)),
    ...(after ? [{ text: after }] : []),
  ];
  for (const sentence of sentences) {
    wholeTexts.set(toPlainText(sentence), sentence.flatMap(readMarkedWord));
  }
  for (const row of ['topics.tsv', 'coaching.tsv'].flatMap((table) => merge(pair, table, 'id'))) {
    const text = need(row, 'learn');
    if (row.diacritics) wholeTexts.set(text, [{ text, reading: row.diacritics }]);
  }
  return (text: string) => wholeTexts.get(text) ?? read(text);
};

const loaded = new Map<LanguageCode, ReturnType<typeof load>>();

/**
 * What the content's tables know of how a text is read. A sentence of theirs has the readings of its own
 * row; any other text has those of the words and phrases in it. The pieces together are the text.
 */
export const findReadings = (language: LanguageCode, text: string): ReadPiece[] => {
  const find = loaded.get(language) ?? load(language);
  loaded.set(language, find);
  return find(text);
};
