import type { SpeechEvent, Synthesiser } from '@echogarden/espeak-ng-emscripten';
import type { LanguageCode } from '@tavrel/models';

type Voice = { name: string; wordsPerMinute: number; pitch: number; range?: number };

/** Slower than the synthesiser's usual 175 words a minute: the listener is learning. */
export const voices: Record<LanguageCode, Voice> = {
  'de-DE': { name: 'de', wordsPerMinute: 140, pitch: 45 },
  'en-US': { name: 'en-us', wordsPerMinute: 145, pitch: 45 },
  'es-ES': { name: 'es', wordsPerMinute: 140, pitch: 45 },
  'es-MX': { name: 'es-419', wordsPerMinute: 140, pitch: 50 },
  'fr-FR': { name: 'fr', wordsPerMinute: 140, pitch: 45 },
  // Esperanto has the vowels and consonants of Hebrew; the Hebrew voice leaves out most vowels.
  'he-IL': { name: 'eo', wordsPerMinute: 130, pitch: 45 },
  'it-IT': { name: 'it', wordsPerMinute: 140, pitch: 45 },
  'ja-JP': { name: 'ja', wordsPerMinute: 135, pitch: 50 },
  'ko-KR': { name: 'ko', wordsPerMinute: 135, pitch: 45 },
  'nl-NL': { name: 'nl', wordsPerMinute: 140, pitch: 45 },
  'pt-BR': { name: 'pt-br', wordsPerMinute: 140, pitch: 45 },
  'ru-RU': { name: 'ru', wordsPerMinute: 135, pitch: 45 },
  'zh-CN': { name: 'cmn', wordsPerMinute: 130, pitch: 50, range: 95 },
};

/** The fastest rate, for those who only want to know which sounds come. */
const HURRIED = 450;

type Engine = { synthesiser: Synthesiser; memory: () => Uint8Array };

let loading: Promise<Engine> | undefined;
/** The voice that speaks now. Changing it takes longer than a word. */
let current: string | undefined;

const load = async (): Promise<Engine> => {
  const { default: createModule } = await import('@echogarden/espeak-ng-emscripten');
  const module = await createModule();
  // The memory moves when it grows.
  return { synthesiser: new module.eSpeakNGWorker(), memory: () => module.HEAPU8 };
};

const getEngine = () => {
  loading ??= load();
  return loading;
};

/** Whoever calls this speaks before waiting for anything: others want other voices. */
const setVoice = (synthesiser: Synthesiser, name: string) => {
  if (name !== current && synthesiser.set_voice(name) !== 0) {
    throw new Error(`The voice "${name}" is missing`);
  }
  current = name;
};

/** Speaks what the synthesiser is given: text, its names for sounds in `[[...]]`, or both. */
export const say = async (language: LanguageCode, said: string, isHurried = false) => {
  const voice = voices[language];
  const { synthesiser } = await getEngine();
  setVoice(synthesiser, voice.name);
  synthesiser.set_rate(isHurried ? HURRIED : voice.wordsPerMinute);
  synthesiser.set_pitch(voice.pitch);
  synthesiser.set_range(voice.range ?? 50);
  const parts: Int16Array[] = [];
  const events: SpeechEvent[] = [];
  synthesiser.synthesize(said, (samples, newEvents = []) => {
    if (samples) parts.push(samples);
    events.push(...newEvents);
  });
  return { parts, events, sampleRate: synthesiser.get_samplerate() };
};

/**
 * How a voice would read a text, in the synthesiser's own names for sounds, as `[[...]]` takes them:
 * `k_O_f_'i` for "koffie".
 */
export const nameSounds = async (voice: string, text: string): Promise<string> => {
  const { synthesiser, memory } = await getEngine();
  setVoice(synthesiser, voice);
  const { ptr } = synthesiser.convert_to_phonemes(text, false);
  const bytes = memory();
  return Buffer.from(bytes.subarray(ptr, bytes.indexOf(0, ptr))).toString();
};
