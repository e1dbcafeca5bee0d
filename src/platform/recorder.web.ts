/*
 * Records the microphone with MediaRecorder, gathers the sound in memory and writes it to a file
 * once the recorder has stopped. `startRecorder` prepares the promise of the saved file, and
 * `endTake` triggers the stop and hands that promise on. One take runs at a time; playing is left
 * to the recording player.
 */
import { createTemporaryPath, writeBlob } from './browserFiles';
import { requestPermissions } from './permissions';
import type { Recorder } from './recorder';
import { createRecordingPlayer } from './recordingPlayer';

const INTERVAL_MS = 40;

// The clouds and other phones play mp4 best; browsers that can't record it give webm or ogg.
const FORMATS = [
  ['audio/mp4', 'm4a'],
  ['audio/webm', 'webm'],
  ['audio/ogg', 'ogg'],
] as const;

const chooseFormat = () => {
  // The first supported format wins, so the order of the list is the order of preference.
  const format = FORMATS.find(([type]) => MediaRecorder.isTypeSupported(type));
  if (!format) throw new Error('This browser records no known sound format');
  return format;
};

type Take = {
  finish: (isReporting: boolean) => void;
  saved: Promise<string>;
};

export const createRecorder = (): Recorder => {
  const player = createRecordingPlayer();
  let take: Take | undefined;

  const endTake = async (isReporting: boolean) => {
    if (!take) throw new Error('Nothing is being recorded');
    const { finish, saved } = take;
    // Cleared before the file is written: a second stop throws instead of ending the same take
    // twice.
    take = undefined;
    finish(isReporting);
    return saved;
  };

  return {
    async startRecorder(path, onPosition) {
      if (take) throw new Error('A recording runs already');
      const [mimeType, extension] = chooseFormat();
      await requestPermissions(['android.permission.RECORD_AUDIO']);
      const stream = await navigator.mediaDevices.getUserMedia({ audio: true });
      const media = new MediaRecorder(stream, { mimeType });
      const parts: Blob[] = [];
      media.ondataavailable = ({ data }) => parts.push(data);

      const startedAt = await new Promise<number>((resolve, reject) => {
        media.onstart = () => resolve(performance.now());
        media.onerror = () => reject(new Error('The recorder failed'));
        media.start();
      });
      const report = () => onPosition(performance.now() - startedAt);
      const timer = setInterval(report, INTERVAL_MS);

      const saved = new Promise<void>((resolve) => {
        // The recorder hands over its last data before `stop` fires, so `parts` is complete here.
        media.onstop = () => resolve();
      }).then(async () => {
        clearInterval(timer);
        for (const track of stream.getTracks()) track.stop();
        // With webm, `a/take.m4a` becomes `a/take.webm`, and a name without an extension gets one.
        const target = path
          ? path.replace(/(\.[^./]*)?$/, `.${extension}`)
          : createTemporaryPath(extension);
        await writeBlob(target, new Blob(parts, { type: mimeType }));
        return target;
      });
      const finish = (isReporting: boolean) => {
        // The timer goes first, so the report below is the last one.
        clearInterval(timer);
        if (isReporting) report();
        // A recorder whose stream ended has stopped by itself; `saved` then settles without this
        // call.
        if (media.state !== 'inactive') media.stop();
      };
      take = { finish, saved };
    },
    stopRecorder: () => endTake(true),
    startPlayer: player.start,
    stopPlayer: player.stop,
    release() {
      player.stop();
      if (take) endTake(false).catch((error) => console.warn('The take was lost', error));
    },
  };
};
