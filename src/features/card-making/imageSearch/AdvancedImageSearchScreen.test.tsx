/*
 * Drives the whole search screen with its real hook and list, while the service, analytics and a
 * few components are replaced. Each search the screen starts lands in `mockSearches` as an open
 * promise, which a test settles by its position with `answer` or `fail`, in whatever order it
 * needs. The helpers `asked` and `urls` turn the searches and the shown pictures into short
 * strings to compare. The list of searches and the mocks are shared by the tests and emptied
 * before each one.
 */
import type { AnySentence, Image } from '@tavrel/models';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { SnackbarProviderContext } from '#/ui-kit/Snackbar';
import { AdvancedImageSearchScreen } from './AdvancedImageSearchScreen';

type Query = { engine: string; lang: string; page: number; q: string };
type MockSearch = { query: Query; resolve: (images: Image[]) => void; reject: () => void };
/**
 * Jest lifts the `jest.mock` calls above the imports and lets their factories use outer variables
 * only if the names begin with `mock`.
 */
const mockSearches: MockSearch[] = [];
const mockTrack = jest.fn();

jest.mock('#/services/olderServiceClient', () => ({
  imageSearch: (query: Query) =>
    new Promise((resolve, reject) => mockSearches.push({ query, resolve, reject })),
}));
jest.mock('#/services/serviceClient', () => ({}));
// The arrow function reads `mockTrack` when an event is tracked, not when the factory runs, at
// which time the constant may not be set yet.
jest.mock('#/services/analytics', () => ({
  analytics: { track: (...args: unknown[]) => mockTrack(...args) },
}));
jest.mock('#/ui-kit/MainHeader', () => ({ MainHeader: () => null }));
// A plain string acts as a host component, so `standIns` can find it by that name and call its
// props directly.
jest.mock('#/ui-kit/LanguageTabs', () => ({ LanguageTabs: 'LanguageTabs' }));
jest.mock('#/features/flashcards/images/FlashcardImage', () => ({
  FlashcardImage: 'FlashcardImage',
}));

const showSnackbar = jest.fn();
const onImagesSelected = jest.fn();
const goBack = jest.fn();
const word = { learn_txt: 'perro', known_txt: 'dog' };
const openScreen = (params = {}) =>
  render(
    <SafeAreaInsetsContext.Provider value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <SnackbarProviderContext.Provider value={{ showSnackbar } as never}>
        <AdvancedImageSearchScreen
          navigation={{ goBack }}
          route={{ params: { langPairCode: 'en-US_es-MX', onImagesSelected, word, ...params } }}
        />
      </SnackbarProviderContext.Provider>
    </SafeAreaInsetsContext.Provider>,
  );

/**
 * One line per search, in the order they were started, such as 'google es-MX 1 perro'.
 */
const asked = () =>
  mockSearches.map(({ query }) => `${query.engine} ${query.lang} ${query.page} ${query.q}`);
/**
 * Each letter becomes a picture: 'ab' resolves to the addresses 'a' and 'b'. The async `act` lets
 * the code that awaits the search finish before the next check.
 */
const answer = (index: number, urls: string) =>
  act(async () => mockSearches[index]!.resolve(urls.split('').map((url) => ({ url }))));
const fail = (index: number) => act(async () => mockSearches[index]!.reject());
// biome-ignore lint/suspicious/noExplicitAny: the stand-ins have no types of their own
const standIns = (name: string) => screen.UNSAFE_queryAllByType(name as any);
const urls = () =>
  standIns('FlashcardImage')
    .map(({ props }) => props.source)
    .join('');
const loadPictures = () =>
  act(async () => {
    // Tiles are disabled until their picture reports that it loaded, so without this the presses
    // would do nothing.
    for (const { props } of standIns('FlashcardImage')) props.onLoad();
  });
const type = (text: string) =>
  fireEvent(screen.getByPlaceholderText(/Search/), 'submitEditing', { nativeEvent: { text } });
const changeTab = (code: string) =>
  act(async () => standIns('LanguageTabs')[0]!.props.onTabChanged(code));
const reachEnd = () => fireEvent(screen.UNSAFE_getByProps({ horizontal: true }), 'endReached');

beforeEach(() => {
  // Emptied in place, because the mocked service pushes into this very array.
  mockSearches.length = 0;
  for (const mock of [mockTrack, showSnackbar, onImagesSelected, goBack]) mock.mockClear();
});

test('pictures come unasked, and the chosen ones go back in the order they were tapped', async () => {
  openScreen({ imagesToExclude: [{ url: 'x' }] });
  expect(asked()).toEqual(['google es-MX 1 perro']);
  // The second 'a' is a repeat and 'x' is excluded, so five of the seven pictures are left.
  await answer(0, 'abaxcde');
  expect(urls()).toBe('abcde');
  expect(mockTrack).toHaveBeenCalledWith('Advanced Image Search', {
    isKnownLanguage: false,
    language: 'en-US_es-MX',
    numberOfResults: 5,
    termSearched: 'perro',
    userTriggered: false,
  });

  await loadPictures();
  const tiles = screen.getAllByRole('checkbox');
  // The fifth tap pushes out the first: 4, 2, 0, 3 becomes 2, 0, 3, 1. Tapping 0 again takes it
  // away, and 2, 3, 1 are the pictures c, d and b.
  for (const index of [4, 2, 0, 3, 1]) fireEvent.press(tiles[index]!);
  fireEvent.press(tiles[0]!);
  fireEvent.press(screen.getByText('Select Images'));
  expect(goBack).toHaveBeenCalled();
  expect(onImagesSelected).toHaveBeenCalledWith([{ url: 'c' }, { url: 'd' }, { url: 'b' }]);
});

test('there are two pages and no more', async () => {
  openScreen();
  await answer(0, 'ab');
  reachEnd();
  await answer(1, 'bc');
  // A picture that comes on both pages stays in both places; repeats are dropped within a page.
  expect(urls()).toBe('abbc');
  reachEnd();
  expect(asked()).toHaveLength(2);
});

test('the second engine steps in for the first, and its failure is told', async () => {
  openScreen();
  await fail(0);
  // The same text and page are asked again of the other engine, and the learner hears of it only
  // when that one fails too.
  expect(asked()[1]).toBe('brave es-MX 1 perro');
  expect(showSnackbar).not.toHaveBeenCalled();
  await fail(1);
  expect(showSnackbar).toHaveBeenCalledTimes(1);
  type('gato');
  // A new search starts with the first engine again, although the last one ended with the second.
  expect(asked()[2]).toBe('google es-MX 1 gato');
});

test('the answer to an older search changes nothing', async () => {
  openScreen();
  await changeTab('en-US');
  await answer(1, 'new');
  await answer(0, 'old');
  expect(urls()).toBe('new');
  await changeTab('es-MX');
  await changeTab('en-US');
  // Search 2 was overtaken by search 3, so its failure must not start a fifth search with the
  // other engine.
  await fail(2);
  expect(asked()).toHaveLength(4);
  expect(mockTrack).toHaveBeenCalledTimes(1);
});

test('tapped words of the sentence are searched for together', async () => {
  const sentence = {
    known_txt: 'The dog',
    sentence_words: ['El', 'perro'].map((learn_txt) => ({
      learn_txt,
      post_learn_txt: '',
      pre_learn_txt: '',
    })),
  } as unknown as AnySentence;
  openScreen({ sentence });
  fireEvent.press(screen.getByText('perro'));
  fireEvent.press(screen.getByText('El'));
  fireEvent.press(screen.getByText('El'));
  fireEvent.press(screen.getByText('perro'));
  // With a sentence, changing the tab searches for nothing by itself, so the list below has no
  // entry for it.
  await changeTab('en-US');
  fireEvent.press(screen.getByText('dog'));
  // The cut of seven characters drops 'google '. The entries are the opening search, the four taps
  // in turn, and 'dog'. The fourth tap leaves no word chosen, so the default word is searched for
  // again.
  expect(asked().map((query) => query.slice(7))).toEqual([
    'es-MX 1 perro',
    'es-MX 1 perro',
    'es-MX 1 perro El',
    'es-MX 1 perro',
    'es-MX 1 perro',
    'en-US 1 dog',
  ]);
});

test('without a sentence the other tab searches for the translation', async () => {
  openScreen();
  await changeTab('en-US');
  expect(asked()[1]).toBe('google en-US 1 dog');
});
