/*
 * Plays whole practices through the screen by tapping its texts, with a store from startAppStore
 * and with the audio buttons, safe area and navigation mocked. Random draws are fixed, so each
 * question and its right answer are known beforehand. The callbacks are mocks, which lets a test
 * count completions and see that the screen was not left.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { pressBack } from '#/platform/backPress';
import { startAppStore } from '#/state/testStore';
import { QuickChatsScenarioPracticeScreen } from './QuickChatsScenarioPracticeScreen';

jest.mock('react-native-safe-area-context', () => ({
  useSafeAreaInsets: () => ({ top: 0, bottom: 0 }),
}));
// The audio buttons draw nothing, so no sound is played and the tests go by texts alone.
jest.mock('#/features/flashcards/audio/AudioButton', () => ({ AudioButton: () => null }));
jest.mock('#/features/flashcards/audio/MultiAudioListenButton', () => ({
  MultiAudioListenButton: () => null,
}));
jest.mock('#/navigation/navigationApi', () => ({
  navigationApi: { getCurrentRoute: () => ({ name: 'QuickChatsScenarioPractice' }) },
}));

/**
 * Texts carry the index, so a line can be tapped by name; the speakers alternate between 1 and 2.
 */
const lines = (count: number) =>
  Array.from({ length: count }, (_, index) => ({
    audioGender: 'male' as const,
    audioUrl: '',
    id: index,
    knownText: `known ${index}`,
    learnText: `line ${index}`,
    order: index,
    scenarioId: 1,
    speaker: (index % 2) + 1,
  }));

const start = (count: number, title = 'At the market') => {
  const callbacks = {
    onBack: jest.fn(),
    onBackToQuickChats: jest.fn(),
    onPracticeCompletion: jest.fn(),
  };
  const scenario = { title, messages: lines(count) };
  render(
    <Provider store={startAppStore().store as never}>
      <QuickChatsScenarioPracticeScreen route={{ params: { scenario, ...callbacks } }} />
    </Provider>,
  );
  return callbacks;
};
/**
 * A line can stand both in the dialogue and on an answer button. The last match is taken because
 * the answers come after the dialogue.
 */
const tap = (text: string) => fireEvent.press(screen.getAllByText(text).at(-1)!);

// All draws give the first of what there is; the right answer is the upper one.
beforeEach(() => void jest.spyOn(Math, 'random').mockReturnValue(0));

test('four lines are enough for a practice; every one that is completed counts', async () => {
  const { onPracticeCompletion, onBack } = start(4);
  // Each round has one right answer at the first try. That both end with the same closing words
  // shows that the count begins anew: 1 + 1 would bring the celebration.
  for (let practices = 1; practices <= 2; practices++) {
    tap(practices === 1 ? 'Practice' : 'Practice Again');
    // With every draw at 0 the first line is the blank one, and its own text is the right answer.
    tap('line 0');
    // The answer that was given stands.
    tap('line 1');
    expect(screen.getByText('Correct')).toBeTruthy();
    tap('Continue');
    tap('line 1');
    expect(screen.getByText('Incorrect')).toBeTruthy();
    tap('Continue');

    tap('line 2');
    expect(screen.queryByText('Continue')).toBeNull();
    // Nothing else can be placed until the wrong one is taken back.
    tap('line 1');
    // Tapping the misplaced line again takes it back, after which the right order can be laid.
    tap('line 2');
    for (const text of ['line 1', 'line 2', 'line 3']) tap(text);
    tap('Continue');
    // It was put right, but not at the first try.
    expect(screen.getByText('Repeated practice leads to mastery.')).toBeTruthy();
    expect(onPracticeCompletion).toHaveBeenCalledTimes(practices);
  }
  // The press counts as handled, yet the screen isn't left.
  act(() => void expect(pressBack()).toBe(true));
  expect(onBack).not.toHaveBeenCalled();
});

// Lengths of 16, 17 and 20 characters: the first stays whole, the second keeps all its characters
// and still gets the dots, the third loses its last three.
test.each([
  ['A title of 16 ch', 'A title of 16 ch'],
  ['A title of 17 cha', 'A title of 17 cha ...'],
  ['A title of many more', 'A title of many m ...'],
])('the title "%s" reads "%s", and three lines are only to be read', (title, shown) => {
  start(3, title);
  expect(screen.getByText(shown)).toBeTruthy();
  expect(screen.queryByText('Practice')).toBeNull();
});
