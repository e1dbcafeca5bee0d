/*
 * Creates the trackers for the onboarding's start and its answer; only the latter carries data.
 */
import { createTracker } from '#/services/createTracker';

export const trackMinimalPairOnboardingStarted = createTracker(
  'nug_minimal_pair_onboarding_started',
);
export const trackMinimalPairOnboardingAnswered = createTracker(
  'nug_minimal_pair_onboarding_answered',
  (answer: 'yes' | 'no') => ({ answer }),
);
