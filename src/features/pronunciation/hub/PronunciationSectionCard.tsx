/*
 * Draws one card of the hub's carousel: a gradient with the focus area on top, the progress in the
 * middle and the title along the bottom. The colours and texts come from the section's entry,
 * whereas width and margin come from the carousel, which computes its snapping distance from the
 * same two values. Pressing is left to the carousel too.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Gradient } from '#/platform/Gradient';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { verticalScale } from '#/ui-kit/scaling';
import { cardSnapping } from './cardSnapping';
import type { PronunciationSectionOfHub } from './pronunciationSections';

type Props = {
  /**
   * Joined to the fixed section entry by the carousel, because progress changes with the learner's
   * data.
   */
  item: PronunciationSectionOfHub & { progress: number };
  width: number;
  /**
   * Applied on both sides, so a card takes up width plus twice this. Any further outer spacing
   * would put the cards out of step with the snapping interval.
   */
  margin: number;
  onPress: () => void;
};

/**
 * Kept outside the component, so each render passes the gradient the same objects.
 */
const TOP_LEFT = { x: 0, y: 0 };
const BOTTOM_RIGHT = { x: 1, y: 1 };

export const PronunciationSectionCard = ({ item, width, margin, onPress }: Props) => (
  <Pressable accessibilityRole="button" onPress={onPress} style={cardSnapping.card}>
    <Gradient
      colors={item.colors}
      end={BOTTOM_RIGHT}
      start={TOP_LEFT}
      style={[styles.card, { marginHorizontal: margin, width }]}
    >
      <View style={[styles.focusArea, { backgroundColor: item.lighterColor }]}>
        <Text style={styles.focusText}>{item.focusArea}</Text>
      </View>
      <Text style={styles.progress}>
        {t('PRONUNCIATION_SECTION_PROGRESS', { progress: item.progress })}
      </Text>
      <View style={[styles.title, { backgroundColor: item.darkerColor }]}>
        <Text style={styles.titleText}>{item.title}</Text>
      </View>
    </Gradient>
  </Pressable>
);

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    justifyContent: 'space-between',
    flexGrow: 1,
    gap: 8,
    minHeight: verticalScale(190),
    paddingTop: verticalScale(14),
    borderRadius: 14,
    overflow: 'hidden',
  },
  focusArea: { width: '90%', paddingHorizontal: 12, paddingVertical: 10, borderRadius: 10 },
  focusText: {
    color: palette.white,
    fontFamily: config.font_medium,
    fontSize: 16,
    lineHeight: 22,
    textAlign: 'center',
  },
  progress: { color: palette.white, fontFamily: config.font, fontSize: 16 },
  title: { width: '100%', paddingVertical: 12, borderRadius: 14 },
  titleText: {
    color: palette.white,
    fontFamily: config.font_bold,
    fontSize: 20,
    textAlign: 'center',
  },
});
