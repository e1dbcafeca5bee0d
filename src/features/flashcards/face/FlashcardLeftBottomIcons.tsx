/*
 * Pins its children in a column over the foot of the card. The column spans the full width, so
 * box-none is needed to let touches beside the buttons through.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { scale, verticalScale } from '#/ui-kit/scaling';

export const FlashcardLeftBottomIcons = ({ children }: { children: ReactNode }) => (
  <View style={styles.column}>{children}</View>
);

const styles = StyleSheet.create({
  column: {
    position: 'absolute',
    bottom: verticalScale(15),
    left: scale(10),
    zIndex: 100,
    width: '100%',
    gap: verticalScale(16),
    pointerEvents: 'box-none',
  },
});
