/*
 * Records a voice while a control is held and plays the result back, handing one state object to
 * onChange after each change. press and letGo only note whether the finger is down; followPress
 * compares that with isRecording and begins start or stop. Both go through run, which calls
 * followPress again at the end, so that a finger lifted during the permission question stops the
 * recorder as soon as it has started. The owner calls release last, and from then on no state is
 * reported.
 */
import { device } from '#/platform/device';
import { removeFile } from '#/platform/files';
import { type AndroidPermission, requestPermissions } from '#/platform/permissions';
import { createRecorder } from '#/platform/recorder';
import { logFailure } from '#/services/logFailure';

export type VoiceRecordingState = {
  /** A finger holds the record control. */
  isPressed: boolean;
  isRecording: boolean;
  recordedMs: number;
  hasRecording: boolean;
  /** The recording's local file. */
  path?: string;
  isPlaying: boolean;
};

export const noRecording: VoiceRecordingState = {
  isPressed: false,
  isRecording: false,
  recordedMs: 0,
  hasRecording: false,
  isPlaying: false,
};

type Options = {
  /** What is shorter is thrown away; a recording that reaches the longest time ends by itself. */
  limits: { shortestMs: number; longestMs: number };
  onChange: (state: VoiceRecordingState) => void;
  onRecorded?: () => void;
  onLimitReached?: () => void;
  /** The learner has to allow the microphone in the settings. */
  onMicrophoneMissing: () => void;
};

const STORAGE_UNASKED_FROM_LEVEL = 29;

/**
 * Off Android no question is asked here and the answer is yes. On Android one refusal among the
 * permissions is enough for a no.
 */
const isRecordingAllowed = async (): Promise<boolean> => {
  if (device.platform !== 'android') return true;
  const permissions: AndroidPermission[] = ['android.permission.RECORD_AUDIO'];
  // Level 28 asks for three permissions, level 29 for the microphone alone.
  if (device.apiLevel < STORAGE_UNASKED_FROM_LEVEL) {
    permissions.push(
      'android.permission.WRITE_EXTERNAL_STORAGE',
      'android.permission.READ_EXTERNAL_STORAGE',
    );
  }
  const answers = await requestPermissions(permissions);
  return Object.values(answers).every((answer) => answer === 'granted');
};

/** The recorder of one button: it runs while the button is held, and plays what it heard. */
export const createVoiceRecording = ({
  limits,
  onChange,
  onRecorded,
  onLimitReached,
  onMicrophoneMissing,
}: Options) => {
  const recorder = createRecorder();
  let state = noRecording;
  let take: string | undefined;
  let isBusy = false;
  let isReleased = false;
  // Stays true after the first failure, so any later failed start sends the learner to the
  // settings.
  let hasFailedToStart = false;
  // A touch that the system interrupts to ask a question must not ask it again and again.
  let hasPressBeenTried = false;

  // Callbacks of the recorder can still arrive after release; they end here instead of reaching
  // the owner.
  const change = (next: Partial<VoiceRecordingState>) => {
    if (isReleased) return;
    state = { ...state, ...next };
    onChange(state);
  };

  /** One thing at a time; a press or a release that came meanwhile is looked at afterwards. */
  const run = async (task: () => Promise<void>) => {
    isBusy = true;
    try {
      await task();
    } finally {
      isBusy = false;
    }
    followPress();
  };

  const forgetTake = () => {
    if (take) removeFile(take).catch((error) => logFailure('The recording was not removed', error));
    take = undefined;
  };

  const stopPlayer = async () => {
    await recorder.stopPlayer().catch((error) => logFailure('The recording did not stop', error));
    change({ isPlaying: false });
  };

  const start = async () => {
    let isAllowed: boolean;
    try {
      isAllowed = await isRecordingAllowed();
    } catch (error) {
      logFailure('The permission request failed', error);
      return;
    }
    // The question may stay open for long, and the owner may have gone by the time it is answered.
    if (isReleased) return;
    if (!isAllowed) {
      onMicrophoneMissing();
      return;
    }
    try {
      // Each progress report also checks the longest time, since no other event comes while the
      // finger rests.
      await recorder.startRecorder(undefined, (recordedMs) => {
        change({ recordedMs });
        followPress();
      });
      // The first release came before the recorder had started, so it is let go once more.
      if (isReleased) recorder.release();
      change({ isRecording: true });
    } catch (error) {
      logFailure('The recorder did not start', error);
      if (isReleased) return;
      if (hasFailedToStart) onMicrophoneMissing();
      hasFailedToStart = true;
      await stopPlayer();
    }
  };

  const stop = async () => {
    try {
      take = await recorder.stopRecorder();
    } catch (error) {
      logFailure('The recorder did not stop', error);
    }
    if (isReleased) {
      forgetTake();
      return;
    }
    // With shortestMs at 500, a take of 300 ms is removed and recordedMs returns to 0, while one
    // of 500 ms is kept. forgetTake has to run before change, which reads the path from take.
    const isLongEnough = state.recordedMs >= limits.shortestMs;
    if (!isLongEnough) forgetTake();
    // A kept recording clears isPressed, so a press made during the stop is dropped. After a short
    // one isPressed stays, and such a press starts the next recording.
    change({
      isRecording: false,
      hasRecording: isLongEnough,
      path: take,
      ...(isLongEnough ? { isPressed: false } : { recordedMs: 0 }),
    });
    if (isLongEnough) onRecorded?.();
  };

  const followPress = () => {
    if (isBusy || isReleased) return;
    const { isPressed, isRecording, recordedMs } = state;
    if (isRecording) {
      const isAtLimit = recordedMs >= limits.longestMs;
      if (isAtLimit) onLimitReached?.();
      if (isAtLimit || !isPressed) void run(stop);
    } else if (isPressed && !hasPressBeenTried) {
      hasPressBeenTried = true;
      void run(start);
    }
  };

  return {
    press: () => {
      hasPressBeenTried = false;
      change({ isPressed: true });
      followPress();
    },
    letGo: () => {
      change({ isPressed: false });
      followPress();
    },
    /** Plays the recording, or stops it. Resolves with true when it has begun to play. */
    togglePlaying: async (): Promise<boolean> => {
      // While a start, a stop or another toggle is under way the request is refused, not queued.
      if (isBusy) return false;
      let hasBegun = false;
      await run(async () => {
        if (state.isPlaying) return stopPlayer();
        try {
          if (!take) throw new Error('There is no file to play');
          await recorder.startPlayer(take, ({ position, duration }) => {
            if (position >= duration) void stopPlayer();
          });
          hasBegun = true;
          change({ isPlaying: true });
        } catch (error) {
          logFailure('The recording did not play', error);
        }
      });
      return hasBegun;
    },
    remove: () => {
      if (state.isPlaying) void stopPlayer();
      forgetTake();
      change({ hasRecording: false, path: undefined, recordedMs: 0 });
    },
    release: () => {
      // Set before anything else, so that what the next calls set off finds the recording already
      // released.
      isReleased = true;
      recorder.release();
      forgetTake();
    },
  };
};
