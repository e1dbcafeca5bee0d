/*
 * Picks the lessons that suit a level, in their given order and as a new array.
 */
import type { LessonMetadata } from '@tavrel/models';
import { Level } from '@tavrel/models/levels';

const lessonLevels: Partial<Record<Level, readonly LessonMetadata['level'][]>> = {
  [Level.Intermediate]: ['Intermediate', 'Advanced'],
  [Level.Advanced]: ['Advanced'],
};

/** Nobody is offered lessons below their level. */
export const filterLessonsByUserLevel = <Lesson extends LessonMetadata>(
  level: Level | undefined,
  lessons: readonly Lesson[],
): Lesson[] => {
  // Without a level, or with one that has no entry above, `levels` is empty-handed and every
  // lesson stays.
  const levels = level && lessonLevels[level];
  return lessons.filter((lesson) => !levels || levels.includes(lesson.level));
};
