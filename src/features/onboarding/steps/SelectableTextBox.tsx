/*
 * Draws one pressable answer and tells screen readers that it is a radio button, checked or not.
 * It looks the same in both states, so the wrappers must pass a style that shows the choice.
 */
import { type StyleProp, StyleSheet, Text, TouchableOpacity, type ViewStyle } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { testIdProps } from '#/ui-kit/testIds';

export type SelectableTextProps = {
  text: string;
  /**
   * Owned by the parent; a press only reports and changes nothing here.
   */
  selected: boolean;
  onPress: () => void;
  testId?: string;
  style?: StyleProp<ViewStyle>;
};

/** What the answers to all questions share. */
export const SelectableTextBox = ({
  text,
  selected,
  onPress,
  testId,
  style,
  numberOfLines,
}: SelectableTextProps & { numberOfLines?: number }) => (
  <TouchableOpacity
    accessibilityRole="radio"
    aria-checked={selected}
    onPress={onPress}
    style={[styles.box, style]}
    {...testIdProps(testId)}
  >
    <Text numberOfLines={numberOfLines} style={styles.text}>
      {text}
    </Text>
  </TouchableOpacity>
);

/**
 * The caller's style is applied after the box, so it can override these values. Border colour and
 * background are left to it.
 */
const styles = StyleSheet.create({
  box: { paddingHorizontal: 16, borderRadius: 12, borderWidth: 1 },
  text: { color: palette.shark, fontFamily: config.font_medium, fontSize: 18, lineHeight: 25 },
});
