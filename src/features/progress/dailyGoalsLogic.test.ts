/*
 * Runs the progress logic on a started store with mocked services and checks the goals, streak and
 * modals that come out of it. Before each test a store is started and given time to load the
 * German goals for the study day that began on 1 May 2024 at three o'clock. A test then moves the
 * clock, decides what the next request answers, dispatches an action and lets time pass before it
 * reads the state, because the work is asynchronous. Clock and answer have to be set before the
 * dispatch that starts the request.
 */
import { modalApi } from '#/navigation/modalApi';
import { AppVisibilityApi } from '#/services/AppVisibilityApi';
import { analytics } from '#/services/analytics';
import { fetchDailyGoals as requestDailyGoals } from '#/services/olderServiceClient';
import { onboardingTutorialCompleted, resetApp } from '#/state/commonActions';
import { RESTORE_STATE } from '#/state/createDynamicReducer';
import { fetchDailyGoals, flashcardsCreated, refreshDailyGoals } from '#/state/dailyGoals';
import { lessonCompleted } from '#/state/lessons';
import { reviewSessionCompleted } from '#/state/reviewSession';
import {
  answerLater,
  german,
  goals,
  italian,
  pass,
  setNow,
  startProgressStore,
  topModal,
} from './progressTestBed';

jest.mock('#/services/analytics');
jest.mock('#/services/serviceClient');
jest.mock('#/services/olderServiceClient');

type Bed = ReturnType<typeof startProgressStore>;
/**
 * The helpers below read this when they are called, so a test can put a second store in its place
 * to act out a restart.
 */
let bed: Bed;
const request = jest.mocked(requestDailyGoals);

const oldReviewSession = { allFlashcards: [], flashcardHistory: [] };
const finishReview = () =>
  bed.store.dispatch(
    reviewSessionCompleted({
      hasReviewedSome: true,
      langPairCode: german,
      oldReviewSession,
    } as never),
  );
const createCard = () => bed.store.dispatch(flashcardsCreated({ types: ['PIC_TO_WORD'] }));
const day = (code: typeof german | typeof italian = german) =>
  bed.store.getState().dailyGoals[code];
/**
 * The review is the second of the served tasks, hence index 1. Gives undefined if the language has
 * no day or no second task.
 */
const reviews = () => day()?.dailyGoalsTasks[1]?.completedAmount;
const loading = () => {
  const { isLoading, isLoadingAndBlocking } = bed.store.getState().dailyGoals;
  return [isLoading, isLoadingAndBlocking];
};
/**
 * The callback is read first, because after closing another modal or none is on top. It runs after
 * the closing, so that a modal it opens is not the one that gets closed.
 */
const press = async (callback: string, ...values: unknown[]) => {
  const answer = topModal().params?.[callback];
  modalApi.closeModal();
  answer?.(...values);
  await pass(20);
};

beforeEach(async () => {
  // A request without an answer makes the fetch throw, so whatever is then written to
  // console.error is kept out of the test output.
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  bed = startProgressStore();
  await pass();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('coming back after three o’clock brings the new day behind a loader, coming back earlier nothing', async () => {
  expect(day()?.date).toBe('2024-05-01T03:00:00.000+02:00');
  request.mockClear();
  AppVisibilityApi.onVisibilityChange('active');
  // The day is not over yet, so the fetch returns before it sets a flag.
  expect(loading()).toEqual([false, false]);
  // One second past three the goals of 1 May have expired. Coming to the foreground asks for a
  // blocking fetch, which is why both flags are set.
  setNow('2024-05-02T03:00:01+02:00');
  AppVisibilityApi.onVisibilityChange('active');
  expect(loading()).toEqual([true, true]);
  await pass();
  expect(loading()).toEqual([false, false]);
  expect(day()?.date).toBe('2024-05-02T03:00:00.000+02:00');
  expect(request).toHaveBeenCalledTimes(1);
});

test('without goals from the server, flashcards are the goal', async () => {
  // An answer that is no list still counts as an answer and leads to the fallback goals. With
  // undefined the fetch would throw and the old tasks would stay.
  request.mockResolvedValue({ response: 'SERVER_ERROR' } as never);
  bed.store.dispatch(refreshDailyGoals());
  await pass();
  expect(day()?.dailyGoalsTasks).toMatchObject([
    { totalAmount: 5, duration: 2, isDailyStreakTask: true },
    { totalAmount: 20, duration: 7, bonus: true },
  ]);
});

test('a review finished on the new day counts once for it and shows its result, though the goals fail once', async () => {
  setNow('2024-05-02T03:10:00+02:00');
  // Only the first request fails. As a review is waiting, the fetch asks a second time and gets
  // the goals.
  request.mockResolvedValueOnce(undefined);
  finishReview();
  // The review must not count for the expired day, so it is held back until the new goals are in.
  expect(bed.types()).not.toContain(reviewSessionCompleted.type);
  await pass();
  expect(day()?.date).toBe('2024-05-02T03:00:00.000+02:00');
  expect(reviews()).toBe(1);
  expect(topModal().name).toBe('TaskProgress');
});

test('what waits past a failure counts later, in order and without an outdated result', async () => {
  setNow('2024-05-02T03:10:00+02:00');
  // Now the second try fails too: the old day stays, the loaders go, and the waiting review is
  // marked as outdated.
  request.mockResolvedValue(undefined);
  finishReview();
  await pass();
  expect(day()?.date).toBe('2024-05-01T03:00:00.000+02:00');
  expect(loading()).toEqual([false, false]);

  request.mockResolvedValue(goals);
  bed.store.dispatch(fetchDailyGoals());
  await pass();
  expect(reviews()).toBe(1);
  expect(topModal().name).toBeUndefined();
  // The refresh brings fresh tasks. Zero shows that the review was forgotten when it was let
  // through and is not counted again.
  bed.store.dispatch(refreshDailyGoals());
  await pass();
  expect(reviews()).toBe(0);
});

test('a review held back when the app closes counts after the restart, without a modal', async () => {
  setNow('2024-05-02T03:10:00+02:00');
  request.mockResolvedValue(undefined);
  finishReview();
  await pass();
  // The round trip through JSON does what storage would do, so what waits has to survive as plain
  // data.
  const { dailyGoals } = JSON.parse(JSON.stringify(bed.store.getState()));

  bed = startProgressStore();
  setNow('2024-05-02T09:00:00+02:00');
  bed.store.dispatch({ type: RESTORE_STATE, payload: { dailyGoals } });
  // The review is the only goal served, so a completed amount of 1 can come only from the action
  // that was held back.
  request.mockResolvedValue([goals[1]!]);
  bed.store.dispatch(fetchDailyGoals());
  await pass(20);
  expect(day()?.progress.completed).toBe(1);
  expect(topModal().name).toBeUndefined();
  bed.store.dispatch(fetchDailyGoals());
  expect(day()?.progress.completed).toBe(1);
});

test('what is finished at three sharp counts once', async () => {
  // Three o'clock sharp already belongs to the new day: one request goes out, and the review waits
  // for it instead of counting for both days.
  setNow('2024-05-02T03:00:00+02:00');
  request.mockClear();
  finishReview();
  await pass();
  expect(reviews()).toBe(1);
  expect(request).toHaveBeenCalledTimes(1);
});

test('a newer request takes over what waits for the older one, and a new learner inherits nothing', async () => {
  setNow('2024-05-02T03:10:00+02:00');
  // The first request hangs while learning German again starts a newer fetch. What waits is kept
  // by language pair and not by request, so the newer fetch lets the review through, and the late
  // answer to the older one adds nothing.
  const slow = answerLater<typeof goals>();
  request.mockReturnValueOnce(slow.promise);
  finishReview();
  bed.learn(german);
  await pass();
  slow.resolve(goals);
  await pass();
  expect(reviews()).toBe(1);

  setNow('2024-05-03T03:10:00+02:00');
  request.mockResolvedValue(undefined);
  finishReview();
  await pass();
  request.mockResolvedValue(goals);
  bed.store.dispatch(resetApp());
  bed.learn(german);
  await pass();
  // The review that waited before the reset must not show up as 1 for the new learner.
  expect(reviews()).toBeUndefined();
});

test('a switch of language while goals load leaves no loader, and no goals in the wrong language', async () => {
  bed.learn(italian);
  await pass();
  bed.learn(german);
  // On the new day only Italian gets fresh goals, so the German ones are still expired when the
  // switch back to German follows.
  setNow('2024-05-02T03:10:00+02:00');
  bed.learn(italian);
  await pass();
  const slow = answerLater<typeof goals>();
  request.mockReturnValueOnce(slow.promise);
  bed.learn(german);
  bed.store.dispatch(fetchDailyGoals({ shouldBlock: true }));
  // Italian has its goals for the day, so this fetch ends early. It has to clear the flags of the
  // German run, which is silenced by now and can't do it itself.
  bed.learn(italian);
  expect(loading()).toEqual([false, false]);
  slow.resolve([]);
  await pass();
  expect(day(italian)?.dailyGoalsTasks).toHaveLength(2);
  // The last request was still the German one, so going back to Italian asked the server for
  // nothing.
  expect(request.mock.lastCall).toEqual([expect.objectContaining({ langPairCode: german })]);
});

test('the first streak day is celebrated, then asks for a goal, then shows what was done', async () => {
  createCard();
  await pass(10);
  expect(topModal()).toMatchObject({
    name: 'StreakAndTrialBonusModal',
    params: { newDailyStreak: 1, newHighStreak: 1, streakTipSerialNumber: 1 },
  });
  // The streak date is the start of the study day, copied from the day's goals, and not the moment
  // at which the card was made.
  expect(bed.store.getState().userProgress[german]).toMatchObject({
    currentStreak: 1,
    maxStreak: 1,
    dailyStreakDate: '2024-05-01T03:00:00.000+02:00',
  });
  await press('onClose');
  expect(topModal()).toMatchObject({
    name: 'SetStreakGoalModal',
    params: { langPairCode: german },
  });
  await press('onSubmit', 14);
  expect(topModal().name).toBe('TaskProgress');
  expect(analytics.track).toHaveBeenCalledWith('High Streak Set', {
    'daily streak': 1,
    language: german,
  });
});

// The day is 1 May. A streak of 4 last kept on 30 April becomes 5, while one last kept on 29 April
// has a gap and begins again at 1. Neither beats the longest streak of 9, so no new high is
// announced.
test.each([
  ['goes on from yesterday', '2024-04-30T03:00:00.000+02:00', 5],
  ['starts anew after a missed day', '2024-04-29T03:00:00.000+02:00', 1],
])('a streak %s', async (_how, dailyStreakDate, currentStreak) => {
  bed.setProgress({ currentStreak: 4, maxStreak: 9, dailyStreakDate });
  createCard();
  await pass(10);
  expect(bed.store.getState().userProgress[german]).toMatchObject({ currentStreak, maxStreak: 9 });
  expect(topModal().params).toMatchObject({
    newDailyStreak: currentStreak,
    newHighStreak: undefined,
  });
  await press('onClose');
  expect(topModal().name).toBe(currentStreak === 1 ? 'SetStreakGoalModal' : 'TaskProgress');
});

// The first lesson sets the streak date to this day. The second finds no newer day and leaves the
// streak at 1.
test('a finished lesson makes a streak day once, and touches no task', async () => {
  const before = day()?.dailyGoalsTasks;
  bed.store.dispatch(lessonCompleted({ lessonId: 'a' }));
  bed.store.dispatch(lessonCompleted({ lessonId: 'b' }));
  await pass(10);
  expect(bed.store.getState().userProgress[german]?.currentStreak).toBe(1);
  expect(day()?.dailyGoalsTasks).toEqual(before);
});

test('the tutorial is done for all languages at once', async () => {
  request.mockResolvedValue([
    ...goals,
    { type: 'COMPLETE_ONBOARDING_TUTORIAL', totalAmount: 1, bonus: false, duration: 1 },
  ]);
  // Italian gets its three tasks first and is then left inactive. Finishing the tutorial in German
  // fills the task there and deletes it here, which leaves two.
  bed.learn(italian);
  bed.store.dispatch(refreshDailyGoals());
  await pass();
  bed.learn(german);
  bed.store.dispatch(refreshDailyGoals());
  await pass();
  bed.store.dispatch(onboardingTutorialCompleted({ langPairCode: german }));
  expect(day()?.dailyGoalsTasks[2]?.isCompleted).toBe(true);
  expect(day(italian)?.dailyGoalsTasks).toHaveLength(2);
});
