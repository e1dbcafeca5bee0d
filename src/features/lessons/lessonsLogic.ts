/*
 * Keeps the lesson list and the learner's progress in step with the service. One logic loads the
 * list, after first trying to send what is waiting in the outbox; the other queues each progress
 * update and checks whether all lessons are now done. They meet in the outbox: progress that is
 * still waiting there is laid over the fetched counts, so a list read too early doesn't set the
 * learner back.
 */
import type {
  LanguagePairCode,
  LessonMetadataWithUserCompleted,
  PostLessonProgress,
} from '@tavrel/models';
import {
  isLessonMetadataWithUserCompletedListSchema,
  isLessonsFeatureSupportedLanguage,
} from '@tavrel/models/lessons';
import { getErrorMessage } from '@tavrel/utils/getErrorMessage';
import { log } from '#/services/log';
import { getUserLessonsProgressWithMetadata } from '#/services/olderServiceClient';
import { deliverAnswers, post } from '#/services/outbox';
import { currentDateTime } from '#/state/dateTimes';
import { beginErrand } from '#/state/errand';
import {
  fetchLessonsData,
  fetchLessonsDataErrored,
  fetchLessonsDataInitiated,
  fetchLessonsDataSucceeded,
  updateLessonProgress,
} from '#/state/lessons';
import { createLogic, type Logic } from '#/state/logic';
import { selectWaitingMessages } from '#/state/outbox';
import { addLanguageProfile } from '#/state/preferences';
import { selectUserLanguagePairCode, selectUserLevel } from '#/state/preferencesSelectors';
import type { RootState } from '#/state/rootReducer';
import { checkAndUpdateIfAllLessonsAreCompleted } from './checkAndUpdateIfAllLessonsAreCompleted';
import { filterLessonsByUserLevel } from './filterLessonsByUserLevel';
import { selectLessonsData } from './lessonsSelectors';

/** The service may not know yet how far the learner has come. */
const addWaitingProgress = (
  lessons: LessonMetadataWithUserCompleted[],
  code: LanguagePairCode,
  state: RootState,
): LessonMetadataWithUserCompleted[] => {
  // Keyed by lesson, so of several waiting messages for one lesson the last in the queue counts.
  // Other language pairs are left out. If the service says 2 and a message says 3, the lesson
  // shows 3.
  const counts = new Map(
    selectWaitingMessages(state).flatMap((message) =>
      message.kind === 'lessonProgress' && message.langPairCode === code
        ? [[message.lessonId, message.completedActivities]]
        : [],
    ),
  );
  return lessons.map((lesson) => ({
    ...lesson,
    userCompletedActivities: counts.get(lesson.id) ?? lesson.userCompletedActivities,
  }));
};

/**
 * A newly added language profile needs its own list, hence the second action type.
 */
const fetchLessonsLogic = createLogic<unknown>({
  type: [fetchLessonsData.type, addLanguageProfile.type],
  latest: true,
  process: async ({ getState }, dispatch) => {
    dispatch(fetchLessonsDataInitiated());
    const code = selectUserLanguagePairCode(getState());
    // No pair, or one without lessons, ends as an error without a request, and `loading` doesn't
    // stay on.
    if (!code || !isLessonsFeatureSupportedLanguage(code)) {
      dispatch(fetchLessonsDataErrored());
      return;
    }
    const isWanted = beginErrand({ ofPair: true });
    try {
      // Has to come before the request, so that the list already counts the progress that gets
      // through.
      await deliverAnswers();
      // Asked again after each await: when the errand is no longer wanted, the answer is dropped
      // and the store is left alone.
      if (!isWanted()) return;
      const data = await getUserLessonsProgressWithMetadata();
      if (!isWanted()) return;
      if (!isLessonMetadataWithUserCompletedListSchema(data)) {
        throw new Error("couldn't get valid lesson metadata");
      }
      // The state is read afresh, because messages may have been sent or added during the awaits.
      dispatch(fetchLessonsDataSucceeded({ data: addWaitingProgress(data, code, getState()) }));
    } catch (error) {
      log('error', getErrorMessage(error), 'LESSONS');
      dispatch(fetchLessonsDataErrored());
    }
  },
});

const lessonProgressLogic = createLogic<PostLessonProgress>({
  type: updateLessonProgress.type,
  latest: true,
  process: ({ action, getState }) => {
    // The reducer has already run, so the lessons read here include the new count, which the check
    // below relies on.
    const state = getState();
    const lessons = selectLessonsData(state);
    const code = selectUserLanguagePairCode(state);
    if (!code) return;
    // Not awaited: the learner sees the result at once, with or without a connection.
    void post({
      kind: 'lessonProgress',
      ...action.payload,
      at: currentDateTime(),
      langPairCode: code,
    });
    // Progress is queued even if no list has been loaded; only the check needs one.
    if (!lessons) return;
    // Only lessons offered at the learner's level count, so an unfinished easier one doesn't hold
    // back the modal.
    checkAndUpdateIfAllLessonsAreCompleted(
      filterLessonsByUserLevel(selectUserLevel(state), lessons),
      code,
    );
  },
});

export const lessonsLogic: readonly Logic[] = [fetchLessonsLogic, lessonProgressLogic];
