/*
 * Validates stored user preferences and keeps their language fields consistent. Cleaning removes
 * the top-level keys that may be ignored and validates again until the record passes or nothing
 * ignorable is left.
 */
import type { UserPreferences } from '@tavrel/models';
import { UserPreferencesSchema } from '@tavrel/models/userPreferences';
import type { z } from 'zod';

const StrictUserPreferencesSchema = UserPreferencesSchema.partial().strict();

const getIgnorableKeys = (issue: z.ZodIssue): string[] => {
  if (issue.code === 'unrecognized_keys') return issue.keys;
  // An empty path means the value itself has the wrong type, so there is no key to drop.
  return issue.code === 'invalid_type' && issue.path.length > 0 ? [String(issue.path[0])] : [];
};

/**
 * Drops unknown fields and fields of the wrong kind. A value outside its closed list fails the
 * whole record instead, and the caller starts from the defaults.
 */
export const validateAndCleanUserPreferences = (
  value: unknown,
  logger?: { error: (text: string) => void },
): ReturnType<typeof StrictUserPreferencesSchema.safeParse> => {
  const result = StrictUserPreferencesSchema.safeParse(value);
  if (result.success) return result;
  logger?.error(`Found invalid preferences \n ${JSON.stringify(value)}`);
  const ignorable = new Set(result.error.issues.flatMap(getIgnorableKeys));
  // For instance, a record whose sole issue is a value outside its enum stops here and fails.
  if (ignorable.size === 0) return result;
  // The logger is not passed on, so one call logs at most once.
  return validateAndCleanUserPreferences(
    Object.fromEntries(Object.entries(value as object).filter(([key]) => !ignorable.has(key))),
  );
};

export const ensureValidUserLanguagesInPreferences = <Preferences extends Partial<UserPreferences>>(
  preferences: Preferences,
): Preferences => {
  const { currentUserLanguageCode: current, everUsedUserLanguageCodes: used } = preferences;
  if (!current || !used || used.includes(current)) return { ...preferences };
  // Current 'de' with used ['en'] gives ['en', 'de'], in a new array.
  return { ...preferences, everUsedUserLanguageCodes: [...used, current] };
};
