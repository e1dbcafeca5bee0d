import type { LessonMetadataWithUserCompleted } from '@tavrel/models';

type Counts = Pick<LessonMetadataWithUserCompleted, 'totalActivities' | 'userCompletedActivities'>;

/** A lesson that has become shorter since stays completed. */
export const isLessonCompleted = ({ totalActivities, userCompletedActivities }: Counts): boolean =>
  userCompletedActivities >= totalActivities;

/** From 0 to 100. */
export const getLessonProgress = (lesson: Counts): number =>
  isLessonCompleted(lesson) ? 100 : (lesson.userCompletedActivities / lesson.totalActivities) * 100;
