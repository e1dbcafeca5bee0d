/*
 * Draws one chat bubble, with extra content below the text if there is any. The side picks the
 * placement, the default colour, the text alignment and the corner that stays square.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';

/**
 * The values double as keys of the styles below and as textAlign values, so a new side needs both.
 */
export type BubbleSide = 'left' | 'right';

type Props = {
  side: BubbleSide;
  text: string;
  /** In place of the side's usual colour. */
  backgroundColor?: string;
  textColor?: string;
  /**
   * It is applied last and can override the side's placement and colours.
   */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** What somebody says in a chat; the square corner points to whoever says it. */
export const SpeechBubble = ({
  side,
  text,
  backgroundColor,
  textColor,
  style,
  children,
}: Props) => (
  <View style={[styles.bubble, styles[side], backgroundColor ? { backgroundColor } : null, style]}>
    <Text style={[styles.text, { textAlign: side }, textColor ? { color: textColor } : null]}>
      {text}
    </Text>
    {children}
  </View>
);

/**
 * The width limit leaves 90 points free: on a device 390 wide, a bubble grows to 300 at most.
 */
const styles = StyleSheet.create({
  bubble: {
    maxWidth: config.device_width - 90,
    gap: 6,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 18,
  },
  left: {
    alignSelf: 'flex-start',
    alignItems: 'flex-start',
    backgroundColor: palette.green_100,
    borderBottomLeftRadius: 0,
  },
  right: {
    alignSelf: 'flex-end',
    alignItems: 'flex-end',
    backgroundColor: palette.light_blue,
    borderBottomRightRadius: 0,
  },
  text: { color: palette.shark, fontFamily: config.font, fontSize: 18, lineHeight: 25 },
});
