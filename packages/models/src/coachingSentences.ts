/*
 * Follows a coaching sentence from creation to its stored form and its later edits. The full
 * sentence adds timestamps to the creation fields, and the editable fields are picked from the
 * full sentence, so their checks stay the same.
 */
import { z } from 'zod';
import { getTypeValidationFunction } from './typeValidation';

export const BootcampSentenceWhileCreationSchema = z.object({
  audioUrl: z.string(),
  dictionaryForm: z.string().optional(),
  externalId: z.string(),
  id: z.string(),
  isCreatedByUser: z.boolean().optional(),
  knownTxt: z.string(),
  knownWordTxt: z.string(),
  learnTxt: z.string(),
  learnWordTxt: z.string(),
  userId: z.string(),
});
export type BootcampSentenceWhileCreation = z.infer<typeof BootcampSentenceWhileCreationSchema>;

export const FullCoachingSentenceSchema = BootcampSentenceWhileCreationSchema.extend({
  createdAt: z.string(),
  updatedAt: z.string(),
});
export type FullCoachingSentence = z.infer<typeof FullCoachingSentenceSchema>;
export const isFullCoachingSentence = getTypeValidationFunction(FullCoachingSentenceSchema);

/**
 * `partial` makes the five fields optional, so `{}` is a valid update. Ids, owner and timestamps
 * are not among them: parsing `{ knownTxt: 'Hi', userId: 'u' }` yields `{ knownTxt: 'Hi' }`.
 */
export const CoachingSentenceUpdateFieldsSchema = FullCoachingSentenceSchema.pick({
  audioUrl: true,
  knownTxt: true,
  knownWordTxt: true,
  learnTxt: true,
  learnWordTxt: true,
}).partial();
export type CoachingSentenceUpdateFields = z.infer<typeof CoachingSentenceUpdateFieldsSchema>;
export const isCoachingSentenceUpdateFields = getTypeValidationFunction(
  CoachingSentenceUpdateFieldsSchema,
);
