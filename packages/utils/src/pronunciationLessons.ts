/*
 * Works out what a lesson still asks of a learner: the items for the level, the percentage
 * completed and the minutes left. Progress is computed after the filter by level, so hidden tasks
 * don't hold it back. The durations don't look at the level; they count the items of the lesson as
 * it is passed in.
 */
import type {
  PronunciationLessonData,
  PronunciationLessonItem,
  PronunciationLessonWithProgress,
  PronunciationLevel,
} from '@tavrel/models';
import {
  getPronunciationLessonItemDuration,
  isPronunciationInteractiveTaskAvailableForPronunciationLevel,
  isPronunciationLessonItemCompleted,
  isVideo,
} from './pronunciationItems';
import { calculatePercentage } from './TQ';

export const calculatePronunciationLevelProgress = (items: readonly PronunciationLessonItem[]) =>
  calculatePercentage(items.filter(isPronunciationLessonItemCompleted).length, items.length);

/** The lesson as a learner of that level sees it: without the tasks that are too easy. */
export const toPronunciationLessonWithProgress = (
  lesson: PronunciationLessonData,
  level: PronunciationLevel,
): PronunciationLessonWithProgress => {
  // Videos need their own test, because the availability check alone would drop them for every
  // level but Beginner.
  const items = lesson.items.filter(
    (item) =>
      isVideo(item) || isPronunciationInteractiveTaskAvailableForPronunciationLevel(level, item),
  );
  return { ...lesson, items, progress: calculatePronunciationLevelProgress(items) };
};

export const toPronunciationLessonsWithProgress = (
  lessons: readonly PronunciationLessonData[],
  level: PronunciationLevel,
) => lessons.map((lesson) => toPronunciationLessonWithProgress(lesson, level));

export const getRemainingPronunciationLessonsWithProgress = (
  lessons: readonly PronunciationLessonData[],
  level: PronunciationLevel,
) => toPronunciationLessonsWithProgress(lessons, level).filter(({ progress }) => progress !== 100);

export const getIncompleteItemsInPronunciationLesson = ({ items }: PronunciationLessonData) =>
  items.filter((item) => !isPronunciationLessonItemCompleted(item));

/**
 * An unwatched video of 4 minutes, an open spelling task and a completed ear training give 4 + 3 =
 * 7.
 */
export const getPronunciationLevelDuration = (lesson: PronunciationLessonData) =>
  getIncompleteItemsInPronunciationLesson(lesson).reduce(
    (minutes, item) => minutes + getPronunciationLessonItemDuration(item),
    0,
  );

/**
 * The first lesson of the list counts as the next one, so the caller's order decides; an empty
 * list gives 0.
 */
export const getNextPronunciationLessonDuration = ([next]: readonly PronunciationLessonData[]) =>
  next ? getPronunciationLevelDuration(next) : 0;
