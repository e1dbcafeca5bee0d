import type { LanguageCode } from '@tavrel/models';
import type { ReadPiece } from '../learning/createPhraseReader';
import { readAloud } from './readAloud';
import { findWritten, joinSaid, type SaidPiece } from './saidPieces';
import { say } from './voice';

/** Pieces that the synthesiser says as one word, and the sounds that it makes, named in IPA. */
export type HeardPiece = { pieces: SaidPiece[]; sounds: string[] };

/**
 * Says how the sounds differ from the reading of the tables, if they do. `relatives` are the forms of the
 * same word that have one.
 */
export type Comparison = (
  heard: HeardPiece,
  after?: HeardPiece,
  relatives?: readonly ReadPiece[],
) => string | undefined;

/** What the voice will say of a text, sound by sound. */
export const listen = async (language: LanguageCode, text: string): Promise<HeardPiece[]> => {
  const pieces = await readAloud(language, text);
  const { events } = await say(language, joinSaid(pieces), true);
  const sounds: string[][] = pieces.map(() => []);
  let current = 0;
  for (const { type, text_position: position, id } of events) {
    if (type === 'word') current = findWritten(pieces, position).piece;
    if (type === 'phoneme' && id) sounds[current]!.push(String(id));
  }
  const heard: HeardPiece[] = [];
  for (const [index, piece] of pieces.entries()) {
    const last = heard.at(-1);
    // A word's sounds all stand where it begins.
    if (last && sounds[index]!.length === 0) last.pieces.push(piece);
    else heard.push({ pieces: [piece], sounds: sounds[index]! });
  }
  return heard;
};
