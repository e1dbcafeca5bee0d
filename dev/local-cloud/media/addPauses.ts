import type { SaidPiece } from './saidPieces';

/**
 * In bytes, with names of sounds and all. Of more without a pause, the synthesiser leaves words out, or
 * reads its own names for sounds aloud.
 */
const LONGEST_BREATH = 300;

const PAUSE = /[.,!?;:…](?=\s|$)|[、。，！？；：]/u;

/** Draws breath in what a learner wrote without any mark. */
export const addPauses = (pieces: readonly SaidPiece[]): SaidPiece[] => {
  let breath = 0;
  let before = '';
  return pieces.map((piece) => {
    const { said } = piece;
    const isBetweenWords = said.startsWith('[[') ? /(?:\s|\]\])$/.test(before) : /^\s+$/.test(said);
    const parts = said.split(PAUSE);
    const length = Buffer.byteLength(parts.at(-1)!);
    const isTooLong = breath + length > LONGEST_BREATH && isBetweenWords;
    breath = isTooLong || parts.length > 1 ? length : breath + length;
    before = said;
    return isTooLong ? { ...piece, said: `, ${said}` } : piece;
  });
};
