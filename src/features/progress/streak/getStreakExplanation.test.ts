/*
 * Checks that getStreakExplanation names the day's goal for one language pair and gives the
 * general text for another. Both rows get the same goal, so the pair alone makes the difference.
 */
import { DailyGoalType, type LanguagePairCode } from '@tavrel/models';
import { fetchDailyGoalsSucceeded } from '#/state/dailyGoals';
import { toDailyGoalsTasks } from '#/state/dailyGoalsTasks';
import { addLanguageProfile } from '#/state/preferences';
import { startAppStore } from '#/state/testStore';
import { getStreakExplanation } from './getStreakExplanation';

test.each<[LanguagePairCode, RegExp]>([
  ['en-US_es-MX', /Finish a lesson.*\n\n\*\*Today’s goal:\*\* Complete a review session/],
  ['en-US_de-DE', /on the home screen/],
])('learners of %s read which goal keeps their streak', (code, text) => {
  const { store } = startAppStore();
  store.dispatch(
    addLanguageProfile({ code, userLanguage: code, userLevel: 1, userLevelPronunciation: 3 }),
  );
  // The function under test takes no arguments and reads the store, so the profile and this goal
  // have to be dispatched before it is called.
  const goal = { type: DailyGoalType.CompleteReviewSession, totalAmount: 1, duration: 3 };
  store.dispatch(
    fetchDailyGoalsSucceeded({
      dailyGoalsTasks: toDailyGoalsTasks([{ ...goal, bonus: false }], code),
      date: new Date().toISOString(),
      langPairCode: code,
    }),
  );
  expect(getStreakExplanation()).toMatch(text);
});
