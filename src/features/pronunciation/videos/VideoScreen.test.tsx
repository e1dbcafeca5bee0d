/*
 * Tests when the video screen reports the end of a video and when it closes. The native player is
 * replaced by a mock that hands its onEnd and onError to the tests, so they can end or fail the
 * video at will. Navigation is mocked as well, so going back is only counted and the screen stays
 * mounted. Each test starts with open, which clears the counts and renders the screen with new
 * callbacks.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { navigationApi } from '#/navigation/navigationApi';
import { createListeners } from '#/platform/listeners';
import { config } from '#/ui-kit/config';
import { VideoScreen, type VideoScreenParams } from './VideoScreen';

/**
 * The mock prefix is required: Jest moves jest.mock calls to the top of the file, and lets their
 * factories use outer variables only with such names.
 */
let mockEnd: () => void;
let mockFail: () => void;
const mockSeek = jest.fn();

jest.mock('#/platform/Video', () => ({
  Video: (props: { onEnd: () => void; onError: () => void; ref: { current: unknown } }) => {
    const { onEnd, onError, ref } = props;
    // Set anew on each render, so the tests call the handlers of the latest one.
    mockEnd = onEnd;
    mockFail = onError;
    // Stands in for the native player's handle, so that a rewatch can be observed as a seek.
    ref.current = { seek: mockSeek, play: () => {} };
    return null;
  },
}));
jest.mock('#/navigation/navigationApi', () => ({ navigationApi: { goBack: jest.fn() } }));
jest.mock('react-native-safe-area-context', () => ({
  useSafeAreaInsets: () => ({ top: 0, right: 0, bottom: 0, left: 0 }),
}));
jest.mock('#/ui-kit/useSwipeRightFromLeftGesture', () => ({
  useSwipeRightFromLeftGesture: () => {},
}));

const open = async (params: Partial<VideoScreenParams>) => {
  // The mocks for navigation and seeking are shared by all tests, so their earlier calls must go
  // first.
  jest.clearAllMocks();
  const [onBack, onFinish, rewatch] = [jest.fn(), jest.fn(), createListeners<[]>()];
  const video = { title: 'The r', duration: 1, url: 'https://example.org/r.mp4' };
  // The given parameters come last and so replace the defaults.
  const all = { video, onBack, onFinish, rewatchObservable: rewatch.add, ...params };
  await render(<VideoScreen route={{ params: { shouldGoBackOnFinish: false, ...all } }} />);
  return { onBack, onFinish, rewatch };
};
/**
 * Looks up mockEnd only when called, and waits until React has handled the updates that follow.
 */
const end = () => act(async () => mockEnd());

test.each([
  { platform: 'android', closed: 1 },
  { platform: 'ios', closed: 0 },
])('on $platform the second end closes the screen $closed times', async ({ platform, closed }) => {
  // The screen reads the platform flags when a video ends, so changing them here is enough. They
  // keep the last row's values for the tests that follow.
  Object.assign(config, { isAndroid: platform === 'android', isIos: platform === 'ios' });
  const { onBack, onFinish, rewatch } = await open({});
  await end();
  expect(navigationApi.goBack).not.toHaveBeenCalled();
  // Rewatching must start at 0 but not count as a new viewing: after the second end onFinish has
  // still been called once.
  await act(async () => rewatch.call());
  expect(mockSeek).toHaveBeenCalledWith(0);
  await end();
  expect(onFinish).toHaveBeenCalledTimes(1);
  expect(navigationApi.goBack).toHaveBeenCalledTimes(closed);
  // When the second end closes the screen, onBack hears true, as the video had ended.
  expect(onBack.mock.calls).toEqual(closed ? [[true]] : []);
});

test('two quick taps on Back close one screen, and tell that the video has not ended', async () => {
  const { onBack, onFinish } = await open({});
  await userEvent.press(screen.getByText('Back'));
  // The mocked goBack leaves the button in place, so this tap does reach the screen and has to be
  // ignored there.
  await userEvent.press(screen.getByText('Back'));
  expect(navigationApi.goBack).toHaveBeenCalledTimes(1);
  expect(onBack.mock.calls).toEqual([[false]]);
  expect(onFinish).not.toHaveBeenCalled();
});

test('a screen that closes itself reports the end first', async () => {
  const { onBack, onFinish } = await open({ shouldGoBackOnFinish: true });
  await end();
  // Jest numbers calls across all mocks, so a lower number means an earlier call.
  expect(onFinish.mock.invocationCallOrder[0]).toBeLessThan(onBack.mock.invocationCallOrder[0]!);
  expect(navigationApi.goBack).toHaveBeenCalledTimes(1);
});

test('a video that does not load says so, and can be tried again', async () => {
  const { onFinish } = await open({});
  await act(async () => mockFail());
  screen.getByText('The video could not be loaded.');
  await userEvent.press(screen.getByText('Try Again'));
  expect(screen.queryByText('The video could not be loaded.')).toBeNull();
  // After the retry the video must work as if it had never failed, its end included.
  await end();
  expect(onFinish).toHaveBeenCalledTimes(1);
});
