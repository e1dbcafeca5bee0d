/*
 * Drives the custom sentence machine without any screens, against an app store and a mocked server
 * call. Navigation is replaced by spies, so a test reads the parameters that the last opened
 * screen was given and calls their callbacks itself, as the image selector and the preview would.
 * The usual course is to fill in the texts, request speech, choose pictures, confirm the preview
 * if there is one, and then look at the server calls and the navigation.
 */
import type { Image } from '@tavrel/models';
import { createActor } from 'xstate';
import { modalStackState } from '#/navigation/modalApi';
import { navigationApi } from '#/navigation/navigationApi';
import { flashcardsCreatedFromCustomTranslation } from '#/state/commonActions';
import { updateUserLocalPreferences } from '#/state/preferences';
import { settle, startAppStore } from '#/state/testStore';
import { SnackbarAPI } from '#/ui-kit/SnackbarAPI';
import { customSentenceMachine } from './customSentenceMachine';

type Call = [name: string, options: { params: Record<string, unknown> }];
const mockInvoke = jest.fn<Promise<unknown>, Call>();
jest.mock('#/services/serviceClient', () => ({
  // The arrow function puts off reading `mockInvoke` until a call is made: Jest hoists the mock
  // above the constant, which has no value yet at that time.
  invokeInServer: (...call: Call) => mockInvoke(...call),
}));
jest.mock('#/services/withRetryModal', () => ({
  // No retry is offered here, so a rejected call behaves at once like a learner who has given up.
  withRetryModal: (operation: () => Promise<unknown>) => operation(),
}));
jest.mock('#/services/log');

const navigate = jest.spyOn(navigationApi, 'navigate').mockImplementation();
const goHome = jest.spyOn(navigationApi, 'goHomeAndResetRoot').mockImplementation();
jest.spyOn(navigationApi, 'goBack').mockImplementation();
const snackbar = jest.spyOn(SnackbarAPI, 'showSnackbar').mockImplementation();

/**
 * Joins the parameters of two screens, as far as the tests use them: `onAddCards` is there only
 * when the preview was opened last.
 */
type Params = {
  word: { text?: string; audioUrl?: string; learn_txt?: string };
  sentence?: object;
  onCancel: () => void;
  onImagesSelected: (images: Image[]) => Promise<void>;
  onAddCards: () => void;
};
const opened = () => {
  // Throws if no screen has been opened, as there is then no call to take apart.
  const [name, params] = navigate.mock.calls.at(-1)!;
  return { name, params: params as Params };
};
const calls = (method: string) =>
  mockInvoke.mock.calls.filter(([name]) => name === method).map(([, { params }]) => params);

const start = (texts: Record<string, string>, flow: 'word' | 'sentence' = 'word') => {
  const { store, seen } = startAppStore();
  // Comes before any request, because the machine reads the language pair from the store.
  store.dispatch(updateUserLocalPreferences({ currentUserLanguageCode: 'en-US_es-MX' }));
  const actor = createActor(customSentenceMachine).start();
  actor.send({ type: 'SET_SELECTED_FLOW', value: flow });
  for (const [field, value] of Object.entries(texts)) {
    // The keys of `texts` are event names without their prefix: LEARN_WORD is sent as
    // SET_LEARN_WORD. The cast names one of these events for all, since they share one shape.
    actor.send({ type: `SET_${field}` as 'SET_KNOWN_SENTENCE', value });
  }
  const add = async () => {
    actor.send({ type: 'FETCH_TTS' });
    await settle();
  };
  return {
    actor,
    add,
    hasCreated: () => seen.some(({ type }) => type === flashcardsCreatedFromCustomTranslation.type),
  };
};

/**
 * Real time has to pass before a preview, which opens 10 ms after the pictures are chosen; the
 * tests wait 20.
 */
const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

const dog = { KNOWN_SENTENCE: 'dog', LEARN_SENTENCE: 'perro' };
const bigDog = { KNOWN_SENTENCE: 'My dog is big.', LEARN_SENTENCE: 'Mi perro es grande.' };

beforeEach(() => {
  jest.clearAllMocks();
  // The speech names the text it was made from, so that a test can tell whether the two still
  // match. Any other call gets a translation.
  mockInvoke.mockImplementation(async (name, { params }) =>
    name === 'getTtsAudioUrl' ? `speech of ${params.text}` : { text: 'gato' },
  );
});

test('speech stays with its text only, whether that was typed or translated', async () => {
  const { actor, add } = start(dog);
  const getAudio = () => opened().params.word.audioUrl;
  await add();
  expect(getAudio()).toBe('speech of perro');

  mockInvoke.mockRejectedValueOnce(new Error('no speech'));
  opened().params.onCancel();
  // The text is the same as before, so the earlier speech is kept, although the new request fails.
  actor.send({ type: 'SET_LEARN_SENTENCE', value: 'perro' });
  await add();
  expect(getAudio()).toBe('speech of perro');

  opened().params.onCancel();
  // "gato" replaces "perro", which drops the old speech; as the next request fails too, none is
  // left.
  actor.send({ type: 'GENERATE_TRANSLATION' });
  await settle();
  mockInvoke.mockRejectedValueOnce(new Error('no speech'));
  await add();
  expect(opened().params.word).toMatchObject({ text: 'gato', audioUrl: undefined });
  expect(modalStackState.get()).toEqual([]);
});

test('a failed translation says so and leaves the text as it was', async () => {
  const { actor } = start(dog);
  mockInvoke.mockRejectedValueOnce(new Error('unknown text'));
  actor.send({ type: 'GENERATE_TRANSLATION' });
  await settle();
  expect(actor.getSnapshot()).toMatchObject({ value: 'idle', context: { learnSentence: 'perro' } });
  expect(snackbar).toHaveBeenCalledWith('No translations available.');
});

test('a word gets its cards as soon as its pictures are chosen, or when they are chosen again', async () => {
  const { add, hasCreated } = start(dog);
  await add();
  const { onImagesSelected } = opened().params;
  // The first attempt to make the cards fails. The same callback must then work a second time,
  // with other pictures.
  mockInvoke.mockRejectedValueOnce(new Error('given up'));
  await onImagesSelected([{ url: 'a' }]);
  await settle();
  expect([hasCreated(), goHome.mock.calls.length]).toEqual([false, 0]);

  await onImagesSelected([{ url: 'b' }]);
  await settle();
  expect([hasCreated(), goHome.mock.calls.length]).toEqual([true, 1]);
  expect(calls('createFlashcardsFromCustomTranslation').at(-1)).toMatchObject({
    forSentence: true,
    images: [{ url: 'b' }],
    wordEntry: { text: 'perro', knownText: 'dog' },
  });
});

// Each row has the sentence, the word as typed and the word as sent. Only the apostrophe is
// adapted; the capital that was typed stays.
test.each([
  ['Bevo l’acqua.', "L'acqua", 'L’acqua'],
  ["Bevo l'acqua.", 'l’acqua', "l'acqua"],
])('%j has the word %j, with an apostrophe of its own', async (sentence, typed, written) => {
  const words = { KNOWN_WORD: 'the water', LEARN_WORD: typed };
  const { add } = start({ ...bigDog, LEARN_SENTENCE: sentence, ...words }, 'sentence');
  await add();
  await opened().params.onImagesSelected([]);
  await wait(20);
  opened().params.onAddCards();
  await settle();
  expect(calls('createFlashcardsFromCustomSentence')).toMatchObject([
    { sentence: { learnSentence: sentence, learnWord: written } },
  ]);
});

// After the title, each row has the word fields, the server method expected, whether the preview
// gets a sentence, and whether it offers a root word card. A dictionary form of one blank counts
// as none, hence false in the second row. The first row has undefined, because a whole sentence
// goes through the word-like flow, which doesn't pass that setting.
test.each([
  ['whole', {}, 'createFlashcardsFromCustomTranslation', false, undefined],
  [
    'with its word',
    { KNOWN_WORD: 'dog', LEARN_WORD: 'Perro', LEARN_DICTIONARY_FORM: ' ' },
    'createFlashcardsFromCustomSentence',
    true,
    false,
  ],
  [
    'with a dictionary form',
    { KNOWN_WORD: 'is', LEARN_WORD: 'es', LEARN_DICTIONARY_FORM: 'ser' },
    'createFlashcardsFromCustomSentence',
    true,
    true,
  ],
])('a sentence learnt %s is previewed first', async (_, words, method, hasSentence, hasRoot) => {
  const { add } = start({ ...bigDog, ...words }, 'sentence');
  await add();
  expect(opened().name).toBe('FlashcardImagesSelector');
  await opened().params.onImagesSelected([{ url: 'a' }]);
  await wait(20);
  const { name, params } = opened();
  expect(name).toBe('FlashcardPreview');
  expect(params.word).toMatchObject({ images: [{ url: 'a' }] });
  expect(params).toMatchObject({ vocabularyCardAvailable: true });
  expect(Boolean(params.sentence)).toBe(hasSentence);
  expect((params as { rootWordCardAvailable?: boolean }).rootWordCardAvailable).toBe(hasRoot);
  params.onAddCards();
  await settle();
  expect(calls(method)).toHaveLength(1);
  expect(goHome).toHaveBeenCalledTimes(1);
});
