/*
 * Runs the viewer against a store from startAppStore, with the service client, the navigation,
 * analytics and the snackbar replaced. A test opens a set, presses words, and then checks what
 * reached the service, the store and the navigation. The screens that would open above the viewer
 * are not rendered; their part is played by calling the callback that they were given.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { navigationApi } from '#/navigation/navigationApi';
import { analytics } from '#/services/analytics';
import { wordStatusUpdated } from '#/state/languageProgress';
import { basicVocabularyWordLearned } from '#/state/learn';
import { updateUserLocalPreferences } from '#/state/preferences';
import { settle, startAppStore } from '#/state/testStore';
import { SnackbarAPI } from '#/ui-kit/SnackbarAPI';
import { SingleBaseVocabSetViewer } from './SingleBaseVocabSetViewer';

/**
 * Jest moves its mock calls above the imports and lets their factories use outer variables only if
 * the names begin with `mock`.
 */
const mockDispatch = jest.fn();
jest.mock('react-native-safe-area-context', () => ({
  useSafeAreaInsets: () => ({ bottom: 0 }),
}));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // The fixed key `stack` has to turn up again as the target of the viewer's pop action.
  useNavigation: () => ({ dispatch: mockDispatch, getState: () => ({ key: 'stack' }) }),
}));
const mockCreationData = jest.fn();
const mockFoundImages = jest.fn();
const mockSentences = jest.fn();
const mockSetWordStatus = jest.fn();
// The arrows look up the mocks when they are called. The factory itself may run before these
// constants have a value.
jest.mock('#/services/olderServiceClient', () => ({
  getSentencesByWord: (payload: object) => mockSentences(payload),
  getSpecialWordFlashcardCreationFlowData: (payload: object) => mockCreationData(payload),
  imageSearch: (payload: object) => mockFoundImages(payload),
  setWordStatus: (payload: object) => mockSetWordStatus(payload),
}));
jest.mock('#/features/flashcards/audio/audioManager', () => ({ preloadAudioUrls: jest.fn() }));

/**
 * The empty implementations keep the real navigation, tracking and snackbar from running, while
 * the calls are still recorded.
 */
const navigate = jest.spyOn(navigationApi, 'navigate').mockImplementation();
const track = jest.spyOn(analytics, 'track').mockImplementation();
const showSnackbar = jest.spyOn(SnackbarAPI, 'showSnackbar').mockImplementation();
const toWord = (id: string) => ({ id, known_txt: `the ${id}`, learn_txt: id });
const image = { url: 'found' };

const open = (words: object[], isGrammarWorkflow = false) => {
  const { store, seen } = startAppStore();
  store.dispatch(
    updateUserLocalPreferences({
      currentUserLanguageCode: 'en-US_es-MX',
      toolTipsCreateWordSwipe: false,
    }),
  );
  const params = { isGrammarWorkflow, set: { set_id: '7', words } } as never;
  render(
    <Provider store={store as never}>
      <SingleBaseVocabSetViewer route={{ key: 'viewer', params }} />
    </Provider>,
  );
  // Empties the same array that the store records into, so a test sees only the actions that its
  // own steps cause, not those of the setup and the first render.
  seen.length = 0;
  return { seen, store };
};
/**
 * Waiting inside `act` lets the loads that a press starts, and the updates that follow them,
 * finish before the test goes on.
 */
const tap = (text: string) =>
  act(async () => {
    fireEvent.press(screen.getByText(text));
    await settle();
  });

beforeEach(() => {
  // Clearing forgets the calls but keeps the implementations. A rejection or a pending promise set
  // by one test would therefore reach the next if the answers were not set again below.
  jest.clearAllMocks();
  mockCreationData.mockResolvedValue({ otherWords: [], wordRecommendedImages: [] });
  mockFoundImages.mockResolvedValue([image, { url: 'another' }]);
  mockSentences.mockResolvedValue([{ id: 'sentence' }]);
});

test('the last word of a set completes it, though the creation of its flashcards lies above', async () => {
  const { seen } = open([toWord('perro'), toWord('gato')]);
  fireEvent.press(screen.getAllByText('SKIP IT')[0]!);
  await act(() => new Promise((resolve) => setTimeout(resolve, 60)));
  expect(mockSetWordStatus).toHaveBeenCalledWith({ id: 'perro', status: { skipped: true } });
  expect(screen.queryByText('perro')).toBeNull();
  expect(mockDispatch).not.toHaveBeenCalled();

  await tap('gato');
  // Stands in for the creation flow: the callback is taken out of the navigation params and called
  // as if the flashcards had been made.
  const { afterAddCallback } = navigate.mock.calls[0]![1] as { afterAddCallback: () => void };
  await act(async () => afterAddCallback());
  // Still the one call for `perro`: a word that got flashcards leaves without a status.
  expect(mockSetWordStatus).toHaveBeenCalledTimes(1);
  const learned = (id: string) => [
    basicVocabularyWordLearned.type,
    { setID: '7', word: toWord(id) },
  ];
  // The skipped word gives two actions, first its status and then its removal; the word with
  // flashcards gives only the removal.
  expect(seen.map(({ type, payload }) => [type, payload])).toEqual([
    [wordStatusUpdated.type, undefined],
    learned('perro'),
    learned('gato'),
  ]);
  expect(track.mock.calls).toEqual([
    ['Card Creation - Skip It'],
    ['Vocab Set Completed', { 'is completed': true, language: 'en-US_es-MX', set: 7 }],
  ]);
  expect(mockDispatch.mock.calls).toEqual([
    [expect.objectContaining({ type: 'POP', source: 'viewer', target: 'stack' })],
  ]);
});

test.each([
  ['its own pictures', [{ url: 'own' }], []],
  ['the first that is found, having none of its own', [], [image]],
])('a word is taught with %s', async (_case, wordRecommendedImages, fallbackImages) => {
  mockCreationData.mockResolvedValue({ otherWords: [], wordRecommendedImages });
  open([toWord('perro')]);
  await tap('perro');
  // The length doubles as the number of searches expected: 0 when the word has its own picture, 1
  // when it has none, and then only the first of the two found images is passed on.
  expect(mockFoundImages).toHaveBeenCalledTimes(fallbackImages.length);
  expect(navigate).toHaveBeenCalledWith(
    'WordFlashcardCreationFlow',
    expect.objectContaining({
      creationMode: 'SPECIAL_WORD',
      fallbackImages,
      word: { ...toWord('perro'), images: wordRecommendedImages },
    }),
  );
});

test('in sentences, one word at a time opens, and none after a change of language', async () => {
  const { store } = open(
    [{ ...toWord('perro'), sentence_word_reading: 'pe' }, toWord('gato')],
    true,
  );
  // Takes the resolver out of the promise, so that the test can change the language before the
  // sentences arrive.
  let answer = (_sentences: object[]) => {};
  mockSentences.mockReturnValue(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  await tap('perro');
  await tap('gato');
  // The press on `gato` comes while the sentences for `perro` are still awaited, so it asks for
  // nothing.
  expect(mockSentences.mock.calls).toEqual([
    [{ group: 'special', id: 'perro', knownWordId: '', reading: 'pe' }],
  ]);
  store.dispatch(updateUserLocalPreferences({ currentUserLanguageCode: 'en-US_de-DE' }));
  await act(async () => answer([]));
  expect([navigate.mock.calls, showSnackbar.mock.calls]).toEqual([[], []]);
});

test('a word whose contents cannot be loaded stays', async () => {
  mockCreationData.mockRejectedValue(new Error('offline'));
  open([toWord('perro')]);
  await tap('perro');
  expect(showSnackbar).toHaveBeenCalledWith(expect.stringContaining("couldn't do that"));
  expect(navigate).not.toHaveBeenCalled();
  expect(screen.getByText('perro')).toBeTruthy();
});
