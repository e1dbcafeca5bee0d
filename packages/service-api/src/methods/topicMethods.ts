/*
 * Loads the topics of a language pair, and the sentences that belong to one topic. Both are GET
 * requests under the language prefix, with a list validator as the response parser.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { PATH } from '@tavrel/models/path';
import {
  validateTopicSentencesWithFlashcardsCountList,
  validateTopicsList,
} from '@tavrel/models/topicSentences';
import { makeRequestWithResponse } from '../makeRequest';

export const topicMethods = {
  // The topic is identified in the payload, where topicId is renamed to id.
  getSentencesByTopicId: ({
    langPairCode,
    topicId,
  }: {
    langPairCode: LanguagePairCode;
    topicId: string;
  }) =>
    makeRequestWithResponse(
      {
        endpoint: PATH.LANGUAGE_PREFIX + PATH.SENTENCES_BY_TOPIC_V2,
        langPairCode,
        method: 'GET',
        payload: { id: topicId },
      },
      validateTopicSentencesWithFlashcardsCountList,
    ),

  getTopics: ({ langPairCode }: { langPairCode: LanguagePairCode }) =>
    makeRequestWithResponse(
      { endpoint: PATH.LANGUAGE_PREFIX + PATH.TOPICS_V2, langPairCode, method: 'GET' },
      validateTopicsList,
    ),
};
