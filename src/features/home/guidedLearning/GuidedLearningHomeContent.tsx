/*
 * Puts guided learning above the home tiles in one scroll view and asks for the tasks when the
 * store has none. The state of that request is passed down to the container, which also offers the
 * retry after a failure.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { selectProgressReports } from '#/features/progress/progressReports/progressReportsSelectors';
import { selectGetGuidedLearningState } from '#/state/guidedLearning';
import { palette } from '#/ui-kit/palette';
import { LearnHomeTiles } from '../tiles/LearnHomeTiles';
import { GuidedLearningContainer } from './GuidedLearningContainer';
import { triggerFetchingGuidedLearningTasks } from './guidedLearningService';

export const GuidedLearningHomeContent = () => {
  const isFocused = useIsFocused();
  const { data, loading, errorFetchingData } = useSelector(selectGetGuidedLearningState);
  const progressReports = useSelector(selectProgressReports);

  // After a failure the learner decides when to try again.
  useEffect(() => {
    // Focus and progress reports only trigger this check again; neither is read in it. Once data
    // is there, new reports cause no fetch from here, and a running request is not doubled.
    if (!data && !loading && !errorFetchingData) triggerFetchingGuidedLearningTasks();
  }, [isFocused, data, loading, progressReports]);

  return (
    <ScrollView alwaysBounceVertical={false} bounces={false} style={styles.scroll}>
      <GuidedLearningContainer
        error={errorFetchingData}
        loading={loading}
        progress={data?.progress}
        tasks={data?.tasks}
      />
      <LearnHomeTiles />
    </ScrollView>
  );
};

const styles = StyleSheet.create({ scroll: { flex: 1, backgroundColor: palette.white } });
