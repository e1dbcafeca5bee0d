/*
 * Models a coaching survey as a list of questions with optional answers and a completion flag.
 */
import { z } from 'zod';
import { getTypeValidationFunction } from './typeValidation';

const CoachingSurveyQuestionAndAnswerSchema = z.object({
  answer: z.string().optional(),
  question: z.string(),
});
export type CoachingSurveyQuestionAndAnswer = z.infer<typeof CoachingSurveyQuestionAndAnswerSchema>;
export const isCoachingSurveyQuestionAndAnswer = getTypeValidationFunction(
  CoachingSurveyQuestionAndAnswerSchema,
);

/**
 * `isComplete` is not derived from the answers: `{ isComplete: true, surveyData: [{ question:
 * 'Why?' }] }` is valid.
 */
export const CoachingSurveyDataSchema = z.object({
  isComplete: z.boolean(),
  surveyData: z.array(CoachingSurveyQuestionAndAnswerSchema),
});
export type CoachingSurveyData = z.infer<typeof CoachingSurveyDataSchema>;
export const isCoachingSurveyData = getTypeValidationFunction(CoachingSurveyDataSchema);
