/*
 * Runs the real machine, steps and modal against a test store, with only navigation, analytics and
 * the server replaced. The mocks record each navigation and server call, so a test can invoke the
 * callbacks given to the image selector as that screen would. The first test follows a word
 * through to its flashcards, once for each language of the pair. The second covers the ways out of
 * the sheet and a failing speech request.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { createActor } from 'xstate';
import { modalApi, modalStackState } from '#/navigation/modalApi';
import { flashcardsCreatedFromCustomTranslation } from '#/state/commonActions';
import { updateUserLocalPreferences } from '#/state/preferences';
import { settle, startAppStore } from '#/state/testStore';
import { customTranslationMachine } from './customTranslationMachine';

/**
 * Jest lifts jest.mock calls above the imports and lets their factories refer to outer variables
 * only if the names start with "mock", so these names must keep that prefix.
 */
const mockRoutes: { params: Record<string, (...args: unknown[]) => Promise<void>> }[] = [];
const mockCalls: [string, object][] = [];
/**
 * Set again before each test; one test swaps in a rejection.
 */
let mockSpeech: () => Promise<string>;

jest.mock('#/navigation/navigationApi', () => ({
  navigationApi: { navigate: (_: string, params: never) => mockRoutes.push({ params }) },
}));
jest.mock('#/services/analytics', () => ({ analytics: { track: () => {} } }));
jest.mock('#/services/serviceClient', () => ({
  // Speech is answered by mockSpeech, and every other server call resolves to an empty array.
  invokeInServer: (name: string, { params }: { params: object }) => {
    mockCalls.push([name, params]);
    return name === 'getTtsAudioUrl' ? mockSpeech() : Promise.resolve([]);
  },
}));

const PLACEHOLDER = 'Add a custom translation';
const onLeaveImageSelector = jest.fn();

/**
 * In the pair en-US_es-MX the known language is en-US, so the argument settles which side the
 * keyword lands on. The actor's own send goes into the context, as the steps need it to report
 * back.
 */
const start = (sourceLanguageCode: 'en-US' | 'es-MX') => {
  const app = startAppStore();
  app.store.dispatch(updateUserLocalPreferences({ currentUserLanguageCode: 'en-US_es-MX' }));
  const actor = createActor(customTranslationMachine).start();
  const { send } = actor;
  send({ type: 'INITIALIZE_MACHINE', onLeaveImageSelector, send, sourceLanguageCode });
  return { ...app, actor, getState: () => actor.getSnapshot().value };
};
type Sheet = { content: ReactElement; onBackOut: () => void; runOnClose: () => void };
/**
 * Reads the params of the topmost modal, so it has to be called again after each opening.
 */
const getSheet = () => modalStackState.get().at(-1)!.params as Sheet;

// The arrays are emptied in place because the mocks hold on to these same objects.
beforeEach(() => {
  mockRoutes.length = 0;
  mockCalls.length = 0;
  mockSpeech = async () => 'cosa.wav';
  onLeaveImageSelector.mockClear();
  modalApi.closeAllModals();
});

test.each([
  ['en-US', { knownText: 'thingy', text: ' cosa' }],
  ['es-MX', { knownText: ' cosa', text: 'thingy' }],
] as const)('a word typed in %s and its translation become cards', async (language, sides) => {
  const { actor, getState, seen } = start(language);
  actor.send({ type: 'OPEN_CUSTOM_TRANSLATION', keyword: 'thingy' });
  const sheet = getSheet();
  render(sheet.content);
  const field = screen.getByPlaceholderText(PLACEHOLDER);
  // The field is still empty, so the button is disabled and the press must change nothing.
  fireEvent.press(screen.getByText('Add'));
  expect(getState()).toBe('textEntry');
  fireEvent.changeText(field, ' cosa');
  // At 51 characters this is over the limit and is refused, so " cosa" is still the value when Add
  // is pressed.
  fireEvent.changeText(field, 'x'.repeat(51));
  fireEvent.press(screen.getByText('Add'));
  await act(settle);
  // The sheet is gone by now, which must not end the choice of pictures.
  sheet.runOnClose();
  expect(getState()).toBe('imageSelection');
  const { params } = mockRoutes[0]!;
  expect(params.word).toMatchObject({ ...sides, audioUrl: 'cosa.wav' });

  // Stands in for the selector screen confirming its pictures.
  await params.onImagesSelected!([{ url: 'cosa.svg' }]);
  expect(mockCalls.at(-1)).toEqual([
    'createFlashcardsFromCustomTranslation',
    { images: [{ url: 'cosa.svg' }], langPairCode: 'en-US_es-MX', wordEntry: params.word },
  ]);
  expect(seen.at(-1)!.type).toBe(flashcardsCreatedFromCustomTranslation.type);
  expect(getState()).toBe('idle');
  expect(onLeaveImageSelector).toHaveBeenCalledTimes(1);
});

test('however the sheet goes, it can be opened again; cards can do without speech', async () => {
  mockSpeech = () => Promise.reject(new Error('no voice'));
  const { actor, getState } = start('en-US');
  const open = () => actor.send({ type: 'OPEN_CUSTOM_TRANSLATION', keyword: 'thingy' });
  // Covers the modal closing, a back-out and the Cancel button. Each must lead back to idle, since
  // OPEN_CUSTOM_TRANSLATION is handled only there.
  for (const leave of [
    () => getSheet().runOnClose(),
    () => getSheet().onBackOut(),
    () => {
      render(getSheet().content);
      fireEvent.press(screen.getByText('Cancel'));
    },
  ]) {
    open();
    expect(getState()).toBe('textEntry');
    leave();
    expect(getState()).toBe('idle');
  }

  open();
  render(getSheet().content);
  fireEvent.changeText(screen.getByPlaceholderText(PLACEHOLDER), 'cosa');
  fireEvent.press(screen.getByText('Add'));
  await act(settle);
  const { onCancel, word } = mockRoutes[0]!.params;
  // The failed speech request still led to the image selector, with the entry as the learner made
  // it.
  expect(word).not.toHaveProperty('audioUrl');
  void onCancel!();
  expect(getState()).toBe('idle');
});
