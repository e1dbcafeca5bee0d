/*
 * Draws a section of goals under a heading, with optional content before and after the title. Each
 * task becomes either a pill that offers to reveal it or a full card whose look comes from the
 * section's type and the task's position. A tap on the pill changes the task's flag in the store;
 * a tap on a card navigates, records completion where a visit is enough, and tracks the title.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { trackDailyTaskTileTapped } from '#/services/homeTrackers';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { getDailyGoalTaskDisplayOptions } from './getDailyGoalTaskDisplayOptions';
import { HomeTaskComponent } from './HomeTaskComponent';
import {
  dispatchGoalTaskCompletion,
  dispatchGoalTaskVisibilityEnabled,
  type HomeTaskSection,
  navigateToGoalTask,
} from './homeTasks';
import { ReadyForGoalContainer } from './ReadyForGoalContainer';

type Props = {
  section: HomeTaskSection;
  /**
   * When false, the cards get no onPress and are therefore disabled.
   */
  canNavigate: boolean;
  /**
   * Its presence also changes the title, which is bold only without an icon.
   */
  renderTitleIcon?: () => ReactNode;
  renderTitleRightContent?: () => ReactNode;
};

export const HomeTaskSectionComponent = ({
  section: { name, tasks, type },
  canNavigate,
  renderTitleIcon,
  renderTitleRightContent,
}: Props) => (
  <View style={styles.section}>
    <View style={styles.heading}>
      <View style={styles.titleRow}>
        {renderTitleIcon?.()}
        <Text
          accessibilityRole="header"
          style={[styles.title, !renderTitleIcon && styles.boldTitle]}
        >
          {name}
        </Text>
      </View>
      {renderTitleRightContent?.()}
    </View>
    {tasks.map((task, index) => {
      // The pill goes away once the task comes back from the store with this flag set to false.
      if (task.shouldLazyLoad) {
        return (
          <ReadyForGoalContainer
            key={task.id}
            text="Ready for another goal?"
            onPress={() => dispatchGoalTaskVisibilityEnabled(task)}
          />
        );
      }
      // The index counts the pills too, so a card that follows one is not at position 0 and shows
      // no bar unless completed.
      const displayOptions = getDailyGoalTaskDisplayOptions(type, task, index);
      const open = () => {
        // Navigation comes first and throws for a completed goal, so nothing is dispatched or
        // tracked in that case.
        navigateToGoalTask(task);
        dispatchGoalTaskCompletion(task);
        trackDailyTaskTileTapped(displayOptions.title);
      };
      return (
        <HomeTaskComponent
          key={task.id}
          task={task}
          displayOptions={displayOptions}
          onPress={canNavigate ? open : undefined}
        />
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 14 },
  heading: { gap: 2 },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  title: { color: palette.shark, fontFamily: config.font_medium, fontSize: 20 },
  boldTitle: { fontFamily: config.font_bold },
});
