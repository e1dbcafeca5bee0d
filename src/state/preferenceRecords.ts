/*
 * Derives partial records, reset records and level names without changing what it is given. A
 * reset starts from the defaults and lays the kept fields of the old entry over them, so the list
 * of kept fields alone decides what survives.
 */
import type { UserLanguagePreferences } from '@tavrel/models';
import { Level, PronunciationLevel } from '@tavrel/models/levels';
import { UserLanguagePreferencesDefaults } from '@tavrel/models/userLanguagePreferences';

export const pick = <Item extends object, Key extends keyof Item>(
  record: Item,
  key: Key,
): Pick<Item, Key> => ({ [key]: record[key] }) as Pick<Item, Key>;

/** The fields that are not as they were, with their present values. */
export const pickChanged = <Item extends object>(
  record: Item,
  before: Partial<Item> = {},
): Partial<Item> =>
  Object.fromEntries(
    Object.entries(record).filter(([key, value]) => value !== before[key as keyof Item]),
  ) as Partial<Item>;

/**
 * Looks the member name up by its value, so `Level.Unknown` gives "unknown"; a value outside the
 * enum throws.
 */
export const formatUserLevel = (level: Level): string => Level[level].toLowerCase();
export const formatPronunciationLevel = (level: PronunciationLevel): string =>
  PronunciationLevel[level].toLowerCase();

/** What a learner has told about themselves outlives a reset of what they have learned. */
export const userLanguagePreferencesToKeepAfterReset: readonly (keyof UserLanguagePreferences)[] = [
  'hasDismissedMyFlashcardsWelcomeMessage',
  'isQelBootcampParticipant',
  'lastHomeNotificationDate',
  'learnReasons',
  'listeningFluencyGoal',
  'pronunciationTarget',
  'readingFluencyGoal',
  'speakingFluencyGoal',
  'watchingTvFluencyGoal',
  'writingFluencyGoal',
];

/**
 * Walks the entry's own keys, so a kept field the entry lacks stays absent and can't overwrite its
 * default with undefined.
 */
const pickUserLanguagePreferencesToKeepAfterReset = (
  entry: UserLanguagePreferences,
): Partial<UserLanguagePreferences> =>
  Object.fromEntries(
    Object.entries(entry).filter(([key]) =>
      userLanguagePreferencesToKeepAfterReset.some((kept) => kept === key),
    ),
  );

/**
 * The kept fields must come last to win; `userLevel` isn't among them and returns to its default.
 */
export const getUserLanguagePreferencesToUseAfterReset = (
  entry: UserLanguagePreferences,
): UserLanguagePreferences => ({
  ...UserLanguagePreferencesDefaults,
  ...pickUserLanguagePreferencesToKeepAfterReset(entry),
});
