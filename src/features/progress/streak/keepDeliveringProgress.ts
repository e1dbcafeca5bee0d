import { fetchDailyGoals } from '#/state/dailyGoals';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { selectUserProgressForCurrentLanguage } from '#/state/userProgressSelectors';
import { heldBackActions } from '../goals/heldBackActions';

const TRY_AGAIN_MS = 10_000;

/** The goals of a new day let through what waited for them, and the streak is matched beside them. */
const deliverProgress = () => {
  const state = store.getState();
  const langPairCode = selectUserLanguagePairCode(state);
  // Asking anew would give up the answer that is on its way.
  if (!langPairCode || state.dailyGoals.isLoading) return;
  const entry = selectUserProgressForCurrentLanguage(state);
  const isStreakWaiting = Boolean(entry?.dailyStreakDate) && !entry?.isMatchedWithServer;
  if (isStreakWaiting || heldBackActions.has(langPairCode)) store.dispatch(fetchDailyGoals());
};

/** What was reached without a connection goes out soon after it has come back. Answers how to stop. */
export const keepDeliveringProgress = (): (() => void) => {
  const timer = setInterval(deliverProgress, TRY_AGAIN_MS);
  return () => clearInterval(timer);
};
