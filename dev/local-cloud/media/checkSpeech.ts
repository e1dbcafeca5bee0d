/*
 * Compares what the synthesiser will say with what a language's tables mean, and returns the
 * differences as lines to read. checkSpeech takes a pair through two rounds: samples, where two
 * spellings must sound the same, and then every text from listTexts, whose heard pieces go to the
 * comparison of that language. Nothing is thrown for a difference, so one run shows them together.
 * Each line begins with the place where the text came from.
 */
import { getLearnLanguage, type LanguageCode, type LanguagePairCode } from '@tavrel/models';
import { compareChinese, nameTones } from '../languages/chinese/compareChinese';
import { compareHebrew } from '../languages/hebrew/compareHebrew';
import { compareJapanese } from '../languages/japanese/compareJapanese';
import { compareKorean } from '../languages/korean/compareKorean';
import {
  compareDutch,
  compareEnglish,
  compareFrench,
  compareGerman,
  compareItalian,
  comparePortuguese,
  compareSpanish,
} from '../languages/latin-script/ipaComparisons';
import { compareRussian } from '../languages/russian/compareRussian';
import { getReading } from '../learning/findReadings';
import { findRelatives } from '../learning/findRoots';
import { getContent } from '../learning/languageContent';
import { getLessons } from '../learning/lessons';
import { readMarkedSentence, toSpokenText } from '../learning/markedSentence';
import { baseOf, merge, need, placeOf, type Row, readTable } from '../learning/readTable';
import { type Comparison, type HeardPiece, listen } from './listen';
import { joinSaid } from './saidPieces';

/**
 * Typed by LanguageCode, so a new language doesn't compile until it has a comparison. Both kinds
 * of Spanish share one.
 */
const comparisons: Record<LanguageCode, Comparison> = {
  'de-DE': compareGerman,
  'en-US': compareEnglish,
  'es-ES': compareSpanish,
  'es-MX': compareSpanish,
  'fr-FR': compareFrench,
  'he-IL': compareHebrew,
  'it-IT': compareItalian,
  'ja-JP': compareJapanese,
  'ko-KR': compareKorean,
  'nl-NL': compareDutch,
  'ru-RU': compareRussian,
  'pt-BR': comparePortuguese,
  'zh-CN': compareChinese,
};

/** The tables with texts that are said aloud, and the column that names their rows. */
const TABLES = {
  'words.tsv': 'id',
  'sentences.tsv': 'word',
  'topics.tsv': 'id',
  'coaching.tsv': 'id',
  'chatLines.tsv': 'id',
};

type SpokenText = { place: string; text: string; reading?: string };

/** As the app asks for it. */
const getSpokenText = (row: Row, table: string, language: LanguageCode) => {
  // Sentences carry marks that must be taken out before they are spoken. Elsewhere `spoken` goes
  // before `diacritics`, and the plain `learn` is the last resort.
  const learn = need(row, 'learn');
  return table === 'sentences.tsv'
    ? toSpokenText(readMarkedSentence(learn, language), language)
    : (row.spoken ?? row.diacritics ?? learn);
};

/** The words of the pronunciation trainer and of its videos. */
const listTrainerWords = (pair: LanguagePairCode): SpokenText[] => [
  ...getContent(pair)
    .pronunciationSets.flatMap(({ cards }) => cards)
    .flatMap(({ word, spoken = word, words = [] }) => [
      spoken,
      ...words.map(([text, , , said = text]) => said),
    ])
    .flatMap((text) => (text ? { place: `${pair}/pronunciation.json`, text } : [])),
  ...readTable(pair, 'pronunciationSlides.tsv').flatMap((row) =>
    // What isn't said in English stands between stars.
    need(row, 'spoken')
      .split('*')
      .flatMap((text, index) => (index % 2 ? { place: placeOf(row), text } : [])),
  ),
];

const listTexts = (pair: LanguagePairCode): SpokenText[] => {
  const language = getLearnLanguage(pair);
  const ofTables = Object.entries(TABLES).flatMap(([table, key]) =>
    merge(pair, table, key, ['ipa']).map((row) => ({
      place: placeOf(row),
      text: getSpokenText(row, table, language),
      reading: table === 'words.tsv' ? getReading(row) : undefined,
    })),
  );
  // The clues of a word lie in several columns of one row, so the columns are picked by the
  // beginning of their names and empty ones are passed over.
  const ofClues = merge(pair, 'clues.tsv', 'id').flatMap((row) =>
    Object.entries(row).flatMap(([column, text]) =>
      column.startsWith('clue') && text ? { place: placeOf(row), text } : [],
    ),
  );
  // Speech is found by its address anywhere in the lesson, so this needs no knowledge of the
  // trainers. The address holds the text percent-encoded: "guten%20Tag" is checked as "guten Tag".
  const ofLessons = getLessons(pair).flatMap((lesson) =>
    [...JSON.stringify(lesson).matchAll(/"\/speech\/([^"]*)"/g)].map(([, text]) => ({
      place: `${pair}/lessons/${lesson.id}`,
      text: decodeURIComponent(text!),
    })),
  );
  return [...ofTables, ...ofClues, ...ofLessons, ...listTrainerWords(pair)];
};

/** A word is compared with its own row: another one may be written alike. */
const withReading = (heard: readonly HeardPiece[], text: string, reading: string): HeardPiece[] => {
  const said = heard.flatMap(({ pieces }) => pieces.map((piece) => piece.said)).join('');
  // However many pieces the voice made of the text, they become one, with the row's reading and
  // the sounds of all in order. The comparison then has no next piece to look at.
  return [{ pieces: [{ text, reading, said }], sounds: heard.flatMap(({ sounds }) => sounds) }];
};

/** Sounds alone: words may run together in one and not in the other. */
const listSounds = async (language: LanguageCode, text: string) => {
  const heard = await listen(language, text);
  const sounds = heard.flatMap((each) => each.sounds).join('');
  // Chinese words can share their sounds and differ in tone, so the tones are added behind the
  // sounds and count in the comparison.
  const tones =
    language === 'zh-CN' ? await nameTones(joinSaid(heard.flatMap(({ pieces }) => pieces))) : '';
  // Blanks, control characters and underscores go, so that "a b" and "ab" are equal when their
  // sounds are.
  return sounds.replace(/[\s\p{Cc}_]/gu, '') + tones;
};

/** What learners write, with digits and all, against the same as it is meant. */
const checkSamples = async (pair: LanguagePairCode): Promise<string[]> => {
  const language = getLearnLanguage(pair);
  const problems: string[] = [];
  // The samples belong to the base of the pair, so pairs with the same base are checked against
  // the same rows.
  for (const row of readTable(baseOf(pair), 'samples.tsv')) {
    const [text, like] = [need(row, 'text'), need(row, 'like')];
    // Both sides go through the same voice, so a sample tests how digits and signs are written
    // out, not whether the voice says the words well.
    const [heard, meant] = [await listSounds(language, text), await listSounds(language, like)];
    if (heard !== meant) {
      problems.push(`${placeOf(row)}: "${text}" is said "${heard}", but "${like}" "${meant}"`);
    }
  }
  return problems;
};

/** Where the voice will say something else than the tables of a language tell it to. */
export const checkSpeech = async (pair: LanguagePairCode): Promise<string[]> => {
  const language = getLearnLanguage(pair);
  const compare = comparisons[language];
  const problems = await checkSamples(pair);
  for (const { place, text, reading } of listTexts(pair)) {
    const all = await listen(language, text);
    // Without a reading the pieces stay as they were heard, and each is compared on its own.
    const compared = reading ? withReading(all, text, reading) : all;
    for (const [index, heard] of compared.entries()) {
      const word = heard.pieces.map((piece) => piece.text).join('');
      // The next piece goes along, since a sound may depend on what follows; at the last piece it
      // is undefined. An empty answer means that there is no problem.
      const problem = compare(heard, compared[index + 1], findRelatives(language, word.trim()));
      if (problem) problems.push(`${place}: "${word.trim()}" in "${text}": ${problem}`);
    }
  }
  return problems;
};
