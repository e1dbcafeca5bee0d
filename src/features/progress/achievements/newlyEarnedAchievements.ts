/*
 * Compares two states of a learner's achievements and merges the lists that count for one
 * language. Account and language lists are compared apart and then joined, account first. The
 * functions are pure and build new arrays, so stored data can be passed in directly.
 */
import type { LanguagePairCode, UserAchievement, UserAchievementsData } from '@tavrel/models';
import { getTypedKeys } from '@tavrel/utils/records';

type Comparison<Earned> = {
  newAchievements?: Earned;
  existingAchievements?: Earned;
};
type LanguageAchievements = NonNullable<UserAchievementsData['languageAchievements']>;

export const findNewlyEarnedAchievements = ({
  newAchievements = [],
  existingAchievements = [],
}: Comparison<UserAchievement[]>): UserAchievement[] => {
  // With a stored and a and b arriving, only b is returned. A missing stored list counts as empty,
  // which makes the whole new list news.
  const existing = new Set(existingAchievements.map(({ id }) => id));
  return newAchievements.filter(({ id }) => !existing.has(id));
};

/**
 * Walks the languages of the new data only; one that has vanished from it reports nothing.
 */
export const findNewlyEarnedLanguageAchievements = ({
  newAchievements = {},
  existingAchievements = {},
}: Comparison<LanguageAchievements>): UserAchievement[] =>
  getTypedKeys(newAchievements).flatMap((code) =>
    findNewlyEarnedAchievements({
      newAchievements: newAchievements[code],
      existingAchievements: existingAchievements[code],
    }),
  );

/** By their ids alone; what was earned for the account can be earned for a language once more. */
export const getNewlyEarnedAchievements = ({
  newAchievements,
  existingAchievements,
}: Required<Comparison<UserAchievementsData>>): UserAchievement[] => [
  ...findNewlyEarnedAchievements({
    newAchievements: newAchievements.accountAchievements,
    existingAchievements: existingAchievements.accountAchievements,
  }),
  ...findNewlyEarnedLanguageAchievements({
    newAchievements: newAchievements.languageAchievements,
    existingAchievements: existingAchievements.languageAchievements,
  }),
];

/**
 * An id found in both lists stays in twice; a language without a list adds nothing.
 */
export const getEarnedAccountAndLanguageAchievements = ({
  allUserEarnedAchievements: { accountAchievements = [], languageAchievements = {} },
  langPairCode,
}: {
  allUserEarnedAchievements: UserAchievementsData;
  langPairCode: LanguagePairCode;
}): UserAchievement[] => [...accountAchievements, ...(languageAchievements[langPairCode] ?? [])];
