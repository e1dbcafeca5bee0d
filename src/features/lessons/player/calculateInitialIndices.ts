import type { Lesson } from '@tavrel/models';

export type LessonPosition = { trainerIndex: number; groupIndex: number };

/** Where the activity with the given number (from 0) stands in the lesson. */
export const calculateInitialIndices = (lesson: Lesson, position: number): LessonPosition => {
  let before = 0;
  for (const [trainerIndex, { dataGroups }] of lesson.trainers.entries()) {
    if (position < before + dataGroups.length) {
      return { trainerIndex, groupIndex: position - before };
    }
    before += dataGroups.length;
  }
  return { trainerIndex: 0, groupIndex: 0 };
};
