import type { LanguageCode } from '@tavrel/models';
import { findReadings } from '../learning/readings';
import { createIpaReader } from './createIpaReader';
import { ipaVoices } from './ipaVoices';
import { readChinese } from './readChinese';
import { readHebrew } from './readHebrew';
import { readJapanese } from './readJapanese';
import { readKorean } from './readKorean';
import { readRussian } from './readRussian';
import type { Reader, SaidPiece } from './saidPieces';

/** The other voices read as the tables do. */
const readers: Partial<Record<LanguageCode, Reader>> = {
  'de-DE': createIpaReader('de-DE', ipaVoices['de-DE']),
  'en-US': createIpaReader('en-US', ipaVoices['en-US']),
  'es-ES': createIpaReader('es-ES', ipaVoices['es-ES']),
  'es-MX': createIpaReader('es-MX', ipaVoices['es-MX']),
  'fr-FR': createIpaReader('fr-FR', ipaVoices['fr-FR']),
  'he-IL': readHebrew,
  'it-IT': createIpaReader('it-IT', ipaVoices['it-IT']),
  'ja-JP': readJapanese,
  'ko-KR': readKorean,
  'nl-NL': createIpaReader('nl-NL', ipaVoices['nl-NL']),
  'ru-RU': readRussian,
  'pt-BR': createIpaReader('pt-BR', ipaVoices['pt-BR']),
  'zh-CN': readChinese,
};

const readAsWritten: Reader = (pieces) => pieces.map((piece) => ({ ...piece, said: piece.text }));

/** How a text is said: the only place that decides it. The pieces together are the whole text. */
export const readAloud = async (language: LanguageCode, text: string): Promise<SaidPiece[]> => {
  // Some texts name their sounds themselves: a single letter has no reading.
  const read = (!text.includes('[[') && readers[language]) || readAsWritten;
  return read(findReadings(language, text));
};
