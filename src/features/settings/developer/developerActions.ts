import { createPlainAction } from '#/state/createDynamicReducer';

type PronunciationCards = 'EAR_TRAINING' | 'PRONOUNCE';

/** Moves the goals and the progress of the day without studying. */
export const DeveloperActions = {
  completeNextDailyGoal: createPlainAction('DEVELOPER:COMPLETE_NEXT_GOALS'),
  emptyOutPronunciationProgress: createPlainAction<PronunciationCards>(
    'DEVELOPER:EMPTY_OUT_PRONUNCIATION_PROGRESS',
  ),
  fetchNextDayDailyGoals: createPlainAction('DEVELOPER:FETCH_NEXT_DAY_DAILY_GOALS'),
};
