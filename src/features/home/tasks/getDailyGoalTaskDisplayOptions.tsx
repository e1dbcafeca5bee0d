/*
 * Works out how a goal's card looks from the section it stands in, its position there and its own
 * progress. The result is plain data plus one icon element, which the card spreads over its parts
 * without further decisions. Completed tasks are greyed and lose their border, and tasks that are
 * up next can't be pressed.
 */
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { getDailyGoalTaskTitle } from '#/features/progress/goals/getDailyGoalTaskTitle';
import type { DailyGoalTask } from '#/state/dailyGoalsTasks';
import { StreakFlameSvg } from '#/ui-kit/drawings/StreakFlameSvg';
import { TaskIconSVG } from '#/ui-kit/drawings/TaskIconSVG';
import { palette } from '#/ui-kit/palette';
import type { HomeTaskSection } from './homeTasks';

export type DailyGoalTaskDisplayOptions = {
  icon: ReactNode;
  title: string;
  progressPercentage: number;
  showProgressBar: boolean;
  isButtonDisabled: boolean;
  containerStyle: StyleProp<ViewStyle>;
  taskTitleConditionalStyle: StyleProp<TextStyle>;
  taskProgressTextConditionalStyle: StyleProp<TextStyle>;
  durationTextConditionalStyle: StyleProp<TextStyle>;
  progressBarFillConditionalStyle: StyleProp<ViewStyle>;
};

/** An untouched task shows the beginning of a bar. */
const SLIVER = 2;

export const getDailyGoalTaskDisplayOptions = (
  sectionType: HomeTaskSection['type'],
  task: DailyGoalTask,
  index: number,
): DailyGoalTaskDisplayOptions => {
  const { completedAmount, isCompleted, isDailyStreakTask, totalAmount } = task;
  const TaskIcon = isDailyStreakTask ? StreakFlameSvg : TaskIconSVG;
  // False for an open task, which React Native skips in a style array, so the shared colours stay.
  const textStyle = isCompleted && { color: palette.boulder };
  // With 3 of 12 done the bar stands at 25; with 0 done the division is skipped and it stands at
  // SLIVER, even if the total is 0. The bar is shown for the first task of a section and for
  // completed ones, so later open tasks show only their numbers.
  return {
    icon: <TaskIcon width={24} height={24} />,
    title: getDailyGoalTaskTitle(task),
    progressPercentage: completedAmount > 0 ? (completedAmount / totalAmount) * 100 : SLIVER,
    showProgressBar: index === 0 || isCompleted,
    isButtonDisabled: sectionType === 'upNext' || isCompleted,
    containerStyle: isCompleted && { borderWidth: 0 },
    taskTitleConditionalStyle: textStyle,
    taskProgressTextConditionalStyle: textStyle,
    durationTextConditionalStyle: textStyle,
    progressBarFillConditionalStyle: sectionType === 'upNext' && {
      backgroundColor: palette.boulder,
    },
  };
};
