/*
 * Reads the learner's flashcard entries in portions and validates them. A call with limit 20 and
 * offset 0 sends both in the query, since only undefined values are dropped.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { validateMyFlashcardEntries } from '@tavrel/models/myFlashcards';
import { PATH } from '@tavrel/models/path';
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
