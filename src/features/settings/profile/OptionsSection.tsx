/*
 * Draws a list of items as the rows of one white card, each row being a button with an icon, a
 * text and, if asked for, a badge and an arrow. The items bring their own handlers, and the card
 * keeps no state.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { SharpArrowSVG } from '#/ui-kit/drawings/SharpArrowSVG';
import { getMediumFontForSize } from '#/ui-kit/fontStyles';
import { globalStyles } from '#/ui-kit/globalStyles';
import { palette } from '#/ui-kit/palette';
import { verticalScale } from '#/ui-kit/scaling';
import { NewFeatureIndicator } from './NewFeatureIndicator';

export type ProfileOptionItem = {
  icon: ReactNode;
  /**
   * Serves as the React key as well, so two items in one section must not have the same text.
   */
  text: string;
  onPress: () => void;
  /**
   * Independent of the badge; a row may have both, one of them or neither.
   */
  showRightArrow?: boolean;
  shouldDisplayNewFeatureBadge?: boolean;
};

/** One card whose rows lead on. */
export const OptionsSection = ({
  sectionItems,
}: {
  sectionItems: readonly ProfileOptionItem[];
}) => (
  <View style={styles.card}>
    {sectionItems.map((item, index) => (
      <TouchableOpacity
        key={item.text}
        accessibilityRole="button"
        onPress={item.onPress}
        style={[styles.row, index > 0 && styles.divided]}
      >
        <View style={styles.icon}>{item.icon}</View>
        <Text style={styles.text}>{item.text}</Text>
        {item.shouldDisplayNewFeatureBadge ? <NewFeatureIndicator style={styles.badge} /> : null}
        {item.showRightArrow ? (
          <SharpArrowSVG height={18} strokeWidth={12} style={styles.chevron} />
        ) : null}
      </TouchableOpacity>
    ))}
  </View>
);

/**
 * The icon column has a fixed width, so the texts line up whatever the icons measure: they start
 * at 16 + 32 + 12 = 60 points. A row grows with the screen but doesn't fall below 44 points, so a
 * scaled height of 40 still gives 44.
 */
const styles = StyleSheet.create({
  card: {
    ...globalStyles.shadowLight,
    alignSelf: 'stretch',
    borderRadius: 8,
    backgroundColor: palette.white,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: Math.max(verticalScale(50), 44),
    paddingHorizontal: 16,
  },
  divided: { borderTopWidth: 0.8, borderTopColor: palette.grey_300 },
  icon: { width: 32, alignItems: 'center' },
  badge: { marginHorizontal: 8 },
  text: { ...getMediumFontForSize(16), flex: 1, marginLeft: 12, color: palette.shark },
  chevron: { transform: [{ rotate: '180deg' }] },
});
