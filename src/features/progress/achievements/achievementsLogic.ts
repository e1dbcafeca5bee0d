/*
 * Ties achievements to the life of a session. Sign-in starts following the learner's badges, which
 * reports new ones through earnedNewAchievements; that action leads to a celebration, and
 * resetting the app ends the following.
 */
import { logFailure } from '#/services/logFailure';
import { getShouldShowAchievements } from '#/services/remoteConfigFlags';
import { earnedNewAchievements } from '#/state/achievements';
import { resetApp } from '#/state/commonActions';
import { beginErrand } from '#/state/errand';
import { signedIntoFirebase } from '#/state/firebaseState';
import { createLogic, type Logic } from '#/state/logic';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { AchievementsService } from './AchievementsService';
import { celebrateWhenFree } from './celebrateWhenFree';
import {
  stopFollowingAchievements,
  subscribeToAchievementsStore,
} from './subscribeToAchievementsStore';
import { isSupportedAchievement } from './supportedAchievements';

const celebrate = createLogic({
  type: earnedNewAchievements.type,
  process: async ({ getState, action }) => {
    if (!selectUserLanguagePairCode(getState()) || !action.payload.length) return;
    const isWanted = beginErrand();
    // An id earned for both the account and a language is in the payload twice; the set, matched
    // against the catalogue, yields it once and in catalogue order.
    const ids = new Set(action.payload.map(({ id }) => id));
    try {
      const catalogue = await AchievementsService.getAchievementsMetadata();
      const achievements = catalogue.filter(({ id }) => ids.has(id)).filter(isSupportedAchievement);
      // Asked only after the catalogue has loaded, because the errand may have lapsed during the
      // wait.
      if (isWanted()) celebrateWhenFree(achievements);
    } catch (error) {
      logFailure('The new achievements were not celebrated', error);
    }
  },
});

const follow = createLogic({
  type: signedIntoFirebase.type,
  latest: true,
  process: async () => {
    // With the flag off, no subscription is opened at all.
    if (getShouldShowAchievements()) await subscribeToAchievementsStore();
  },
});

const leave = createLogic({
  type: resetApp.type,
  process: stopFollowingAchievements,
});

export const achievementsLogic: readonly Logic[] = [celebrate, follow, leave];
