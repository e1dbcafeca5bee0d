import { modalApi } from '#/navigation/modalApi';
import { logFailure } from '#/services/logFailure';
import { getShouldShowAchievements } from '#/services/remoteConfigFlags';
import { earnedNewAchievements } from '#/state/achievements';
import { resetApp } from '#/state/commonActions';
import { beginErrand } from '#/state/errand';
import { signedIntoFirebase } from '#/state/firebaseState';
import { createLogic, type Logic } from '#/state/logic';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { AchievementsService } from './AchievementsService';
import {
  stopFollowingAchievements,
  subscribeToAchievementsStore,
} from './subscribeToAchievementsStore';
import { isSupportedAchievement } from './supportedAchievements';

/** Nothing is kept for later: what arrives while a modal shows is found on the achievements screen. */
const celebrate = createLogic({
  type: earnedNewAchievements.type,
  latest: true,
  process: async ({ getState, action }) => {
    try {
      const isFree = () => !modalApi.getCurrentModal();
      if (!selectUserLanguagePairCode(getState()) || !isFree() || !action.payload.length) return;
      const isWanted = beginErrand({ ofPair: true });
      const ids = new Set(action.payload.map(({ id }) => id));
      const catalogue = await AchievementsService.getAchievementsMetadata();
      const achievements = catalogue.filter(({ id }) => ids.has(id)).filter(isSupportedAchievement);
      if (!isWanted() || !achievements.length || !isFree()) return;
      modalApi.openModal('AchievementsEarnedCelebrationModal', { achievements });
    } catch (error) {
      logFailure('The new achievements were not celebrated', error);
    }
  },
});

const follow = createLogic({
  type: signedIntoFirebase.type,
  latest: true,
  process: async () => {
    if (getShouldShowAchievements()) await subscribeToAchievementsStore();
  },
});

const leave = createLogic({
  type: resetApp.type,
  process: stopFollowingAchievements,
});

export const achievementsLogic: readonly Logic[] = [celebrate, follow, leave];
