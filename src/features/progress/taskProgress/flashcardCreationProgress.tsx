/*
 * Builds the progress modal that follows the creation of flashcards. The content is a trophy with
 * the number of cards, and the buttons depend on two things: whether a review is going on, which
 * is read from the store at the time of the call, and whether all tasks of the day are complete,
 * which comes from the input.
 */
import { StyleSheet, View } from 'react-native';
import { selectReviewSessionStateForCurrentLanguage } from '#/features/review/reviewSessionSelectors';
import { navigationApi } from '#/navigation/navigationApi';
import type { DailyGoalsLanguageState } from '#/state/dailyGoals';
import type { DailyGoalTask } from '#/state/dailyGoalsTasks';
import { store } from '#/state/store';
import { t } from '#/texts/i18n';
import { SlideTwoSVG } from '#/ui-kit/drawings/SlideTwoSVG';
import { noop } from '#/ui-kit/noop';
import { verticalScale } from '#/ui-kit/scaling';
import type { DailyTaskEvents } from '../goals/dailyTaskEvents';
import type { StreakEvents } from '../goals/streakEvents';
import { getTaskCompletedSubheading } from './getTaskCompletedSubheading';
import { TaskProgressContainer } from './TaskProgressContainer';
import type { TaskProgressModalParams } from './TaskProgressModalParams';
import { ProgressTrophy } from './trophies';

type Input = {
  /** As they are after the flashcards were created. */
  dailyGoals: DailyGoalsLanguageState;
  dailyTaskEvents: DailyTaskEvents;
  /**
   * The number of cards just created, as shown in the text.
   */
  flashcardsCount: number;
  streakEvents: StreakEvents;
};

/**
 * An empty list counts as complete, since every is true when there is nothing to check.
 */
export const areAllDailyTasksComplete = (tasks: readonly DailyGoalTask[]): boolean =>
  tasks.every(({ isCompleted }) => isCompleted);

/**
 * A plain function that returns an element, not a component, so it is called directly and must not
 * use hooks.
 */
export const getFlashcardCreationTaskCompleteProgressContent = ({
  numberOfFlashcards,
}: {
  numberOfFlashcards: number;
}) => (
  <View style={styles.content}>
    <ProgressTrophy size={120} />
    <TaskProgressContainer
      taskItems={[
        {
          icon: <SlideTwoSVG height={verticalScale(46)} />,
          name: t('FLASHCARDS_CREATED', { count: numberOfFlashcards }),
        },
      ]}
    />
  </View>
);

const getButtons = (tasks: readonly DailyGoalTask[]): Omit<TaskProgressModalParams, 'content'> => {
  // They were created from within a review, which goes on.
  if (selectReviewSessionStateForCurrentLanguage(store.getState()) === 'reviewing') {
    // The action can be empty because the modal closes itself on any press, which leads back to
    // the review.
    return {
      primaryActionButtonText: t('TASK_PROGRESS_GOT_IT'),
      onPrimaryActionButtonPress: noop,
      secondaryButtons: [],
    };
  }
  const goHome = {
    text: t('TASK_PROGRESS_GO_HOME'),
    onPress: () => navigationApi.navigate('Home'),
  };
  const goOn = { text: t('TASK_PROGRESS_CONTINUE_FLASHCARD_CREATION'), onPress: noop };
  // The same two buttons swap places. With one of two tasks open, going home is the main action;
  // once both are done, creating more cards is.
  const [primary, secondary] = areAllDailyTasksComplete(tasks) ? [goOn, goHome] : [goHome, goOn];
  return {
    primaryActionButtonText: primary.text,
    onPrimaryActionButtonPress: primary.onPress,
    secondaryButtons: [secondary],
  };
};

/**
 * If these cards achieved the daily streak, the buttons stay disabled for a moment. The buttons
 * are spread first and share no keys with what follows, so nothing of them is overwritten.
 */
export const getFlashcardsCreationTaskProgressSummary = ({
  dailyGoals,
  dailyTaskEvents,
  flashcardsCount,
  streakEvents,
}: Input): TaskProgressModalParams => ({
  ...getButtons(dailyGoals.dailyGoalsTasks),
  content: getFlashcardCreationTaskCompleteProgressContent({ numberOfFlashcards: flashcardsCount }),
  enableActionButtonsAfterDelay: streakEvents.dailyStreakAchieved,
  heading: t('NICE_JOB'),
  subheading: getTaskCompletedSubheading(dailyTaskEvents),
});

/**
 * Fills the modal's content area, so the trophy and the list are centred in it together.
 */
const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
});
