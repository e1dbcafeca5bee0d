import { createTracker } from '#/services/createTracker';

export const trackTopicSentenceFlashcardsCreated = createTracker(
  'gmr_topic_sentence_flashcards_created',
);
export const trackSentenceFlashcardsCreated = createTracker('gmr_flashcards_created');
