import { type LanguagePairCode, PATH, PronunciationLessonDataListSchema } from '@tavrel/models';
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
