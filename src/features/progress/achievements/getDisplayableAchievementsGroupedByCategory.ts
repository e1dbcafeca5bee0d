/*
 * Builds the data for the badge overview by joining the catalogue with what the learner has earned
 * for the account and the current language. Each entry goes through getAchievementDetails, and
 * those it returns are grouped by category in catalogue order.
 */
import { selectGetAchievementsData } from '#/state/achievements';
import { selectExistingUserLanguageCode } from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { AchievementsService } from './AchievementsService';
import { type DisplayableAchievement, getAchievementDetails } from './getAchievementDetails';
import { getEarnedAccountAndLanguageAchievements } from './newlyEarnedAchievements';

export type GroupedAchievements = {
  /** By the number of the category. */
  achievements: Record<string, DisplayableAchievement[]>;
  earnedAchievementsCount: number;
};

export const getDisplayableAchievementsGroupedByCategory =
  async (): Promise<GroupedAchievements> => {
    // Read once before the await, so the earned badges and the language pair belong to the same
    // moment.
    const state = store.getState();
    const catalogue = await AchievementsService.getAchievementsMetadata();
    const earned = getEarnedAccountAndLanguageAchievements({
      allUserEarnedAchievements: selectGetAchievementsData(state),
      langPairCode: selectExistingUserLanguageCode(state),
    });
    const earnedIds = new Set(earned.map(({ id }) => id));
    const achievements: GroupedAchievements['achievements'] = {};
    for (const achievementItem of catalogue) {
      const achievement = getAchievementDetails({
        achievementItem,
        earned: earnedIds.has(achievementItem.id),
      });
      if (!achievement) continue;
      // A group is made with its first visible badge, so a category whose entries are all left out
      // has no key.
      achievements[achievement.category] ??= [];
      achievements[achievement.category]!.push(achievement);
    }
    return { achievements, earnedAchievementsCount: earned.length };
  };
