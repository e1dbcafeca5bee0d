/*
 * Defines three tracking events, each with a function that picks its data from the learner's
 * texts: the known text for all three, the learn text only for an added sentence.
 */
import { createTracker } from '#/services/createTracker';
import type { CustomSentenceTexts } from './customSentenceContext';

export const trackTriggeredGenerateSentenceTranslation = createTracker(
  'gmr_sentence_translation_generated',
  ({ knownSentence: knownTxt }: CustomSentenceTexts) => ({ knownTxt }),
);
export const trackCustomSentenceAdded = createTracker(
  'gmr_custom_sentence_added',
  ({ knownSentence: knownTxt, learnSentence: learnTxt }: CustomSentenceTexts) => ({
    knownTxt,
    learnTxt,
  }),
);
export const trackCustomSentenceFlashcardCreated = createTracker(
  'gmr_custom_sentence_flashcard_created',
  ({ knownSentence: knownTxt }: CustomSentenceTexts) => ({ knownTxt }),
);
