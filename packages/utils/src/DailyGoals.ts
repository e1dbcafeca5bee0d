/*
 * Estimates how many minutes a daily goal takes from its type and amount. Each listed type has its
 * own function, and the lookup throws for a type without one.
 */
import { DailyGoalType } from '@tavrel/models/dailyGoals';

/**
 * Keys are word amounts and values are minutes.
 */
const simpleWordDurations = new Map([
  [4, 1],
  [6, 2],
  [20, 6],
]);

const perUnit = (minutes: number) => (amount: number) => minutes * amount;

const durations: Partial<Record<DailyGoalType, (amount: number) => number>> = {
  [DailyGoalType.CompleteOnboardingTutorial]: perUnit(1),
  [DailyGoalType.UpdateProfilePicture]: perUnit(1),
  [DailyGoalType.SetStudyReminderTime]: perUnit(1),
  [DailyGoalType.CompleteReviewSession]: perUnit(7),
  // Seven minutes per 20 cards, but at least one: 20 gives 7, while 1 gives 0.35, rounds to 0 and
  // is raised to 1.
  [DailyGoalType.CreateSimpleWordOrGrammarFlashcard]: (amount) =>
    Math.max(1, Math.round((amount * 7) / 20)),
  [DailyGoalType.CreateSimpleWordFlashcard]: (amount) => {
    const duration = simpleWordDurations.get(amount);
    // Amounts other than 4, 6 and 20 are refused, not interpolated.
    if (duration === undefined) {
      throw new Error('Unknown Simple word Flashcard creation Daily goal amount');
    }
    return duration;
  },
};

/** Minutes that a task takes; a pronunciation lesson has no fixed length and fails here. */
export const getFixedGoalDuration = (type: DailyGoalType, totalAmount: number): number => {
  const getDuration = durations[type];
  if (!getDuration) throw new Error(`Unknown Daily goal type: ${type}`);
  return getDuration(totalAmount);
};
