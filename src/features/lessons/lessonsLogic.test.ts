/*
 * Runs the lesson logic against a real store with a mocked service. It covers the check for
 * finished lessons, progress that couldn't be sent, and a language pair without lessons. The tests
 * share one store, which is reset before each of them.
 */
import { type LessonMetadataWithUserCompleted, Level } from '@tavrel/models';
import { modalApi } from '#/navigation/modalApi';
import * as service from '#/services/olderServiceClient';
import { resetApp } from '#/state/commonActions';
import {
  fetchLessonsData,
  fetchLessonsDataSucceeded,
  lessonCompleted,
  updateLessonProgress,
} from '#/state/lessons';
import { updateLanguagePreferences, updateUserLocalPreferences } from '#/state/preferences';
import { settle, startAppStore } from '#/state/testStore';
import { lessonsLogic } from './lessonsLogic';
import { reportLessonProgress } from './reportLessonProgress';

jest.mock('#/services/olderServiceClient', () => ({
  getUserLessonsProgressWithMetadata: jest.fn(),
  postLessonProgress: jest.fn(async () => {}),
}));

/**
 * `seen` records the dispatched actions, so that a test can check their order.
 */
const { store, seen } = startAppStore(lessonsLogic);
/**
 * Five activities in each lesson, so a count of 5 means finished.
 */
const lesson = (
  id: string,
  level: LessonMetadataWithUserCompleted['level'],
  userCompletedActivities: number,
): LessonMetadataWithUserCompleted => ({
  id,
  level,
  title: id,
  summaryDescriptionOfLesson: '',
  totalActivities: 5,
  userCompletedActivities,
});

const learn = (code: 'en-US_es-MX' | 'en-US_de-DE', userLevel: Level) => {
  store.dispatch(updateUserLocalPreferences({ currentUserLanguageCode: code }));
  store.dispatch(updateLanguagePreferences({ code, preferences: { userLevel } }));
};

// `clearAllMocks` forgets the calls but keeps the implementations, so one set in a test lasts into
// those after it.
beforeEach(() => {
  store.dispatch(resetApp());
  modalApi.closeAllModals();
  jest.clearAllMocks();
});

// Lesson `a` is done and `b` stands at 2 of 5. A beginner has to finish both, so 5 completes the
// set and 4 doesn't. For an advanced learner `b` is filtered out, and `a` alone decides even
// though `b` is only at 3.
test.each([
  ['the last activity of the last lesson', Level.Beginner, 'b', 5, true],
  ['one activity before', Level.Beginner, 'b', 4, false],
  ['a lesson below the level, when those of the level are done', Level.Advanced, 'b', 3, true],
])('after %s', async (_, level, lessonId, completedActivities, isAllDone) => {
  learn('en-US_es-MX', level);
  store.dispatch(
    fetchLessonsDataSucceeded({ data: [lesson('a', 'Advanced', 5), lesson('b', 'Beginner', 2)] }),
  );
  // Emptied in place, as the store goes on writing to this same array; this drops the actions of
  // the setup.
  seen.length = 0;
  reportLessonProgress({ lessonId, completedActivities });
  // `lessonCompleted` comes first, and only for the last activity. The progress update follows in
  // every case.
  expect(seen.map(({ type }) => type).filter((type) => type.startsWith('LESSONS/'))).toEqual([
    ...(completedActivities === 5 ? [lessonCompleted.type] : []),
    updateLessonProgress.type,
  ]);
  expect(modalApi.getCurrentModal()).toBe(isAllDone ? 'LessonsCompleteInfoModal' : undefined);
  expect(
    store.getState().preferences.languagePreferences['en-US_es-MX']?.hasCompletedLessons ?? false,
  ).toBe(isAllDone);
  // The modal and the flag are checked before this, as they don't wait for the network; only the
  // sending needs time to settle.
  await settle();
  expect(service.postLessonProgress).toHaveBeenCalledWith(
    expect.objectContaining({ lessonId, completedActivities, langPairCode: 'en-US_es-MX' }),
  );
});

// The service keeps answering 2 while the learner is at 3, so a 3 in the store can only come from
// the message still waiting.
test('what a lost connection held back is sent before the list is read again, and stands in it', async () => {
  const calls: string[] = [];
  const post = jest.mocked(service.postLessonProgress).mockImplementation(async (payload) => {
    calls.push(`${payload.completedActivities}`);
    throw new Error('No connection');
  });
  jest.mocked(service.getUserLessonsProgressWithMetadata).mockImplementation(async () => {
    calls.push('list');
    return [lesson('a', 'Beginner', 2)];
  });
  const getCount = () => store.getState().lessons.data?.[0]?.userCompletedActivities;
  learn('en-US_es-MX', Level.Beginner);
  reportLessonProgress({ lessonId: 'a', completedActivities: 3 });
  await settle();
  // The resend fails again here, yet the list is still fetched.
  store.dispatch(fetchLessonsData());
  await settle();
  expect(getCount()).toBe(3);

  post.mockImplementation(async (payload) => {
    calls.push(`${payload.completedActivities}`);
  });
  store.dispatch(fetchLessonsData());
  await settle();
  store.dispatch(fetchLessonsData());
  await settle();
  // The first 3 is the report itself and the second the failed resend before the first list. The
  // third gets through before the second list, and by the last fetch nothing is left to send.
  expect(calls).toEqual(['3', '3', 'list', '3', 'list', 'list']);
});

// No `settle` is needed: an unsupported pair is turned down before the first await.
test('a language without lessons is not asked for', () => {
  learn('en-US_de-DE', Level.Beginner);
  store.dispatch(fetchLessonsData());
  expect(service.getUserLessonsProgressWithMetadata).not.toHaveBeenCalled();
  expect(store.getState().lessons).toEqual({ loading: false, errorFetchingData: true });
});
