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
  store.dispatch(setAchievements(earned));
  if (!earned.accountAchievements?.some(({ id }) => id === 'languageLearner')) {
    trackUserWithoutLanguageLearnerAchievement();
  }
  stop = AchievementsService.subscribe(userId, (newAchievements) => {
    if (!isWanted()) return;
    const existingAchievements = selectGetAchievementsData(store.getState());
    const added = getNewlyEarnedAchievements({ newAchievements, existingAchievements });
    if (added.length > 0) {
      store.dispatch(earnedNewAchievements(added));
      for (const { id } of added) trackUserEarnsAchievement({ title: id });
    }
    store.dispatch(setAchievements(newAchievements));
  });
  return stop;
};
