import type { Synthesiser } from '@echogarden/espeak-ng-emscripten';
import type { LanguageCode } from '@tavrel/models';
import { hasVowelPoints, toHebrewReading } from './hebrewReading';
import { toJapaneseReading } from './japaneseReading';
import { toKoreanReading } from './koreanReading';

type Voice = { name: string; wordsPerMinute: number; pitch: number };

/** Slower than the synthesiser's usual 175 words a minute: the listener is learning. */
export const voices: Record<LanguageCode, Voice> = {
  'de-DE': { name: 'de', wordsPerMinute: 140, pitch: 45 },
  'en-US': { name: 'en-us', wordsPerMinute: 145, pitch: 45 },
  'es-ES': { name: 'es', wordsPerMinute: 140, pitch: 45 },
  'es-MX': { name: 'es-419', wordsPerMinute: 140, pitch: 50 },
  'fr-FR': { name: 'fr', wordsPerMinute: 140, pitch: 45 },
  'he-IL': { name: 'he', wordsPerMinute: 130, pitch: 45 },
  'it-IT': { name: 'it', wordsPerMinute: 140, pitch: 45 },
  'ja-JP': { name: 'ja', wordsPerMinute: 135, pitch: 50 },
  'ko-KR': { name: 'ko', wordsPerMinute: 135, pitch: 45 },
  'nl-NL': { name: 'nl', wordsPerMinute: 140, pitch: 45 },
  'pt-BR': { name: 'pt-br', wordsPerMinute: 140, pitch: 45 },
  'ru-RU': { name: 'ru', wordsPerMinute: 135, pitch: 45 },
  'zh-CN': { name: 'cmn', wordsPerMinute: 130, pitch: 50 },
};

const LOUDEST = 0.85 * 0x7fff;
const SILENCE_SECONDS = 0.08;

const loadSynthesiser = async (): Promise<Synthesiser> => {
  const { default: createModule } = await import('@echogarden/espeak-ng-emscripten');
  const module = await createModule();
  return new module.eSpeakNGWorker();
};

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

let loading: Promise<Synthesiser> | undefined;

/** A WAV recording of the text. Making one keeps a processor busy for a while. */
export const synthesise = async (language: LanguageCode, text: string): Promise<Buffer> => {
  const voice = voices[language];
  let { name } = voice;
  let reading = text;
  if (language === 'ja-JP') reading = await toJapaneseReading(text);
  if (language === 'ko-KR') reading = toKoreanReading(text);
  if (language === 'he-IL' && hasVowelPoints(text)) {
    name = 'eo';
    reading = toHebrewReading(text);
  }
  loading ??= loadSynthesiser();
  const synthesiser = await loading;
  if (synthesiser.set_voice(name) !== 0) throw new Error(`The voice "${name}" is missing`);
  synthesiser.set_rate(voice.wordsPerMinute);
  synthesiser.set_pitch(voice.pitch);
  const parts: Int16Array[] = [];
  synthesiser.synthesize(reading, (samples) => {
    if (samples) parts.push(samples);
  });
  return toWave(parts, synthesiser.get_samplerate());
};
