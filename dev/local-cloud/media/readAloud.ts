import type { LanguageCode } from '@tavrel/models';
import { readChinese } from '../languages/chinese/readChinese';
import { readHebrew } from '../languages/hebrew/readHebrew';
import { readJapanese } from '../languages/japanese/readJapanese';
import { readKorean } from '../languages/korean/readKorean';
import { createIpaReader } from '../languages/latin-script/createIpaReader';
import { readRussian } from '../languages/russian/readRussian';
import { findReadings } from '../learning/findReadings';
import { addPauses } from './addPauses';
import type { Reader, SaidPiece } from './saidPieces';
import { readWrittenOut } from './writeOut';

const readers: Record<LanguageCode, Reader> = {
  'de-DE': createIpaReader('de-DE'),
  'en-US': createIpaReader('en-US'),
  'es-ES': createIpaReader('es-ES'),
  'es-MX': createIpaReader('es-MX'),
  'fr-FR': createIpaReader('fr-FR'),
  'he-IL': readHebrew,
  'it-IT': createIpaReader('it-IT'),
  'ja-JP': readJapanese,
  'ko-KR': readKorean,
  'nl-NL': createIpaReader('nl-NL'),
  'ru-RU': readRussian,
  'pt-BR': createIpaReader('pt-BR'),
  'zh-CN': readChinese,
};

/** After a bracket or a quotation mark, the synthesiser leaves out what its own names for sounds say. */
const setApart = (pieces: readonly SaidPiece[]): SaidPiece[] =>
  pieces.map((piece, index) => {
    const isHidden =
      piece.said.startsWith('[[') &&
      /[^\s\p{L}\p{M}\p{N}\]|、。，！？；：]$/u.test(pieces[index - 1]?.said ?? '');
    return isHidden ? { ...piece, said: ` ${piece.said}` } : piece;
  });

/** How a text is said: the only place that decides it. The pieces together are the whole text. */
export const readAloud = async (language: LanguageCode, text: string): Promise<SaidPiece[]> =>
  // Some texts name their sounds themselves: a single letter has no reading.
  text.includes('[[')
    ? [{ text, said: text }]
    : addPauses(
        await readWrittenOut(language, text, async (words) =>
          setApart(await readers[language](findReadings(language, words))),
        ),
      );
