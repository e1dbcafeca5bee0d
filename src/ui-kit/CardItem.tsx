/*
 * Draws a raised white card that holds a row of children, with an optional cross in its corner.
 * The cross is a sibling of the pressable row and comes after it, so it lies on top and closing
 * doesn't also trigger `onPress`.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { CloseButton } from './CloseButton';
import { palette } from './palette';
import { scale, verticalScale } from './scaling';
import { testIdProps } from './testIds';

type Props = {
  children?: ReactNode;
  /**
   * Without it the row is disabled and loses its button role, so the card is plain content.
   */
  onPress?: () => void;
  onClose?: () => void;
  /**
   * Frees only the inner row from filling the card. The card itself keeps its fixed height until
   * `style` overrides that too.
   */
  autoHeight?: boolean;
  style?: StyleProp<ViewStyle>;
  testId?: string;
};

/**
 * `style` stands between `size` and `look`: a caller can change width, height or margins, but not
 * the background, corners or shadow.
 */
export const CardItem = ({
  children,
  onPress,
  onClose,
  autoHeight = false,
  style,
  testId,
}: Props) => (
  <View style={[styles.size, style, styles.look]}>
    <TouchableOpacity
      accessibilityRole={onPress ? 'button' : undefined}
      disabled={!onPress}
      onPress={onPress}
      style={[styles.row, !autoHeight && styles.fullHeight]}
      {...testIdProps(testId)}
    >
      {children}
    </TouchableOpacity>
    {onClose ? (
      <CloseButton onClose={onClose} size={verticalScale(14.4)} style={styles.close} />
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  size: { width: '100%', height: verticalScale(66) },
  look: {
    padding: 0,
    backgroundColor: palette.white,
    borderRadius: 8,
    elevation: 4,
    shadowColor: 'rgba(0, 0, 0, 0.06)',
    shadowOffset: { width: 0, height: verticalScale(6) },
    shadowOpacity: 1,
    shadowRadius: verticalScale(13),
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    paddingHorizontal: scale(10),
  },
  fullHeight: { height: '100%' },
  close: { position: 'absolute', top: 0, right: 0, padding: verticalScale(6.6) },
});
