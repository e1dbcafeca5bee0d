/*
 * Checks the pair of keys, language pair and topic, that goes with a submission of sentences. Both
 * are required, and the guard logs only if asked to.
 */
import { z } from 'zod';
import { LanguagePairCodeSchema } from './languages';
import { TopicIdSchema } from './topicSentences';
import { getTypeValidationFunction } from './typeValidation';

const TopicSentencesIngestionPayloadSchema = z.object({
  langPairCode: LanguagePairCodeSchema,
  topicId: TopicIdSchema,
});
export type TopicSentencesIngestionPayload = z.infer<typeof TopicSentencesIngestionPayloadSchema>;
export const isTopicSentencesIngestionPayload = getTypeValidationFunction(
  TopicSentencesIngestionPayloadSchema,
);
