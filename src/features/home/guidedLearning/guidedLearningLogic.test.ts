/*
 * Runs the guided learning logic and the quote handlers against an app store, with the server and
 * the analytics mocked. Each test puts tasks into the state or lets a mocked fetch deliver them,
 * dispatches what a learner would do, and waits with settle for the asynchronous logic. It then
 * checks the state, the server calls and the tracked events. Mocks are shared by all tests, so
 * they are put back before each one.
 */
import type { GuidedLearningTask } from '@tavrel/models';
import { analytics } from '#/services/analytics';
import { invokeInServer } from '#/services/serviceClient';
import {
  flashcardsCreatedFromSeeItLearnIt,
  flashcardsCreatedFromTopicSentence,
  minimalPairOnboardingCompleted,
} from '#/state/commonActions';
import type { Action } from '#/state/createDynamicReducer';
import { flashcardsCreated } from '#/state/dailyGoals';
import {
  fetchGuidedLearningData,
  fetchGuidedLearningDataSucceeded,
  updateCompletedGuidedLearningTask,
  updateCompletedGuidedLearningTaskVideo,
} from '#/state/guidedLearning';
import {
  addLanguageProfile,
  enableGuidedLearning,
  updateLocalPushNotifications,
  updateUserLanguage,
} from '#/state/preferences';
import { settle, startAppStore } from '#/state/testStore';
import { guidedLearningLogic } from './guidedLearningLogic';
import { processOnQuoteClap, processOnQuoteDismiss } from './guidedLearningQuote';

// Jest's Babel transform hoists these calls above the imports, so the modules under test get the
// mocks.
jest.mock('#/services/analytics');
jest.mock('#/services/serviceClient', () => ({ invokeInServer: jest.fn() }));
/**
 * The cast drops the typed signature, which lets tests answer with undefined or with bare task
 * lists.
 */
const server = jest.mocked(invokeInServer) as unknown as jest.Mock;
const track = jest.mocked(analytics.track);

const german = 'en-US_de-DE';
const italian = 'en-US_it-IT';
/**
 * The cast allows leaving out the other fields. Chapter 3 and week 2 come back in the quote test
 * as chapterId and weekId.
 */
const task = (type: GuidedLearningTask['type'], id = '1'): GuidedLearningTask =>
  ({ chapter: 3, id, type, week: 2 }) as GuidedLearningTask;
/**
 * With isLastChapterInCurrentWeek true, finishing the chapter has to report the week as well.
 */
const progress = {
  completedChapters: 2,
  currentWeekProgress: 0,
  isLastChapterInCurrentWeek: true,
  totalChapters: 9,
};

/**
 * Two language profiles let a test switch between them, and guided learning is enabled because the
 * fetch logic does nothing otherwise.
 */
const start = () => {
  const { store, seen } = startAppStore(guidedLearningLogic);
  for (const code of [italian, german] as const) {
    store.dispatch(
      addLanguageProfile({ code, userLanguage: code, userLevel: 1, userLevelPronunciation: 3 }),
    );
  }
  store.dispatch(enableGuidedLearning());
  // Puts tasks into the state without a server call, using the action that a successful fetch
  // dispatches.
  const hold = (...tasks: GuidedLearningTask[]) =>
    store.dispatch(fetchGuidedLearningDataSucceeded({ data: { progress, tasks } }));
  // A function, so that each call reads the state as it is then.
  return { store, seen, hold, slice: () => store.getState().guidedLearning };
};
const tracked = () => track.mock.calls.map(([event]) => event);

beforeEach(() => {
  track.mockClear();
  // The reset also drops queued one-time answers, so the default has to be set again. That
  // default, an empty task list, is what the fetch logic takes for the end of the programme.
  server.mockReset().mockResolvedValue({ tasks: [] });
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
});

test('what the learner does completes the current task, and no other', async () => {
  const cards = (...types: string[]) => flashcardsCreated({ types: types as never });
  // Each row holds an action, the type of the current task, and whether the action completes that
  // task.
  const cases: [Action, GuidedLearningTask['type'], boolean][] = [
    [minimalPairOnboardingCompleted(), 'EAR_TRAINER_FLOW', true],
    [minimalPairOnboardingCompleted(), 'REVIEW', false],
    [updateLocalPushNotifications({ enabled: false, time: '08:00' }), 'SET_REMINDERS', true],
    [cards('WORD_ORDER'), 'CREATE_TOPIC_FLASHCARDS', true],
    [cards('WORD_TO_PIC', 'FILL_IN_THE_BLANK'), 'CREATE_WORD_ONLY', true],
    [cards('WORD_TO_PIC'), 'CREATE_GRAMMAR', false],
    [cards('UGC_WORD_TO_SENTENCE', 'TOPIC_SENTENCE_TO_PIC'), 'CREATE_GRAMMAR', false],
    [flashcardsCreatedFromSeeItLearnIt(), 'CREATE_VOCAB', true],
    [flashcardsCreatedFromTopicSentence(), 'CREATE_TOPIC_FLASHCARDS', false],
    [updateCompletedGuidedLearningTaskVideo('any'), 'VIDEO', true],
  ];
  const { store, seen, hold } = start();
  for (const [action, type, expected] of cases) {
    // Tasks are put back for each row, since a completed one triggers a fetch whose default answer
    // is empty. The second task shows that order counts: finishing the ear trainer does nothing
    // while REVIEW comes first.
    hold(task(type), task('EAR_TRAINER_FLOW', '2'), task('CREATE_GRAMMAR', '3'));
    // Emptied in place, because later actions are recorded in this same array.
    seen.length = 0;
    store.dispatch(action);
    await settle();
    const completed = seen.filter((each) => each.type === updateCompletedGuidedLearningTask.type);
    // Action and task type stand on both sides so that a failure names its row.
    expect([action.type, type, completed.map(({ payload }) => payload)]).toEqual([
      action.type,
      type,
      expected ? ['1'] : [],
    ]);
  }
});

test('the last task ends the chapter and its week, and no further task the programme', async () => {
  const { store, hold, slice } = start();
  hold(task('REVIEW'), task('REVIEW', '2'));
  // Answers are used in order: the completion call gets undefined, the fetch after it gets the
  // pronunciation task.
  server.mockResolvedValueOnce(undefined).mockResolvedValueOnce({ tasks: [task('PRONUNCIATION')] });
  store.dispatch(updateCompletedGuidedLearningTask('1'));
  await settle();
  // Two tasks were held, so completing one doesn't end the chapter.
  expect(tracked()).toEqual([]);
  expect(slice().data!.tasks[0]!.title).toMatch(/pronunciation|sound|ears|eyes/);

  // With a single task held, its completion ends the chapter. The fetch that follows gets the
  // default empty list, which ends the programme.
  hold(task('REVIEW', '2'));
  store.dispatch(updateCompletedGuidedLearningTask('2'));
  await settle();
  expect(tracked()).toEqual([
    'pss_user_completed_guided_learning_chapter',
    'pss_user_completed_guided_learning_week',
    'pss_user_completed_all_guided_learning_chapters',
  ]);
  expect(slice()).toMatchObject({ data: { tasks: [] }, loading: false });
  expect(store.getState().preferences.appPreferences.isGuidedLearningEnabled).toBe(false);
});

test('a failed fetch can be tried again, a failed completion leaves the task', async () => {
  const { store, hold, slice } = start();
  hold(task('REVIEW'));
  server.mockRejectedValueOnce(new Error('offline'));
  store.dispatch(updateCompletedGuidedLearningTask('1'));
  await settle();
  // One call means that no fetch followed the failed completion.
  expect([server.mock.calls.length, tracked().length]).toEqual([1, 0]);
  expect(slice().data!.tasks).toHaveLength(1);
  server.mockRejectedValueOnce(new Error('offline'));
  store.dispatch(fetchGuidedLearningData());
  await settle();
  // toEqual would reject any defined data here, so the tasks held before are gone after a failed
  // fetch.
  expect(slice()).toEqual({ errorFetchingData: true, loading: false });
});

test('tasks that arrive after a change of language are asked for anew', async () => {
  const { store, slice } = start();
  // The id of the task is the language pair that was asked for, which shows whose tasks ended up
  // in the state.
  server.mockImplementation(async (_method, { params }) => ({
    tasks: [task('REVIEW', params.langPairCode)],
  }));
  store.dispatch(fetchGuidedLearningData());
  store.dispatch(updateUserLanguage(italian));
  // Settled twice, because the outdated answer leads to a second request that has to arrive too.
  await settle();
  await settle();
  expect(slice().data!.tasks[0]!.id).toBe(italian);
});

test('a quote is applauded and closed, but not without a task that it belongs to', () => {
  const { store, slice } = start();
  // Chapter and week differ from those of the task on purpose: the server must be sent the place
  // of the task, 3 and 2.
  const quote = { chapter: 1, claps: 0, dismissed: false, text: 'Listen first.', week: 1 };
  const hold = (tasks: GuidedLearningTask[]) =>
    store.dispatch(fetchGuidedLearningDataSucceeded({ data: { quote, tasks } }));
  hold([]);
  processOnQuoteClap();
  processOnQuoteDismiss();
  // Without tasks, neither handler calls the server or changes the quote.
  expect([server.mock.calls, slice().data!.quote]).toEqual([[], quote]);
  hold([task('REVIEW')]);
  processOnQuoteClap();
  processOnQuoteClap();
  processOnQuoteDismiss();
  expect(slice().data!.quote).toMatchObject({ claps: 2, dismissed: true });
  expect(server).toHaveBeenLastCalledWith('updateGuidedLearningQuote', {
    params: { chapterId: 3, claps: 2, dismissed: true, weekId: 2 },
  });
  expect(tracked().at(-1)).toBe('pss_user_claps_and_closes_guided_learning_quote');
});
