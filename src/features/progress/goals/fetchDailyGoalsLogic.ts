import type { LanguagePairCode } from '@tavrel/models';
import { AppVisibilityApi } from '#/services/AppVisibilityApi';
import { fetchDailyGoals as requestDailyGoals } from '#/services/olderServiceClient';
import { invokeInServer } from '#/services/serviceClient';
import {
  doneLoadingDailyGoals,
  EPOCH_DATE,
  expireDailyGoals,
  fetchDailyGoals,
  fetchDailyGoalsSucceeded,
  refreshDailyGoals,
  setLoadingAndBlockingDailyGoals,
  setLoadingDailyGoals,
  stopLoadingAndBlockingDailyGoals,
} from '#/state/dailyGoals';
import { selectDailyGoalsForCurrentLanguageOrDefault } from '#/state/dailyGoalsSelectors';
import { toDailyGoalsTasks } from '#/state/dailyGoalsTasks';
import { initializeProgress } from '#/state/languageProgress';
import { createLogic } from '#/state/logic';
import { homeScreenLoaded } from '#/state/main';
import { userPreferencesUpdated } from '#/state/preferences';
import {
  selectExistingUserLanguageCode,
  selectUserLanguagePairCode,
  selectUserLanguagePreferences,
} from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { readsOfProgress } from '../streak/readsOfProgress';
import { fallbackDailyGoals } from './fallbackDailyGoals';
import { heldBackActions } from './heldBackActions';
import { areDailyGoalsExpired, getTodayDailyStreakStartTime } from './studyDay';

AppVisibilityApi.addForegroundCallback(() => {
  store.dispatch(fetchDailyGoals({ shouldBlock: true }));
});

/** However slow the service is, the learner gets at the app again. */
const LONGEST_BLOCK_MS = 15_000;

/** Lets through what waited for the goals, once it is known whether the streak has gone on elsewhere. */
const releaseHeldBackActions = async (langPairCode: LanguagePairCode) => {
  if (!heldBackActions.has(langPairCode)) return;
  // The review screen shows its loader as long as this is set.
  store.dispatch(setLoadingDailyGoals());
  await readsOfProgress.waitFor(langPairCode);
  store.dispatch(doneLoadingDailyGoals());
  const state = store.getState();
  if (selectUserLanguagePairCode(state) !== langPairCode) return;
  // Another device has reset the language: its new goals let them through.
  if (selectDailyGoalsForCurrentLanguageOrDefault(state).date === EPOCH_DATE) return;
  for (const action of heldBackActions.take(langPairCode)) store.dispatch(action);
};

/** Only ever asks the server when the day is over, so anybody may ask for it at any time. */
export const fetchDailyGoalsLogic = createLogic({
  type: fetchDailyGoals.type,
  latest: true,
  process: async ({ action: { payload }, getState }, dispatch, isSilenced) => {
    const state = getState();
    const langPairCode = selectUserLanguagePairCode(state);
    const preferences = selectUserLanguagePreferences(state);
    const isExpired = areDailyGoalsExpired(selectDailyGoalsForCurrentLanguageOrDefault(state));
    if (!langPairCode || !preferences || !isExpired) {
      // The run that this one has silenced can't clear its flags any more.
      if (state.dailyGoals.isLoading) dispatch(doneLoadingDailyGoals());
      if (state.dailyGoals.isLoadingAndBlocking) dispatch(stopLoadingAndBlockingDailyGoals());
      if (langPairCode && preferences) await releaseHeldBackActions(langPairCode);
      return;
    }

    if (payload?.action) heldBackActions.add(langPairCode, payload.action);
    if (payload?.shouldBlock) {
      dispatch(setLoadingAndBlockingDailyGoals());
      setTimeout(() => store.dispatch(stopLoadingAndBlockingDailyGoals()), LONGEST_BLOCK_MS);
    }
    dispatch(setLoadingDailyGoals());
    const request = () =>
      requestDailyGoals({
        langPairCode,
        user_level: preferences.userLevel,
        user_level_pronunciation: preferences.userLevelPronunciation,
      });
    // Somebody who has just finished a review waits for its result: that is worth a second try.
    const isWorthAnotherTry = () => heldBackActions.has(langPairCode) && !isSilenced();
    const answer = await request()
      .then((first) => (first || !isWorthAnotherTry() ? first : request()))
      .finally(() => {
        dispatch(doneLoadingDailyGoals());
        dispatch(stopLoadingAndBlockingDailyGoals());
      });
    if (isSilenced()) return;

    selectExistingUserLanguageCode(getState());
    if (!answer) {
      heldBackActions.outdate(langPairCode);
      throw new Error('The server gave no answer about the daily goals');
    }
    const goals =
      Array.isArray(answer) && answer.length > 0 ? answer : fallbackDailyGoals(langPairCode);
    dispatch(
      fetchDailyGoalsSucceeded({
        dailyGoalsTasks: toDailyGoalsTasks(goals, langPairCode),
        date: getTodayDailyStreakStartTime(),
        langPairCode,
      }),
    );
    await releaseHeldBackActions(langPairCode);
  },
});

export const handleHomeScreenLoadedLogic = createLogic({
  type: homeScreenLoaded.type,
  latest: true,
  process: async ({ getState }, dispatch) => {
    const langPairCode = selectExistingUserLanguageCode(getState());
    const { everUsedUserLanguageCodes = [] } = await invokeInServer('getUserPreferences');
    if (everUsedUserLanguageCodes.includes(langPairCode)) dispatch(fetchDailyGoals());
  },
});

/** A login announces the preferences before those of the language are there; progress comes last. */
export const handleUserPreferencesChangeLogic = createLogic<unknown>({
  type: [userPreferencesUpdated.type, initializeProgress.type],
  process: ({ getState }, dispatch) => {
    if (selectUserLanguagePairCode(getState())) dispatch(fetchDailyGoals());
  },
});

export const refreshDailyGoalsLogic = createLogic({
  type: refreshDailyGoals.type,
  process: ({ getState }, dispatch) => {
    dispatch(expireDailyGoals({ langPairCode: selectExistingUserLanguageCode(getState()) }));
    dispatch(fetchDailyGoals());
  },
});
