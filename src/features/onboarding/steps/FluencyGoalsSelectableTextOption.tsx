import { type StyleProp, StyleSheet, Text, TouchableOpacity, type ViewStyle } from 'react-native';
import { colorNames } from '#/ui-kit/colorNames';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { testIdProps } from '#/ui-kit/testIds';

interface Props {
  text: string;
  selected: boolean;
  selectedBackgroundColor: string;
  onPress: () => void;
  testId?: string;
  style?: StyleProp<ViewStyle>;
}

/** An answer as tall as its text. */
export const FluencyGoalsSelectableTextOption = ({
  text,
  selected,
  selectedBackgroundColor,
  onPress,
  testId,
  style,
}: Props) => (
  <TouchableOpacity
    accessibilityRole="radio"
    aria-checked={selected}
    onPress={onPress}
    style={[
      styles.box,
      selected ? [styles.selected, { backgroundColor: selectedBackgroundColor }] : styles.open,
      style,
    ]}
    {...testIdProps(testId)}
  >
    <Text style={styles.text}>{text}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  box: { paddingHorizontal: 16, paddingVertical: 14, borderRadius: 12, borderWidth: 1 },
  open: {
    borderColor: colorNames.alto,
    backgroundColor: palette.white,
    boxShadow: '0px 0px 5px rgba(0, 0, 0, 0.1)',
  },
  selected: {
    borderColor: palette.gunpowder,
    boxShadow: '-2px 1px 3px rgba(0, 0, 0, 0.2)',
  },
  text: { color: palette.shark, fontFamily: config.font_medium, fontSize: 18, lineHeight: 25 },
});
