/*
 * Draws a rounded button with an optional icon before its label. The press handlers and `disabled`
 * are passed on to the touchable as they come.
 */
import { type StyleProp, StyleSheet, Text, TouchableOpacity, type ViewStyle } from 'react-native';
import { config } from '#/ui-kit/config';
import { Icon, type IconName } from '#/ui-kit/Icon';
import { palette } from '#/ui-kit/palette';
import { MVS } from '#/ui-kit/scaling';

type Props = {
  text: string;
  onPress: () => void;
  onPressIn?: () => void;
  onPressOut?: () => void;
  disabled?: boolean;
  /**
   * Blue by default. The label turns dark only when this equals `palette.pastel_green` exactly; on
   * any other ground it stays white, so a further pale colour needs its own case.
   */
  color?: string;
  icon?: IconName;
  /**
   * Applied last, so it overrides the button's own layout and even `color`.
   */
  style?: StyleProp<ViewStyle>;
};

/** The rounded button that leads on through a lesson. */
export const LessonButton = ({ text, color = palette.blue, icon, style, ...presses }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    activeOpacity={0.85}
    {...presses}
    style={[styles.button, { backgroundColor: color }, style]}
  >
    {icon ? <Icon name={icon} size={MVS(22)} color={palette.white} /> : null}
    <Text style={[styles.text, color === palette.pastel_green && styles.onLightGround]}>
      {text}
    </Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  button: {
    minWidth: MVS(170),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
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
  onLightGround: { color: palette.shark },
});
