/*
 * Plays one take at a time and reports its position on an interval until it ends. Each start first
 * stops the take before it, and a shared counter tells a start that it was overtaken.
 */
import { openSound, type Sound } from './sound';

export type PlaybackPosition = { position: number; duration: number };

const INTERVAL_MS = 50;

/** Plays a take and reports where it is; the last report has `position` equal to `duration`. */
export const createRecordingPlayer = () => {
  let sound: Sound | undefined;
  let timer: ReturnType<typeof setInterval> | undefined;
  let newestStart = 0;

  const stop = async () => {
    newestStart += 1;
    clearInterval(timer);
    sound?.release();
    sound = undefined;
  };

  const start = async (path: string, onPosition: (report: PlaybackPosition) => void) => {
    await stop();
    const thisStart = newestStart;
    const opened = await openSound(path);
    // A stop or another start while the file was opening has raised the counter, so this late
    // sound is released unplayed.
    if (thisStart !== newestStart) {
      opened.release();
      return;
    }
    sound = opened;
    const { duration } = opened;
    timer = setInterval(() => {
      const position = opened.getPosition();
      if (position < duration) onPosition({ position, duration });
    }, INTERVAL_MS);
    opened.play(() => {
      clearInterval(timer);
      onPosition({ position: duration, duration });
    });
  };

  return { start, stop };
};
