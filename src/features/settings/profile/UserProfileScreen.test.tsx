/*
 * Checks the profile screen against a real store and the progress bar on its own. The first test
 * renders the screen once, then dispatches progress, streak and error actions in turn and reads
 * the changed texts. The second feeds counts straight to the section component. The language has
 * to be in the store before rendering, since the screen draws nothing without one.
 */
import { act, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import {
  fetchLanguageProgressError,
  fetchLanguageProgressSucceeded,
} from '#/state/languageProgress';
import { updateUserLanguage } from '#/state/preferences';
import { startAppStore } from '#/state/testStore';
import { updateUserLanguageProgress } from '#/state/userProgress';
import { PronunciationProgressSection } from './PronunciationProgressSection';
import { UserProfileScreen } from './UserProfileScreen';

jest.mock('#/services/analytics');
jest.mock('#/services/remoteConfigFlags');
// Jest hoists these mocks above the imports, so the screen's modules already load against them.
jest.mock('@react-navigation/native', () => ({ useNavigation: jest.fn() }));

const metrics = {
  frame: { x: 0, y: 0, width: 375, height: 812 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
const langPairCode = 'en-US_de-DE';

test('the tiles tell how far the learner is, and what could not be found', () => {
  const { store } = startAppStore();
  store.dispatch(updateUserLanguage(langPairCode));
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={metrics}>
        <UserProfileScreen />
      </SafeAreaProvider>
    </Provider>,
  );
  const learn = (known: number, withPresetLevel: number) =>
    act(() => {
      const data = { knownWordsCount: known, knownWordsCountWithPresetLevel: withPresetLevel };
      store.dispatch(fetchLanguageProgressSucceeded({ langPairCode, data }));
    });
  // One known word appears in the Known Words tile, while 299 counted with the preset level leaves
  // one word to the next level, so "1 word" is found twice.
  learn(1, 299);
  screen.getByText('A0');
  expect(screen.getAllByText('1 word')).toHaveLength(2);
  learn(0, 10000);
  screen.getByText('C2');
  expect(screen.getAllByText('0 words')).toHaveLength(2);

  const streak = {
    currentStreak: 1,
    maxStreak: 2,
    dailyStreakDate: '',
    pronunciationFlashcards: { error: false, loading: false },
  };
  act(() => {
    store.dispatch(updateUserLanguageProgress({ langPairCode, userLanguageProgress: streak }));
    store.dispatch(fetchLanguageProgressError({ langPairCode }));
  });
  screen.getByText('1 day');
  screen.getByText('2 days');
  // One stat of Known Words plus two of CEFR Level make three. The streak tile never takes the
  // error flag, so its days stay readable.
  expect(screen.getAllByText('Not found')).toHaveLength(3);
});

test.each([
  [45, 90, 50],
  [100, 90, 100],
  [0, 0, undefined],
])('%d of %d pronunciation cards fill the bar to %s %%', (count, maxCount, share) => {
  render(
    <PronunciationProgressSection
      title="Ear Training"
      count={count}
      maxCount={maxCount}
      isError={false}
      isLoading={false}
    />,
  );
  // An undefined share stands for the 0 of 0 case, where no bar may exist at all.
  if (share) expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({ now: share });
  else expect(screen.queryByRole('progressbar')).toBeNull();
});
