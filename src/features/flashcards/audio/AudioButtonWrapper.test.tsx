/*
 * Checks the single and the list audio button against a mocked audio manager in which nothing
 * loads or finishes by itself. Each requested recording is queued in `mockLoads` and each started
 * one in `mockPlayers`; `load` and `end` settle them by index. The tests can so choose the order
 * of events and read the state from the rendered text.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { AudioButtonWrapper, type AudioButtonWrapperProps } from './AudioButtonWrapper';
import { MultiAudioButtonWrapper } from './MultiAudioButtonWrapper';

/**
 * Jest lifts `jest.mock` above the imports and lets its factories use outer variables only if
 * their names begin with `mock`.
 */
type MockPlayer = { url: string; end: (isSuccess: boolean) => void; isReleased: boolean };
const mockPlayers: MockPlayer[] = [];
const mockLoads: { url: string; resolve: () => void; reject: (error: Error) => void }[] = [];
const mockTrack = jest.fn();

jest.mock('#/services/analytics', () => ({
  analytics: { track: (...args: unknown[]) => mockTrack(...args) },
}));
jest.mock('#/ui-kit/TouchableOpacity', () => ({}));
jest.mock('./audioManager', () => ({
  getPlayer: (url: string) =>
    new Promise((resolve, reject) => {
      const player = { url, end: () => {}, isReleased: false };
      mockLoads.push({ url, resolve: () => resolve(player), reject });
    }),
  play: (player: MockPlayer) =>
    new Promise<void>((resolve, reject) => {
      // Playing replaces the empty `end`, so a test can finish or break off this very playback.
      mockPlayers.push(player);
      player.end = (isSuccess) => (isSuccess ? resolve() : reject());
    }),
  stop: async () => {},
  release: (player?: MockPlayer) => {
    if (player) player.isReleased = true;
  },
}));

const onEnd = jest.fn();
const button = (props: Partial<AudioButtonWrapperProps> = {}) => (
  <AudioButtonWrapper
    url="a"
    onEnd={onEnd}
    render={({ isPlaying, hasFailed }) => (
      <Text>{isPlaying ? 'playing' : hasFailed ? 'failed' : 'idle'}</Text>
    )}
    {...props}
  />
);
const tap = () => fireEvent.press(screen.getByRole('button'));
/**
 * The async `act` lets promise callbacks and state updates run before the next expectation.
 */
const load = (index: number) => act(async () => mockLoads[index]!.resolve());
const end = (index: number, isSuccess = true) =>
  act(async () => mockPlayers[index]!.end(isSuccess));

beforeEach(() => {
  // Emptied in place, because the mocks keep using these same arrays.
  mockPlayers.length = 0;
  mockLoads.length = 0;
  onEnd.mockClear();
  mockTrack.mockClear();
});

test('of two taps only the newer one plays', async () => {
  render(button());
  tap();
  tap();
  // The newer load finishes first and the older one after it, which must not start a second
  // playback. Player 0 therefore belongs to load 1.
  await load(1);
  await load(0);
  expect(mockPlayers).toHaveLength(1);
  await end(0);
  expect(screen.getByText('idle')).toBeTruthy();
  expect(onEnd).toHaveBeenCalledTimes(1);
  expect(mockPlayers[0]!.isReleased).toBe(true);
  // Both taps are tracked, even the one that was overtaken.
  expect(mockTrack).toHaveBeenCalledTimes(2);
});

test('a recording that breaks off or cannot be had shows as failed and ends', async () => {
  render(button());
  tap();
  await load(0);
  await end(0, false);
  expect(screen.getByText('failed')).toBeTruthy();
  tap();
  // The button shows as playing while the recording is still loading.
  expect(screen.getByText('playing')).toBeTruthy();
  await act(async () => mockLoads[1]!.reject(new Error('offline')));
  expect(screen.getByText('failed')).toBeTruthy();
  expect(onEnd).toHaveBeenCalledTimes(2);
});

test('it plays by itself while that is switched on', async () => {
  const loads = () => mockLoads.map(({ url }) => url).join('');
  const { rerender, unmount } = render(button());
  rerender(button({ url: 'b' }));
  expect(loads()).toBe('');
  // Three things start a load in turn: switching `autoPlay` on, a new url, and a new
  // `triggerAutoPlayProp` with the same url. That gives `bcc`.
  for (const props of [{ url: 'b' }, { url: 'c' }, { url: 'c', triggerAutoPlayProp: 'BACK' }]) {
    rerender(button({ ...props, autoPlay: true }));
  }
  expect(loads()).toBe('bcc');
  await load(2);

  rerender(button({ url: 'c', triggerAutoPlayProp: 'BACK', autoPlay: true, shouldStop: true }));
  expect(screen.getByText('idle')).toBeTruthy();
  expect(mockPlayers[0]!.isReleased).toBe(true);

  // This is load 3, and switching `autoPlay` off cancels it. The tap below makes load 4, which
  // arrives after the unmount, so the number of players stays at one.
  rerender(button({ url: 'd', autoPlay: true }));
  rerender(button({ url: 'd', autoPlay: false }));
  expect(screen.getByText('idle')).toBeTruthy();
  tap();
  unmount();
  await load(4);
  expect(mockPlayers).toHaveLength(1);
  // Being stopped or unmounted does not count as reaching the end.
  expect(onEnd).not.toHaveBeenCalled();
});

test('a list plays in order, up to the recording that cannot be had, and not again when equal', async () => {
  // Each call builds a new array with equal urls, so the rerender shows that the contents count
  // and not the identity.
  const list = () => (
    <MultiAudioButtonWrapper
      autoPlay
      urls={['a', 'b', 'c']}
      onEnd={onEnd}
      render={({ hasFailed }) => <Text>{hasFailed ? 'failed' : 'fine'}</Text>}
    />
  );
  render(list());
  await load(0);
  await end(0);
  screen.rerender(list());
  await act(async () => mockLoads[1]!.reject(new Error('offline')));
  expect(screen.getByText('failed')).toBeTruthy();
  // After `b` fails, `c` is not requested, and `onEnd` comes once for the whole list.
  expect(mockLoads.map(({ url }) => url)).toEqual(['a', 'b']);
  expect(onEnd).toHaveBeenCalledTimes(1);
});
