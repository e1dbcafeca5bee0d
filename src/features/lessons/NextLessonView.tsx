/*
 * Offers the one lesson to go on with, as a card that fades and slides in, and a link to all
 * lessons. The choice is made anew on each render from the given list, so it follows the learner's
 * progress. Opening a lesson or the full list is left to the caller.
 */
import type { LessonMetadataWithUserCompleted } from '@tavrel/models';
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, Text, TouchableOpacity } from 'react-native';
import { config } from '#/ui-kit/config';
import { Icon } from '#/ui-kit/Icon';
import { palette } from '#/ui-kit/palette';
import { LessonCard } from './LessonCard';
import { getLessonProgress, isLessonCompleted } from './lessonProgress';

type Props = {
  lessons: readonly LessonMetadataWithUserCompleted[];
  /**
   * Also receives the number of activities done, so the caller need not look the lesson up again.
   */
  onPress: (lessonId: string, completedActivities: number) => void;
  onSeeAll: () => void;
};

/** What was begun comes before what is new; when all is done, it begins again. */
const determineNextLesson = (lessons: Props['lessons']) =>
  lessons.find((lesson) => lesson.userCompletedActivities > 0 && !isLessonCompleted(lesson)) ??
  lessons.find((lesson) => !isLessonCompleted(lesson)) ??
  lessons[0];

/**
 * Starts fast and slows towards the end; both animations share it.
 */
const easing = Easing.out(Easing.cubic);

export const NextLessonView = ({ lessons, onPress, onSeeAll }: Props) => {
  const [opacity] = useState(() => new Animated.Value(0));
  const [translateY] = useState(() => new Animated.Value(20));
  // The animated values never change identity, so this plays once on mounting and not again when
  // another lesson is chosen. The fade ends after 500 ms, 100 ms before the slide.
  useEffect(() => {
    Animated.parallel([
      Animated.timing(opacity, { toValue: 1, duration: 500, easing, useNativeDriver: true }),
      Animated.timing(translateY, { toValue: 0, duration: 600, easing, useNativeDriver: true }),
    ]).start();
  }, [opacity, translateY]);

  // If the first lesson is completed, the second untouched and the third begun, the third is
  // chosen. With no lesson begun it would be the second.
  const lesson = determineNextLesson(lessons);
  // Only an empty list gets here without a lesson. The check stands after the hooks, which must
  // run on every render.
  if (!lesson) return null;
  const { id, userCompletedActivities } = lesson;
  return (
    <Animated.View style={[styles.block, { opacity, transform: [{ translateY }] }]}>
      <Text accessibilityRole="header" style={styles.heading}>
        Next Lesson
      </Text>
      <LessonCard
        lesson={lesson}
        progress={getLessonProgress(lesson)}
        onPress={() => onPress(id, userCompletedActivities)}
      />
      <TouchableOpacity accessibilityRole="button" onPress={onSeeAll} style={styles.seeAll}>
        <Text style={styles.seeAllText}>View All</Text>
        <Icon name="chevron-right" size={16} color={palette.shark} />
      </TouchableOpacity>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  block: { width: '100%', paddingHorizontal: 16 },
  heading: {
    marginBottom: 10,
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: 22,
  },
  seeAll: {
    alignSelf: 'flex-end',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 44,
  },
  seeAllText: { color: palette.shark, fontFamily: config.font_medium, fontSize: 15 },
});
