/*
 * Loads a lesson and checks its shape; a failed request becomes undefined, fails the same check
 * and ends in the same error.
 */
import type { Lesson } from '@tavrel/models';
import { isLessonSchema } from '@tavrel/models/lessons';
import { getLessonData } from '#/services/olderServiceClient';

export const fetchLessonDataById = async ({ id }: { id: string }): Promise<Lesson> => {
  const lesson = await getLessonData({ id }).catch(() => undefined);
  if (!isLessonSchema(lesson)) throw new Error(`couldn't fetch lesson data for id: ${id}`);
  return lesson;
};
