import type { ReadPiece } from '../learning/createPhraseReader';

/** A stretch of a text, how the tables read it, and what the synthesiser is given for it. */
export type SaidPiece = ReadPiece & { said: string };

/** Tells the synthesiser of one language how to say a text, of which the tables know these readings. */
export type Reader = (pieces: readonly ReadPiece[]) => SaidPiece[] | Promise<SaidPiece[]>;

export const joinSaid = (pieces: readonly SaidPiece[]) => pieces.map(({ said }) => said).join('');

/**
 * Where in the text a word begins that the synthesiser has found at `position` of what it was given. It
 * counts characters, from 1 on. Of a piece that was rewritten, only its beginning is known.
 */
export const findWritten = (pieces: readonly SaidPiece[], position: number) => {
  let [written, given] = [0, 1];
  for (const [piece, { text, said }] of pieces.entries()) {
    const characters = [...said];
    if (position < given + characters.length) {
      const before = said === text ? characters.slice(0, position - given).join('').length : 0;
      return { piece, at: written + before };
    }
    written += text.length;
    given += characters.length;
  }
  return { piece: pieces.length - 1, at: written };
};
