declare module '@echogarden/espeak-ng-emscripten' {
  /** The operations that we call; the package brings no types of its own. */
  export type SpeechEvent = {
    type: string;
    /** Of the text's characters, the first being 1; a sound has that of its word. */
    text_position: number;
    /** In milliseconds. */
    audio_position: number;
    /** Of a sound: its name in IPA. */
    id?: string | number;
  };
  export type Synthesiser = {
    set_voice: (name: string) => number;
    set_rate: (wordsPerMinute: number) => void;
    set_pitch: (pitch: number) => void;
    /** How much the pitch changes, from 0 to 99. */
    set_range: (range: number) => void;
    get_samplerate: () => number;
    synthesize: (
      text: string,
      onAudio: (samples: Int16Array | null, events?: SpeechEvent[]) => void,
    ) => void;
    /** Where the names of the text's sounds stand in memory, up to a zero. */
    convert_to_phonemes: (text: string, inIpa: boolean) => { ptr: number };
  };
  const createModule: () => Promise<{
    eSpeakNGWorker: new () => Synthesiser;
    HEAPU8: Uint8Array;
  }>;
  export default createModule;
}
