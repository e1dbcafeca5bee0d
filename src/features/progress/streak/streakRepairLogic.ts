/*
 * Handles both ends of a streak repair. When a streak breaks, the first logic reports the loss to
 * the server and offers the learner a tip; when flashcards are created later, the second asks the
 * server for a broken streak, has it restored and puts the answer into the store. Both wait for
 * saves of progress still under way, because the server must see the events in order. After each
 * longer wait they check whether their result is still wanted.
 */
import { modalApi } from '#/navigation/modalApi';
import { whenFreeForNews } from '#/navigation/whenFreeForNews';
import { createTracker } from '#/services/createTracker';
import { logFailure } from '#/services/logFailure';
import {
  checkBrokenStreak,
  restoreBrokenStreak,
  updateBrokenStreak,
} from '#/services/olderServiceClient';
import { getIsStreakRepairFeatureEnabled } from '#/services/remoteConfigFlags';
import { selectUserId } from '#/state/accountSelectors';
import {
  flashcardsCreatedFromCustomTranslation,
  flashcardsCreatedFromDeepLink,
  flashcardsCreatedFromSeeItLearnIt,
  flashcardsCreatedFromTopicSentence,
} from '#/state/commonActions';
import { flashcardsCreated } from '#/state/dailyGoals';
import { selectDailyGoalsForCurrentLanguageOrDefault } from '#/state/dailyGoalsSelectors';
import { beginErrand } from '#/state/errand';
import { pronunciationFlashcardsCreated } from '#/state/learn';
import { createLogic } from '#/state/logic';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { userProgressActions } from '#/state/userProgress';
import { SnackbarAPI } from '#/ui-kit/SnackbarAPI';
import { readsOfProgress } from './readsOfProgress';
import { waitForSavedProgress } from './saveProgressInOrder';

const CONGRATULATION = "Congratulations! You've restored your streak.";
const CONGRATULATION_DELAY_MS = 40;
const CONGRATULATION_DURATION_MS = 3000;

/**
 * The remote flag alone decides, and it is asked on each run: while it is off, neither logic sends
 * anything.
 */
export const isStreakRepairFeatureEnabledAndApplicable = (): boolean =>
  getIsStreakRepairFeatureEnabled();

const trackStreakRepaired = createTracker('streak repaired', (repairedStreak: number) => ({
  tq_id: selectUserId(store.getState()) ?? '',
  repairedStreak,
}));

/** Tells the server what was lost, and the learner how to get it back. */
export const recordBrokenStreakLogic = createLogic({
  type: userProgressActions.dailyStreakBroken.type,
  latest: true,
  process: async ({ action: { payload }, getState }, _dispatch, isSilenced) => {
    if (!isStreakRepairFeatureEnabledAndApplicable()) return;
    const { currentStreak, maxStreak } = payload.userProgress;
    const brokenAt = new Date().toISOString();
    // Taken before the first wait, so that it speaks for the moment the streak broke and not for a
    // later one.
    const isWanted = beginErrand();
    try {
      // The streak that is still being saved would take the break back, and with it the repair.
      await waitForSavedProgress();
      if (!isWanted()) return;
      await updateBrokenStreak({
        brokenAt,
        currentStreak,
        langPairCode: payload.langPairCode,
        maxStreak,
      });
      // Reads the state afresh at each call. After a break at 12, a stored streak of 12 or more
      // counts as repaired, while a new streak of 1 still lets the tip appear.
      const isRepaired = () =>
        (getState().userProgress[payload.langPairCode]?.currentStreak ?? 0) >= currentStreak;
      // The condition is handed over as a function because the streak may be repaired while the
      // tip waits for its turn.
      whenFreeForNews(
        () => !isSilenced() && !isRepaired(),
        () => modalApi.openModal('DailyStreakBreakRepairTip', { brokenStreakValue: currentStreak }),
      );
    } catch (error) {
      logFailure('The broken streak was not reported', error);
    }
  },
});

/**
 * Each of these six ways to create flashcards sets off an attempt. Most of the conditions are
 * checked inside, so a run without a broken streak ends after one request.
 */
export const restoreStreakLogic = createLogic<unknown>({
  type: [
    flashcardsCreated.type,
    flashcardsCreatedFromCustomTranslation.type,
    flashcardsCreatedFromDeepLink.type,
    flashcardsCreatedFromSeeItLearnIt.type,
    flashcardsCreatedFromTopicSentence.type,
    pronunciationFlashcardsCreated.type,
  ],
  latest: true,
  process: async ({ getState }, _dispatch, isSilenced) => {
    const state = getState();
    const isWanted = beginErrand();
    const langPairCode = selectUserLanguagePairCode(state);
    // The day is read before any waiting, so the restored streak is tied to the day of the
    // flashcard even if the goals change meanwhile.
    const { date: dailyStreakDate } = selectDailyGoalsForCurrentLanguageOrDefault(state);
    if (!langPairCode || !isStreakRepairFeatureEnabledAndApplicable()) return;
    try {
      const broken = await checkBrokenStreak({ langPairCode });
      if (!broken || !('brokenAt' in broken) || !broken.brokenAt) return;
      // The same flashcard may have made this a streak day: the server has to know that first.
      await readsOfProgress.waitFor(langPairCode);
      await waitForSavedProgress();
      // The last point at which a silenced run stops: from the restoring request on, isSilenced is
      // no longer asked, just isWanted.
      if (isSilenced()) return;
      const restored = await restoreBrokenStreak({ dailyStreakDate, langPairCode });
      // An answer without a streak date is no restored streak, so the store stays as it is and no
      // congratulation follows.
      if (!restored || !('dailyStreakDate' in restored) || !restored.dailyStreakDate) return;
      // The server restores a streak once: the next flashcard's run would never hear of it.
      if (!isWanted()) return;
      // The missed days are made good: nobody may join the streaks around them once more.
      const data = { earlierStreaks: [], ...restored };
      store.dispatch(userProgressActions.fetchSuccess({ data, langPairCode }));
      // The timer fires after this run has ended, so an error inside it would not reach the catch
      // below.
      setTimeout(() => {
        SnackbarAPI.showSnackbar(CONGRATULATION, { duration: CONGRATULATION_DURATION_MS });
        trackStreakRepaired(restored.currentStreak);
      }, CONGRATULATION_DELAY_MS);
    } catch (error) {
      logFailure('The streak was not restored', error);
    }
  },
});
