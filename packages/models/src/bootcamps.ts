/*
 * Models a bootcamp, a user's enrolment in one and the reduced view for users. Dates are plain
 * strings, so their format and order are up to the code that writes them.
 */
import { z } from 'zod';
import { KnownLanguageCodeSchema, LearnLanguageCodeSchema } from './languages';

/** A coaching course of fixed dates in one language. */
export const BootcampSchema = z.object({
  endDate: z.string(),
  id: z.string(),
  knownCode: KnownLanguageCodeSchema,
  learnCode: LearnLanguageCodeSchema,
  sizeLimit: z.number(),
  startDate: z.string(),
});
export type Bootcamp = z.infer<typeof BootcampSchema>;

export const BootcampEnrollmentSchema = z.object({
  bootcampId: z.string(),
  isIntense: z.boolean(),
  isPrivate: z.boolean(),
  isSixBootcamps: z.boolean(),
  userId: z.string(),
});
export type BootcampEnrollment = z.infer<typeof BootcampEnrollmentSchema>;

/**
 * Picking from `BootcampSchema` keeps the field checks in step with it, while the language codes
 * and `sizeLimit` stay out.
 */
export const UserFacingBootcampSchema = BootcampSchema.pick({
  endDate: true,
  id: true,
  startDate: true,
});
export type UserFacingBootcamp = z.infer<typeof UserFacingBootcampSchema>;
