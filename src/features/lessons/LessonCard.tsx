/*
 * Shows one lesson as a pressable card: a picture or the title's first letter under a grid of
 * dots, then title, summary and a label for the next step. The progress given by the caller
 * decides the label and its colours, and pressing shrinks the card slightly until it is released.
 * The card keeps no lesson state of its own and leaves opening to `onPress`.
 */
import type { LessonMetadataWithUserCompleted } from '@tavrel/models';
import { useState } from 'react';
import { Animated, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import Svg, { Circle, Defs, Pattern, Rect } from 'react-native-svg';
import { config } from '#/ui-kit/config';
import { getColorWithAlpha } from '#/ui-kit/getColorWithAlpha';
import { palette } from '#/ui-kit/palette';
import { FastImageRenderer } from './activities/FastImageRenderer';
import { getMediaItemFullUrl } from './getMediaItemFullUrl';

type Props = {
  lesson: LessonMetadataWithUserCompleted;
  /** From 0 to 100. */
  progress: number;
  onPress: () => void;
};

/**
 * Only exactly 100 counts as finished: 0 gives "Start", 40 and 99.9 give "Resume", 100 gives
 * "Redo".
 */
const getActionText = (progress: number) => {
  if (progress === 100) return 'Redo';
  return progress > 0 ? 'Resume' : 'Start';
};

/**
 * One 12 by 12 tile with a dot at its centre is repeated over the whole area. `userSpaceOnUse`
 * keeps the dots the same size however wide the card is. The grid lies over the picture, so it
 * takes no touches and leaves them to the card.
 */
const DotGrid = () => (
  <Svg width="100%" height="100%" style={StyleSheet.absoluteFill} pointerEvents="none">
    <Defs>
      <Pattern id="lesson-dots" width={12} height={12} patternUnits="userSpaceOnUse">
        <Circle cx={6} cy={6} r={1} fill={palette.white} />
      </Pattern>
    </Defs>
    <Rect width="100%" height="100%" fill="url(#lesson-dots)" opacity={0.1} />
  </Svg>
);

export const LessonCard = ({ lesson, progress, onPress }: Props) => {
  // Without an image the badge shows the title's first character. Spreading the string splits it
  // by code points, so a leading emoji made of a surrogate pair is not cut in half; an empty title
  // leaves the badge blank.
  const { image, summaryDescriptionOfLesson, title } = lesson;
  // The initialiser runs once per card, so a new render does not put a running animation back to
  // 1.
  const [scale] = useState(() => new Animated.Value(1));
  // A new spring takes over from the current value, so a quick release turns back midway without a
  // jump. The native driver can run this because only a transform changes.
  const springTo = (toValue: number) =>
    Animated.spring(scale, { toValue, friction: 5, tension: 40, useNativeDriver: true }).start();
  // Sets "Start" apart in blue with white text; "Resume" and "Redo" share the other colours.
  const isNew = progress === 0;

  return (
    <Animated.View style={[styles.card, { transform: [{ scale }] }]}>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.95}
        onPress={onPress}
        onPressIn={() => springTo(0.98)}
        onPressOut={() => springTo(1)}
        style={styles.touchable}
      >
        <View style={styles.picture}>
          {image ? (
            <FastImageRenderer
              imageUri={getMediaItemFullUrl(image)}
              containerStyle={StyleSheet.absoluteFill}
              style={styles.image}
            />
          ) : (
            <View style={styles.badge}>
              <Text style={styles.letter}>{[...title][0]}</Text>
            </View>
          )}
          <DotGrid />
        </View>
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          <Text numberOfLines={2} style={styles.summary}>
            {summaryDescriptionOfLesson}
          </Text>
          <View style={[styles.action, isNew && styles.newAction]}>
            <Text style={[styles.actionText, isNew && styles.newActionText]}>
              {getActionText(progress)}
            </Text>
          </View>
        </View>
      </TouchableOpacity>
    </Animated.View>
  );
};

/**
 * The shadow sits on the outer view and the clipping on `touchable`: with `overflow: 'hidden'` on
 * the same view, iOS would cut the shadow off. Both need the same radius.
 */
const styles = StyleSheet.create({
  card: {
    borderRadius: 16,
    backgroundColor: palette.white,
    shadowColor: palette.black,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.12,
    shadowRadius: 8,
    elevation: 3,
  },
  touchable: { borderRadius: 16, overflow: 'hidden' },
  picture: {
    height: 120,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.pastel_green,
  },
  image: { width: '100%', height: '100%', borderRadius: 0 },
  badge: {
    width: 70,
    height: 70,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 35,
    backgroundColor: getColorWithAlpha(palette.white, 0.25),
  },
  letter: {
    color: palette.royal_blue_dark,
    fontFamily: config.font_bold,
    fontSize: 56,
    lineHeight: 70,
  },
  texts: { padding: 16 },
  title: { color: palette.shark, fontFamily: config.font_bold, fontSize: 18 },
  summary: {
    marginTop: 4,
    color: palette.grey_600,
    fontFamily: config.font,
    fontSize: 15,
    lineHeight: 21,
  },
  action: {
    alignSelf: 'flex-end',
    marginTop: 12,
    paddingHorizontal: 24,
    paddingVertical: 10,
    borderRadius: 20,
    backgroundColor: palette.cream_can,
  },
  newAction: { backgroundColor: palette.blue },
  actionText: { color: palette.shark, fontFamily: config.font_medium, fontSize: 15 },
  newActionText: { color: palette.white },
});
