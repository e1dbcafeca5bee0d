/*
 * Checks which screen opens when a learner goes to the pronunciation trainer while the learn data
 * is still loading. The store is real and its actions end the loading, while the navigation is
 * spied on, so the requested screen names are the result. The cases cover data with and without
 * exercises, a failed request, one that hangs, and a learner who has moved on.
 */
import type { PronunciationLessonData } from '@tavrel/models';
import { modalApi } from '#/navigation/modalApi';
import { navigationApi } from '#/navigation/navigationApi';
import { resetApp } from '#/state/commonActions';
import { deleteLearnData, fetchLearnDataFailed, fetchLearnDataSucceeded } from '#/state/learn';
import { addLanguageProfile } from '#/state/preferences';
import { settle, startAppStore } from '#/state/testStore';
import { navigateToPronunciation } from './homeNavigation';

const navigate = jest.spyOn(navigationApi, 'navigate').mockReturnValue();
const getCurrentRoute = jest.spyOn(navigationApi, 'getCurrentRoute');

/**
 * The two fixtures differ in the kind of item: PRONOUNCE counts as an exercise, whereas a lesson
 * with nothing but a VIDEO doesn't.
 */
const spelling = [
  { items: [{ type: 'PRONOUNCE', id: 1 }], lesson_id: 1 },
] as unknown as PronunciationLessonData[];
const videos = [
  { items: [{ type: 'VIDEO', id: 2 }], lesson_id: 1 },
] as unknown as PronunciationLessonData[];
const loaded = (pronunciationLessons: PronunciationLessonData[]) =>
  fetchLearnDataSucceeded({ pronunciationLessons } as never);

afterEach(() => {
  jest.useRealTimers();
  navigate.mockClear();
});

test('the introduction to sounds comes only before exercises', async () => {
  const { store } = startAppStore();
  getCurrentRoute.mockReturnValue({ key: 'home', name: 'Home' });
  const code = 'en-US_de-DE';
  const startAt = (userLevelPronunciation: 1 | 3) =>
    store.dispatch(
      addLanguageProfile({ code, userLanguage: code, userLevel: 1, userLevelPronunciation }),
    );
  // Only the first row has both level 3 and exercises, so it alone expects the introduction. Each
  // other row changes one of the two.
  for (const [level, answer, opened] of [
    [3, loaded(spelling), 'MinimalPairOnboarding'],
    [1, loaded(spelling), 'Pronunciation'],
    [3, loaded(videos), 'Pronunciation'],
    [3, loaded([]), 'Pronunciation'],
    [3, fetchLearnDataFailed(), 'Pronunciation'],
  ] as const) {
    startAt(level);
    store.dispatch(deleteLearnData());
    navigate.mockClear();
    // Not awaited, because the promise can't settle before the answer is dispatched further down.
    void navigateToPronunciation();
    await settle();
    expect(navigate).not.toHaveBeenCalled();
    store.dispatch(answer);
    await settle();
    expect(navigate.mock.calls.map(([name]) => name)).toEqual([opened]);
  }

  // Meanwhile the learner has opened something else.
  store.dispatch(deleteLearnData());
  navigate.mockClear();
  void navigateToPronunciation();
  // The route key now differs from the one noted at the tap, so the loaded exercises must no
  // longer open anything.
  getCurrentRoute.mockReturnValue({ key: 'review', name: 'Review' });
  store.dispatch(loaded(spelling));
  await settle();
  expect(navigate).not.toHaveBeenCalled();
});

test('a request that hangs keeps nobody from the trainer, and a learner who has left is led nowhere', async () => {
  const { store } = startAppStore();
  getCurrentRoute.mockReturnValue({ key: 'home', name: 'Home' });
  const code = 'en-US_de-DE';
  store.dispatch(
    addLanguageProfile({ code, userLanguage: code, userLevel: 1, userLevelPronunciation: 3 }),
  );
  jest.useFakeTimers();
  const tap = () => {
    void navigateToPronunciation();
    // Holds right after the call, without any waiting: the spinner has to appear together with the
    // tap.
    expect(modalApi.getCurrentModal()).toBe('LoadingIndicatorModal');
  };

  tap();
  // Exactly the time limit, with no answer dispatched. The trainer then opens without the
  // introduction.
  await jest.advanceTimersByTimeAsync(5000);
  expect(navigate.mock.calls).toEqual([['Pronunciation']]);
  expect(modalApi.getCurrentModal()).toBeUndefined();

  tap();
  store.dispatch(resetApp());
  await jest.advanceTimersByTimeAsync(5000);
  // Still the one call from the first tap: after the reset the second tap opens nothing, yet its
  // spinner is closed.
  expect(navigate).toHaveBeenCalledTimes(1);
  expect(modalApi.getCurrentModal()).toBeUndefined();
});
