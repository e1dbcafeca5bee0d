import type { Reader } from './saidPieces';

/** The voice takes "dos" for an English word. */
export const readFrench: Reader = (pieces) =>
  pieces.map((piece) => ({ ...piece, said: piece.text.replace(/\bdos\b/g, 'dau') }));
