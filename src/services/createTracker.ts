import { analytics } from './analytics';
import type { EventProperties } from './analyticsMirror';
import { getLanguageAndUserLevelAndUserPronunciationLevelForAnalyticsEvent } from './analyticsProperties';

/** A tracker that sends the learner's language and levels, then what its arguments add. */
export const createTracker =
  <Arguments extends unknown[] = []>(
    event: string,
    describe?: (...args: Arguments) => EventProperties,
  ) =>
  (...args: Arguments): void =>
    analytics.track(event, {
      ...getLanguageAndUserLevelAndUserPronunciationLevelForAnalyticsEvent(),
      ...describe?.(...args),
    });
