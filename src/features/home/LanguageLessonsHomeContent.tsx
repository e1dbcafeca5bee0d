/*
 * Shows the home content of learners who are guided by lessons: the next lesson, the goals if they
 * had a good streak when lessons arrived, and the tiles. Lessons are requested from here when the
 * store has none, and the result returns through the selector.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { selectLessonsState } from '#/features/lessons/lessonsSelectors';
import { NextLessonViewContainer } from '#/features/lessons/NextLessonViewContainer';
import { fetchLessonsData } from '#/state/lessons';
import { store } from '#/state/store';
import { palette } from '#/ui-kit/palette';
import { HomeTaskListComponent } from './tasks/HomeTaskListComponent';
import { LearnHomeTiles } from './tiles/LearnHomeTiles';

type Props = {
  /**
   * Undefined counts as no, because the goals are shown only for a strict true.
   */
  hadGoodStreakWhenLaunchingLessons?: boolean;
};

export const LanguageLessonsHomeContent = ({ hadGoodStreakWhenLaunchingLessons }: Props) => {
  const isFocused = useIsFocused();
  const { data, loading, errorFetchingData } = useSelector(selectLessonsState);

  // After a failure the learner decides when to try again.
  useEffect(() => {
    // Coming back into focus runs this check again, so lessons that are still missing are
    // requested then. Loaded data or a running request stops it, which prevents double fetches.
    if (!data && !loading && !errorFetchingData) store.dispatch(fetchLessonsData());
  }, [isFocused, data, loading]);

  return (
    <ScrollView alwaysBounceVertical={false} style={styles.scroll}>
      <NextLessonViewContainer error={errorFetchingData} lessons={data} loading={loading} />
      {hadGoodStreakWhenLaunchingLessons === true ? <HomeTaskListComponent topMargin={0} /> : null}
      <LearnHomeTiles />
    </ScrollView>
  );
};

const styles = StyleSheet.create({ scroll: { flex: 1, backgroundColor: palette.white } });
