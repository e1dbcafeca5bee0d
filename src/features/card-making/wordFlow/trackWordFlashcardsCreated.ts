/*
 * Builds one tracker for the `wrd_flashcards_created` event at module load.
 */
import { createTracker } from '#/services/createTracker';

export const trackWordFlashcardsCreated = createTracker('wrd_flashcards_created');
