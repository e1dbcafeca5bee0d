import type { UserAchievementsData } from '@tavrel/models';
import { selectExistingUserId } from '#/state/accountSelectors';
import {
  earnedNewAchievements,
  selectGetAchievementsData,
  setAchievements,
} from '#/state/achievements';
import { beginErrand } from '#/state/errand';
import { store } from '#/state/store';
import { noop } from '#/ui-kit/noop';
import { AchievementsService } from './AchievementsService';
import {
  trackUserEarnsAchievement,
  trackUserWithoutLanguageLearnerAchievement,
} from './achievementTrackers';
import { getNewlyEarnedAchievements } from './newlyEarnedAchievements';

let stop: () => void = noop;

export const stopFollowingAchievements = (): void => {
  stop();
  stop = noop;
};

const hasBadges = ({ accountAchievements = [], languageAchievements = {} }: UserAchievementsData) =>
  [accountAchievements, ...Object.values(languageAchievements)].some((list) => list?.length);

/**
 * Takes over what the learner has earned so far, and from then on reports what is new. Only one
 * learner is followed at a time. Gives the function that ends it.
 */
export const subscribeToAchievementsStore = async (): Promise<() => void> => {
  stopFollowingAchievements();
  const isWanted = beginErrand({ newestOf: 'following achievements' });
  const userId = selectExistingUserId(store.getState());
  const earned = await AchievementsService.getUserAchievements(userId);
  if (!isWanted()) return noop;
  if (earned) {
    store.dispatch(setAchievements(earned));
    if (!earned.accountAchievements?.some(({ id }) => id === 'languageLearner')) {
      trackUserWithoutLanguageLearnerAchievement();
    }
  }
  // After a failed read the stored badges tell what is new; on a new phone there are none.
  let isCompared = Boolean(earned) || hasBadges(selectGetAchievementsData(store.getState()));
  stop = AchievementsService.subscribe(userId, (newAchievements) => {
    if (!isWanted()) return;
    const existingAchievements = selectGetAchievementsData(store.getState());
    const added = isCompared
      ? getNewlyEarnedAchievements({ newAchievements, existingAchievements })
      : [];
    isCompared = true;
    if (added.length > 0) {
      store.dispatch(earnedNewAchievements(added));
      for (const { id } of added) trackUserEarnsAchievement({ title: id });
    }
    store.dispatch(setAchievements(newAchievements));
  });
  return stop;
};
