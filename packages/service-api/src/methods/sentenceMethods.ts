/*
 * Asks for the translation of one sentence in a given language pair. The validator is handed over
 * directly as the response parser.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { PATH } from '@tavrel/models/path';
import { validateSentenceTranslationResult } from '@tavrel/models/sentenceTranslation';
import { makeRequestWithResponse } from '../makeRequest';

export const sentenceMethods = {
  getSentenceTranslation: ({
    langPairCode,
    payload,
  }: {
    langPairCode: LanguagePairCode;
    /**
     * Travels as the payload of a GET request, apart from langPairCode, which sits beside the
     * endpoint.
     */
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
