/*
 * Defines the analytics events of a review, one function for each. Most are built by createTracker
 * from an event name, some with a function that types their properties. The event for a completed
 * session calls analytics directly, because it adds details of the user to the result it is given.
 */
import { analytics } from '#/services/analytics';
import {
  getLanguageForAnalyticsEvent,
  getUserLevelAndPronunciationLevelForAnalyticsEvent,
} from '#/services/analyticsProperties';
import { createTracker } from '#/services/createTracker';

type TypedAnswer = { learn_txt: string; user_text: string };

/**
 * Returns the properties unchanged; it exists for its type. Writing asGiven<TypedAnswer> fixes
 * which properties the tracker takes without a separate function for each event.
 */
const asGiven = <Properties>(properties: Properties) => properties;

export const trackAnswerUndone = createTracker('rev_answer_undone');
export const trackImageUpdatedDuringReview = createTracker('rev_image_updated');
export const trackMinimalPairPlayButtonPressed = createTracker(
  'rev_minimal_pair_play_button_pressed',
);
export const trackAudioRecordedOnFlashcard = createTracker('rev_audio_recorded');
export const trackAudioRecordingDeletedOnFlashcard = createTracker('rev_audio_recording_deleted');
export const trackAudioRecordingPlayedOnFlashcardBack = createTracker(
  'rev_audio_recording_played_on_back',
);
export const trackFlashcardTextInputSubmittedText = createTracker(
  'rev_flashcard_text_answer_written',
  asGiven<TypedAnswer>,
);
export const trackFlashcardTextInputDeletedText = createTracker(
  'rev_flashcard_text_answer_deleted',
  asGiven<TypedAnswer>,
);
export const trackCoachingFlashcardReviewed = createTracker(
  'rev_coaching_flashcard_reviewed',
  asGiven<{ learn_txt: string }>,
);

/**
 * The user's level and language are read at the moment of the call, not when the module loads. The
 * result is spread last, so on a clash of names its values win.
 */
export const trackReviewSessionCompleted = (result: {
  numberOfFlashcardsInSession: number;
  percentageOfCorrectFlashcards: number;
}): void =>
  analytics.track('Review Session Completed', {
    ...getUserLevelAndPronunciationLevelForAnalyticsEvent(),
    languageCode: getLanguageForAnalyticsEvent().language,
    ...result,
  });
