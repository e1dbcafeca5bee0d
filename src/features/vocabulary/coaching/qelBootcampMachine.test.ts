/*
 * Runs the real machine against a test store, with the service calls mocked, and checks paging,
 * flashcard creation, failure and reporting. Each test starts its own actor, sends events as the
 * screen would and lets pending promises settle before it looks at the snapshot.
 */
import { createActor } from 'xstate';
import { modalApi } from '#/navigation/modalApi';
import { flashcardsCreated } from '#/state/dailyGoals';
import { updateUserLocalPreferences } from '#/state/preferences';
import { settle, startAppStore } from '#/state/testStore';
import { SnackbarAPI } from '#/ui-kit/SnackbarAPI';
import { qelBootcampMachine } from './qelBootcampMachine';

/**
 * Jest lifts jest.mock above the other code and lets its factory use outer names only if they
 * begin with "mock". The arrow functions there read these two at call time, when they have been
 * assigned.
 */
const mockCreate = jest.fn();
const mockPages = jest.fn();
jest.mock('#/services/olderServiceClient', () => ({
  createFlashcardsFromUGCSentence: (payload: object) => mockCreate(payload),
  getBootcampSentencesForUser: (payload: object) => mockPages(payload),
}));
jest.mock('#/services/analytics', () => ({ analytics: { track: jest.fn() } }));
const showSnackbar = jest.spyOn(SnackbarAPI, 'showSnackbar').mockImplementation();

/**
 * Lower case here and "Casa" in learn_word_txt: the word is found only if the comparison ignores
 * case.
 */
const casa = { id: 'w', learn_txt: 'casa' };
const toSentence = (id: string) => ({
  id,
  learn_txt: 'Mi casa',
  learn_word_txt: 'Casa',
  sentence_words: [{ id: 'x', learn_txt: 'Mi' }, casa],
});

/**
 * The language pair is set before the machine starts. When this returns, the first page has been
 * loaded.
 */
const start = async () => {
  const { store, seen } = startAppStore();
  store.dispatch(updateUserLocalPreferences({ currentUserLanguageCode: 'en-US_es-MX' }));
  const machine = createActor(qelBootcampMachine);
  machine.start();
  await settle();
  return { machine, seen };
};

// Clearing the mocks forgets calls but keeps implementations, so the defaults are set again;
// otherwise the rejection from one test would reach the next.
beforeEach(() => {
  jest.clearAllMocks();
  mockCreate.mockResolvedValue(undefined);
  // The first page of new sentences is full, 20 of 20, so the tab is not complete. Any other page
  // has 2, which is below the limit and completes its tab.
  mockPages.mockImplementation(async ({ limit, listType, offset }) =>
    Array.from(
      { length: offset === 0 && listType === 'doesNotHaveFlashcards' ? limit : 2 },
      (_, i) => toSentence(`${listType} ${offset + i}`),
    ),
  );
});

test('a page joins the tab that it was asked for, whichever is shown', async () => {
  const { machine } = await start();
  machine.send({ type: 'LOAD_MORE_SENTENCES', tab: 'new' });
  machine.send({ type: 'SELECT_TAB', tab: 'created' });
  machine.send({ type: 'LOAD_MORE_SENTENCES', tab: 'created' });
  await settle();
  // The new tab has 20 + 2 = 22 sentences although the other one is shown. The request for
  // 'created' came while that page was under way and added nothing.
  expect(machine.getSnapshot().context).toMatchObject({
    hasFetchedAllCreatedSentences: false,
    hasFetchedAllNewSentences: true,
    newSentences: { length: 22 },
    createdSentences: [],
    selectedTab: 'created',
  });
});

test('a sentence becomes flashcards of its word, and the lists are loaded anew', async () => {
  const { machine, seen } = await start();
  const sentenceId = 'doesNotHaveFlashcards 1';
  machine.send({ type: 'SELECT_SENTENCE', sentenceId });
  expect(machine.getSnapshot().context.word).toEqual(casa);
  const images = [{ url: 'house' }] as never;
  machine.send({ type: 'ADD_IMAGES', images });
  machine.send({ type: 'ADD_WORD_FLASHCARDS', flashcardTypes: ['WORD_TO_SENTENCE', 'WORD_ORDER'] });
  await settle();
  const types = ['UGC_WORD_TO_SENTENCE', 'UGC_WORD_ORDER'];
  expect(mockCreate.mock.calls).toEqual([[{ id: sentenceId, images, types }]]);
  expect(seen).toContainEqual(flashcardsCreated({ types } as never));
  expect(showSnackbar).toHaveBeenCalledWith('2 flashcards created.', { duration: 2000 });
  // Two first pages: one at the start and one after the creation, which begins again at offset 0
  // instead of going on at 20.
  expect(mockPages.mock.calls.map(([{ offset }]) => offset)).toEqual([0, 0]);
  expect(machine.getSnapshot().value).toBe('sentenceSelection');
  expect(machine.getSnapshot().context.currentSentence).toBeUndefined();
});

// The first kind is valid and the mocked call rejects; the second has no entry in ugcTypes, so
// translating it throws.
test.each([
  ['a call that fails', ['WORD_ORDER']],
  ['a kind that there is not', ['PIC_TO_WORD']],
])('%s ends in the error, and nothing is said to be made', async (_case, flashcardTypes) => {
  mockCreate.mockRejectedValue(new Error('offline'));
  const { machine } = await start();
  machine.send({ type: 'SELECT_SENTENCE', sentenceId: 'doesNotHaveFlashcards 0' });
  machine.send({ type: 'ADD_IMAGES', images: [] });
  machine.send({ type: 'ADD_WORD_FLASHCARDS', flashcardTypes });
  await settle();
  expect(machine.getSnapshot().value).toBe('error');
  // The error is kept in the context, while the sentences loaded before are gone.
  expect(machine.getSnapshot().context).toMatchObject({
    error: expect.any(Error),
    newSentences: [],
  });
  expect(showSnackbar).not.toHaveBeenCalled();
});

test('only new sentences can be reported', async () => {
  const { machine } = await start();
  const event = { type: 'LONG_PRESS_SENTENCE', sentenceId: 'doesNotHaveFlashcards 0' } as const;
  machine.send({ type: 'SELECT_TAB', tab: 'created' });
  // The same event is sent under both tabs, and only the second one opens the dialog.
  machine.send(event);
  expect(modalApi.getCurrentModal()).toBeUndefined();
  machine.send({ type: 'SELECT_TAB', tab: 'new' });
  machine.send(event);
  expect(modalApi.getCurrentModal()).toBe('ReportError');
  // The modal state lives outside the machine, so it is put back by hand.
  modalApi.closeAllModals();
});
