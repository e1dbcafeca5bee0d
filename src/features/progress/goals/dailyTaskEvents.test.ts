/*
 * Passes actions straight to the function that counts them, without a store, and checks the
 * amounts, the progress and the kind of task completed. The days are built from short rows by the
 * same conversion that served goals go through, so it is this conversion that marks the streak
 * task.
 */
import { DailyGoalType } from '@tavrel/models';
import {
  flashcardsCreatedFromDeepLink,
  flashcardsCreatedFromSeeItLearnIt,
  flashcardsCreatedFromTopicSentence,
} from '#/state/commonActions';
import { flashcardsCreated } from '#/state/dailyGoals';
import { type DailyGoalTask, toDailyGoalsTasks } from '#/state/dailyGoalsTasks';
import { completeAvatarTask } from '#/state/preferences';
import { reviewSessionCompleted } from '#/state/reviewSession';
import { getUpdatedDailyGoalsAndEvents, withTasks } from './dailyTaskEvents';

const WORDS = DailyGoalType.CreateSimpleWordFlashcard;
const ANY_CARD = DailyGoalType.CreateSimpleWordOrGrammarFlashcard;
const REVIEW = DailyGoalType.CompleteReviewSession;

/**
 * Each row holds type, total, amount done and, if wanted, the bonus mark. A task is complete when
 * the amount done equals the total.
 */
const day = (...goals: [type: DailyGoalType, total: number, done: number, bonus?: boolean][]) => {
  const served = goals.map(([type, totalAmount, , bonus = false]) => ({
    type,
    totalAmount,
    bonus,
    duration: 1,
  }));
  const tasks = toDailyGoalsTasks(served, 'en-US_de-DE').map(
    (task, index): DailyGoalTask => ({
      ...task,
      completedAmount: goals[index]![2],
      isCompleted: goals[index]![2] === task.totalAmount,
    }),
  );
  // The zero progress passed in doesn't matter, because withTasks calculates it from the tasks.
  return withTasks(
    {
      dailyGoalsTasks: [],
      date: '',
      progress: { completed: 0, total: 0 },
      randomNumberOnCreation: 7,
    },
    tasks,
  );
};

/**
 * The streak task lacks one card of five. Of two cards the first completes it and the second goes
 * to the bonus task, which gives 5, 1, 0.
 */
const streakCards = day([ANY_CARD, 5, 4], [ANY_CARD, 20, 0, true], [REVIEW, 1, 0]);
const review = (hasReviewedSome: boolean) => reviewSessionCompleted({ hasReviewedSome } as never);

test.each([
  ['two cards at once', flashcardsCreatedFromSeeItLearnIt(), streakCards, [5, 1, 0], 'streak'],
  ['a sentence', flashcardsCreatedFromTopicSentence(), streakCards, [5, 0, 0], 'streak'],
  [
    'a ready-made card',
    flashcardsCreated({ types: ['SPELLING'] }),
    streakCards,
    [4, 0, 0],
    'nothing',
  ],
  ['a review', review(true), streakCards, [4, 0, 1], 'today'],
  ['an empty review', review(false), streakCards, [4, 0, 0], 'nothing'],
  ['a picture nobody asked for', completeAvatarTask(), streakCards, [4, 0, 0], 'nothing'],
  [
    'a word for the bonus alone',
    flashcardsCreated({ types: ['WORD_ORDER', 'PIC_TO_WORD'] }),
    day([REVIEW, 1, 1], [WORDS, 1, 0, true]),
    [1, 1],
    'bonus',
  ],
])('%s fills the tasks it may', (_what, action, dailyGoals, amounts, completed) => {
  const result = getUpdatedDailyGoalsAndEvents({ action: action as never, dailyGoals });
  const { dailyGoalsTasks, progress, randomNumberOnCreation } = result.dailyGoals;
  expect(dailyGoalsTasks.map(({ completedAmount }) => completedAmount)).toEqual(amounts);
  // Bonus tasks stay out of the progress: after two cards it is 5 + 0, although the bonus task
  // holds 1.
  const counted = dailyGoalsTasks.filter(({ bonus }) => !bonus);
  expect(progress.completed).toBe(
    counted.reduce((sum, { completedAmount }) => sum + completedAmount, 0),
  );
  // The number drawn with the goals must survive the counting, because the pronunciation title
  // depends on it.
  expect(randomNumberOnCreation).toBe(7);
  expect({
    bonus: Boolean(result.events.bonusTaskCompleted),
    streak: Boolean(result.events.dailyStreakTaskCompleted),
    today: Boolean(result.events.todayTaskCompleted),
  }).toEqual({
    bonus: false,
    streak: false,
    today: false,
    ...(completed !== 'nothing' && { [completed]: true }),
  });
});

// An action without an entry throws, whereas one that has an entry but fits no task leaves the
// amounts alone.
test('an action that counts for nothing is a mistake', () => {
  expect(() =>
    getUpdatedDailyGoalsAndEvents({
      action: flashcardsCreatedFromDeepLink() as never,
      dailyGoals: streakCards,
    }),
  ).toThrow('Unknown action type COMMON/FLASHCARDS_CREATED_FROM_DEEP_LINK');
});
