import type { Reader } from './saidPieces';

/** The synthesiser spells these syllables out in English, unless it is told their sounds. */
const SOUNDS: Record<string, string> = {
  兄: 'S;jong55',
  凶: 'S;jong55',
  胸: 'S;jong55',
  熊: 'S;jong35',
  雄: 'S;jong35',
  穷: 'tS;hjong35',
};

/** "mǎi 买" is said once: what stands before the characters only shows how they are read. */
export const toChineseReading = (text: string) =>
  text
    .replace(/\p{Script=Latin}[\p{Script=Latin} ]*(?=\p{Script=Han})/gu, '')
    .replace(/[兄凶胸熊雄穷]/g, (character) => `[[${SOUNDS[character]}]]`);

export const readChinese: Reader = (pieces) =>
  pieces.map((piece) => ({ ...piece, said: toChineseReading(piece.text) }));
