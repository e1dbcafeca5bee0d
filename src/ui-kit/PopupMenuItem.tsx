/*
 * Draws one row of a popup menu. A disabled row keeps its place but ignores presses and has a
 * paler title. Pressing only calls `onPress`; closing the menu is left to the caller.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { config } from './config';
import { getColorWithAlpha } from './getColorWithAlpha';
import { palette } from './palette';
import { testIdProps } from './testIds';

type Props = { title: string; onPress: () => void; disabled?: boolean; testId?: string };

export const PopupMenuItem = ({ title, onPress, disabled = false, testId }: Props) => (
  <Pressable
    accessibilityRole="menuitem"
    disabled={disabled}
    onPress={onPress}
    style={({ pressed }) => [styles.item, pressed && styles.pressed]}
    {...testIdProps(testId)}
  >
    <Text style={[styles.title, disabled && styles.disabled]}>{title}</Text>
  </Pressable>
);

/**
 * One line of 22 with 24 of padding makes 46, so the minimum of 48 applies; a title of two lines
 * stretches the row to 68.
 */
const styles = StyleSheet.create({
  item: { minHeight: 48, paddingHorizontal: 18, paddingVertical: 12, justifyContent: 'center' },
  pressed: { backgroundColor: palette.grey_100 },
  title: { color: palette.shark, fontFamily: config.font, fontSize: 16, lineHeight: 22 },
  disabled: { color: getColorWithAlpha(palette.shark, 0.35) },
});
