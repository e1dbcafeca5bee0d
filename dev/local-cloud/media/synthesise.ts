import type { SpeechEvent, Synthesiser } from '@echogarden/espeak-ng-emscripten';
import type { LanguageCode } from '@tavrel/models';
import { toChineseReading } from './chineseReading';
import { hasVowelPoints, toHebrewReading } from './hebrewReading';
import { listJapaneseWords, toJapaneseReading } from './japaneseReading';
import { toKoreanReading } from './koreanReading';

type Voice = { name: string; wordsPerMinute: number; pitch: number; range?: number };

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
  'zh-CN': { name: 'cmn', wordsPerMinute: 130, pitch: 50, range: 95 },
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

/** A word of a spoken text, and when it begins in the recording. */
export type SpokenWord = { text: string; seconds: number };
export type SpokenText = { recording: Buffer; words: SpokenWord[] };

const timeWords = (text: string, events: readonly SpeechEvent[]): SpokenWord[] => {
  const spoken = events.filter(({ type }) => type === 'word');
  const words: SpokenWord[] = [];
  for (const { 0: word, index } of text.matchAll(/\S+/gu)) {
    const start = [...text.slice(0, index)].length;
    const end = start + [...word].length;
    const event = spoken.find(({ text_position: position }) => position > start && position <= end);
    // Lone marks are not said, and some short words only together with the one before.
    const last = words.at(-1);
    if (event) words.push({ text: word, seconds: SILENCE_SECONDS + event.audio_position / 1000 });
    else if (last) last.text += ` ${word}`;
  }
  return words;
};

/** Each kana takes the same time. */
const timeJapaneseWords = async (text: string, seconds: number): Promise<SpokenWord[]> => {
  const words = await listJapaneseWords(text);
  const whole = words.reduce((sum, { length }) => sum + length, 0);
  let said = 0;
  return words.map((word) => {
    const begin = SILENCE_SECONDS + (seconds * said) / whole;
    said += word.length;
    return { text: word.text, seconds: begin };
  });
};

/** The French voice takes "dos" for an English word. As long as before, so that each word keeps its place. */
const toFrenchReading = (text: string) => text.replace(/\bdos\b/g, 'dau');

let loading: Promise<Synthesiser> | undefined;

/** A WAV recording of the text, and where its words are. Making one keeps a processor busy for a while. */
export const synthesise = async (language: LanguageCode, text: string): Promise<SpokenText> => {
  const voice = voices[language];
  let { name } = voice;
  let reading = text;
  if (language === 'fr-FR') reading = toFrenchReading(text);
  if (language === 'ja-JP') reading = await toJapaneseReading(text);
  if (language === 'ko-KR') reading = toKoreanReading(text);
  if (language === 'zh-CN') reading = toChineseReading(text);
  if (language === 'he-IL' && hasVowelPoints(text)) {
    name = 'eo';
    reading = toHebrewReading(text);
  }
  loading ??= loadSynthesiser();
  const synthesiser = await loading;
  if (synthesiser.set_voice(name) !== 0) throw new Error(`The voice "${name}" is missing`);
  synthesiser.set_rate(voice.wordsPerMinute);
  synthesiser.set_pitch(voice.pitch);
  synthesiser.set_range(voice.range ?? 50);
  const parts: Int16Array[] = [];
  const events: SpeechEvent[] = [];
  synthesiser.synthesize(reading, (samples, newEvents = []) => {
    if (samples) parts.push(samples);
    events.push(...newEvents);
  });
  const sampleRate = synthesiser.get_samplerate();
  const seconds = parts.reduce((sum, part) => sum + part.length, 0) / sampleRate;
  return {
    recording: toWave(parts, sampleRate),
    words:
      language === 'ja-JP'
        ? await timeJapaneseWords(text, seconds)
        : timeWords(language === 'fr-FR' ? text : reading, events),
  };
};
