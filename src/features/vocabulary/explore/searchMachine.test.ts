/*
 * Runs the two search machines against mocked services and checks their state, their context and
 * where they navigate. `mockAnswers` holds what each service answers, while `mockRoutes` and
 * `mockTracked` record navigations and analytics events. All three are reset before each test, so
 * a test can replace a single answer for itself. The usual course is to send events to a started
 * actor, let the pending promises settle and then look at the result.
 */
import type { Image, LookupWordEntry, SearchWord } from '@tavrel/models';
import { type Actor, createActor } from 'xstate';
import { modalApi } from '#/navigation/modalApi';
import { updateUserLocalPreferences } from '#/state/preferences';
import { settle, startAppStore } from '#/state/testStore';
import { exploreMachine, seeItLearnItMachine } from './searchMachine';

type Answer = (payload: Record<string, unknown>) => Promise<unknown>;
/**
 * Route parameters mix data with callbacks such as `onBack`; this type lets a test call the latter
 * without a cast.
 */
type Params = Record<string, unknown> & Record<string, () => void>;

/**
 * Jest moves `jest.mock` calls above the imports and lets their factories use outer variables only
 * if the names begin with `mock`.
 */
const mockRoutes: { name: string; params: Params }[] = [];
const mockTracked: unknown[][] = [];
const mockAnswers: Record<string, Answer> = {};

// `mockRoutes` is touched only when `navigate` is called, not when the factory runs, and by then
// it has been initialised.
jest.mock('#/navigation/navigationApi', () => ({
  navigationApi: { navigate: (name: string, params: Params) => mockRoutes.push({ name, params }) },
}));
jest.mock('#/services/analytics', () => ({
  analytics: { track: (...event: unknown[]) => mockTracked.push(event) },
}));
jest.mock('#/services/olderServiceClient', () => {
  // The answer is looked up at the time of the call, so a test can still replace it after the
  // machine has been imported.
  const call = (name: string) => (payload: never) => mockAnswers[name]!(payload);
  return {
    getSentencesByWord: call('sentences'),
    imageSearch: call('pictures'),
    getWordTextMatchingSpecialWords: call('otherWords'),
    lookupWordEntries: call('entries'),
    searchSentences: call('words'),
  };
});
// Ignores which function is invoked: each call gets the `speech` answer.
jest.mock('#/services/serviceClient', () => ({
  invokeInServer: (_: string, { params }: { params: never }) => mockAnswers.speech!(params),
}));
jest.mock('#/features/flashcards/audio/audioManager', () => ({ preloadAudioUrls: async () => {} }));

const entry = {
  id: 'luz',
  text: 'luz',
  knownText: 'light',
  hasFlashcard: false,
} as LookupWordEntry;
/**
 * As found by a search in the known language: the shown text is English and the translation is
 * Spanish.
 */
const word: SearchWord = {
  id: 'perro',
  known_word_id: 'dog',
  display_txt: 'dog',
  translation_txt: 'perro',
  no_of_sentences: 2,
};

const start = (machine: typeof exploreMachine = exploreMachine) => {
  const actor = createActor(machine).start();
  // The actor's own `send` goes into the context, because the callbacks given to other screens
  // answer through it. For this pair English is the known language, and the search starts in it.
  actor.send({ type: 'INITIALIZE', langPairCode: 'en-US_es-MX', send: actor.send });
  return actor;
};
const search = async (actor: Actor<typeof exploreMachine>, keyword: string) => {
  actor.send({ type: 'SEARCH', keyword });
  await settle();
};
const stateOf = (actor: Actor<typeof exploreMachine>) => actor.getSnapshot().value;
const contextOf = (actor: Actor<typeof exploreMachine>) => actor.getSnapshot().context;

beforeEach(() => {
  const { store } = startAppStore();
  store.dispatch(updateUserLocalPreferences({ currentUserLanguageCode: 'en-US_es-MX' }));
  modalApi.closeAllModals();
  // Emptied in place, since the mocked modules push to these very arrays.
  mockRoutes.length = 0;
  mockTracked.length = 0;
  Object.assign(mockAnswers, {
    entries: async () => [entry],
    pictures: async () => [{ url: 'lamp.svg' }],
    otherWords: async () => ({ otherWords: [{ id: 'sol', audio_url: 'sol.wav' }] }),
    sentences: async () => [{ id: 's' }],
    speech: async () => 'luz.wav',
    words: async () => [word],
  });
});

// Both rows settle the same held-back promise, one through `onDone` and one through `onError`, as
// each branch needs its own guard against a late end.
test.each([
  [
    'an answer',
    (settleAnswer: { resolve: (list: unknown[]) => void }) => settleAnswer.resolve([entry]),
  ],
  [
    'a failure',
    (settleAnswer: { reject: (error: Error) => void }) => settleAnswer.reject(new Error('late')),
  ],
])('%s that comes after a change of the language is dropped', async (_, finish) => {
  // Filled in when the machine calls the service during the search below; the `!` tells TypeScript
  // that this happens before the first use.
  let late!: { resolve: (list: unknown[]) => void; reject: (error: Error) => void };
  mockAnswers.entries = () =>
    new Promise((resolve, reject) => {
      late = { resolve, reject };
    });
  const actor = start();
  // The answer is held back, so the machine is still searching when this returns, and the language
  // changes in the middle of the request.
  await search(actor, 'light');
  actor.send({ type: 'SET_LANGUAGE', languageCode: 'es-MX' });
  // Even back at the first language, the field is empty.
  actor.send({ type: 'SET_LANGUAGE', languageCode: 'en-US' });
  finish(late);
  await settle();
  expect(stateOf(actor)).toBe('idle');
  expect(contextOf(actor)).toMatchObject({ hasLoadError: false, keyword: '' });
  expect(contextOf(actor).lookupWords).toBeUndefined();
  // The search is not tracked either, as the branch for abandoned searches has no actions.
  expect(mockTracked).toEqual([]);

  // A dropped answer must not leave the machine stuck: the next search works as usual.
  mockAnswers.entries = async () => [entry];
  await search(actor, 'light');
  expect(contextOf(actor).lookupWords).toEqual([entry]);
});

test('a word leads to its flashcards and back to the same results, until cards are made', async () => {
  const actor = start(seeItLearnItMachine);
  await search(actor, 'light');
  // An empty list and not undefined: a search has taken place, but this machine does not look for
  // sentences.
  expect(contextOf(actor)).toMatchObject({ mode: 'word', sentenceWords: [] });
  // Opens the entry, checks that the spinner is up during the load and gone after it, and returns
  // the parameters of the latest navigation.
  const open = async (preloadedImages: Image[]) => {
    actor.send({ type: 'OPEN_WORD_ENTRY', preloadedImages, wordEntry: entry });
    expect(modalApi.getCurrentModal()).toBe('LoadingIndicatorModal');
    await settle();
    expect(modalApi.getCurrentModal()).toBeUndefined();
    return mockRoutes.at(-1)!.params;
  };

  // A picture that the row already has is used in place of "lamp.svg" from the service.
  const flow = await open([{ url: 'luz.svg' }]);
  expect(flow).toMatchObject({
    creationMode: 'WORD_ENTRY',
    otherWords: [{ id: 'sol' }],
    word: { audioUrl: 'luz.wav', id: 'luz', images: [{ url: 'luz.svg' }] },
  });
  flow.onBack!();
  expect(stateOf(actor)).toBe('showResults');
  expect(contextOf(actor)).toMatchObject({ keyword: 'light', lookupWords: [entry] });

  mockAnswers.speech = () => Promise.reject(new Error('no voice'));
  // Tapped before the row had its pictures.
  const silentFlow = await open([]);
  // Without a voice the flow opens all the same. The first opening has left "sol" in the context,
  // so the empty list also shows that old words are not carried over.
  expect(silentFlow).toMatchObject({
    otherWords: [],
    word: { id: 'luz', images: [{ url: 'lamp.svg' }] },
  });
  silentFlow.afterAddCallback!();
  expect(stateOf(actor)).toBe('idle');
  expect(contextOf(actor)).toMatchObject({ keyword: '', languageCode: 'en-US' });
  // The search itself leaves no event, since this machine has no `onSearchComplete`. The flow that
  // was left by going back leaves none either.
  expect(mockTracked).toEqual([
    ['See It Learn It - Word flashcard created', expect.objectContaining({ searchTerm: 'light' })],
  ]);
});

// The same word found from either side: the two texts change places, yet the route must name the
// same known and learned text.
test.each([
  ['en-US', word],
  ['es-MX', { ...word, display_txt: 'perro', translation_txt: 'dog' }],
] as const)(
  'a word found in %s opens its sentences with both sides in place',
  async (languageCode, found) => {
    mockAnswers.words = async () => [found];
    const actor = start();
    actor.send({ type: 'SET_LANGUAGE', languageCode });
    await search(actor, 'some word');
    actor.send({ type: 'OPEN_SENTENCE', loadingSearchWordItemIndex: 0, word: found });
    // Set by the event itself, before any sentences have loaded, so the pressed row shows progress
    // at once.
    expect(contextOf(actor).loadingSearchWordItemIndex).toBe(0);
    await settle();
    expect(mockRoutes).toMatchObject([
      {
        name: 'SentencePicker',
        params: {
          sentences: [{ id: 's' }],
          word: { id: 'perro', known_txt: 'dog', learn_txt: 'perro' },
        },
      },
    ]);
    expect(contextOf(actor).loadingSearchWordItemIndex).toBeUndefined();
    // Several words are worth knowing of only where the learner should have known better.
    expect(mockTracked).toHaveLength(languageCode === 'en-US' ? 2 : 1);
  },
);

test('whoever gives up on sentences that fail to load is back at the results', async () => {
  mockAnswers.sentences = () => Promise.reject(new Error('offline'));
  const actor = start();
  await search(actor, 'dog');
  actor.send({ type: 'OPEN_SENTENCE', loadingSearchWordItemIndex: 0, word });
  await settle();
  expect(modalApi.getCurrentModal()).toBe('AlertToCriticalModal');
  // Closing the alert is the giving up. The error branch then leads back to the results, ends the
  // progress of the row and leaves the found words as they were.
  modalApi.closeAllModals();
  await settle();
  expect(stateOf(actor)).toBe('showResults');
  expect(contextOf(actor)).toMatchObject({ sentenceWords: [word] });
  expect(contextOf(actor).loadingSearchWordItemIndex).toBeUndefined();
});
