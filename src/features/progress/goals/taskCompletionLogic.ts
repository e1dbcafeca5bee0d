/*
 * Turns an activity into progress: it fills tasks of the day, may make it a streak day, stores the
 * results and shows the learner what was achieved. An action that meets expired goals is first
 * swapped for a fetch of new ones that carries it along, unless it is marked as held back.
 * Processing then checks the streak for expiry, computes goals before streak, stores both and
 * opens the modals last. These are chained through callbacks, so the order on screen is set by
 * what is passed as onClose and onSubmit.
 */
import { updateStreakGoal } from '#/features/onboarding/wizard/wizardActions';
import { modalApi } from '#/navigation/modalApi';
import { getUserAppDataFieldFromLocalStore } from '#/services/userAppDataSync';
import {
  flashcardsCreatedFromCustomTranslation,
  flashcardsCreatedFromSeeItLearnIt,
  flashcardsCreatedFromTopicSentence,
  onboardingTutorialCompleted,
} from '#/state/commonActions';
import type { Action } from '#/state/createDynamicReducer';
import {
  fetchDailyGoals,
  flashcardsCreated,
  pronunciationItemCompleted,
  updateLanguageDailyGoals,
} from '#/state/dailyGoals';
import { selectDailyGoalsForCurrentLanguageOrDefault } from '#/state/dailyGoalsSelectors';
import { currentDateTime } from '#/state/dateTimes';
import { lessonCompleted } from '#/state/lessons';
import { createLogic } from '#/state/logic';
import { completeAvatarTask, updateLocalPushNotifications } from '#/state/preferences';
import { selectExistingUserLanguageCode } from '#/state/preferencesSelectors';
import { reviewSessionCompleted } from '#/state/reviewSession';
import type { Dispatch, GetState } from '#/state/storeTypes';
import { updateUserAppDataUpstream } from '#/state/userAppData';
import { updateUserLanguageProgress, userProgressActions } from '#/state/userProgress';
import { selectUserProgressForCurrentLanguageOrDefault } from '#/state/userProgressSelectors';
import { checkDailyStreakExpiry, isStreakInterrupted } from '../streak/checkDailyStreakExpiry';
import type { StreakAndTrialBonusModalParams } from '../streak/StreakAndTrialBonusModal';
import {
  openTaskProgressModalIfNeeded,
  type TaskProgressInput,
} from '../taskProgress/openTaskProgressModalIfNeeded';
import { trackProgressAnalyticsEventsIfNeeded } from '../taskProgress/trackProgressAnalyticsEventsIfNeeded';
import type { ReleasedAction } from './heldBackActions';
import {
  computeLanguageProgress,
  processLessonCompletedTaskLogic,
  processTaskCompletionLogic,
} from './streakEvents';
import { areDailyGoalsExpired, isImpossibleDay } from './studyDay';

const CELEBRATION_DELAY_MS = 10;
/** As many as there are texts for them. */
const STREAK_TIP_COUNT = 4;

/**
 * Returns the current number and dispatches the one for next time, so the tips go 1, 2, 3, 4 and
 * then 1 again. It is not a plain getter: call it only when a tip is really shown.
 */
const takeStreakTip = (dispatch: Dispatch): number => {
  // A missing number and 0 both count as 1.
  const serialNumber = getUserAppDataFieldFromLocalStore('streakModalTipSerialNumber') || 1;
  dispatch(
    updateUserAppDataUpstream({
      streakModalTipSerialNumber: serialNumber < STREAK_TIP_COUNT ? serialNumber + 1 : 1,
    }),
  );
  return serialNumber;
};

/** One after the other: the celebration, the question for a goal, what the activity achieved. */
const openModals = (
  input: TaskProgressInput,
  langPairCode: ReturnType<typeof selectExistingUserLanguageCode>,
  dispatch: Dispatch,
) => {
  const { streakEvents, updatedStreakInfo } = input;
  // Kept as a function because the branches below run it at different times: at once, on closing
  // the celebration or after a goal is submitted.
  const openTaskProgress = () => openTaskProgressModalIfNeeded(input);
  const { dailyStreakAchieved, newMaxStreakAchieved } = streakEvents;
  // Without a streak event no tip is used up, as takeStreakTip is not reached.
  if (!dailyStreakAchieved && !newMaxStreakAchieved) {
    openTaskProgress();
    return;
  }

  // What was not achieved stays undefined: a fifth day below the record passes 5 and undefined, so
  // no old record is handed over as a new one.
  const newDailyStreak = dailyStreakAchieved ? updatedStreakInfo.currentStreak : undefined;
  const newHighStreak = newMaxStreakAchieved ? updatedStreakInfo.maxStreak : undefined;
  const askForStreakGoal = () =>
    modalApi.openModal('SetStreakGoalModal', {
      langPairCode,
      // The goal is handed on before the task progress opens, which here depends on the submit.
      onSubmit: (days: number) => {
        updateStreakGoal(days);
        openTaskProgress();
      },
    });
  // The goal is asked for when either number is 1, so a streak begun anew asks again even if the
  // record is far higher. At a streak of 3, closing leads straight to the task progress.
  const params: StreakAndTrialBonusModalParams = {
    newDailyStreak,
    newHighStreak,
    streakTipSerialNumber: takeStreakTip(dispatch),
    onClose: newDailyStreak === 1 || newHighStreak === 1 ? askForStreakGoal : openTaskProgress,
  };
  // Even a short timer fires only after the running code, so the celebration opens once process
  // has returned.
  setTimeout(() => modalApi.openModal('StreakAndTrialBonusModal', params), CELEBRATION_DELAY_MS);
};

/** Everything that fills a task of the day or makes it a streak day. */
export const taskCompletionLogic = createLogic<unknown>({
  type: [
    completeAvatarTask.type,
    flashcardsCreated.type,
    flashcardsCreatedFromCustomTranslation.type,
    flashcardsCreatedFromSeeItLearnIt.type,
    flashcardsCreatedFromTopicSentence.type,
    lessonCompleted.type,
    onboardingTutorialCompleted.type,
    pronunciationItemCompleted.type,
    reviewSessionCompleted.type,
    updateLocalPushNotifications.type,
  ],
  // What is done after the day has changed counts for the new one, once its goals are there.
  validate: ({ action, getState }: { action: ReleasedAction; getState: GetState }): Action =>
    !action.wasHeldBack &&
    areDailyGoalsExpired(selectDailyGoalsForCurrentLanguageOrDefault(getState()))
      ? fetchDailyGoals({ action })
      : action,
  process: ({ action, getState }: { action: ReleasedAction; getState: GetState }, dispatch) => {
    // This snapshot stays as it is through the dispatches below; the old goals, the language pair
    // and the analytics rely on that.
    const state = getState();
    const langPairCode = selectExistingUserLanguageCode(state);
    const previousDailyGoals = selectDailyGoalsForCurrentLanguageOrDefault(state);
    checkDailyStreakExpiry(dispatch, state);
    // Read afresh, since the expiry check gets `dispatch` and may have changed the progress, which
    // `state` would not show.
    const known = selectUserProgressForCurrentLanguageOrDefault(getState());
    // Without a connection nobody can say yet that a streak is broken, nor that it goes on.
    const currentStreakInfo = isStreakInterrupted(known, previousDailyGoals)
      ? { ...known, currentStreak: 0 }
      : known;

    // An interrupted streak enters the calculation as 0, but that is not written to the store
    // unless a streak event follows.
    const before = { currentStreakInfo, dailyGoals: previousDailyGoals };
    // A completed lesson has a calculation of its own that needs no action; the other types hand
    // theirs over.
    const completion =
      action.type === lessonCompleted.type
        ? processLessonCompletedTaskLogic(before)
        : processTaskCompletionLogic({ ...before, action });
    const { streakEvents, updatedDailyGoals } = completion;
    // Needs the updated goals, so it can't be moved before the completion.
    const updatedStreakInfo = computeLanguageProgress(
      streakEvents,
      currentStreakInfo,
      updatedDailyGoals,
    );

    // Goals are stored even when no streak event came of the action.
    dispatch(updateLanguageDailyGoals({ langPairCode, dailyGoals: updatedDailyGoals }));
    if (streakEvents.dailyStreakAchieved || streakEvents.newMaxStreakAchieved) {
      // The default gives the list below something to spread when no streak is waiting to be
      // saved.
      const { currentStreak, dailyStreakDate, unsavedStreaks = [] } = updatedStreakInfo;
      // By a clock that is behind, the days before it are yet to come: their number says nothing of this one.
      const streak = isImpossibleDay(known.dailyStreakDate) ? 1 : currentStreak;
      // The new day is appended, so earlier unsaved ones are kept in order. Its entry may differ
      // from the progress around it: if the known date is three study days ahead and the computed
      // streak is 8, the entry says 1 while currentStreak stays 8.
      const userLanguageProgress = {
        ...updatedStreakInfo,
        // Another device may have repaired the streak meanwhile: the new day joins what the server has.
        isMatchedWithServer: undefined,
        unsavedStreaks: [
          ...unsavedStreaks,
          { currentStreak: streak, dailyStreakDate, reachedAt: currentDateTime() },
        ],
      };
      // Has to come before save(), which is given no progress of its own.
      dispatch(updateUserLanguageProgress({ langPairCode, userLanguageProgress }));
      dispatch(userProgressActions.save());
    }
    trackProgressAnalyticsEventsIfNeeded({
      oldDailyGoals: previousDailyGoals,
      state,
      streakEvents,
      updatedDailyGoals,
      updatedStreakInfo,
    });
    // An outdated action has counted in full by now; only its modals are left out.
    if (action.isOutdated) return;
    openModals(
      { ...completion, action, previousDailyGoals, updatedStreakInfo },
      langPairCode,
      dispatch,
    );
  },
});
