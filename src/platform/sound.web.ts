/*
 * Plays sounds through one shared AudioContext, decoding a file whole when it is opened. Touches
 * and key presses resume the context, and a play waits briefly for it before it starts a source.
 * Each sound counts its plays, so a play that was replaced or stopped ends without a report.
 */
import { readBlob } from './browserFiles';
import type { Sound } from './sound';

let context: AudioContext | undefined;

/** One for all: once a touch has let it sound, browsers let it sound without further touches. */
const getContext = () => {
  context ??= new AudioContext();
  return context;
};

const unlock = () => void getContext().resume();
// Listening in the capture phase hears these events even when an element stops them from bubbling.
for (const event of ['pointerdown', 'pointerup', 'keydown']) {
  window.addEventListener(event, unlock, { capture: true, passive: true });
}

const BLOCKED_AFTER_MS = 300;

/** A browser that was not touched yet keeps the context waiting, without an error. */
const canSound = async (audio: AudioContext) => {
  if (audio.state !== 'running') {
    // resume can stay pending until the page is touched, so the wait ends after 300 ms and the
    // state decides.
    await Promise.race([
      audio.resume(),
      new Promise((resolve) => setTimeout(resolve, BLOCKED_AFTER_MS)),
    ]);
  }
  return audio.state === 'running';
};

export const setPlaybackCategory = async () => {
  // Safari obeys the silent switch unless told that this is playback.
  const { audioSession } = navigator as { audioSession?: { type: string } };
  if (audioSession) audioSession.type = 'playback';
};

export const openSound = async (path: string): Promise<Sound> => {
  const audio = getContext();
  const blob = /^(https?|data|blob):/.test(path)
    ? await (await fetch(path)).blob()
    : await readBlob(path);
  const buffer = await audio.decodeAudioData(await blob.arrayBuffer());
  const duration = buffer.duration * 1000;

  let source: AudioBufferSourceNode | undefined;
  let startedAt = 0;
  let newestPlay = 0;

  const forgetPlay = () => {
    // Raised before the source stops, because stopping fires onended later, and that call must
    // find its play outdated.
    newestPlay += 1;
    source?.stop();
    source?.disconnect();
    source = undefined;
  };

  return {
    duration,
    // Counted on the context's clock: started at 12 s, it gives 500 at 12.5 s. Without a source it
    // is 0.
    getPosition: () =>
      source ? Math.min(duration, Math.max(0, (audio.currentTime - startedAt) * 1000)) : 0,
    play(onEnd) {
      forgetPlay();
      const thisPlay = newestPlay;
      const end = (isSuccess: boolean) => {
        if (thisPlay !== newestPlay) return;
        forgetPlay();
        onEnd?.(isSuccess);
      };
      const start = async () => {
        if (!(await canSound(audio))) return end(false);
        // A stop or a newer play may have come while canSound was waiting.
        if (thisPlay !== newestPlay) return;
        // A source node can be started only once, so each play makes a new one.
        source = audio.createBufferSource();
        source.buffer = buffer;
        source.connect(audio.destination);
        source.onended = () => end(true);
        startedAt = audio.currentTime;
        source.start();
      };
      start().catch(() => end(false));
    },
    async stop() {
      forgetPlay();
    },
    release: forgetPlay,
  };
};
