/*
 * Renders the two screens with word sets against a real test store and checks what learners can
 * read, press and open. Each case goes through one helper that fills the store before the first
 * render, then looks at the screen, at the navigation spy or at the list of actions the store has
 * seen. The last test needs no screen and reads the table of celebration texts directly.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { navigationApi } from '#/navigation/navigationApi';
import { deleteLearnData, fetchLearnDataFailed, fetchLearnDataSucceeded } from '#/state/learn';
import { vocabScreenFocused } from '#/state/main';
import {
  dismissVocabSetCelebrationTile,
  updateLanguagePreferences,
  updateUserLocalPreferences,
} from '#/state/preferences';
import { startAppStore } from '#/state/testStore';
import { VocabAndGrammarScreen } from './VocabAndGrammarScreen';
import { VocabSetsScreen } from './VocabSetsScreen';
import { vocabSetCelebrationTextMap } from './vocabSetCelebrationTextMap';

jest.mock('react-native-safe-area-context', () => ({
  useSafeAreaInsets: () => ({ bottom: 0 }),
}));
// The screens are rendered without a navigator, which the real focus hook needs, so a plain effect
// stands in and mounting counts as gaining focus.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: jest.requireActual('react').useEffect,
}));
jest.mock('#/features/flashcards/audio/audioManager', () => ({ preloadAudioUrls: jest.fn() }));
jest.mock('#/ui-kit/MainHeader', () => ({ MainHeader: () => null }));
/**
 * Navigation is recorded but not carried out, so a press can be checked by its arguments.
 */
const navigate = jest.spyOn(navigationApi, 'navigate').mockImplementation();
jest.spyOn(navigationApi, 'getCurrentRoute').mockReturnValue(undefined);

const code = 'en-US_es-MX';
type Sets = { numbers?: number[]; count?: number; celebrated?: number; level?: number };

/**
 * Prepares language, preferences and sets, in that order, and only then renders, so the first
 * render already has its data. Without options there is no celebration, the level is 1 and no set
 * is left.
 */
const open = (Screen: () => React.ReactNode, { numbers = [], count = 0, ...pair }: Sets) => {
  const { store, seen } = startAppStore();
  store.dispatch(updateUserLocalPreferences({ currentUserLanguageCode: code }));
  store.dispatch(
    updateLanguagePreferences({
      code,
      preferences: { dismissableVocabSet: pair.celebrated ?? 0, userLevel: pair.level ?? 1 },
    }),
  );
  store.dispatch(
    fetchLearnDataSucceeded({
      baseVocabSetsData: {
        incompleteSets: numbers.map((number) => ({ set_id: String(number), words: [] })),
        totalIncompleteSetCount: count,
      },
      frequencyMixedWords: [],
      pronunciationLessons: [],
      videos: [],
    }),
  );
  const { unmount } = render(
    <Provider store={store as never}>
      <Screen />
    </Provider>,
  );
  return { seen, store, unmount };
};
/**
 * Lists the labels of the set buttons that can be pressed now; locked ones are on screen too, but
 * disabled.
 */
const openSets = () =>
  screen
    .getAllByRole('button', { name: /^Set/ })
    .filter(({ props }) => !props.accessibilityState?.disabled)
    .map(({ props }) => props.accessibilityLabel);

// Two sets are loaded in each row, so the text depends on the total: 3 - 2 leaves 1 more, 6 - 2
// leaves 4, and 2 - 2 leaves none beyond those shown.
test.each([
  [2, 'There is 1 more set available.', 3],
  [2, 'There are 4 more sets available.', 6],
  [2, 'Complete these remaining sets', 2],
])('%i loaded sets, and below them "%s"', (_loaded, text, count) => {
  open(VocabAndGrammarScreen, { numbers: [3, 4], count });
  expect(screen.getByText(new RegExp(text))).toBeTruthy();
  expect(openSets()).toEqual(['Set 3']);
  // Set 4 is still locked, so its press must leave no trace; the full list of calls below holds
  // set 3 alone.
  fireEvent.press(screen.getByText('Set 4'));
  fireEvent.press(screen.getByText('Set 3'));
  expect(navigate.mock.calls).toEqual([
    ['SingleBaseVocabSetViewer', { isGrammarWorkflow: true, set: { set_id: '3', words: [] } }],
  ]);
  // The rows share one spy, and each compares its whole list of calls.
  navigate.mockClear();
});

test('without sets, learners are told so, or get a mix of words', () => {
  const { unmount } = open(VocabSetsScreen, {});
  expect(screen.getByText('No additional vocabulary lists are available.')).toBeTruthy();
  unmount();
  // At level 3 the mix is offered although set 1 is still incomplete.
  open(VocabAndGrammarScreen, { numbers: [1], count: 1, level: 3 });
  expect(screen.getByText(/mix of high-frequency words/)).toBeTruthy();
});

test('without a connection, the sets can be asked for again', () => {
  const { store, seen } = open(VocabSetsScreen, {});
  // Opening has filled the store, and a failure shows only when there is no data, so the data has
  // to go before the failure is reported.
  act(() => {
    store.dispatch(deleteLearnData());
    store.dispatch(fetchLearnDataFailed());
  });
  // Mounting has already dispatched the focus action. Emptying the same array that the store
  // writes to leaves only what the press causes.
  seen.length = 0;
  fireEvent.press(screen.getByText('Try Again'));
  expect(seen.map(({ type }) => type)).toEqual([vocabScreenFocused.type]);
});

// The same celebration is played twice. The first time the screen goes away 500 ms after the
// press, and nothing may be dismissed even 1000 ms later; the second time it stays for 1000 ms,
// and set 5 is dismissed exactly once.
test('a celebration locks all sets until it has been seen to go', () => {
  jest.useFakeTimers();
  const celebrated = { numbers: [6, 7], count: 2, celebrated: 5 };
  const dismissals = ({ seen }: ReturnType<typeof open>) =>
    seen.filter(({ type }) => type === dismissVocabSetCelebrationTile.type);
  const left = open(VocabSetsScreen, celebrated);
  expect(screen.getByText('On fire!')).toBeTruthy();
  expect(openSets()).toEqual([]);
  fireEvent.press(screen.getByText('UNLOCK NEXT SET'));
  act(() => jest.advanceTimersByTime(500));
  left.unmount();
  act(() => jest.advanceTimersByTime(1000));
  expect(dismissals(left)).toEqual([]);

  const stayed = open(VocabSetsScreen, celebrated);
  fireEvent.press(screen.getByText('UNLOCK NEXT SET'));
  act(() => jest.advanceTimersByTime(1000));
  expect(dismissals(stayed)).toEqual([dismissVocabSetCelebrationTile(5)]);
  jest.useRealTimers();
});

test('milestones interrupt the turn of the four praises', () => {
  // Milestones use up no praise. Sets 2 to 8 take seven, ending on title3; set 9 has its own text,
  // and set 10 goes on with title4.
  const at = [1, 2, 8, 9, 10, 22, 23, 24, 44, 46, 66, 68, 80, 82, 83, 87, 88, 89];
  expect(at.map((set) => vocabSetCelebrationTextMap[set]).join(' ')).toBe(
    'strongStart title1 title3 10% title4 title4 25% title1 title1 title2 title2 title3 title3 title4 title1 title1 1setLeft 100%',
  );
});
