/*
 * Runs the whole word flow, from the first screen to the created flashcards, with navigation,
 * server calls and a few views replaced. The replacements write to shared arrays: server calls go
 * to one list, routes to a stack, and the flow's two callbacks to a third. Tests open the screen
 * on a new store, press texts as a learner would, then compare these arrays with what should have
 * happened. The arrays outlive a single test, so they are reset before each one.
 */
import type { SpecialWord } from '@tavrel/models';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { modalApi, modalStackState } from '#/navigation/modalApi';
import { flashcardsCreatedFromSeeItLearnIt } from '#/state/commonActions';
import { flashcardsCreated } from '#/state/dailyGoals';
import { updateUserLocalPreferences } from '#/state/preferences';
import { startAppStore } from '#/state/testStore';
import { updateUserAppDataUpstream } from '#/state/userAppData';
import { SnackbarAPI } from '#/ui-kit/SnackbarAPI';
import { WordFlashcardCreationFlowScreen } from './WordFlashcardCreationFlowScreen';
import type { WordFlashcardCreationFlowParams } from './wordFlashcardCreationFlowContext';

/**
 * Jest lifts the mock factories above this line and lets them name outside variables only when
 * these begin with mock. A factory can run before the arrays exist, so they are touched only
 * inside functions called later.
 */
const mockCalls: unknown[][] = [];
const mockStack: { name: string; params?: Record<string, (...args: unknown[]) => unknown> }[] = [];
/**
 * Decides how flashcard creation ends: it resolves by default, and a test can swap in a rejection
 * or a promise it settles itself.
 */
let mockAnswer: () => Promise<void>;

jest.mock('#/navigation/navigationApi', () => ({
  navigationApi: {
    navigate: (name: string, params: never) => mockStack.push({ name, params }),
    goBack: () => mockStack.pop(),
    getCurrentRoute: () => mockStack.at(-1),
  },
}));
jest.mock('#/services/olderServiceClient', () => {
  // Logs the payload before answering, so even a failed call leaves its trace. mockAnswer is
  // looked up at each call, so tests can change it.
  const create = (name: string) => (payload: object) => {
    mockCalls.push([name, payload]);
    return mockAnswer();
  };
  return {
    createFlashcardsFromExtendedWord: create('extended word'),
    createFlashcardsFromWordEntry: create('word entry'),
    createFlashcardsFromWordOrFail: create('word'),
  };
});
jest.mock('#/services/serviceClient', () => ({
  // Always succeeds, so in these tests only the creation call can fail.
  invokeInServer: async (name: string, { params }: { params: object }) => {
    mockCalls.push([name, params]);
  },
}));
jest.mock('#/services/analytics', () => ({ analytics: { track: () => {} } }));
// A plain string as component renders as a host element of that name, which standIn finds again to
// read its props.
jest.mock('#/ui-kit/MainHeader', () => ({ MainHeader: 'MainHeader' }));
jest.mock('#/ui-kit/Spinner', () => ({ Spinner: 'Spinner' }));
jest.mock('#/features/flashcards/audio/AudioButton', () => ({ AudioButton: 'AudioButton' }));
jest.mock('#/features/flashcards/images/FlashcardImageWithLoadFailure', () => ({
  FlashcardImageWithLoadFailure: 'Picture',
}));

const cat: SpecialWord = { id: 'cat', learn_txt: 'gato', known_txt: 'cat', audio_url: 'gato.wav' };
const dog: SpecialWord = {
  id: 'dog',
  learn_txt: 'perro',
  known_txt: 'dog',
  audio_url: 'perro.wav',
};
const image = { url: 'cat.svg', width: 600 };
const TYPES = ['PIC_TO_WORD', 'WORD_TO_PIC'];

const random = jest.spyOn(Math, 'random');
const snackbar = jest.spyOn(SnackbarAPI, 'showSnackbar');
const outcome: string[] = [];

/**
 * Renders the flow for gato with perro as the only other word; what is given replaces these
 * defaults. The language pair must be set first, since the screen shows nothing without one.
 */
const open = async (given: Partial<WordFlashcardCreationFlowParams> = {}) => {
  const { store, seen } = startAppStore();
  store.dispatch(updateUserLocalPreferences({ currentUserLanguageCode: 'en-US_es-MX' }));
  // Forgets the language change, so that created lists only what is dispatched from here on.
  seen.length = 0;
  const params = {
    afterAddCallback: () => outcome.push('added'),
    creationMode: 'SPECIAL_WORD',
    fallbackImages: [],
    onBack: () => outcome.push('back'),
    otherWords: [dog],
    word: { ...cat, images: [image] },
    ...given,
  } as WordFlashcardCreationFlowParams;
  render(
    <Provider store={store as never}>
      <SafeAreaInsetsContext.Provider value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
        <WordFlashcardCreationFlowScreen route={{ params }} />
      </SafeAreaInsetsContext.Provider>
    </Provider>,
  );
  await act(async () => {});
  return { store, created: () => seen.map(({ type }) => type) };
};
const press = (text: string) => act(async () => void fireEvent.press(screen.getByText(text)));
// biome-ignore lint/suspicious/noExplicitAny: the stand-ins have no types of their own
const standIn = (name: string) => screen.UNSAFE_getByType(name as any).props;

/** Without chance, the first of all choices is made: it is the word's picture, and its sound. */
const answerAll = async () => {
  // Needs a random value of 0: the prompt then names gato itself, so True is right, and gato is
  // also the word heard.
  await press('Learn this word');
  await press('True');
  await press('Continue');
  await press('Keep It');
  await press('gato');
  await press('Continue');
};

beforeEach(() => {
  mockCalls.length = 0;
  outcome.length = 0;
  // Refills the stack in place with the flow on top of Home, so leaving the flow leaves Home
  // alone.
  mockStack.splice(0, Infinity, { name: 'Home' }, { name: 'WordFlashcardCreationFlow' });
  mockAnswer = async () => {};
  random.mockReturnValue(0);
  snackbar.mockClear();
  modalApi.closeAllModals();
});

test('a wrong first answer brings the other question on the picture; then the cards are made', async () => {
  const { created } = await open();
  await press('Learn this word');
  screen.getByText('gato');
  await press('False');
  // The wrong tap did not end the question: the right answer can still be tapped, yet the result
  // stays Incorrect.
  await press('True');
  screen.getByText('Incorrect');
  await press('Continue');
  screen.getByText('Personal images are more memorable and effective!');
  await press('Change It');
  // A high draw picks from the end of a list, so the next sound is perro's and False is its right
  // answer.
  random.mockReturnValue(0.9);
  const chosen = [{ url: 'a.svg' }, { url: 'b.svg' }];
  // The selector was pushed on top of the stack with its callbacks as params, so calling one
  // stands for choosing two pictures.
  await act(async () => void mockStack.at(-1)!.params!.onImagesSelected!(chosen));
  screen.getByText(/^What.s this\?$/);
  // The picture shown is the last one chosen, though both are sent below.
  expect(standIn('Picture').image).toBe(chosen[1]);
  await press('gato');
  screen.getByText('Correct');
  await press('Continue');
  screen.getByText(/^This word being played is/);
  expect(standIn('AudioButton').url).toBe('perro.wav');
  await press('False');
  screen.getByText('Correct');
  await press('Continue');
  await press('Create my flashcards');

  expect(mockCalls).toEqual([
    ['writeWordImageAssociation', { id: 'cat', images: chosen, langPairCode: 'en-US_es-MX' }],
    ['word', { id: 'cat', types: TYPES }],
  ]);
  expect(snackbar).toHaveBeenCalledWith('Flashcards created.');
  expect(outcome).toEqual(['added']);
  expect(created()).toContain(flashcardsCreated.type);
  expect(mockStack).toEqual([{ name: 'Home' }]);
});

test('a failure says so, and the word stays where it was', async () => {
  mockAnswer = () => Promise.reject(new Error('500'));
  const { created } = await open();
  await answerAll();
  await press('Create my flashcards');
  screen.getByText('Something went wrong.');
  expect(snackbar).not.toHaveBeenCalled();
  expect(created()).not.toContain(flashcardsCreated.type);
  await press('Close');
  expect(outcome).toEqual(['back']);
  expect(mockStack).toEqual([{ name: 'Home' }]);
});

test('who leaves while the cards are made still gets them; another language hears nothing', async () => {
  const answers: (() => void)[] = [];
  mockAnswer = () => new Promise((resolve) => answers.push(resolve));
  const { store } = await open();
  await answerAll();
  await press('Create my flashcards');
  const header = standIn('MainHeader');
  // Two presses in one act, before the screen can change: the second must not call back again or
  // pop Home as well.
  await act(async () => {
    header.onBackOrCrossButtonPressed();
    header.onBackOrCrossButtonPressed();
  });
  expect(outcome).toEqual(['back']);
  expect(mockStack).toEqual([{ name: 'Home' }]);
  // The cards arrive after the flow has closed, and the success callback still runs.
  await act(async () => answers.shift()!());
  expect(outcome).toEqual(['back', 'added']);

  screen.unmount();
  mockStack.push({ name: 'WordFlashcardCreationFlow' });
  const next = await open();
  await answerAll();
  await press('Create my flashcards');
  // The language changes before the answer comes, so the result is no longer wanted and added is
  // not reported again.
  await act(async () => {
    next.store.dispatch(updateUserLocalPreferences({ currentUserLanguageCode: 'en-US_de-DE' }));
    answers.shift()!();
  });
  expect(store).not.toBe(next.store);
  expect(outcome).toEqual(['back', 'added']);
});

test.each([
  [true, 'writeExtendedWordImageAssociation', 'extended word'],
  [false, 'writeWordEntryImageAssociation', 'word entry'],
])(
  'a looked-up word, extended: %s, is created as one',
  async (isExtended, association, creation) => {
    const { created } = await open({
      creationMode: 'WORD_ENTRY',
      word: {
        audioUrl: 'gato.wav',
        hasFlashcard: false,
        id: 'cat',
        images: [image],
        isExtendedWordEntry: isExtended,
        knownText: 'cat',
        text: 'gato',
      },
    });
    await answerAll();
    await press('Create my flashcards');
    expect(mockCalls).toEqual([
      [association, { id: 'cat', images: [{ url: 'cat.svg' }], langPairCode: 'en-US_es-MX' }],
      [creation, { id: 'cat', types: TYPES }],
    ]);
    expect(created()).toContain(flashcardsCreatedFromSeeItLearnIt.type);
  },
);

test('without a picture nothing is sent, and without other words there is no quiz', async () => {
  // Neither the word nor the fallback list has a picture here, so the quiz can be finished but
  // creation stops before any server call.
  await open({ word: { ...cat, images: [] } });
  await answerAll();
  await press('Create my flashcards');
  screen.getByText('Something went wrong.');
  expect(mockCalls).toEqual([]);

  screen.unmount();
  await open({ otherWords: [] });
  screen.getByText('Something went wrong. Please try again later.');
  await press('Close');
  expect(outcome).toEqual(['back']);
});

test('how words are learned is explained once, however the sheet is closed', async () => {
  const { store } = await open();
  // Waits past the 50 ms after which the sheet opens.
  await act(() => new Promise((resolve) => setTimeout(resolve, 60)));
  const sheet = modalStackState.get().at(-1)!.params as { runOnClose: () => void };
  const dispatch = jest.spyOn(store, 'dispatch');
  // Closing is what sets the flag, so the handler is called directly, without a particular way to
  // close.
  sheet.runOnClose();
  expect(dispatch).toHaveBeenCalledWith(
    updateUserAppDataUpstream({ hasShownUserGuidanceForHowYouWillLearnWords: true }),
  );
});
