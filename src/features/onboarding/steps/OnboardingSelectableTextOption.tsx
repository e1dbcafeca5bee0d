import { type StyleProp, StyleSheet, Text, TouchableOpacity, type ViewStyle } from 'react-native';
import { colorNames } from '#/ui-kit/colorNames';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { testIdProps } from '#/ui-kit/testIds';

interface Props {
  text: string;
  selected: boolean;
  onPress: () => void;
  testId?: string;
  style?: StyleProp<ViewStyle>;
}

/** An answer of one line. */
export const OnboardingSelectableTextOption = ({
  text,
  selected,
  onPress,
  testId,
  style,
}: Props) => (
  <TouchableOpacity
    accessibilityRole="radio"
    aria-checked={selected}
    onPress={onPress}
    style={[styles.box, selected && styles.selected, style]}
    {...testIdProps(testId)}
  >
    <Text numberOfLines={1} style={styles.text}>
      {text}
    </Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 44,
    paddingHorizontal: 16,
    borderColor: colorNames.alto,
    borderRadius: 12,
    borderWidth: 1,
    backgroundColor: palette.white,
  },
  selected: { borderColor: palette.gunpowder, backgroundColor: palette.green_100 },
  text: { color: palette.shark, fontFamily: config.font_medium, fontSize: 18 },
});
