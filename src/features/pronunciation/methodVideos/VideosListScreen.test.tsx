/*
 * Checks the video list against a test store: when it loads, what it shows after a failure or an
 * empty answer, and how watched videos are ordered. Each test opens the screen afresh and then
 * dispatches the results of loading by hand.
 */
import type { TheMethodVideo } from '@tavrel/models';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { fetchLearnDataFailed, fetchMethodVideos, fetchMethodVideosSucceeded } from '#/state/learn';
import { updateUserLocalPreferences } from '#/state/preferences';
import { startAppStore } from '#/state/testStore';
import { VideosListScreen } from './VideosListScreen';

jest.mock('#/services/analytics', () => ({ analytics: { track: () => {} } }));
jest.mock('#/navigation/navigationApi', () => ({ navigationApi: {} }));
// A string in place of a component renders as a plain element of that name, so the real header and
// spinner are not needed.
jest.mock('#/ui-kit/MainHeader', () => ({ MainHeader: 'MainHeader' }));
jest.mock('#/ui-kit/Spinner', () => ({ Spinner: 'Spinner' }));

/**
 * Given through the context below, since no SafeAreaProvider is there to measure them.
 */
const insets = { top: 0, right: 0, bottom: 0, left: 0 };
/**
 * Without first_view the video counts as unwatched; the title doubles as the id, so titles must
 * differ within a list.
 */
const createVideo = (title: string, first_view?: string): TheMethodVideo => ({
  id: title,
  title,
  first_view,
  duration: 1,
  section: 'videos',
  url: 'https://example.org/video.mp4',
});

const open = async () => {
  const { seen, store } = startAppStore();
  // The screen renders nothing without a language pair, so this has to come before the render.
  store.dispatch(updateUserLocalPreferences({ currentUserLanguageCode: 'en-US_es-MX' }));
  await render(
    <Provider store={store}>
      <SafeAreaInsetsContext.Provider value={insets}>
        <VideosListScreen
          route={{ params: { sectionTitle: 'Videos of ours', videoSection: 'videos' } }}
        />
      </SafeAreaInsetsContext.Provider>
    </Provider>,
  );
  return {
    // The dispatch runs inside act, so the screen has rendered the new state before a test looks
    // at it.
    change: (action: Parameters<typeof store.dispatch>[0]) =>
      act(async () => void store.dispatch(action)),
    // Counts the load requests among the actions seen since the store started, including the one
    // sent on mount.
    countLoads: () => seen.filter(({ type }) => type === fetchMethodVideos.type).length,
  };
};

test('a list that did not load can be asked for again; an empty one is asked for once', async () => {
  const { change, countLoads } = await open();
  await change(fetchLearnDataFailed());
  expect(screen.getByText('Something went wrong.')).toBeTruthy();
  expect(screen.queryByText('Great job!')).toBeNull();
  await userEvent.press(screen.getByText('Try again'));
  // One load from mounting and one from the button.
  expect(countLoads()).toBe(2);
  await change(fetchMethodVideosSucceeded([]));
  expect(screen.getByText('Great job!')).toBeTruthy();
  // Still two: an empty answer must not start another load, or an empty section would load
  // forever.
  expect(countLoads()).toBe(2);
});

test('what was watched last comes first, and of two at once the later one', async () => {
  const { change } = await open();
  const [early, late] = ['2024-01-01T10:00:00Z', '2024-02-01T10:00:00Z'];
  await change(
    fetchMethodVideosSucceeded([
      createVideo('one', early),
      createVideo('two', late),
      createVideo('new'),
      createVideo('three', late),
    ]),
  );
  expect(screen.getByText('new')).toBeTruthy();
  expect(screen.queryByText('one')).toBeNull();
  await userEvent.press(screen.getByText('Watched Videos'));
  const titles = screen.getAllByText(/^(one|two|three|new)$/).map(({ props }) => props.children);
  // Without 'new' the list is one, two, three; reversed it is three, two, one. The sort keeps
  // 'three' before 'two', as their times are equal, and leaves the earlier 'one' last.
  expect(titles).toEqual(['three', 'two', 'one']);
});
