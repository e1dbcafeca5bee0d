/*
 * Stores a learner's progress, and marks the lesson completed first when the count equals its
 * total.
 */
import type { PostLessonProgress } from '@tavrel/models';
import { lessonCompleted, updateLessonProgress } from '#/state/lessons';
import { store } from '#/state/store';
import { selectLessonsData } from './lessonsSelectors';

export const reportLessonProgress = ({
  completedActivities,
  lessonId,
}: PostLessonProgress): void => {
  const lesson = selectLessonsData(store.getState())?.find(({ id }) => id === lessonId);
  // If the data or the lesson is missing, this compares undefined with a number, and only the
  // progress is stored.
  if (lesson?.totalActivities === completedActivities)
    store.dispatch(lessonCompleted({ lessonId }));
  store.dispatch(updateLessonProgress({ completedActivities, lessonId }));
};
