/*
 * Picks the translated title for a task by its type. Pronunciation tasks have several titles and
 * need the language and the day's random number from the store, while the others need only the
 * task.
 */
import { DailyGoalType } from '@tavrel/models/dailyGoals';
import { selectCurrentRandomNumberForDailyGoals } from '#/state/dailyGoalsSelectors';
import type { DailyGoalTask } from '#/state/dailyGoalsTasks';
import { selectActiveLanguage } from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { t } from '#/texts/i18n';

/**
 * These are the endings of the text keys, so each number needs a text of its own.
 */
const pronunciationTitles = [0, 1, 2, 3] as const;

/** Stays the same all day: it is chosen by a number that was drawn with the goals. */
const getPronunciationDailyGoalTaskTitle = (): string => {
  const state = store.getState();
  const language = selectActiveLanguage(state)?.learn_lang;
  if (!language) return '';
  // The remainder keeps the index within the list: 7 % 4 gives 3, the last title.
  const index = selectCurrentRandomNumberForDailyGoals(state) % pronunciationTitles.length;
  return t(`COMPLETE_PRONUNCIATION_LESSON.${pronunciationTitles[index]!}`, { language });
};

export const getDailyGoalTaskTitle = ({ type, totalAmount: count }: DailyGoalTask): string => {
  switch (type) {
    case DailyGoalType.CompletePronunciationLesson:
      return getPronunciationDailyGoalTaskTitle();
    // These two titles are looked up without a count.
    case DailyGoalType.SetStudyReminderTime:
    case DailyGoalType.UpdateProfilePicture:
      return t(type);
    default:
      return t(type, { count });
  }
};
