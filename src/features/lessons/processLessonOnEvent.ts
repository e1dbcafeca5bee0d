/*
 * Passes each lesson event to the tracker for its kind, handing over only the fields that tracker
 * takes.
 */
import {
  trackLessonActivityCompleted,
  trackLessonCompleted,
  trackLessonIncompleteExit,
  trackLessonResumed,
  trackLessonStart,
} from './lessonTrackers';

/** What the lesson player tells of a lesson. */
export type LessonEvent = {
  event: 'start' | 'resume' | 'activity_complete' | 'complete' | 'incomplete_exit';
  /** Of the lesson. */
  id: string;
  /**
   * Optional, so each handler below settles what a missing count means.
   */
  activityCompleted?: number;
  isRestartedLesson?: boolean;
  isResumedLesson?: boolean;
};

/**
 * The Record type makes a new event kind fail to compile until it has a handler.
 */
const handlers: Record<LessonEvent['event'], (event: LessonEvent) => void> = {
  start: ({ id: lessonId, isRestartedLesson }) => trackLessonStart({ lessonId, isRestartedLesson }),
  // Compared with undefined, so a count of 0 is still tracked; without a count nothing is sent.
  resume: ({ id: lessonId, activityCompleted }) => {
    if (activityCompleted !== undefined) trackLessonResumed({ lessonId, activityCompleted });
  },
  activity_complete: ({ id: lessonId, activityCompleted }) => {
    if (activityCompleted !== undefined) {
      trackLessonActivityCompleted({ lessonId, activityCompleted });
    }
  },
  complete: ({ id: lessonId, isRestartedLesson, isResumedLesson }) =>
    trackLessonCompleted({ lessonId, isRestartedLesson, isResumedLesson }),
  // Here a missing count is tracked as 0.
  incomplete_exit: ({ id: lessonId, activityCompleted = 0 }) =>
    trackLessonIncompleteExit({ lessonId, activityCompleted }),
};

export const processLessonOnEvent = (event: LessonEvent): void => handlers[event.event](event);
