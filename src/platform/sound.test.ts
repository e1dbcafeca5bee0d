/*
 * Tests how a play reports its end, over a mocked player whose status events are sent by hand. The
 * tests share that player and its set of listeners.
 */
import { openSound } from './sound';

type Status = { error?: string; didJustFinish?: boolean };

const mockListeners = new Set<(status: Status) => void>();
const mockPlayer = {
  isLoaded: true,
  duration: 2,
  currentTime: 0,
  addListener: (_event: string, listener: (status: Status) => void) => {
    mockListeners.add(listener);
    return { remove: () => mockListeners.delete(listener) };
  },
  seekTo: async () => {},
  play: jest.fn(),
  pause: jest.fn(),
  remove: jest.fn(),
};

jest.mock('expo-audio', () => ({ createAudioPlayer: () => mockPlayer }));
jest.mock('./files', () => ({ displayUri: (path: string) => path, fileExists: async () => true }));

const report = (status: Status) => {
  // Goes over a copy, because listeners remove themselves while they are called.
  for (const listener of [...mockListeners]) listener(status);
};
/**
 * Lets pending promises finish first: play adds its end listener only after seekTo has resolved.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

test.each([
  [{ didJustFinish: true }, true],
  [{ error: 'broken' }, false],
])('a play that ends with %j reports %j, once', async (status, isSuccess) => {
  const sound = await openSound('/a.mp3');
  const onEnd = jest.fn();
  sound.play(onEnd);
  await settle();
  report(status);
  // By now the play is forgotten, so onEnd stays at one call.
  report(status);
  expect(onEnd.mock.calls).toEqual([[isSuccess]]);
});

test('a newer play and a stop silence the one before', async () => {
  const sound = await openSound('/a.mp3');
  const [replaced, stopped] = [jest.fn(), jest.fn()];
  mockPlayer.play.mockClear();
  sound.play(replaced);
  // Comes before the first seek resolves, so the first play finds itself replaced and never
  // reaches the player.
  sound.play(stopped);
  await settle();
  expect(mockPlayer.play).toHaveBeenCalledTimes(1);
  await sound.stop();
  report({ didJustFinish: true });
  expect(replaced).not.toHaveBeenCalled();
  expect(stopped).not.toHaveBeenCalled();
});
