import type { AnySentence, SentenceWord } from '@tavrel/models';
import { waitFor as waitForScreen } from '@testing-library/react-native';
import { createActor } from 'xstate';
import { modalApi, modalStackState } from '#/navigation/modalApi';
import { flashcardsCreatedForSentence } from '#/state/commonActions';
import { flashcardsCreated } from '#/state/dailyGoals';
import { wordStatusUpdated } from '#/state/languageProgress';
import { updateFrequencyMixedWords } from '#/state/learn';
import { updateUserLocalPreferences } from '#/state/preferences';
import { settle, startAppStore } from '#/state/testStore';
import { SnackbarAPI } from '#/ui-kit/SnackbarAPI';
import type {
  PickerWord,
  SentencePickerEvent,
  SentencePickerParams,
} from './sentencePickerContext';
import { sentencePickerMachine } from './sentencePickerMachine';

type Route = { key: string; name: string; params?: Record<string, unknown> };
const mockStack: { routes: Route[] } = { routes: [] };
const mockCalls: unknown[][] = [];
let mockFailing = false;
let mockWordList: unknown = [];

jest.mock('#/navigation/navigationApi', () => ({
  navigationApi: {
    navigate: (name: string, params: never) => {
      const at = mockStack.routes.findIndex((route) => route.name === name);
      const below = at < 0 ? mockStack.routes : mockStack.routes.slice(0, at);
      mockStack.routes = [...below, { key: name, name, params }];
    },
    goBack: () => {
      mockStack.routes = mockStack.routes.slice(0, -1);
    },
    getCurrentRoute: () => mockStack.routes.at(-1),
    getRouteStack: () => mockStack.routes,
    setRouteStack: (routes: Route[]) => {
      mockStack.routes = routes;
    },
  },
}));
jest.mock('#/services/olderServiceClient', () => ({
  createFlashcardsFromSentenceWord: async ({ id, types }: { id: string; types: string[] }) => {
    mockCalls.push(['cards', id, ...types]);
    if (mockFailing) throw new Error('500');
  },
  setWordStatus: async ({ id, status }: { id: string; status: object }) => {
    mockCalls.push([...Object.keys(status), id]);
  },
  getSentence: async ({ id }: { id: string }) => mockSentences[id],
  getWordsListSet: async () => mockWordList,
}));
jest.mock('#/services/analytics', () => ({ analytics: { track: () => {} } }));

const toSentence = (id: string, text: string): AnySentence =>
  ({
    id,
    sentence_words: text.split(' ').map(
      (word, index): Partial<SentenceWord> => ({
        id: `${id}${index}`,
        learn_txt: word,
        learn_word_id: word,
        root_word_id: `root of ${word}`,
      }),
    ),
  }) as unknown as AnySentence;
const mockSentences: Record<string, AnySentence> = {
  a: toSentence('a', 'la casa es la blanca'),
  b: toSentence('b', 'hola'),
};
const word = (id: string): PickerWord => ({ id, learn_txt: id, known_txt: id });

const routes = () => mockStack.routes.map(({ name }) => name);
const press = (name: string, ...args: unknown[]) =>
  (mockStack.routes.at(-1)!.params![name] as (...given: unknown[]) => void)(...args);

const open = (params: SentencePickerParams) => {
  const { store, seen } = startAppStore();
  store.dispatch(
    updateUserLocalPreferences({
      currentUserLanguageCode: 'en-US_es-MX',
      showBoldWordsPopup: false,
    }),
  );
  store.dispatch(updateFrequencyMixedWords([word('root of casa'), word('x')]));
  seen.length = 0;
  mockStack.routes = ['Home', 'SentencePicker'].map((name) => ({ key: name, name }));
  const outcome: unknown[] = [];
  const { word: initialWord, ...input } = params;
  const actor = createActor(sentencePickerMachine, {
    input: {
      ...input,
      initialWord,
      afterAddCallback: () => outcome.push('added'),
      onCloseCallback: () => outcome.push('closed'),
    },
  }).start();
  const send = (event: SentencePickerEvent) => actor.send(event);
  send({ type: 'INITIALIZE', send, serviceRef: actor });
  if (params.sentence && initialWord) {
    send({ type: 'SET_PRELOADED_SENTENCE', sentence: params.sentence });
  } else if (params.sentence) send({ type: 'SHOW_ADD_MORE' });
  const get = (text: string) =>
    actor.getSnapshot().context.words!.find(({ learn_txt }) => learn_txt === text)!;
  return { actor, get, outcome, seen, send, store };
};

const retryAlert = () =>
  waitForScreen(() => {
    const alert = modalStackState.get().at(-1);
    expect(alert?.name).toBe('AlertToCriticalModal');
    return alert!.params as Record<
      'onPrimaryActionPressed' | 'onSecondaryActionPressed',
      () => Promise<void>
    >;
  });

const snackbar = jest.spyOn(SnackbarAPI, 'showSnackbar');

beforeEach(() => {
  mockCalls.length = 0;
  mockFailing = false;
  modalApi.closeAllModals();
  snackbar.mockClear();
});

const addCards = () => {
  press('onImagesSelected', []);
  press('onAddCards', []);
  expect(routes().at(-1)).toBe('FlashcardPreview');
  press('onAddCards', ['WORD_TO_SENTENCE', 'WORD_ORDER']);
};

test('all that was decided about a sentence is saved at the end, once, and announced once', async () => {
  const { get, outcome, seen } = open({ sentence: mockSentences.a, word: word('root of casa') });
  addCards();
  expect(routes()).toEqual([
    'Home',
    'SentencePicker',
    'FlashcardImagesSelector',
    'FlashcardPreview',
    'SentencePickerPickAnotherWordConfirmation',
  ]);
  press('onYes');
  expect(routes()).toEqual(['Home', 'SentencePicker', 'SentencePickerPickAnotherWord']);
  press('markWordAsKnown', get('es'));
  // Both places of the word are skipped.
  press('skipWord', get('la'));
  mockFailing = true;
  press('onDoneWithThisSentencePressed');
  press('onDoneWithThisSentencePressed');
  const alert = await retryAlert();
  expect(outcome).toEqual([]);
  mockFailing = false;
  mockCalls.length = 0;
  seen.length = 0;
  await alert.onPrimaryActionPressed();
  await settle();

  expect(mockCalls).toEqual([
    ['skipped', 'root of la'],
    ['known', 'root of es'],
    ['skipped', 'root of la'],
    ['cards', 'a1', 'WORD_TO_SENTENCE', 'WORD_ORDER'],
  ]);
  expect(seen.map(({ type, payload }) => [type, payload])).toEqual([
    [wordStatusUpdated.type, undefined],
    [flashcardsCreatedForSentence.type, mockSentences.a],
    [flashcardsCreated.type, { types: ['WORD_TO_SENTENCE', 'WORD_ORDER'] }],
    [updateFrequencyMixedWords.type, [word('x')]],
  ]);
  expect(outcome).toEqual(['added']);
  expect(routes()).toEqual(['Home']);
  expect(modalApi.getCurrentModal()).toBeUndefined();
});

test('whoever gives up after a failure leaves as if nothing had been added', async () => {
  const { outcome, seen } = open({ sentence: mockSentences.b, word: word('hola') });
  addCards();
  expect(routes().at(-1)).toBe('SentencePickerBravo');
  mockFailing = true;
  press('complete');
  await (await retryAlert()).onSecondaryActionPressed();
  await settle();
  expect(outcome).toEqual(['closed']);
  expect(routes()).toEqual(['Home']);
  expect(seen.filter(({ type }) => type === flashcardsCreated.type)).toEqual([]);
});

test.each([
  ['a new list', [word('new')], [word('new')]],
  ['no answer', { status: false }, [word('hola')]],
])('the last word to learn gets its flashcards, then comes %s', async (_case, answer, expected) => {
  mockWordList = answer;
  const { store } = open({ sentence: mockSentences.b, word: word('hola') });
  store.dispatch(updateFrequencyMixedWords([word('hola')]));
  addCards();
  press('complete');
  await settle();
  await settle();
  expect(store.getState().learn.frequencyMixedWords).toEqual(expected);
});

test('a learner who has gone on to another language hears nothing of the saving', async () => {
  const { outcome, seen, store } = open({ sentence: mockSentences.b, word: word('hola') });
  addCards();
  press('complete');
  store.dispatch(updateUserLocalPreferences({ currentUserLanguageCode: 'en-US_de-DE' }));
  await settle();
  expect([outcome, routes()]).toEqual([[], ['Home']]);
  expect(seen.filter(({ type }) => type === flashcardsCreated.type)).toEqual([]);
});

test('a sentence without the word leads back to where it came from', async () => {
  const list = open({ sentences: Object.values(mockSentences), word: word('casa') });
  list.send({ type: 'SELECT_SENTENCE', sentenceId: 'b' });
  await settle();
  expect(snackbar).toHaveBeenCalledTimes(1);
  expect(routes()).toEqual(['Home', 'SentencePicker']);
  list.send({ type: 'SELECT_SENTENCE', sentenceId: 'a' });
  await settle();
  expect(routes().at(-1)).toBe('FlashcardImagesSelector');

  const given = open({ sentence: mockSentences.b, word: word('casa') });
  expect(snackbar).toHaveBeenCalledTimes(2);
  expect(routes()).toEqual(['Home']);
  expect(given.outcome).toEqual(['closed']);
});

test('a word that stands twice is asked for, and every step back is one step', async () => {
  const { actor, get, outcome } = open({ sentence: mockSentences.a });
  press('onWordSelected', get('la'));
  const places = mockStack.routes.at(-1)!.params!.sameWords as { wordBefore?: string }[];
  expect(places.map(({ wordBefore }) => wordBefore)).toEqual([undefined, 'es']);
  press('selectSameWord', places[1]);
  press('onCancel');
  await settle();
  expect(routes().at(-1)).toBe('SentencePickerPickSpecificWordInstance');
  press('goBackOrConfirmClose');
  expect(routes().at(-1)).toBe('SentencePickerPickAnotherWord');

  press('markWordAsKnown', get('la'));
  expect(actor.getSnapshot().context.words!.map(({ status }) => status)).toEqual([
    'known',
    'pending',
    'pending',
    'pending',
    'pending',
  ]);
  press('onDoneWithThisSentencePressed');
  expect([mockCalls, outcome, routes()]).toEqual([[], ['closed'], ['Home']]);
});
