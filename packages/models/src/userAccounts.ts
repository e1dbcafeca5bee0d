/*
 * Describes a user's account: who the user is, what the user may do and, where present, the
 * preferences held as a coach.
 */
import { z } from 'zod';
import { CoachPreferencesSchema } from './coaches';

export enum UserAccountStatus {
  Active = 'Active',
  Expired = 'Expired',
  Cancelled = 'Cancelled',
}

export const UserProfileInfoSchema = z.object({
  email: z.string(),
  firstName: z.string(),
  id: z.string(),
  identityProvider: z.string(),
  lastName: z.string(),
});
export type UserProfileInfo = z.infer<typeof UserProfileInfoSchema>;

/**
 * The role flags may be missing, so test them for truth and not against `false`. `emailVerified`
 * must be given.
 */
export const UserPermissionInfoSchema = z.object({
  emailVerified: z.boolean(),
  isCHT: z.boolean().optional(),
  isCoach: z.boolean().optional(),
  isLangAdmin: z.boolean().optional(),
});
export type UserPermissionInfo = z.infer<typeof UserPermissionInfoSchema>;

export const UserFullInfoSchema = z.object({
  coachPreferences: CoachPreferencesSchema.optional(),
  permissions: UserPermissionInfoSchema,
  profile: UserProfileInfoSchema,
});
export type UserFullInfo = z.infer<typeof UserFullInfoSchema>;
