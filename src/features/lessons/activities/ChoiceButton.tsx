/*
 * Draws one answer as a button and colours it once a verdict is given. It keeps no state: the
 * parent remembers what was chosen and passes `verdict` and `disabled` back in.
 */
import type { ReactNode } from 'react';
import {
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { MVS } from '#/ui-kit/scaling';

/**
 * These names double as keys of `styles`, where the button looks up its colours, so a renamed
 * verdict needs a renamed style.
 */
export type Verdict = 'right' | 'wrong';

type Props = {
  /** A text stands in the middle in the usual size. */
  children: ReactNode;
  onPress: (event: GestureResponderEvent) => void;
  /** For answers that are pictures. */
  accessibilityLabel?: string;
  /**
   * Independent of `verdict`: a judged button can still be pressed unless this is set too.
   */
  disabled?: boolean;
  /** Marks the button after the answer. */
  verdict?: Verdict;
  /**
   * Applied last, so it wins over the verdict's border and background where both set the same
   * property.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * Reaches a plain string only. Other children, an array of strings included, are drawn as they
   * are and must bring their own `Text`.
   */
  textStyle?: StyleProp<TextStyle>;
};

/** One of the answers to a question. */
export const ChoiceButton = ({
  children,
  onPress,
  accessibilityLabel,
  disabled,
  verdict,
  style,
  textStyle,
}: Props) => (
  <TouchableOpacity
    accessibilityLabel={accessibilityLabel}
    accessibilityRole="button"
    activeOpacity={0.7}
    disabled={disabled}
    onPress={onPress}
    style={[styles.button, verdict && styles[verdict], style]}
  >
    {typeof children === 'string' ? (
      <Text style={[styles.text, textStyle]}>{children}</Text>
    ) : (
      children
    )}
  </TouchableOpacity>
);

/**
 * The border is 2 wide with or without a verdict, so marking an answer changes colours but not the
 * layout.
 */
const styles = StyleSheet.create({
  button: {
    minHeight: MVS(48),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    paddingVertical: MVS(10),
    borderWidth: 2,
    borderColor: palette.grey_200,
    borderRadius: 14,
    backgroundColor: palette.white,
  },
  right: { borderColor: palette.pastel_green, backgroundColor: palette.green_100 },
  wrong: { borderColor: palette.persimmon_red, backgroundColor: palette.light_red },
  text: {
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: MVS(17),
    lineHeight: MVS(24),
    textAlign: 'center',
  },
});
