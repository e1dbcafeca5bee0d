import {
  AudioModule,
  type AudioRecorder,
  RecordingPresets,
  requestRecordingPermissionsAsync,
  setAudioModeAsync,
} from 'expo-audio';
import { device } from './device';
import { createTemporaryPath, moveFile } from './files';
import { createRecordingPlayer, type PlaybackPosition } from './recordingPlayer';
import { setPlaybackCategory } from './sound';

export type Recorder = {
  /**
   * Records into `path`, or a temporary file, and resolves once it runs. Position reports (in
   * milliseconds) come at least every 50 ms, the last one before `stopRecorder` resolves.
   */
  startRecorder: (
    path: string | undefined,
    onPosition: (position: number) => void,
  ) => Promise<void>;
  /** Gives the take's real path: its extension follows the format that the device records. */
  stopRecorder: () => Promise<string>;
  /** Plays any local file, as a rule the take. */
  startPlayer: (path: string, onPosition: (report: PlaybackPosition) => void) => Promise<void>;
  stopPlayer: () => Promise<void>;
  /** Ends whatever runs, without reports; the take stays. */
  release: () => void;
};

const INTERVAL_MS = 50;
const { android, ios, web: _web, ...common } = RecordingPresets.HIGH_QUALITY!;

type Take = {
  recorder: AudioRecorder;
  path: string | undefined;
  report: () => void;
  timer: ReturnType<typeof setInterval>;
};

export const createRecorder = (): Recorder => {
  const player = createRecordingPlayer();
  let take: Take | undefined;

  const endTake = async (isReporting: boolean) => {
    if (!take) throw new Error('Nothing is being recorded');
    const ended = take;
    take = undefined;
    clearInterval(ended.timer);
    if (isReporting) ended.report();
    await ended.recorder.stop();
    await setPlaybackCategory();
    return ended;
  };

  return {
    async startRecorder(path, onPosition) {
      if (take) throw new Error('A recording runs already');
      const { granted } = await requestRecordingPermissionsAsync();
      if (!granted) throw new Error('The microphone may not be used');
      await setAudioModeAsync({ allowsRecording: true, playsInSilentMode: true });
      const recorder = new AudioModule.AudioRecorder({
        ...common,
        ...(device.platform === 'ios' ? ios : android),
      } as ConstructorParameters<typeof AudioModule.AudioRecorder>[0]);
      await recorder.prepareToRecordAsync();
      recorder.record();
      const report = () => onPosition(recorder.getStatus().durationMillis);
      take = { recorder, path, report, timer: setInterval(report, INTERVAL_MS) };
    },
    async stopRecorder() {
      const { recorder, path } = await endTake(true);
      if (!recorder.uri) throw new Error('The recorder left no file');
      const target = path?.replace(/(\.[^./]*)?$/, '.m4a') ?? createTemporaryPath('m4a');
      await moveFile(recorder.uri, target);
      return target;
    },
    startPlayer: player.start,
    stopPlayer: player.stop,
    release() {
      player.stop();
      if (take) endTake(false).catch((error) => console.warn('The recorder did not stop', error));
    },
  };
};
