/*
 * Fetches the pronunciation lessons of one language pair with a GET request. The list schema
 * becomes the response parser through parseWith, which returns a failed result for a malformed
 * body instead of throwing.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { PATH } from '@tavrel/models/path';
import { PronunciationLessonDataListSchema } from '@tavrel/models/pronunciationLessons';
import { makeRequestWithResponse } from '../makeRequest';
import { parseWith } from '../parseWith';

export const pronunciationMethods = {
  getPronunciationLessons: ({ langPairCode }: { langPairCode: LanguagePairCode }) =>
    makeRequestWithResponse(
      {
        endpoint: PATH.LANGUAGE_PREFIX + PATH.PRONUNCIATION_LESSONS,
        langPairCode,
        method: 'GET',
      },
      parseWith(PronunciationLessonDataListSchema),
    ),
};
