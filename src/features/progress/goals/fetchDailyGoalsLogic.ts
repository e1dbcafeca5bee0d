import { AppVisibilityApi } from '#/services/AppVisibilityApi';
import { fetchDailyGoals as requestDailyGoals } from '#/services/olderServiceClient';
import { invokeInServer } from '#/services/serviceClient';
import { resetApp } from '#/state/commonActions';
import {
  doneLoadingDailyGoals,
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
import { fallbackDailyGoals } from './fallbackDailyGoals';
import { heldBackActions } from './heldBackActions';
import { areDailyGoalsExpired, getTodayDailyStreakStartTime } from './studyDay';

AppVisibilityApi.addForegroundCallback(() => {
  store.dispatch(fetchDailyGoals({ shouldBlock: true }));
});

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
      return;
    }

    if (payload?.action) heldBackActions.add(langPairCode, payload.action);
    if (payload?.shouldBlock) dispatch(setLoadingAndBlockingDailyGoals());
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

    // One of them may change preferences and so start a newer run; the others must still get through.
    while (selectUserLanguagePairCode(getState()) === langPairCode) {
      const action = heldBackActions.takeNext(langPairCode);
      if (!action) return;
      store.dispatch(action);
    }
  },
});

export const forgetHeldBackActionsLogic = createLogic({
  type: resetApp.type,
  process: heldBackActions.clear,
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
