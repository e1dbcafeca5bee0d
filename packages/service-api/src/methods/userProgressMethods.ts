import {
  type LanguagePairCode,
  PATH,
  validatePronunciationFlashcardsProgress,
} from '@tavrel/models';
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
