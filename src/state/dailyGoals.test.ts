/*
 * Checks how goals from the server become the tasks of a day, and what the store then does with
 * them. The table runs the pure conversion and the sorting. The last test sends a German day
 * through a store, reads it back with the selectors and lets it expire.
 */
import {
  expireDailyGoals,
  fetchDailyGoalsSucceeded,
  INITIAL_DAILY_GOALS_LANGUAGE_STATE,
} from './dailyGoals';
import { selectCurrentDailyTaskProgress, selectUpNextTasks } from './dailyGoalsSelectors';
import { getSortedDailyGoals, type ServerDailyGoal, toDailyGoalsTasks } from './dailyGoalsTasks';
import { updateUserLocalPreferences } from './preferences';
import { startAppStore } from './testStore';

jest.mock('#/services/analytics');

const german = 'en-US_de-DE';
const goal = (type: string, bonus = false): ServerDailyGoal => ({
  bonus,
  duration: 5,
  totalAmount: 2,
  type,
});
/**
 * Can't carry the streak because it is a bonus; the reminder below is no bonus, but its type is
 * ruled out.
 */
const lesson = goal('COMPLETE_PRONUNCIATION_LEVEL', true);
const reminder = goal('SET_STUDY_REMINDER_TIME');
const review = goal('COMPLETE_REVIEW_SESSION');
const fallback = 'CREATE_SIMPLE_WORD_OR_GRAMMAR_FLASHCARD';

test.each([
  [
    'the first goal that can carry the streak leads',
    german,
    [lesson, reminder, review],
    review.type,
  ],
  ['a goal is added when none can', german, [lesson, reminder, goal('UNKNOWN')], fallback],
  ['English does without', 'en-US_en-US', [lesson, reminder], undefined],
] as const)('%s', (_name, code, goals, streakType) => {
  const tasks = toDailyGoalsTasks(goals, code);
  expect(tasks.find(({ isDailyStreakTask }) => isDailyStreakTask)?.type).toBe(streakType);
  // The fallback is appended last and still has to come out first, as sorting goes by rank. For
  // English, `filter(Boolean)` drops the undefined streak type.
  expect(getSortedDailyGoals(tasks).map(({ type }) => type)).toEqual(
    [streakType, reminder.type, lesson.type].filter(Boolean),
  );
});

test('bonus tasks don’t count towards the day, and expired goals keep their tasks', () => {
  const { store } = startAppStore();
  store.dispatch(updateUserLocalPreferences({ currentUserLanguageCode: german }));
  store.dispatch(expireDailyGoals({ langPairCode: german }));
  expect(store.getState().dailyGoals[german]).toEqual(INITIAL_DAILY_GOALS_LANGUAGE_STATE);

  const [first, ...others] = toDailyGoalsTasks([review, reminder, lesson], german);
  const dailyGoalsTasks = [{ ...first!, completedAmount: 1 }, ...others];
  store.dispatch(
    fetchDailyGoalsSucceeded({ dailyGoalsTasks, date: '2024-05-01', langPairCode: german }),
  );
  // Review and reminder count 2 each, so 1 of 4 is 25 percent. With the bonus lesson it would be 1
  // of 6, or 17.
  expect(selectCurrentDailyTaskProgress(store.getState())).toBe(25);
  expect(selectUpNextTasks(store.getState())).toEqual(others);

  store.dispatch(expireDailyGoals({ langPairCode: german }));
  expect(store.getState().dailyGoals[german]).toMatchObject({
    dailyGoalsTasks,
    date: '1970-01-01',
  });
});
