/*
 * Keeps the learner's achievements in one slice; setting them replaces the data as a whole, and a
 * reset of the app empties them.
 */
import type { UserAchievement, UserAchievementsData } from '@tavrel/models';
import { resetApp } from './commonActions';
import { createDynamicReducer, type StateWith } from './createDynamicReducer';

export type AchievementsState = {
  data: UserAchievementsData;
};

const INITIAL_STATE: AchievementsState = {
  data: { accountAchievements: [], languageAchievements: {} },
};

/** What the learner has earned, as the cloud last said. */
export const achievementsReducer = createDynamicReducer<AchievementsState>(
  'ACHIEVEMENTS',
  INITIAL_STATE,
);
achievementsReducer.createReducer(resetApp, () => INITIAL_STATE);

export const setAchievements = achievementsReducer.createAction<UserAchievementsData>(
  'SET_ACHIEVEMENTS',
  (_state, { payload }) => ({ data: payload }),
);
/**
 * Has no handler, so dispatching it leaves this slice as it is. It only announces the new
 * achievements; the stored data changes through setAchievements.
 */
export const earnedNewAchievements =
  achievementsReducer.createAction<UserAchievement[]>('EARNED_NEW_ACHIEVEMENTS');

export const selectGetAchievementsData = (state: StateWith<'achievements', AchievementsState>) =>
  state.achievements.data;
