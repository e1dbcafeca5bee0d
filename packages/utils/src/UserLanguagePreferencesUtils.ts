/*
 * Checks language preferences against a schema in which each field is optional. One function
 * reports the plain result, and the other salvages the valid fields.
 */
import type { UserLanguagePreferences } from '@tavrel/models';
import { UserLanguagePreferencesSchema } from '@tavrel/models/userLanguagePreferences';

const LooseUserLanguagePreferencesSchema = UserLanguagePreferencesSchema.partial();

export const validateUserLanguagePreferences = (value: unknown) =>
  LooseUserLanguagePreferencesSchema.safeParse(value);

/** Keeps every field that is sound: one bad value costs that field only. */
export const stripInvalidUserLanguagePreferences = (
  value: unknown,
): Partial<UserLanguagePreferences> => {
  if (!value) return {};
  const result = validateUserLanguagePreferences(value);
  if (result.success) return result.data;
  // The first path segment is the top-level field, so a fault deep inside a field removes that
  // whole field.
  const faulty = new Set(result.error.issues.map(({ path }) => String(path[0])));
  const rest = Object.fromEntries(Object.entries(value).filter(([key]) => !faulty.has(key)));
  // Parsed again to get typed data; a second failure yields an empty object.
  return validateUserLanguagePreferences(rest).data ?? {};
};
