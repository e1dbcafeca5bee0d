/*
 * Builds the sections in which goals are listed and carries out what a tap on a goal means.
 * Opening a goal looks up its type in a table of navigation actions; completing one on tap applies
 * to the profile picture alone. Revealing a lazily loaded goal rewrites the current language's
 * goals in the store. The functions that act on a tap reach the store and the navigation directly,
 * so they can be called outside a component.
 */
import { DailyGoalType } from '@tavrel/models/dailyGoals';
import { navigationApi } from '#/navigation/navigationApi';
import { updateLanguageDailyGoals } from '#/state/dailyGoals';
import type { DailyGoalTask } from '#/state/dailyGoalsTasks';
import { completeAvatarTask, updateUserPreferences } from '#/state/preferences';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { t } from '#/texts/i18n';
import { navigateToPronunciation, navigateToReview } from '../homeNavigation';

export type HomeTaskSection = {
  name: string;
  tasks: DailyGoalTask[];
  /**
   * More than a label: 'upNext' disables the cards and greys their bars in the display options.
   */
  type: 'todaysGuidedLearning' | 'upNext' | 'completed';
};

export const dailyGoalToTodaysGuidedLearningSection = (task: DailyGoalTask): HomeTaskSection => ({
  name: t('TODAYS_GUIDED_LEARNING'),
  tasks: [task],
  type: 'todaysGuidedLearning',
});
export const tasksToUpNextTasksSection = (tasks: DailyGoalTask[]): HomeTaskSection => ({
  name: t('UP_NEXT'),
  tasks,
  type: 'upNext',
});
export const tasksToCompletedTasksSection = (tasks: DailyGoalTask[]): HomeTaskSection => ({
  name: t('COMPLETED'),
  tasks,
  type: 'completed',
});

/**
 * A Record over the whole enum, so a new goal type won't compile until it has a destination here.
 */
const openGoal: Record<DailyGoalType, () => void> = {
  [DailyGoalType.CompletePronunciationLesson]: navigateToPronunciation,
  [DailyGoalType.CreateSimpleWordFlashcard]: () => navigationApi.navigate('Vocab'),
  [DailyGoalType.CreateSimpleWordOrGrammarFlashcard]: () => navigationApi.navigate('Grammar'),
  [DailyGoalType.CompleteReviewSession]: navigateToReview,
  // Finishing and skipping lead to the same place, so the tutorial ends at home either way.
  [DailyGoalType.CompleteOnboardingTutorial]: () =>
    navigationApi.navigate('OnboardingTutorial', {
      onComplete: navigationApi.goHomeAndResetRoot,
      onSkip: navigationApi.goHomeAndResetRoot,
    }),
  [DailyGoalType.SetStudyReminderTime]: () =>
    navigationApi.navigate('Settings', { openLocalPushNotificationTimeModal: true }),
  [DailyGoalType.UpdateProfilePicture]: () => navigationApi.navigate('UserProfile'),
};

export const navigateToGoalTask = ({ isCompleted, type }: DailyGoalTask): void => {
  // Throws rather than returning quietly, so callers must keep completed goals from being tapped;
  // the card does so by being disabled.
  if (isCompleted) throw new Error('Cannot navigate to a completed goal');
  openGoal[type]();
};

/** Looking at one's profile already counts; every other goal counts when its work is done. */
export const dispatchGoalTaskCompletion = ({ isCompleted, type }: DailyGoalTask): void => {
  if (isCompleted) throw new Error('Cannot dispatch a completed goal');
  if (type !== DailyGoalType.UpdateProfilePicture) return;
  // Two actions for one event: the first records the preference, the second announces the finished
  // task.
  store.dispatch(updateUserPreferences({ hasCompletedAvatarTask: true }));
  store.dispatch(completeAvatarTask());
};

export const dispatchGoalTaskVisibilityEnabled = ({ id }: DailyGoalTask): void => {
  const state = store.getState();
  const langPairCode = selectUserLanguagePairCode(state);
  // An absent language pair or one without stored goals ends the call without a dispatch.
  const dailyGoals = langPairCode && state.dailyGoals[langPairCode];
  if (!dailyGoals) return;
  // Copies the list and the one matching task instead of changing them in place; the other tasks
  // keep their identity, so shallow comparisons still see them as unchanged.
  const dailyGoalsTasks = dailyGoals.dailyGoalsTasks.map((task) =>
    task.id === id ? { ...task, shouldLazyLoad: false } : task,
  );
  store.dispatch(
    updateLanguageDailyGoals({ langPairCode, dailyGoals: { ...dailyGoals, dailyGoalsTasks } }),
  );
};
