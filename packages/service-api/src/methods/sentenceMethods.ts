import { type LanguagePairCode, PATH, validateSentenceTranslationResult } from '@tavrel/models';
import { makeRequestWithResponse } from '../makeRequest';

export const sentenceMethods = {
  getSentenceTranslation: ({
    langPairCode,
    payload,
  }: {
    langPairCode: LanguagePairCode;
    payload: { text: string };
  }) =>
    makeRequestWithResponse(
      {
        endpoint: PATH.LANGUAGE_PREFIX + PATH.TRANSLATE_SENTENCE,
        langPairCode,
        method: 'GET',
        payload,
      },
      validateSentenceTranslationResult,
    ),
};
