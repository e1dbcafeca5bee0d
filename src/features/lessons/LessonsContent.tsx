/*
 * Lists the lessons with the unfinished ones first and the completed ones after them, under a
 * header with the overall progress. Lessons are split on each render from the given list, so the
 * order follows the data. Scrolling feeds one animated value that fades the title away, and
 * pressing a card opens its lesson with the number of activities done.
 */
import type { LessonMetadataWithUserCompleted } from '@tavrel/models';
import { useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { LessonCard } from './LessonCard';
import { LessonReviewInfo } from './LessonReviewInfo';
import { getLessonProgress, isLessonCompleted } from './lessonProgress';
import { openLesson } from './openLesson';

type Props = { lessons: readonly LessonMetadataWithUserCompleted[] };

/** Counts activities, not lessons. */
const calculateOverallProgress = (lessons: Props['lessons']) => {
  // Zero for an empty list; the check on `done` below then prevents a division of 0 by 0.
  const total = lessons.reduce((sum, { totalActivities }) => sum + totalActivities, 0);
  // Each lesson is capped at its own total, so a surplus cannot make up for another lesson. With
  // 12 done of 10 and 1 of 5, this gives 10 + 1 = 11 of 15, or "73.3".
  const done = lessons.reduce(
    (sum, { totalActivities, userCompletedActivities }) =>
      sum + Math.min(totalActivities, userCompletedActivities),
    0,
  );
  // Nothing done reads "0", not "0.0", while everything done reads "100.0". The header prints this
  // text as it is and turns it into a number for the width of the bar.
  return done === 0 ? '0' : ((done / total) * 100).toFixed(1);
};

export const LessonsContent = ({ lessons }: Props) => {
  const [scrollOffset] = useState(() => new Animated.Value(0));
  // `filter` keeps the given order within both groups.
  const completed = lessons.filter(isLessonCompleted);
  const unfinished = lessons.filter((lesson) => !isLessonCompleted(lesson));
  const overallProgress = calculateOverallProgress(lessons);

  // Looks the lesson up in the current list; an id that is not there does nothing.
  const handleLessonPress = (lessonId: string) => {
    const lesson = lessons.find(({ id }) => id === lessonId);
    if (lesson) openLesson(lessonId, lesson.userCompletedActivities);
  };
  const renderLesson = (lesson: LessonMetadataWithUserCompleted) => (
    <LessonCard
      lesson={lesson}
      progress={getLessonProgress(lesson)}
      onPress={() => handleLessonPress(lesson.id)}
    />
  );

  // At an offset of 30 the opacity is 0.65 and the title has moved up by 15. Clamping holds the
  // end values, so pulling down past the top or scrolling beyond 100 changes nothing more. The
  // progress bar lies outside the fading view.
  const fading = {
    opacity: scrollOffset.interpolate({
      inputRange: [0, 60, 100],
      outputRange: [1, 0.3, 0],
      extrapolate: 'clamp',
    }),
    transform: [
      {
        translateY: scrollOffset.interpolate({
          inputRange: [0, 100],
          outputRange: [0, -50],
          extrapolate: 'clamp',
        }),
      },
    ],
  };

  // The list is flat, so the first completed lesson carries the "Completed" heading within its own
  // item. With none completed, `completed[0]` is undefined and no item matches.
  return (
    <Animated.FlatList
      data={[...unfinished, ...completed]}
      keyExtractor={({ id }) => id}
      // Only what is near the screen is drawn: the first cards must not wait for all others.
      initialNumToRender={3}
      maxToRenderPerBatch={3}
      windowSize={3}
      renderItem={({ item }) =>
        item === completed[0] ? (
          <View style={styles.section}>
            <Text accessibilityRole="header" style={styles.heading}>
              Completed
            </Text>
            {renderLesson(item)}
          </View>
        ) : (
          renderLesson(item)
        )
      }
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrollOffset } } }], {
        useNativeDriver: false,
      })}
      contentContainerStyle={styles.content}
      ListHeaderComponent={
        <View style={styles.section}>
          <Animated.View style={fading}>
            <Text accessibilityRole="header" style={styles.title}>
              Lessons
            </Text>
            <Text style={styles.count}>{`${completed.length} of ${lessons.length} completed`}</Text>
          </Animated.View>
          <View>
            <View style={styles.track}>
              <View style={[styles.fill, { width: `${Number(overallProgress)}%` }]} />
            </View>
            <Text style={styles.percentage}>{`${overallProgress}% Complete`}</Text>
          </View>
          {completed.length > 0 ? <LessonReviewInfo /> : null}
          {unfinished.length > 0 ? (
            <Text accessibilityRole="header" style={styles.heading}>
              Continue Learning
            </Text>
          ) : null}
        </View>
      }
    />
  );
};

const text = { color: palette.shark, fontFamily: config.font } as const;

/**
 * The gap in `section` repeats that of `content`, so cards are spaced alike inside and outside a
 * section.
 */
const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 100 },
  section: { gap: 16 },
  title: { ...text, fontFamily: config.font_bold, fontSize: 28, lineHeight: 38 },
  count: { ...text, color: palette.grey_600, fontSize: 16, lineHeight: 23 },
  track: { height: 6, overflow: 'hidden', borderRadius: 3, backgroundColor: '#E5E5EA' },
  fill: { height: '100%', borderRadius: 3, backgroundColor: palette.blue },
  percentage: { ...text, marginTop: 6, color: palette.grey_600, fontSize: 14 },
  heading: { ...text, marginTop: 4, fontFamily: config.font_bold, fontSize: 20, lineHeight: 28 },
});
