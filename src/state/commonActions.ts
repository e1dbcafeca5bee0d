/*
 * Declares the actions that several features share, with types that start with COMMON/. None has a
 * handler here, and the slice itself isn't exported: just the creators are. Another slice reacts
 * by passing a creator to its own createReducer, and a logic by listening for the creator's type.
 */
import type { AnySentence, LanguagePairCode, TheMethodVideo } from '@tavrel/models';
import { createDynamicReducer } from './createDynamicReducer';

/** Signals that many features send and listen to. No state of their own. */
const common = createDynamicReducer<readonly never[]>('COMMON', []);

/**
 * Reaches a slice only if that slice has registered for it: achievements, cover and auth go back
 * to their initial state this way. It also makes a logic end the listener for the user's app data.
 */
export const resetApp = common.createAction('RESET_APP');
export const cancelScheduledLocalPushNotifications = common.createAction(
  'CANCEL_SCHEDULED_NOTIFICATIONS',
);
export const rescheduleLocalPushNotifications = common.createAction('RESCHEDULE_NOTIFICATIONS');
export const onboardingTutorialSkipped = common.createAction('ONBOARDING_TUTORIAL_SKIPPED');
/**
 * Carries the language pair that was completed, while the action for a skipped tutorial has no
 * payload.
 */
export const onboardingTutorialCompleted = common.createAction<{ langPairCode: LanguagePairCode }>(
  'ONBOARDING_TUTORIAL_COMPLETED',
);
export const minimalPairOnboardingCompleted = common.createAction(
  'MINIMAL_PAIR_ONBOARDING_COMPLETED',
);
export const resetMinimalPairOnboarding = common.createAction('RESET_MINIMAL_PAIR_ONBOARDING');
export const userWatchedTheMethodVideo = common.createAction<TheMethodVideo>('USER_WATCHED_VIDEO');
export const flashcardsCreatedForSentence = common.createAction<AnySentence>(
  'FLASHCARDS_CREATED_FOR_SENTENCE',
);
export const flashcardsCreatedFromSeeItLearnIt = common.createAction(
  'FLASHCARDS_CREATED_FROM_SEE_IT_LEARN_IT',
);
export const flashcardsCreatedFromCustomTranslation = common.createAction(
  'FLASHCARDS_CREATED_FROM_CUSTOM_TRANSLATION',
);
export const flashcardsCreatedFromTopicSentence = common.createAction(
  'FLASHCARDS_CREATED_FROM_TOPIC_SENTENCE',
);
export const flashcardsCreatedFromDeepLink = common.createAction(
  'FLASHCARDS_CREATED_FROM_DEEP_LINK',
);
export const createWordOnlyFlashcardButtonPressed = common.createAction(
  'CREATED_WORD_ONLY_BUTTON_PRESSED',
);
/**
 * The payload says which kind of feedback is meant, and the type admits just these two.
 */
export const triggerHapticFeedback = common.createAction<
  'notificationSuccess' | 'notificationError'
>('TRIGGER_HAPTIC_FEEDBACK');
export const newUserOnboardingStarted = common.createAction('NEW_USER_ONBOARDING_STARTED');
