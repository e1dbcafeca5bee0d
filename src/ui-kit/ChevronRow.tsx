/*
 * Lays its children out in a column and puts an arrow at the end of the row. The whole row is one
 * button, so the children shouldn't need presses of their own.
 */
import type { ReactNode } from 'react';
import {
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { MinimalBackSVG } from './drawings/MinimalBackSVG';
import { scale, verticalScale } from './scaling';
import { testIdProps } from './testIds';

type Props = {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  /**
   * Applied after the defaults of the inner column, for instance to change the gap of 5 between
   * texts.
   */
  textsStyle?: StyleProp<ViewStyle>;
  testId: string;
  /**
   * Receives the press event itself, which lets a handler read where the row was touched.
   */
  onPress: (event: GestureResponderEvent) => void;
  onLongPress?: () => void;
};

/** A row of a list that leads on to what its texts name. */
export const ChevronRow = ({
  children,
  style,
  textsStyle,
  testId,
  onPress,
  onLongPress,
}: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    onLongPress={onLongPress}
    onPress={onPress}
    style={[styles.row, style]}
    {...testIdProps(testId)}
  >
    <View style={[styles.texts, textsStyle]}>{children}</View>
    <MinimalBackSVG width={scale(18)} height={scale(24)} style={styles.chevron} />
  </TouchableOpacity>
);

/**
 * `flex: 1` on the texts pushes the arrow to the far edge. The negative `scaleX` mirrors the back
 * drawing, so one drawing serves both directions.
 */
const styles = StyleSheet.create({
  row: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: scale(25),
    paddingVertical: verticalScale(16),
  },
  texts: { flex: 1, gap: 5 },
  chevron: { transform: [{ scaleX: -1 }] },
});
