/*
 * Stacks the home content of learners without lessons in one scroll view: an optional word of the
 * day, the goals and the tiles.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { getIsWordOfTheDayEnabled } from '#/services/remoteConfigFlags';
import { palette } from '#/ui-kit/palette';
import { MVS, verticalScale } from '#/ui-kit/scaling';
import { HomeTaskListComponent } from './tasks/HomeTaskListComponent';
import { LearnHomeTiles } from './tiles/LearnHomeTiles';
import { WordOfTheDayHomeBanner } from './wordOfTheDay/WordOfTheDayHomeBanner';

/**
 * The flag is read at render time and not subscribed to, so a changed value shows only after
 * something else renders this again.
 */
export const SelfLearningHomeContent = () => (
  <ScrollView
    alwaysBounceVertical={false}
    contentContainerStyle={styles.content}
    style={styles.scroll}
  >
    {getIsWordOfTheDayEnabled() ? <WordOfTheDayHomeBanner /> : null}
    <HomeTaskListComponent topMargin={MVS(16)} />
    <LearnHomeTiles />
  </ScrollView>
);

const styles = StyleSheet.create({
  scroll: { flex: 1, backgroundColor: palette.white },
  content: { paddingBottom: verticalScale(60) },
});
