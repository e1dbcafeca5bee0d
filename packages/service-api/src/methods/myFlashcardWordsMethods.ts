import { type LanguagePairCode, PATH, validateMyFlashcardEntries } from '@tavrel/models';
import { makeRequestWithResponse } from '../makeRequest';

export const myFlashcardWordsMethods = {
  getMyFlashcardEntries: ({
    langPairCode,
    limit,
    offset,
  }: {
    langPairCode: LanguagePairCode;
    limit: number;
    offset: number;
  }) =>
    makeRequestWithResponse(
      {
        endpoint: PATH.LANGUAGE_PREFIX + PATH.MY_FLASHCARD_ENTRIES,
        langPairCode,
        method: 'GET',
        payload: { limit, offset },
      },
      validateMyFlashcardEntries,
    ),
};
