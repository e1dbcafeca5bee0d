/**
 * Fixes the onboarding set's id as a number, not text.
 */
export const ONBOARDING_SET_ID = 10000;
