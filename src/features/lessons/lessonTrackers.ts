/*
 * Builds the functions that report a learner's steps through a lesson to analytics. Each one fixes
 * an event name and the extra properties it takes, while level and language are read from the app
 * when the event is sent, not when the tracker is made. The caller's properties are spread last
 * and win over the shared ones.
 */
import { analytics } from '#/services/analytics';
import { getUserLevelAndPronunciationLevelForAnalyticsEvent } from '#/services/analyticsProperties';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { store } from '#/state/store';

/** These events name the language pair otherwise than the rest of the app does. */
const createLessonTracker =
  <Properties extends object>(event: string) =>
  (properties: Properties & { lessonId: string }): void =>
    analytics.track(event, {
      ...getUserLevelAndPronunciationLevelForAnalyticsEvent(),
      languageCode: selectUserLanguagePairCode(store.getState()) ?? '',
      ...properties,
    });

/**
 * Can be left out by the caller, and then the property is absent from the event, not false.
 */
export const trackLessonStart = createLessonTracker<{ isRestartedLesson?: boolean }>(
  'Lesson Started',
);
export const trackLessonResumed = createLessonTracker<{ activityCompleted: number }>(
  'Lesson Resumed',
);
export const trackLessonActivityCompleted = createLessonTracker<{ activityCompleted: number }>(
  'Lesson Activity Completed',
);
export const trackLessonCompleted = createLessonTracker<{
  isRestartedLesson?: boolean;
  isResumedLesson?: boolean;
}>('Lesson Completed');
/**
 * Here `activityCompleted` is required, so an exit can't be reported without saying how far the
 * learner came.
 */
export const trackLessonIncompleteExit = createLessonTracker<{ activityCompleted: number }>(
  'Lesson Left Incomplete',
);
