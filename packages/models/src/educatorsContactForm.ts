/*
 * Checks both directions of the educators' contact form: the submitted fields and the empty
 * answer.
 */
import { z } from 'zod';
import { getTypeValidationFunction } from './typeValidation';

/**
 * Every field is required text, `numberOfStudents` included, so '25' passes and the number 25 does
 * not. Empty strings pass too.
 */
const SubmitEducatorsContactFormPayloadSchema = z.object({
  email: z.string(),
  firstName: z.string(),
  lastName: z.string(),
  message: z.string(),
  nameOfInstitution: z.string(),
  numberOfStudents: z.string(),
});
export type SubmitEducatorsContactFormPayload = z.infer<
  typeof SubmitEducatorsContactFormPayloadSchema
>;
export const isSubmitEducatorsContactFormPayload = getTypeValidationFunction(
  SubmitEducatorsContactFormPayloadSchema,
);

/** The service answers the form with no data. */
export const isSubmitEducatorsContactFormData = (value: unknown): value is null | undefined =>
  value === null || value === undefined;
