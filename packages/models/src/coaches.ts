/*
 * Describes a coach and the preferences that calendar events can also carry on their own.
 */
import { z } from 'zod';
import { LanguagePairCodeSchema } from './languages';
import { getTypeValidationFunction } from './typeValidation';

/**
 * `langPairCodes` must be present, though an empty list passes. The two URLs may be missing and
 * are checked as text, not as URLs.
 */
export const CoachPreferencesSchema = z.object({
  langPairCodes: z.array(LanguagePairCodeSchema),
  meetingUrl: z.string().optional(),
  profilePhotoUrl: z.string().optional(),
});
export type CoachPreferences = z.infer<typeof CoachPreferencesSchema>;
export const isCoachPreferences = getTypeValidationFunction(CoachPreferencesSchema);

export const CoachSchema = z.object({
  email: z.string(),
  id: z.string(),
  name: z.string(),
  preferences: CoachPreferencesSchema,
});
export type Coach = z.infer<typeof CoachSchema>;
