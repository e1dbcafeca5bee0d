/*
 * Draws a button whose face sits on a solid black copy of its shape. When disabled, the copy, the
 * border and the offset go away, so the button looks flat, and taps are ignored.
 */
import {
  type StyleProp,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { MVS } from '#/ui-kit/scaling';

type Props = {
  text: string;
  onPress: () => void;
  disabled?: boolean;
  /** Of the face. */
  style?: StyleProp<ViewStyle>;
  /**
   * Goes to the touchable around face and shadow, after the default margin, so it can override
   * that margin.
   */
  containerStyle?: StyleProp<ViewStyle>;
};

/** Stands out from the page by a shadow without blur. */
export const HardShadowButton = ({ text, onPress, disabled, style, containerStyle }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    disabled={disabled}
    onPress={onPress}
    style={[styles.container, containerStyle]}
  >
    {disabled ? null : <View style={styles.shadow} />}
    <View style={[styles.face, disabled ? styles.disabledFace : styles.enabledFace, style]}>
      <Text style={[styles.text, disabled && styles.disabledText]}>{text}</Text>
    </View>
  </TouchableOpacity>
);

/**
 * Shared by face and shadow; with different radii the black would show unevenly at the corners.
 */
const RADIUS = 14;

/**
 * The shadow moves 1 right and down while the enabled face moves 1 left and up, which leaves an
 * edge of 2 visible. The shadow is absolute and takes its size from the container, so it follows
 * the face as the text grows.
 */
const styles = StyleSheet.create({
  container: { margin: MVS(18) },
  shadow: {
    position: 'absolute',
    top: 1,
    right: -1,
    bottom: -1,
    left: 1,
    borderRadius: RADIUS,
    backgroundColor: palette.black,
  },
  face: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: MVS(54),
    paddingHorizontal: 16,
    borderRadius: RADIUS,
  },
  enabledFace: {
    top: -1,
    left: -1,
    borderWidth: 2,
    borderColor: palette.black,
    backgroundColor: palette.light_blue,
  },
  disabledFace: { backgroundColor: palette.grey_200 },
  text: { color: palette.shark, fontFamily: config.font_medium, fontSize: MVS(20) },
  disabledText: { color: palette.grey_400 },
});
