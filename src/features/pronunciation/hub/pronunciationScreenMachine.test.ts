/*
 * Tests the hub's machine against a real app store, with navigation and the flashcard service
 * replaced. A helper opens a task and returns the parameters given to the task's screen, so the
 * tests play the learner by calling these callbacks. The first two tests follow a task through
 * success and failure of saving its cards; the last checks the watch for a missing modal with fake
 * timers.
 */
import type { MinimalPairTask } from '@tavrel/models';
import { act, renderHook } from '@testing-library/react-native';
import { createActor } from 'xstate';
import { modalApi, modalStackState } from '#/navigation/modalApi';
import { navigationApi } from '#/navigation/navigationApi';
import { createFlashcardsFromSet } from '#/services/olderServiceClient';
import { pronunciationItemCompleted } from '#/state/dailyGoals';
import { fetchLearnDataSucceeded } from '#/state/learn';
import { selectPronunciationLessons } from '#/state/learnSelectors';
import { updateUserLocalPreferences } from '#/state/preferences';
import { settle, startAppStore } from '#/state/testStore';
import { pronunciationScreenMachine } from './pronunciationScreenMachine';
import { useProgressModalWatch } from './useProgressModalWatch';

jest.mock('#/features/flashcards/audio/audioManager', () => ({ preloadAudioUrls: jest.fn() }));
jest.mock('#/services/analytics');
jest.mock('#/services/olderServiceClient');

/**
 * Has no last_view, which is how the tests tell that it isn't done yet.
 */
const task: MinimalPairTask = {
  id: 2,
  name: 'Pairs',
  type: 'EAR_TRAINING',
  data: { flashcards: [] },
};

/**
 * Just the part of the navigation parameters that the tests need.
 */
type TaskParams = {
  addFlashcards: (finished: { task: MinimalPairTask }) => void;
  onCancel: () => void;
};

/** The hub, with a task opened from it. */
const openTask = () => {
  const { store, seen } = startAppStore();
  // Reporting progress throws without a language pair, so this has to be set before a task
  // finishes.
  store.dispatch(updateUserLocalPreferences({ currentUserLanguageCode: 'en-US_es-MX' }));
  store.dispatch(
    fetchLearnDataSucceeded({
      pronunciationLessons: [{ items: [task], lesson_id: 1 }],
    } as never),
  );
  // The automatic mock would return undefined; this makes saving succeed unless a test overrides
  // it.
  jest.mocked(createFlashcardsFromSet).mockResolvedValue(undefined);
  // Keeps navigation from really happening and records the parameters that are read back below.
  const navigate = jest.spyOn(navigationApi, 'navigate').mockReturnValue();
  const hub = createActor(pronunciationScreenMachine).start();
  hub.send({ type: 'SET_SEND', send: hub.send });
  hub.send({ type: 'LOADED' });
  hub.send({ type: 'START_PRONUNCIATION_TASK', task });
  const getState = () => hub.getSnapshot().value;
  expect(getState()).toBe('pronunciation');
  return {
    // Looks for the presence of the key, whatever its value.
    getDone: () =>
      selectPronunciationLessons(store.getState())![0]!.items.map((item) => 'last_view' in item),
    getState,
    hub,
    params: navigate.mock.lastCall![1] as TaskParams,
    seen,
  };
};

test('a finished task counts once its cards are made, and the hub waits until its progress is seen', async () => {
  const { getDone, getState, hub, params, seen } = openTask();
  params.addFlashcards({ task });
  // Checked before settling, because saving is asynchronous and this state ends as soon as it
  // succeeds.
  expect(getState()).toBe('savingFlashcards');
  await settle();
  expect(getDone()).toEqual([true]);
  expect(getState()).toBe('modal');
  const getReports = () => seen.filter(({ type }) => type === pronunciationItemCompleted.type);
  // The answer to the first report is kept, to be given late.
  const { onContinue } = getReports()[0]!.payload as { onContinue: () => void };

  // It was given up, and the next task is being reported when the first report is answered.
  hub.send({ type: 'CLOSE_MODAL' });
  hub.send({ type: 'START_PRONUNCIATION_TASK', task });
  params.addFlashcards({ task });
  await settle();
  // Leaving the modal state stopped the first wait, so this late answer must not end the second
  // one, which is still in progress.
  onContinue();
  await settle();
  expect([getState(), getReports().length]).toEqual(['modal', 2]);
});

test('a task whose cards could not be made stays open', async () => {
  const { getDone, getState, params, seen } = openTask();
  // Applies to one call only, and takes precedence over the success set up in the helper.
  jest.mocked(createFlashcardsFromSet).mockRejectedValueOnce(new Error('500'));
  params.addFlashcards({ task });
  await settle();
  // The failed save has opened a modal that awaits an answer, and its secondary action gives up
  // the attempt.
  const alert = modalStackState.get().at(-1)!.params as { onSecondaryActionPressed: () => void };
  alert.onSecondaryActionPressed();
  await settle();
  // Back in the hub, with the task neither marked as done nor reported.
  expect([getState(), getDone()]).toEqual(['loaded', [false]]);
  expect(seen.some(({ type }) => type === pronunciationItemCompleted.type)).toBe(false);
});

test('the wait for a modal ends when none shows for two seconds', () => {
  jest.useFakeTimers();
  const onMissing = jest.fn();
  // An open modal holds the countdown back, so the 5000 ms below don't count.
  modalApi.openModal('LoadingOverlay');
  renderHook(() => useProgressModalWatch(true, onMissing));
  jest.advanceTimersByTime(5000);
  // Wrapped in act so that the hook renders again and starts its timer before the clock moves on.
  act(() => modalApi.closeModal());
  // The limit is 2000 ms from the closing: 1900 is too early, and 200 more make 2100.
  jest.advanceTimersByTime(1900);
  expect(onMissing).not.toHaveBeenCalled();
  jest.advanceTimersByTime(200);
  expect(onMissing).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
