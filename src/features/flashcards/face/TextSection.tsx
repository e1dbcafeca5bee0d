/*
 * Centres text in a full-width block. Touches pass through it by default; a caller whose children
 * must react to presses has to set shouldDisablePointerEvents to false.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = { children: ReactNode; shouldDisablePointerEvents?: boolean };

export const TextSection = ({ children, shouldDisablePointerEvents = true }: Props) => (
  <View style={[styles.section, shouldDisablePointerEvents && styles.untouchable]}>{children}</View>
);

const styles = StyleSheet.create({
  section: {
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 5,
    marginBottom: 10,
  },
  untouchable: { pointerEvents: 'none' },
});
