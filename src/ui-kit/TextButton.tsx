/*
 * Draws a button that is nothing but centred text, without a background or border of its own.
 */
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';
import { config } from './config';
import { scale } from './scaling';
import { testIdProps } from './testIds';

type Props = {
  text?: string;
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  fontStyle?: StyleProp<TextStyle>;
  testId?: string;
};

/**
 * Being disabled blocks the press but does not change the look; a caller who wants it visible has
 * to pass a style.
 */
export const TextButton = ({ text, onPress, disabled, style, fontStyle, testId }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    disabled={disabled}
    onPress={onPress}
    style={[styles.touchable, style]}
    {...testIdProps(testId)}
  >
    <Text style={[styles.text, fontStyle]}>{text}</Text>
  </TouchableOpacity>
);

/**
 * The touchable is wider than most short labels, so presses beside the words count too. The style
 * prop can replace that width.
 */
const styles = StyleSheet.create({
  touchable: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 8,
    width: scale(285),
  },
  text: {
    color: config.color_darkest_grey,
    fontFamily: config.font,
    fontSize: config.font_size_12,
    textAlign: 'center',
  },
});
