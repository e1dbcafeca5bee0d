/*
 * Models a run that takes in a coach's sentences for one user. The sentences go in as a wrapped
 * list, and the run's record joins them with its status and, where present, its errors and
 * summary. Status and summary reuse the general ingestion schemas, so a change there also changes
 * what is accepted here.
 */
import { z } from 'zod';
import { IngestionStatusSchema, IngestionSummarySchema } from './ingestion';
import { LanguagePairCodeSchema } from './languages';
import { getTypeValidationFunction } from './typeValidation';

/**
 * The sentence and the word it teaches are both required; the `_for_translation` texts may be
 * absent independently of each other.
 */
export const CoachingSentenceAtIngestSchema = z.object({
  sentence_learn_txt: z.string(),
  sentence_learn_txt_for_translation: z.string().optional(),
  word_learn_txt: z.string(),
  word_learn_txt_for_translation: z.string().optional(),
});
export type CoachingSentenceAtIngest = z.infer<typeof CoachingSentenceAtIngestSchema>;
export const isCoachingSentenceAtIngest = getTypeValidationFunction(CoachingSentenceAtIngestSchema);

export const CoachingSentencesAtIngestSchema = z.array(CoachingSentenceAtIngestSchema);
export const isCoachingSentencesAtIngest = getTypeValidationFunction(
  CoachingSentencesAtIngestSchema,
);

export const CoachingSentencesDataAtIngestSchema = z.object({
  sentences: CoachingSentencesAtIngestSchema,
});
export const isCoachingSentencesDataAtIngest = getTypeValidationFunction(
  CoachingSentencesDataAtIngestSchema,
);

export const CoachingSentencesIngestionExecutorStatusSchema = IngestionStatusSchema;

/**
 * An error points to its sentence by the learn text, not by an id or position, so that text must
 * be kept unchanged to match the two.
 */
export const CoachingSentencesIngestionExecutorErrorInstanceSchema = z.object({
  errorMessage: z.string(),
  sentenceLearnTxt: z.string(),
});

export const CoachingSentencesIngestionExecutorErrorsSchema = z.object({
  errors: z.array(CoachingSentencesIngestionExecutorErrorInstanceSchema),
});
export const isCoachingSentencesIngestionExecutorErrors = getTypeValidationFunction(
  CoachingSentencesIngestionExecutorErrorsSchema,
);

export const CoachingSentencesIngestionExecutorSummarySchema = IngestionSummarySchema;
export const isCoachingSentencesIngestionExecutorSummary = getTypeValidationFunction(
  CoachingSentencesIngestionExecutorSummarySchema,
);

/**
 * `sentences` holds the wrapper object, so the list itself is at `sentences.sentences`. The
 * optional parts are not tied to `executionStatus`: a run with 'partial_success' is valid without
 * errors or a summary.
 */
export const CoachingSentencesIngestionExecutorSchema = z.object({
  coachId: z.string(),
  errors: CoachingSentencesIngestionExecutorErrorsSchema.optional(),
  executionStatus: CoachingSentencesIngestionExecutorStatusSchema,
  executionSummary: CoachingSentencesIngestionExecutorSummarySchema.optional(),
  executorId: z.string(),
  langPairCode: LanguagePairCodeSchema,
  notes: z.string().optional(),
  playerId: z.string(),
  sentences: CoachingSentencesDataAtIngestSchema,
  submissionId: z.string(),
});
export type CoachingSentencesIngestionExecutor = z.infer<
  typeof CoachingSentencesIngestionExecutorSchema
>;
