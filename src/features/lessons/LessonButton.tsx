import { type StyleProp, StyleSheet, Text, TouchableOpacity, type ViewStyle } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { MVS } from '#/ui-kit/scaling';

type Props = {
  text: string;
  onPress: () => void;
  onPressIn?: () => void;
  onPressOut?: () => void;
  color?: string;
  style?: StyleProp<ViewStyle>;
};

/** The rounded button that leads on through a lesson. */
export const LessonButton = ({ text, color = palette.blue, style, ...presses }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    activeOpacity={0.85}
    {...presses}
    style={[styles.button, { backgroundColor: color }, style]}
  >
    <Text style={styles.text}>{text}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  button: {
    minWidth: MVS(170),
    alignItems: 'center',
    paddingHorizontal: 28,
    paddingVertical: MVS(13),
    borderRadius: 30,
  },
  text: {
    color: palette.white,
    fontFamily: config.font_bold,
    fontSize: MVS(16),
    lineHeight: MVS(22),
  },
});
