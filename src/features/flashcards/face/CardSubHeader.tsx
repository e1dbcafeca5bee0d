/*
 * Draws a centred line that may consist of several nodes. An array goes through ensureUnique,
 * which keys its elements by position, since React expects keys there; the caller's style comes
 * last and wins.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { config } from '#/ui-kit/config';
import { verticalScale } from '#/ui-kit/scaling';
import { ensureUnique } from './ensureUnique';

export const CardSubHeader = ({
  text,
  style,
}: {
  text: ReactNode;
  style?: StyleProp<TextStyle>;
}) => <Text style={[styles.text, style]}>{ensureUnique(text)}</Text>;

const styles = StyleSheet.create({
  text: {
    width: '100%',
    color: config.color_light_grey_text,
    fontFamily: config.font,
    fontSize: verticalScale(16),
    lineHeight: verticalScale(20),
    textAlign: 'center',
  },
});
