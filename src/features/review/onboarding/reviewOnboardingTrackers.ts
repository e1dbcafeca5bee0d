/*
 * Defines the analytics events for starting and completing the review onboarding.
 */
import { createTracker } from '#/services/createTracker';

export const trackReviewOnboardingStarted = createTracker('nug_review_onboarding_started');
export const trackReviewOnboardingCompleted = createTracker('nug_review_onboarding_completed');
