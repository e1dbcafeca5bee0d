/*
 * Fetches the progress on pronunciation flashcards for one language pair. It is a single GET
 * request whose body goes to the validator from the pronunciation lesson models before the caller
 * sees it.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { PATH } from '@tavrel/models/path';
import { validatePronunciationFlashcardsProgress } from '@tavrel/models/pronunciationLessons';
import { makeRequestWithResponse } from '../makeRequest';

export const userProgressMethods = {
  getPronunciationFlashcardsProgress: ({ langPairCode }: { langPairCode: LanguagePairCode }) =>
    makeRequestWithResponse(
      {
        endpoint: PATH.LANGUAGE_PREFIX + PATH.PRONUNCIATION_FLASHCARDS_PROGRESS,
        langPairCode,
        method: 'GET',
      },
      validatePronunciationFlashcardsProgress,
    ),
};
