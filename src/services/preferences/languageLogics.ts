/*
 * Turns a choice of language into store changes and requests to the server. A pair that the
 * learner already has becomes current once its preferences have arrived, while a new one is added
 * at once, without asking. Choices share one errand group, so an answer that comes after a later
 * choice is dropped. `lastSwitch` lets other code wait for the switch begun last. A reset goes its
 * own way and clears what the app holds about a single pair.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { Level, PronunciationLevel } from '@tavrel/models/levels';
import * as UserLanguagePreferencesUtils from '@tavrel/utils/UserLanguagePreferencesUtils';
import {
  cancelScheduledLocalPushNotifications,
  rescheduleLocalPushNotifications,
} from '#/state/commonActions';
import type { Action } from '#/state/createDynamicReducer';
import { expireDailyGoals } from '#/state/dailyGoals';
import { beginErrand } from '#/state/errand';
import { loadAvailableFlashTipIds } from '#/state/flashTips';
import { initializeLanguageProgress, initializeProgress } from '#/state/languageProgress';
import { fetchLessonsData } from '#/state/lessons';
import { createLogic, type LogicInput } from '#/state/logic';
import {
  addLanguage,
  addLanguageProfile,
  resetLanguagePreferences,
  selectLanguage,
  switchToLanguage,
  updateLanguagePreferences,
  updateUserLanguage,
  userPreferencesResetData,
} from '#/state/preferences';
import {
  selectGetHasUserAddedLanguage,
  selectUnsentLanguagePreferences,
  selectUserLanguagePairCode,
} from '#/state/preferencesSelectors';
import { resetLanguageProgressReports } from '#/state/progressReports';
import { deleteReviewSession } from '#/state/reviewSession';
import type { Dispatch } from '#/state/storeTypes';
import {
  fetchPronunciationFlashcardsProgress,
  fetchStreakRankAndDates,
  userProgressActions,
} from '#/state/userProgress';
import { invokeInServer } from '../serviceClient';

/** The language chosen last wins, also over a switch whose preferences arrive later. */
const beginChoice = () => beginErrand({ newestOf: 'language choice' });

/**
 * The result is an `addLanguageProfile`, so adding a language also outdates a pending switch,
 * through `outdateSwitchLogic`.
 */
export const addLanguageLogic = createLogic({
  type: addLanguage.type,
  transform: ({ action: { payload } }) =>
    addLanguageProfile({ ...payload, userLanguage: payload.code }),
});

export const selectLanguageLogic = createLogic({
  type: selectLanguage.type,
  latest: true,
  process: ({ action: { payload: code }, getState }, dispatch) => {
    // Must come before the early return. With German current, choosing Italian and then German
    // again has to call off the switch to Italian, though the second choice changes nothing
    // itself.
    beginChoice();
    if (code === selectUserLanguagePairCode(getState())) return;
    if (selectGetHasUserAddedLanguage(getState())(code)) {
      dispatch(switchToLanguage(code));
      return;
    }
    dispatch(
      addLanguage({
        code,
        userLevel: Level.Unknown,
        userLevelPronunciation: PronunciationLevel.Beginner,
      }),
    );
  },
});

/**
 * `switchLanguage` dispatches `updateUserLanguage` too and so outdates its own errand, but by then
 * it has already asked `isWanted`.
 */
export const outdateSwitchLogic = createLogic<unknown>({
  type: [addLanguageProfile.type, updateUserLanguage.type],
  process: beginChoice,
});

const switchLanguage = async (
  { action: { payload: langPairCode }, getState }: LogicInput<LanguagePairCode>,
  dispatch: Dispatch,
): Promise<void> => {
  // Begun before the request, so that a choice made during the wait outdates this one. If the
  // request fails, nothing has been dispatched and the old pair stays current.
  const isWanted = beginChoice();
  const stored = await invokeInServer('getUserLanguagePreferences', { params: { langPairCode } });
  if (!isWanted()) return;
  const known = UserLanguagePreferencesUtils.stripInvalidUserLanguagePreferences(stored);
  // Unsent changes are spread last and win over the server's copy. The state is read after the
  // wait, so changes made meanwhile count as well. The preferences go in before the pair becomes
  // current.
  dispatch(
    updateLanguagePreferences({
      code: langPairCode,
      known,
      preferences: {
        ...known,
        ...selectUnsentLanguagePreferences(getState())(langPairCode),
      },
    }),
  );
  dispatch(updateUserLanguage(langPairCode));
  // This action and the next three name no pair, so they follow the change of the current one.
  dispatch(rescheduleLocalPushNotifications());
  dispatch(initializeProgress());
  dispatch(fetchLessonsData());
  dispatch(loadAvailableFlashTipIds());
  dispatch(fetchPronunciationFlashcardsProgress({ langPairCode }));
  dispatch(fetchStreakRankAndDates({ langPairCode }));
};

let lastSwitch: Promise<void> = Promise.resolve();

/**
 * Ends with the switch that was begun last, and fails when that does. By then another choice may
 * have come before it.
 */
export const waitForLanguageSwitch = (): Promise<void> => lastSwitch;

export const switchToLanguageLogic = createLogic({
  type: switchToLanguage.type,
  process: (input, dispatch) => {
    // Set before the answer can arrive, so whoever asks during the request waits for this switch.
    lastSwitch = switchLanguage(input, dispatch);
    return lastSwitch;
  },
});

type ForgetOptions = {
  langPairCode: LanguagePairCode;
  /** The reminders are those of the current pair. */
  withReminders: boolean;
};

/** The server has forgotten what was learned in the pair already: so does the app. */
export const forgetLanguageData = (
  dispatch: (action: Action) => unknown,
  { langPairCode, withReminders }: ForgetOptions,
): void => {
  dispatch(deleteReviewSession({ langPairCode }));
  if (withReminders) dispatch(cancelScheduledLocalPushNotifications());
  dispatch(expireDailyGoals({ langPairCode }));
  dispatch(userProgressActions.initialize({ langPairCode }));
  dispatch(resetLanguageProgressReports({ langPairCode }));
  dispatch(initializeLanguageProgress({ langPairCode }));
  // Throws when the pair has no preferences in the store; as it comes last, the other data is gone
  // by then.
  dispatch(resetLanguagePreferences({ langPairCode }));
};

export const resetLanguageDataLogic = createLogic({
  type: userPreferencesResetData.type,
  process: ({ getState }, dispatch) => {
    const langPairCode = selectUserLanguagePairCode(getState());
    if (langPairCode) forgetLanguageData(dispatch, { langPairCode, withReminders: true });
  },
});
