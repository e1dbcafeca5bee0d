import type { SpeechEvent } from '@echogarden/espeak-ng-emscripten';
import type { LanguageCode } from '@tavrel/models';
import { readAloud } from './readAloud';
import { findWritten, joinSaid, type SaidPiece } from './saidPieces';
import { say } from './voice';

const LOUDEST = 0.85 * 0x7fff;
const SILENCE_SECONDS = 0.08;

const toWave = (parts: Int16Array[], sampleRate: number) => {
  const silence = Math.round(SILENCE_SECONDS * sampleRate);
  const length = parts.reduce((sum, part) => sum + part.length, 0);
  let loudest = 1;
  for (const part of parts) {
    for (const sample of part) loudest = Math.max(loudest, Math.abs(sample));
  }
  const wave = Buffer.alloc(44 + 2 * (length + 2 * silence));
  wave.write('RIFF', 0);
  wave.writeUInt32LE(wave.length - 8, 4);
  wave.write('WAVEfmt ', 8);
  wave.writeUInt32LE(16, 16);
  wave.writeUInt16LE(1, 20); // plain samples
  wave.writeUInt16LE(1, 22); // one channel
  wave.writeUInt32LE(sampleRate, 24);
  wave.writeUInt32LE(sampleRate * 2, 28);
  wave.writeUInt16LE(2, 32);
  wave.writeUInt16LE(16, 34);
  wave.write('data', 36);
  wave.writeUInt32LE(wave.length - 44, 40);
  let offset = 44 + 2 * silence;
  for (const part of parts) {
    for (const sample of part) {
      wave.writeInt16LE(Math.round((sample / loudest) * LOUDEST), offset);
      offset += 2;
    }
  }
  return wave;
};

/** A word of a spoken text, and when it begins in the recording. */
export type SpokenWord = { text: string; seconds: number };
export type SpokenText = { recording: Buffer; words: SpokenWord[] };

/** Japanese has no blanks between its words: its reader finds them. */
const listWords = (language: LanguageCode, text: string, pieces: readonly SaidPiece[]) => {
  if (language !== 'ja-JP')
    return [...text.matchAll(/\S+/gu)].map(({ 0: word, index }) => ({ word, index }));
  let end = 0;
  return pieces.map(({ text: word }) => {
    end += word.length;
    return { word, index: end - word.length };
  });
};

const timeWords = (
  spoken: ReturnType<typeof listWords>,
  pieces: readonly SaidPiece[],
  events: readonly SpeechEvent[],
): SpokenWord[] => {
  const beginnings = events
    .filter(({ type }) => type === 'word')
    .map(({ text_position: position, audio_position: milliseconds }) => ({
      at: findWritten(pieces, position).at,
      seconds: SILENCE_SECONDS + milliseconds / 1000,
    }));
  const words: SpokenWord[] = [];
  for (const { word, index } of spoken) {
    const found = beginnings.find(({ at }) => at >= index && at < index + word.length);
    // Lone marks are not said, and some short words only together with the one before.
    const last = words.at(-1);
    if (found || !last) words.push({ text: word, seconds: found?.seconds ?? SILENCE_SECONDS });
    else last.text += ` ${word}`;
  }
  return words;
};

/** A WAV recording of the text, and where its words are. Making one keeps a processor busy for a while. */
export const synthesise = async (language: LanguageCode, text: string): Promise<SpokenText> => {
  const pieces = await readAloud(language, text);
  const { parts, events, sampleRate } = await say(language, joinSaid(pieces));
  return {
    recording: toWave(parts, sampleRate),
    words: timeWords(listWords(language, text, pieces), pieces, events),
  };
};
