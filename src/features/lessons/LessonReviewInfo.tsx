/*
 * Draws a fixed hint that completed lessons are found further down.
 */
import { StyleSheet, Text, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { getColorWithAlpha } from '#/ui-kit/getColorWithAlpha';
import { Icon } from '#/ui-kit/Icon';
import { palette } from '#/ui-kit/palette';

/**
 * Keeps no condition of its own: `LessonsContent` shows it only when at least one lesson is
 * completed.
 */
export const LessonReviewInfo = () => (
  <View style={styles.strip}>
    <Icon name="info-circle" size={20} color={palette.grey_700} />
    <Text style={styles.text}>Scroll to the bottom to revisit completed lessons.</Text>
  </View>
);

/**
 * `flex: 1` confines the text to the width beside the icon, so it wraps.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 12,
    borderRadius: 12,
    backgroundColor: getColorWithAlpha('#DBEAFE', 0.48),
  },
  text: {
    flex: 1,
    color: palette.grey_700,
    fontFamily: config.font,
    fontSize: 14,
    lineHeight: 20,
  },
});
