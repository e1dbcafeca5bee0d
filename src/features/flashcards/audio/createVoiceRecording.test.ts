/*
 * Drives a voice recording by press, release and reported position, with the recorder, files and
 * permissions replaced. Time never really passes: a test calls `mockReport` with the length it
 * wants. After each step `settle` lets the pending promises run, and then the state and the
 * callbacks are checked.
 */
import { device } from '#/platform/device';
import { requestPermissions } from '#/platform/permissions';
import {
  createVoiceRecording,
  noRecording,
  type VoiceRecordingState,
} from './createVoiceRecording';

/**
 * The position callback of the latest start; it is set only once `startRecorder` has been called.
 */
let mockReport: (position: number) => void;
const mockRecorder = {
  startRecorder: jest.fn(async (_path: undefined, onPosition: (position: number) => void) => {
    mockReport = onPosition;
  }),
  stopRecorder: jest.fn(async () => '/take.m4a'),
  startPlayer: jest.fn(async () => {}),
  stopPlayer: jest.fn(async () => {}),
  release: jest.fn(),
};
jest.mock('#/platform/recorder', () => ({ createRecorder: () => mockRecorder }));
jest.mock('#/platform/files', () => ({ removeFile: async () => {} }));
jest.mock('#/platform/permissions', () => ({ requestPermissions: jest.fn() }));

/**
 * Names that contain 'AUDIO' get the first answer and all others the second, which equals the
 * first unless given.
 */
const allow = (answer: 'granted' | 'denied', storage = answer) =>
  jest
    .mocked(requestPermissions)
    .mockImplementation(
      async (names) =>
        Object.fromEntries(
          names.map((name) => [name, name.includes('AUDIO') ? answer : storage]),
        ) as never,
    );
/**
 * A timer fires only after the promise callbacks already waiting, and those they queue in turn,
 * have run.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

const create = () => {
  let state: VoiceRecordingState = noRecording;
  const onRecorded = jest.fn();
  const onMicrophoneMissing = jest.fn();
  const onChange = (next: VoiceRecordingState) => {
    state = next;
  };
  const recording = createVoiceRecording({
    limits: { shortestMs: 60, longestMs: 10_000 },
    onChange,
    onRecorded,
    onMicrophoneMissing,
  });
  // `state` is a function, so a test reads the newest state and not the one at creation.
  return { recording, state: () => state, onRecorded, onMicrophoneMissing };
};

// Clearing forgets the calls but keeps the implementations, so a test that changes one affects
// those after it unless it is reset.
beforeEach(() => {
  jest.clearAllMocks();
  Object.assign(device, { platform: 'android', apiLevel: 34 });
  allow('granted');
});

// The shortest length is 60 ms and counts as long enough; 59 is dropped.
test.each([
  [59, false],
  [60, true],
])('after %d ms, that a recording is kept is %s', async (length, isKept) => {
  const { recording, state, onRecorded } = create();
  recording.press();
  await settle();
  mockReport(length);
  recording.letGo();
  await settle();
  expect(state()).toMatchObject({ hasRecording: isKept, isRecording: false, isPressed: false });
  expect(onRecorded).toHaveBeenCalledTimes(isKept ? 1 : 0);
});

test('a finger that is gone before the recorder runs stops it at once; ten seconds end it too', async () => {
  const { recording, state } = create();
  recording.press();
  // Comes before `settle`, while the start is still waiting. No position has been reported, so
  // nothing is kept.
  recording.letGo();
  await settle();
  expect(mockRecorder.stopRecorder).toHaveBeenCalledTimes(1);
  expect(state().hasRecording).toBe(false);

  recording.press();
  await settle();
  // Reaches `longestMs` exactly, and the recording ends and is kept although the finger was never
  // lifted.
  mockReport(10_000);
  await settle();
  expect(state()).toMatchObject({ hasRecording: true, isRecording: false, isPressed: false });
});

test('one press tries once: a broken recorder is excused first, then the settings are offered', async () => {
  const { recording, onMicrophoneMissing } = create();
  mockRecorder.startRecorder.mockRejectedValue(new Error('busy'));
  // The number is how many calls are expected so far: the first failure makes none, the second and
  // third one each.
  for (const missing of [0, 1, 2]) {
    recording.press();
    await settle();
    expect(onMicrophoneMissing).toHaveBeenCalledTimes(missing);
    recording.letGo();
  }
  expect(mockRecorder.startRecorder).toHaveBeenCalledTimes(3);
  // Ends the failures and sets the count back to 0, so the next press counts as 1.
  mockRecorder.startRecorder.mockReset();
  recording.press();
  await settle();
  expect(mockRecorder.startRecorder).toHaveBeenCalledTimes(1);
});

// The last column is the expected number of calls to `onMicrophoneMissing`. A denied storage
// permission blocks recording on level 28 but not on 29, while a denied microphone blocks it on
// 34. The recorder starts just where nothing is missing, hence 1 - missing.
test.each([
  [28, 'granted', 1],
  [29, 'granted', 0],
  [34, 'denied', 1],
] as const)('level %d, microphone %s, storage denied', async (apiLevel, microphone, missing) => {
  Object.assign(device, { apiLevel });
  allow(microphone, 'denied');
  const { recording, onMicrophoneMissing } = create();
  recording.press();
  await settle();
  expect(onMicrophoneMissing).toHaveBeenCalledTimes(missing);
  expect(mockRecorder.startRecorder).toHaveBeenCalledTimes(1 - missing);
});

test('a recorder that starts after the button has gone is stopped', async () => {
  let start = () => {};
  mockRecorder.startRecorder.mockReturnValue(
    new Promise((resolve) => {
      // Keeps the start pending until the test resolves it by hand.
      start = resolve;
    }),
  );
  const { recording } = create();
  recording.press();
  await settle();
  recording.release();
  // Forgets the release made by the call above, so the one counted below comes from the late
  // start.
  mockRecorder.release.mockClear();
  start();
  await settle();
  expect(mockRecorder.release).toHaveBeenCalledTimes(1);
});
