/*
 * Makes its content look raised by a gradient strip just above its upper edge, drawn as a view of
 * its own. The strip lets touches through to what it covers.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Gradient } from '#/platform/Gradient';
import { colorNames } from './colorNames';

type Props = { children?: ReactNode; containerStyle?: StyleProp<ViewStyle>; noShadow?: boolean };

/**
 * The last two hex digits are alpha: `00` is invisible and `30` is 48/255, about 19%, so the
 * shadow darkens towards the content.
 */
const SHADOW_COLORS = ['#FFFFFF00', '#FFFFFF00', `${colorNames.dusty_gray}30`] as const;

const TOP = { x: 0.5, y: 0 };
const BOTTOM = { x: 0.5, y: 1 };

export const ElevatedContainer = ({ children, containerStyle, noShadow = false }: Props) => (
  <View style={styles.outer}>
    {noShadow ? null : (
      <Gradient
        colors={SHADOW_COLORS}
        start={TOP}
        end={BOTTOM}
        pointerEvents="none"
        style={styles.shadow}
      />
    )}
    <View style={[styles.content, containerStyle]}>{children}</View>
  </View>
);

/**
 * The offset of -15 matches the height of 15, so the strip ends where the content begins; change
 * both together. It lies outside the container, and a parent that hides overflow would cut it off.
 */
const styles = StyleSheet.create({
  outer: { width: '100%' },
  shadow: { position: 'absolute', top: -15, width: '100%', height: 15 },
  content: { paddingHorizontal: 25, paddingVertical: 15 },
});
