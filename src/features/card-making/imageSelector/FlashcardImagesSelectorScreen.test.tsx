import type { Image } from '@tavrel/models';
import { sentenceWord } from '@tavrel/models/samples/flashcards';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { updateUserLocalPreferences } from '#/state/preferences';
import { startAppStore } from '#/state/testStore';
import type { FlashcardImagesSelectorParams } from './FlashcardImagesSelectorParams';
import { FlashcardImagesSelectorScreen } from './FlashcardImagesSelectorScreen';

/**
 * One search that waits: text is the language code and the query, such as 'es-MX perro', and
 * resolve delivers its pictures.
 */
type Search = { text: string; resolve: (images: Image[]) => void };
/**
 * Jest lifts the jest.mock calls above the other code and lets their factories use outer variables
 * only if the names begin with mock.
 */
const mockSearches: Search[] = [];
const mockInvoke = jest.fn((..._: unknown[]) => Promise.resolve([]));
const mockNavigation = {
  addListener: jest.fn((..._: unknown[]) => () => {}),
  goBack: jest.fn(),
  setOptions: jest.fn(),
};

jest.mock('#/services/olderServiceClient', () => ({
  // This promise doesn't settle by itself; a test has to call answer.
  imageSearch: ({ lang, q }: { lang: string; q: string }) =>
    new Promise((resolve) => mockSearches.push({ text: `${lang} ${q}`, resolve })),
}));
jest.mock('#/services/serviceClient', () => ({
  // The arrow looks mockInvoke up at the time of the call. Handed over directly, it would be read
  // while the imports are loaded, before the constant has its value.
  invokeInServer: (...args: unknown[]) => mockInvoke(...args),
}));
jest.mock('#/services/analytics', () => ({ analytics: { track: () => {} } }));
jest.mock('@react-navigation/native', () => ({
  // Nothing is run on focus, so the grid's scroll to the top doesn't take place here.
  useFocusEffect: () => {},
  useNavigation: () => mockNavigation,
}));
jest.mock('#/ui-kit/MainHeader', () => ({ MainHeader: 'MainHeader' }));
jest.mock('#/features/flashcards/panels/ImageSelectorWordOrSentenceInfo', () => ({
  ImageSelectorWordOrSentenceInfo: () => null,
}));
// A string in place of a component is drawn as a plain element, whose props, such as source and
// onLoad, the helpers can then read and call.
jest.mock('#/features/flashcards/images/FlashcardImage', () => ({
  FlashcardImage: 'FlashcardImage',
}));

const dog = { id: 'dog', learn_txt: 'perro', known_txt: 'dog' };
const cat = { id: 'cat', learn_txt: 'gato', known_txt: 'cat' };

/**
 * Renders the screen and returns a function that renders it again with changes. Later values win:
 * defaults, then given, then changes. Changes don't add up, as each call starts from given again.
 */
const open = async (given: Partial<FlashcardImagesSelectorParams>, pair = 'en-US_es-MX') => {
  const { store } = startAppStore();
  // Has to come before the render, since the selector draws nothing without a language pair.
  store.dispatch(updateUserLocalPreferences({ currentUserLanguageCode: pair as never }));
  const toScreen = (changes: Partial<FlashcardImagesSelectorParams>) => (
    <Provider store={store as never}>
      <SafeAreaInsetsContext.Provider value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
        <FlashcardImagesSelectorScreen
          route={{
            params: {
              word: dog,
              onImagesSelected: async () => {},
              selectImagesButtonText: 'Update',
              ...given,
              ...changes,
            },
          }}
        />
      </SafeAreaInsetsContext.Provider>
    </Provider>
  );
  render(toScreen({}));
  // Lets the effects and promises begun by the first render settle, so that the first search is
  // already waiting.
  await act(async () => {});
  return (changes: Partial<FlashcardImagesSelectorParams>) =>
    act(async () => screen.rerender(toScreen(changes)));
};

// biome-ignore lint/suspicious/noExplicitAny: the stand-ins have no types of their own
const standIns = (name: string) => screen.UNSAFE_queryAllByType(name as any);
/**
 * Joins the sources of the drawn pictures, so 'abc' means three pictures in that order.
 */
const shown = () =>
  standIns('FlashcardImage')
    .map(({ props }) => props.source)
    .join('');
/**
 * Each letter becomes the url of one picture. A negative index counts from the newest search.
 */
const answer = (index: number, urls: string) =>
  act(async () => mockSearches.at(index)!.resolve(urls.split('').map((url) => ({ url }))));
const asked = () => mockSearches.map(({ text }) => text);
/**
 * Reports every picture as loaded before it presses the one at the index; the action tiles have
 * other labels and aren't counted.
 */
const choose = async (index: number) => {
  await act(async () => {
    for (const { props } of standIns('FlashcardImage')) props.onLoad();
  });
  fireEvent.press(screen.getAllByLabelText('Picture')[index]!);
};
const confirm = () => act(async () => fireEvent.press(screen.getByText('Update')));
/**
 * Keeps the calls whose method begins with 'write' and reduces each to its name, the id it was
 * recorded for and the pictures.
 */
const written = () =>
  mockInvoke.mock.calls
    .filter(([name]) => String(name).startsWith('write'))
    .map(([name, options]) => {
      const { id, images } = (options as { params: { id: string; images: Image[] } }).params;
      return [name, id, images];
    });

beforeEach(() => {
  mockSearches.length = 0;
  // Forgets the calls but keeps the implementations, so mockInvoke still answers with an empty
  // list.
  jest.clearAllMocks();
});

// The learned word comes first and the known one second. Hebrew is searched without its vowel
// points, and for Chinese the word in Latin letters is passed over, so that only 'en-US dog' is
// asked.
test.each([
  ['en-US_es-MX', 'perro', ['es-MX perro', 'en-US dog']],
  ['en-US_he-IL', 'כֶּלֶב', ['he-IL כלב', 'en-US dog']],
  ['en-US_zh-CN', '狗', ['zh-CN 狗', 'en-US dog']],
  ['en-US_zh-CN', 'gǒu', ['en-US dog']],
])('in %s, pictures of %s are searched in turn', async (pair, learn_txt, expected) => {
  await open({ word: { ...dog, learn_txt } }, pair);
  // The newest search is answered each time, as the next one is asked after the one before it has
  // come back.
  for (const _ of expected) await answer(-1, '');
  expect(asked()).toEqual(expected);
});

test('what is found for the word before is never shown', async () => {
  const change = await open({});
  await change({ word: cat });
  // The search for the second word is answered first, and the late answer for the first must leave
  // 'abc' on the screen.
  await answer(1, 'abc');
  await answer(0, 'xyz');
  expect(asked()).toEqual(['es-MX perro', 'es-MX gato']);
  expect(shown()).toBe('abc');
});

// 'para' is abstract, so 'pan' is searched in its place. The second of the pictures 'ab' is
// chosen, and 'b' is recorded under id '1', which is that of 'para'.
test('an abstract word is pictured by another of its sentence, and keeps the choice', async () => {
  const words = [
    { ...sentenceWord, id: '1', abstract: true, learn_txt: 'para' },
    { ...sentenceWord, id: '2', abstract: false, learn_txt: 'pan' },
  ];
  await open({ word: words[0]!, sentence: { sentence_words: words } as never });
  await answer(0, 'ab');
  await choose(1);
  await confirm();
  expect(asked()).toEqual(['es-MX pan']);
  expect(written()).toEqual([['writeSentenceWordImageAssociation', '1', [{ url: 'b' }]]]);
});

// The kind of word or flashcard decides which method records the choice, and with
// shouldAssociateImages false none does.
test.each([
  [{ word: dog }, 'writeWordImageAssociation'],
  [{ word: { ...dog, is_extended_word: true } }, 'writeExtendedWordImageAssociation'],
  [{ word: { ...dog, is_custom_translation: true } }, 'writeCustomTranslationImageAssociation'],
  [{ targetFlashcardType: 'TOPIC_SENTENCE' }, 'writeTopicSentenceFlashcardImageAssociation'],
  [{ shouldAssociateImages: false }, undefined],
] as const)('the choice for %j is recorded in its place', async (params, method) => {
  const onImagesSelected = jest.fn(async () => {});
  // The record holds these three fields without the picture's id, while the opener gets the
  // picture with its id.
  const picture = { url: 'a', hash: 'h', private: true };
  await open({
    preloadedImages: [{ ...picture, id: 'i' }],
    selectedImages: [{ ...picture, id: 'i' }],
    ...params,
    onImagesSelected,
  });
  // The picture is chosen from the start, so the button can be pressed without a tap on a tile.
  await confirm();
  expect(written()).toEqual(method ? [[method, 'dog', [picture]]] : []);
  expect(onImagesSelected).toHaveBeenCalledWith([{ ...picture, id: 'i' }]);
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(1);
});

test('the screen stays when the opener fails, and hears of a swipe as of a cancel', async () => {
  const onCancel = jest.fn();
  await open({
    selectedImages: [{ url: 'a' }],
    preloadedImages: [{ url: 'b' }],
    onCancel,
    onImagesSelected: () => Promise.reject(new Error('no')),
  });
  await confirm();
  expect(mockNavigation.goBack).not.toHaveBeenCalled();
  // Takes the listener the screen registered, to play the navigator's part by hand.
  const [, beforeRemove] = mockNavigation.addListener.mock.calls[0] as unknown as [
    string,
    (event: object) => void,
  ];
  // GO_BACK is what the screen's own goBack sends, so just POP may count as a cancel, and onCancel
  // runs once for the two events.
  for (const type of ['GO_BACK', 'POP']) beforeRemove({ data: { action: { type } } });
  expect(onCancel).toHaveBeenCalledTimes(1);
});
