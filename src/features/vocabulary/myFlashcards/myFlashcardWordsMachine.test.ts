/*
 * Runs the real machine against a mocked server and mocked navigation, and checks which pages it
 * asks for and when it leaves the screen. The store and the modals are the app's own, so a failed
 * fetch really opens the retry modal. Calls to settle let pending promises finish before the next
 * check.
 */
import { createActor } from 'xstate';
import { modalApi } from '#/navigation/modalApi';
import { navigationApi } from '#/navigation/navigationApi';
import { settle, startAppStore } from '#/state/testStore';
import { myFlashcardWordsMachine } from './myFlashcardWordsMachine';

/**
 * Jest hoists jest.mock above this line and lets its factory refer to outer variables if their
 * names begin with "mock". The constant is read when the server is called, by which time it is
 * set.
 */
const mockInvoke = jest.fn();
jest.mock('#/services/serviceClient', () => ({
  invokeInServer: (_method: string, { params }: { params: object }) => mockInvoke(params),
}));
jest.mock('#/features/flashcards/audio/audioManager', () => ({ preloadAudioUrls: jest.fn() }));
jest.spyOn(console, 'error').mockImplementation();
const navigate = jest.spyOn(navigationApi, 'navigate').mockImplementation();
const goBack = jest.spyOn(navigationApi, 'goBack').mockImplementation();
jest
  .spyOn(navigationApi, 'getCurrentRoute')
  .mockReturnValue({ key: 'my flashcards', name: 'MyFlashcards' });

/**
 * Entries with ids counted up from the given start: pageOf(3, 20) has the ids 20, 21 and 22.
 */
const pageOf = (length: number, from = 0) =>
  Array.from({ length }, (_, index) => ({ id: String(from + index) }));

const start = async () => {
  startAppStore();
  const machine = createActor(myFlashcardWordsMachine, { input: { langPairCode: 'en-US_es-MX' } });
  machine.start();
  machine.send({ type: 'INIT', send: machine.send });
  await settle();
  return machine;
};
const offsets = () => mockInvoke.mock.calls.map(([{ offset }]) => offset);

// Clears the recorded calls but keeps the implementations, so the navigation mocks set up once
// above hold for both tests.
beforeEach(() => jest.clearAllMocks());

test('pages follow one another until a short one, and come anew after cards were made', async () => {
  mockInvoke.mockImplementation(async ({ offset }) => pageOf(offset === 0 ? 20 : 3, offset));
  const machine = await start();
  expect(machine.getSnapshot().context.hasFetchedAllWords).toBe(false);
  machine.send({ type: 'LOAD_MORE' });
  // Sent while the second page is still being fetched, a state that doesn't handle it, so no third
  // request follows.
  machine.send({ type: 'LOAD_MORE' });
  await settle();
  const { context } = machine.getSnapshot();
  expect(context.words.map(({ id }) => id)).toEqual(pageOf(23).map(({ id }) => id));
  expect(context.hasFetchedAllWords).toBe(true);

  machine.send({ type: 'CREATE_FLASHCARDS' });
  (navigate.mock.calls[0]![1] as { onBack: () => void }).onBack();
  // The screen says so too when it comes up again.
  machine.send({ type: 'CREATED_FLASHCARDS' });
  await settle();
  // Offset 0 gave 20 words and offset 20 gave 3, which ended the list. The last 0 is the single
  // fetch after cards were made, though that was reported twice.
  expect(offsets()).toEqual([0, 20, 0]);
  expect(machine.getSnapshot().context.words).toHaveLength(20);
  expect(goBack).toHaveBeenCalledTimes(1);
});

test('whoever gives a page up leaves; whoever has left is not asked', async () => {
  mockInvoke.mockRejectedValue(new Error('offline'));
  await start();
  expect(modalApi.getCurrentModal()).toBe('AlertToCriticalModal');
  modalApi.closeAllModals();
  await settle();
  expect(goBack).toHaveBeenCalledTimes(1);

  let fail = (_error: Error) => {};
  mockInvoke.mockReturnValue(
    new Promise((_resolve, reject) => {
      // The promise runs this at once, so fail already rejects the request when the machine
      // starts.
      fail = reject;
    }),
  );
  const machine = await start();
  machine.stop();
  // Stands as a marker: a retry modal opened by the late failure would take its place as the
  // current modal.
  modalApi.openModal('LoadingOverlay');
  fail(new Error('offline'));
  await settle();
  expect(modalApi.getCurrentModal()).toBe('LoadingOverlay');
  modalApi.closeAllModals();
});
