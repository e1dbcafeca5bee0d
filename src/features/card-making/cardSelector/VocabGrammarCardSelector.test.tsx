/*
 * Opens the card selector on two sentences in a real store and follows a tap to its outcome: the
 * sentence picker, the grammar explanation or an error message. Navigation is spied on, so the
 * route and its parameters are the result, and the callbacks among them are called by hand to act
 * as the picker.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { navigationApi } from '#/navigation/navigationApi';
import { updateUserLocalPreferences } from '#/state/preferences';
import { startAppStore } from '#/state/testStore';
import { SnackbarAPI } from '#/ui-kit/SnackbarAPI';
import { VocabGrammarCardSelector } from './VocabGrammarCardSelector';

const mockGetSentence = jest.fn();
// The arrow function reads `mockGetSentence` only when called; the factory itself may run before
// that constant is set.
jest.mock('#/services/olderServiceClient', () => ({
  getSentence: (payload: object) => mockGetSentence(payload),
}));
jest.mock('#/ui-kit/MainHeader', () => ({ MainHeader: () => null }));
// A string as component renders as a plain element of that name, so `isPlaying` can find it and
// read its props.
jest.mock('#/features/flashcards/panels/ImageSelectorWordOrSentenceInfo', () => ({
  ImageSelectorWordOrSentenceInfo: 'Panel',
}));

const navigate = jest.spyOn(navigationApi, 'navigate').mockImplementation();
const goBack = jest.spyOn(navigationApi, 'goBack').mockImplementation();
const showSnackbar = jest.spyOn(SnackbarAPI, 'showSnackbar');
const word = { id: 'dog', learn_txt: 'perro', known_txt: 'dog' };
const toSentence = (id: string, isSpecial: boolean) => ({
  id,
  is_special_word_sentence: isSpecial,
  known_txt: id,
  sentence_words: [],
});
const sentences = [toSentence('explained', true), toSentence('plain', false)] as never;

/**
 * The pair has to be set before rendering, because the list draws nothing without one.
 */
const open = (pair: string, afterAddCallback?: () => void) => {
  const { store } = startAppStore();
  store.dispatch(updateUserLocalPreferences({ currentUserLanguageCode: pair as never }));
  render(
    <Provider store={store as never}>
      <VocabGrammarCardSelector route={{ params: { word, sentences, afterAddCallback } }} />
    </Provider>,
  );
};
/**
 * The list reads these page coordinates when it opens its menu.
 */
const touch = { nativeEvent: { pageX: 10, pageY: 20 } };
/**
 * The async `act` lets the mocked request settle and the state follow before the test goes on.
 */
const tap = (sentence: string) =>
  act(async () => fireEvent.press(screen.getByText(sentence), touch));
const isPlaying = () => screen.UNSAFE_getByType('Panel' as never).props.autoPlay;

beforeEach(() => {
  // Clears the calls but keeps implementations, so the next line sets the answer anew; otherwise
  // the rejection of the last test could leak into others.
  jest.clearAllMocks();
  mockGetSentence.mockImplementation(async ({ id }) => ({ id, loaded: true }));
});

// Two ways to get no menu: a sentence without the flag, and a flagged one in a language without a
// grammar guide.
test.each([
  ['en-US_es-MX', 'plain'],
  ['en-US_ru-RU', 'explained'],
])('in %s a sentence without grammar opens the picker at once', async (pair, name) => {
  const afterAddCallback = jest.fn();
  open(pair, afterAddCallback);
  await tap(name);
  const [route, params] = navigate.mock.calls[0]!;
  expect([route, params]).toEqual([
    'SentencePicker',
    expect.objectContaining({ sentence: expect.objectContaining({ loaded: true }), word }),
  ]);
  // The panel is silent while the picker is open and plays again once the picker reports that it
  // closed.
  expect(isPlaying()).toBe(false);
  const callbacks = params as Record<string, () => void>;
  act(() => callbacks.onCloseCallback!());
  expect(isPlaying()).toBe(true);
  // After adding, the caller's callback gets the word, and the selector goes back once.
  callbacks.afterAddCallback!();
  expect(afterAddCallback).toHaveBeenCalledWith(word);
  expect(goBack).toHaveBeenCalledTimes(1);
});

test('a sentence with grammar can be explained instead', async () => {
  open('en-US_es-MX');
  await tap('explained');
  fireEvent.press(screen.getByText('Learn Grammar'));
  // The explanation needs only the id, so the sentence is not loaded for it.
  expect(mockGetSentence).not.toHaveBeenCalled();
  expect(navigate.mock.calls).toEqual([
    ['SentenceGrammarExplanation', { sentenceId: 'explained' }],
  ]);
});

test('a sentence that cannot be loaded leaves the list as it is', async () => {
  mockGetSentence.mockRejectedValue(new Error('offline'));
  open('en-US_es-MX');
  await tap('plain');
  expect(showSnackbar).toHaveBeenCalledWith(expect.stringContaining("couldn't do that"));
  expect(navigate).not.toHaveBeenCalled();
});
