import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** A browser recognises gestures anywhere: the app starts without the library for them. */
export const GestureRoot = ({ children }: { children: ReactNode }) => (
  <View style={styles.root}>{children}</View>
);

const styles = StyleSheet.create({ root: { flex: 1 } });
