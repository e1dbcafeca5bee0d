/*
 * Centres catalogue content on a full-width pastel green ground, either plainly or with a second
 * view that keeps the green around the content while the surroundings turn darker.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { palette } from '#/ui-kit/palette';
import { scale } from '#/ui-kit/scaling';

type Props = { children: ReactNode; style?: StyleProp<ViewStyle> };

/**
 * The caller's style comes last, so it wins over the defaults, for instance with a white ground.
 */
export const CenteredView = ({ children, style }: Props) => (
  <View style={[styles.centered, style]}>{children}</View>
);

/** Shows where a component's own frame ends. */
export const IsolatedCenteredView = ({ children, style }: Props) => (
  <CenteredView style={styles.surroundings}>
    <View style={[styles.isolated, style]}>{children}</View>
  </CenteredView>
);

const styles = StyleSheet.create({
  centered: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    paddingHorizontal: scale(26),
    backgroundColor: palette.pastel_green,
  },
  surroundings: { backgroundColor: '#57ab75' },
  isolated: { backgroundColor: palette.pastel_green },
});
