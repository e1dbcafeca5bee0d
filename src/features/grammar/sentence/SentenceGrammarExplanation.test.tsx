/*
 * Renders the whole screen with the service and the navigation replaced, and checks that `onClose`
 * is called once however often and by whichever way the learner leaves. The replaced `leaveRoute`
 * calls the listener that the screen registered, so a press on a button also runs through the
 * `beforeRemove` handling. Unusable answers have to end in the error view.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { SentenceGrammarExplanation } from './SentenceGrammarExplanation';

/**
 * Jest lifts the `jest.mock` calls above the imports and lets their factories use outer variables
 * only if the names begin with `mock`.
 */
const mockGetSentenceGrammar = jest.fn();
const mockGoBack = jest.fn();
/**
 * Filled when the screen subscribes, so it can be called only after `open`.
 */
let mockBeforeRemove: (event: object) => void;

jest.mock('#/services/olderServiceClient', () => ({
  // The arrow function looks the mock up at the call; naming it directly would read it while the
  // factory runs, before it has a value.
  getSentenceGrammar: (...args: unknown[]) => mockGetSentenceGrammar(...args),
}));
jest.mock('#/navigation/leaveRoute', () => ({
  leaveRoute: () => {
    // Counted first, then the removal is announced with a type other than 'POP', which the
    // screen's listener has to ignore.
    mockGoBack();
    mockBeforeRemove({ data: { action: { type: 'GO_BACK' } } });
  },
}));
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({
    addListener: (_: string, listener: typeof mockBeforeRemove) => {
      mockBeforeRemove = listener;
      return () => {};
    },
  }),
}));
jest.mock('#/navigation/navigationApi', () => ({
  navigationApi: { getCurrentRoute: () => ({ name: 'SentenceGrammarExplanation' }) },
}));

const word = { preWordPunctuation: '', postWordPunctuation: '.', explanation: 'An animal.' };
const response = {
  grammar: {
    sentenceExplanation: 'One word.',
    sentenceText: 'Gato.',
    words: [{ ...word, position: 0, text: 'Gato' }],
  },
  knownText: 'Cat.',
  learnText: 'Gato.',
};

/**
 * The count of `mockGoBack` is cleared because all tests share it, while `onClose` is new each
 * time.
 */
const open = async (answer: Promise<unknown>) => {
  mockGoBack.mockClear();
  mockGetSentenceGrammar.mockReturnValue(answer);
  const onClose = jest.fn();
  render(
    <SafeAreaInsetsContext.Provider value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <SentenceGrammarExplanation route={{ params: { sentenceId: '7', onClose } }} />
    </SafeAreaInsetsContext.Provider>,
  );
  // Lets the promise settle and the state change take effect before the test looks at the screen.
  await act(async () => {});
  return onClose;
};

// The last value is how often `leaveRoute` may run: once for the arrow, and not at all for a
// swipe, which is itself the navigation.
test.each([
  ['the arrow', () => fireEvent.press(screen.getByText('Grammar')), 1],
  ['a swipe', () => mockBeforeRemove({ data: { action: { type: 'POP' } } }), 0],
])('whoever opened it hears once of %s', async (_, leave, goesBack) => {
  const onClose = await open(Promise.resolve(response));
  expect(screen.getByText('One word.')).toBeTruthy();
  // Done twice on purpose: the second time must change neither count.
  leave();
  leave();
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(mockGoBack).toHaveBeenCalledTimes(goesBack);
});

// The answers are made by functions, so the rejected promise comes into being inside its own test
// and not while the file loads, when nobody would handle it.
test.each([
  ['a failure', () => Promise.reject(new Error('down'))],
  ['nothing', () => Promise.resolve(undefined)],
  ['a broken answer', () => Promise.resolve({ ...response, grammar: {} })],
])('%s leaves only the way back', async (_, answer) => {
  const onClose = await open(answer());
  fireEvent.press(screen.getByText('Go Back'));
  fireEvent.press(screen.getByText('Go Back'));
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(mockGoBack).toHaveBeenCalledTimes(1);
});
