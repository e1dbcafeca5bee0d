import type { LanguagePairCode } from '@tavrel/models';
import { DailyGoalType } from '@tavrel/models/dailyGoals';
import * as DailyGoals from '@tavrel/utils/DailyGoals';
import { createGUIDv4 } from '@tavrel/utils/ids';
import { isEnglishLanguage } from '@tavrel/utils/languages';

export type DailyGoalTask = {
  id: string;
  type: DailyGoalType;
  totalAmount: number;
  completedAmount: number;
  isCompleted: boolean;
  /** An extra task: it doesn't count towards the day's progress. */
  bonus?: boolean;
  /** The one task whose completion makes the day a streak day. */
  isDailyStreakTask: boolean;
  /** The task stays behind a prompt until the learner asks for it. */
  shouldLazyLoad: boolean;
  /** In minutes. */
  duration: number;
};

export type DailyGoalsProgress = {
  completed: number;
  total: number;
};

/** A goal as the server sends it: it may be of a kind that this version of the app doesn't know. */
export type ServerDailyGoal = {
  type: string;
  totalAmount: number;
  duration: number;
  bonus?: boolean;
};

type KnownGoal = ServerDailyGoal & { type: DailyGoalType };

const allDailyGoalTypes: readonly string[] = Object.values(DailyGoalType);
const isKnownGoal = (goal: ServerDailyGoal): goal is KnownGoal =>
  allDailyGoalTypes.includes(goal.type);

const sumOf = (tasks: readonly DailyGoalTask[], amount: 'completedAmount' | 'totalAmount') =>
  tasks.reduce((sum, task) => sum + task[amount], 0);

export const calculateProgress = (tasks: readonly DailyGoalTask[]): DailyGoalsProgress => {
  const counted = tasks.filter(({ bonus }) => !bonus);
  return { completed: sumOf(counted, 'completedAmount'), total: sumOf(counted, 'totalAmount') };
};

export const calculateDailyGoalsProgressPercentage = ({
  completed,
  total,
}: DailyGoalsProgress): number => (total === 0 ? 0 : Math.round((100 * completed) / total));

const rankOf = ({ bonus, isDailyStreakTask }: DailyGoalTask) => {
  if (isDailyStreakTask) return 0;
  return bonus ? 2 : 1;
};

/** The streak task first, the bonus tasks last. */
export const getSortedDailyGoals = (tasks: readonly DailyGoalTask[]): DailyGoalTask[] =>
  [...tasks].sort((a, b) => rankOf(a) - rankOf(b));

const FALLBACK_AMOUNT = 5;

const getFallbackDailyStreakTask = (): DailyGoalTask => ({
  bonus: false,
  completedAmount: 0,
  duration: DailyGoals.getFixedGoalDuration(
    DailyGoalType.CreateSimpleWordOrGrammarFlashcard,
    FALLBACK_AMOUNT,
  ),
  id: createGUIDv4(),
  isCompleted: false,
  isDailyStreakTask: true,
  shouldLazyLoad: false,
  totalAmount: FALLBACK_AMOUNT,
  type: DailyGoalType.CreateSimpleWordOrGrammarFlashcard,
});

const canCarryStreak = ({ bonus, type }: KnownGoal) =>
  !bonus &&
  type !== DailyGoalType.CompleteOnboardingTutorial &&
  type !== DailyGoalType.SetStudyReminderTime;

/** The tasks of a new study day. Every pair but English gets a streak task, whatever was sent. */
export const toDailyGoalsTasks = (
  goals: readonly ServerDailyGoal[],
  langPairCode: LanguagePairCode,
): DailyGoalTask[] => {
  const known = goals.filter(isKnownGoal);
  const streakGoal = known.find(canCarryStreak);
  const tasks = known.map((goal) => ({
    ...goal,
    completedAmount: 0,
    id: createGUIDv4(),
    isCompleted: false,
    isDailyStreakTask: goal === streakGoal,
    shouldLazyLoad: goal !== streakGoal,
  }));
  if (streakGoal || isEnglishLanguage(langPairCode)) return tasks;
  return [...tasks, getFallbackDailyStreakTask()];
};
