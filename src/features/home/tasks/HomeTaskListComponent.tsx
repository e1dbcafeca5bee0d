/*
 * Shows the day's guided learning on the home screen: a loading sign first, then a panel with the
 * current goal and the count of goals done. The selectors supply the goal and the two task lists,
 * of which only the lengths are used. While a goal is left, its card is drawn; once none is left,
 * the heading and count remain above a closing line. With no tasks at all the panel stays empty.
 */
import { StyleSheet, Text, View } from 'react-native';
import { shallowEqual, useSelector } from 'react-redux';
import {
  selectCompletedTasks,
  selectCurrentTasks,
  selectIsDailyGoalsLoading,
  selectTodaysGuidedLearningTask,
} from '#/state/dailyGoalsSelectors';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { Dots } from '#/ui-kit/Dots';
import { palette } from '#/ui-kit/palette';
import { HomeTaskProgressIndicator } from './HomeTaskProgressIndicator';
import { HomeTaskSectionComponent } from './HomeTaskSectionComponent';
import { dailyGoalToTodaysGuidedLearningSection, type HomeTaskSection } from './homeTasks';

/**
 * Same name and type as the section with a goal, but no tasks, so only the heading and its count
 * are drawn. Built on each call, so the text is looked up at render time.
 */
const getFinishedSection = (): HomeTaskSection => ({
  name: t('TODAYS_GUIDED_LEARNING'),
  tasks: [],
  type: 'todaysGuidedLearning',
});

/** One goal at a time, and how many of the day's are done. */
export const HomeTaskListComponent = ({ topMargin }: { topMargin: number }) => {
  const isLoading = useSelector(selectIsDailyGoalsLoading);
  const todaysTask = useSelector(selectTodaysGuidedLearningTask);
  // With shallowEqual, a new array holding the same task objects causes no new render.
  const numTotalTasks = useSelector(selectCurrentTasks, shallowEqual).length;
  const numCompletedTasks = useSelector(selectCompletedTasks, shallowEqual).length;

  // This return must stay below the hooks above, which have to run in the same order on every
  // render.
  if (isLoading) {
    return (
      <View style={styles.loading}>
        <Dots color={palette.pastel_green} />
      </View>
    );
  }
  return (
    <View style={[styles.panel, { marginTop: topMargin }]}>
      {numTotalTasks === 0 ? null : (
        <HomeTaskSectionComponent
          section={
            todaysTask ? dailyGoalToTodaysGuidedLearningSection(todaysTask) : getFinishedSection()
          }
          canNavigate={todaysTask !== undefined}
          renderTitleRightContent={() => (
            <HomeTaskProgressIndicator
              numCompletedTasks={numCompletedTasks}
              numTotalTasks={numTotalTasks}
            />
          )}
        />
      )}
      {numTotalTasks > 0 && !todaysTask ? (
        <Text style={styles.finished}>{t('NO_MORE_TASKS')}</Text>
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  loading: { alignItems: 'center', paddingVertical: 40 },
  panel: { paddingHorizontal: 16, backgroundColor: palette.white },
  finished: {
    marginTop: 14,
    color: palette.grey_600,
    fontFamily: config.font,
    fontSize: 16,
    lineHeight: 23,
    textAlign: 'center',
  },
});
