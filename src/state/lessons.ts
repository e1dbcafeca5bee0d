/*
 * Keeps the lessons together with the state of their load. Both fetch actions drop the list and
 * set `loading`, success stores the new list, and an error leaves the flag but no list. Progress
 * made in a lesson is patched into the loaded list without another fetch.
 */
import type { LessonMetadataWithUserCompleted, PostLessonProgress } from '@tavrel/models';
import { resetApp } from './commonActions';
import { createDynamicReducer, type StateWith } from './createDynamicReducer';

export type LessonsState = {
  /** The lessons of the current pair; missing until a load has ended well. */
  data?: LessonMetadataWithUserCompleted[];
  loading: boolean;
  errorFetchingData: boolean;
};

const INITIAL_STATE: LessonsState = { loading: false, errorFetchingData: false };
const LOADING_STATE: LessonsState = { loading: true, errorFetchingData: false };

export const lessonsReducer = createDynamicReducer(
  'LESSONS',
  INITIAL_STATE,
  // A load that the last run of the app didn't finish will never end.
  (state, { lessons }: Partial<StateWith<'lessons', LessonsState>>) => ({
    ...state,
    ...lessons,
    loading: false,
  }),
);
lessonsReducer.createReducer(resetApp, () => INITIAL_STATE);

export const fetchLessonsData = lessonsReducer.createAction('FETCH_DATA', () => LOADING_STATE);
/**
 * Sets the same state as FETCH_DATA, so a load may begin with either action or with both in a row.
 */
export const fetchLessonsDataInitiated = lessonsReducer.createAction(
  'FETCH_DATA_INITIATED',
  () => LOADING_STATE,
);
export const fetchLessonsDataSucceeded = lessonsReducer.createAction<{
  data: LessonMetadataWithUserCompleted[];
}>('FETCH_DATA_SUCCEEDED', (_state, { payload }) => ({ ...INITIAL_STATE, data: payload.data }));
/**
 * Leaves `data` out, so after a failure the list is missing rather than empty.
 */
export const fetchLessonsDataErrored = lessonsReducer.createAction('FETCH_DATA_ERRORED', () => ({
  loading: false,
  errorFetchingData: true,
}));

export const lessonCompleted = lessonsReducer.createAction<{ lessonId: string }>(
  'LESSON_COMPLETED',
);
/**
 * The activities in the payload replace the lesson's old ones and aren't merged with them. An id
 * that isn't in the list changes no lesson, and without a loaded list the state object stays the
 * same.
 */
export const updateLessonProgress = lessonsReducer.createAction<PostLessonProgress>(
  'UPDATE_LESSON_PROGRESS',
  (state, { payload: { completedActivities, lessonId } }) =>
    state.data
      ? {
          ...state,
          data: state.data.map((lesson) =>
            lesson.id === lessonId
              ? { ...lesson, userCompletedActivities: completedActivities }
              : lesson,
          ),
        }
      : state,
);
