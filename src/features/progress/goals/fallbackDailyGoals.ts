/*
 * Makes up goals out of flashcards alone: 5 for the day and a separate bonus task of 20, with
 * durations worked out by a shared helper. For an English language pair the list is empty, which
 * leaves the day without tasks.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { DailyGoalType } from '@tavrel/models/dailyGoals';
import * as DailyGoals from '@tavrel/utils/DailyGoals';
import { isEnglishLanguage } from '@tavrel/utils/languages';
import type { ServerDailyGoal } from '#/state/dailyGoalsTasks';

const createFlashcards = (totalAmount: number, bonus: boolean): ServerDailyGoal => {
  const type = DailyGoalType.CreateSimpleWordOrGrammarFlashcard;
  return { bonus, type, totalAmount, duration: DailyGoals.getFixedGoalDuration(type, totalAmount) };
};

/** For a day on which the server has no goals to give. */
export const fallbackDailyGoals = (langPairCode: LanguagePairCode): ServerDailyGoal[] =>
  isEnglishLanguage(langPairCode) ? [] : [createFlashcards(5, false), createFlashcards(20, true)];
