/*
 * Describes a batch of sentences submitted for a topic and the record of the run that takes it in.
 * Sentences are checked one by one, as a list and as an object around that list, and the run's
 * record embeds the last form. Status and summary reuse the general ingestion schemas, so a change
 * to those changes this record too.
 */
import { z } from 'zod';
import { IngestionStatusSchema, IngestionSummarySchema } from './ingestion';
import { LanguagePairCodeSchema } from './languages';
import { getTypeValidationFunction } from './typeValidation';

/**
 * The keys are in snake case here, unlike the `knownTxt` and `learnTxt` of a `TopicSentence`, so
 * one shape does not pass for the other. Only the text to be learnt is required.
 */
export const TopicSentenceAtIngestSchema = z.object({
  known_txt: z.string().optional(),
  learn_txt: z.string(),
});
export const isTopicSentenceAtIngest = getTypeValidationFunction(TopicSentenceAtIngestSchema);

export const TopicSentencesAtIngestSchema = z.array(TopicSentenceAtIngestSchema);
export const isTopicSentencesAtIngest = getTypeValidationFunction(TopicSentencesAtIngestSchema);

export const TopicSentencesDataAtIngestSchema = z.object({
  sentences: TopicSentencesAtIngestSchema,
});
export const isTopicSentencesDataAtIngest = getTypeValidationFunction(
  TopicSentencesDataAtIngestSchema,
);

export const TopicSentencesIngestionExecutorStatusSchema = IngestionStatusSchema;

export const TopicSentencesIngestionExecutorErrorInstanceSchema = z.object({
  errorMessage: z.string(),
  learnTxt: z.string(),
});

export const TopicSentencesIngestionExecutorErrorsSchema = z.object({
  errors: z.array(TopicSentencesIngestionExecutorErrorInstanceSchema),
});
export const isTopicSentencesIngestionExecutorErrors = getTypeValidationFunction(
  TopicSentencesIngestionExecutorErrorsSchema,
);

export const TopicSentencesIngestionExecutorSummarySchema = IngestionSummarySchema;
export const isTopicSentencesIngestionExecutorSummary = getTypeValidationFunction(
  TopicSentencesIngestionExecutorSummarySchema,
);

/**
 * `sentences` and `errors` are objects around a list, so the entries sit at `sentences.sentences`
 * and `errors.errors`. `errors` and `executionSummary` may be missing, whatever the status says.
 */
export const TopicSentencesIngestionExecutorSchema = z.object({
  errors: TopicSentencesIngestionExecutorErrorsSchema.optional(),
  executionStatus: TopicSentencesIngestionExecutorStatusSchema,
  executionSummary: TopicSentencesIngestionExecutorSummarySchema.optional(),
  executorId: z.string(),
  langPairCode: LanguagePairCodeSchema,
  notes: z.string().optional(),
  sentences: TopicSentencesDataAtIngestSchema,
  submissionId: z.string(),
  submittorId: z.string(),
  topicId: z.string(),
});
export type TopicSentencesIngestionExecutor = z.infer<typeof TopicSentencesIngestionExecutorSchema>;
