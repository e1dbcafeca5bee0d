/*
 * Stacks the parts of a face in a centred column that fills its parent.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export const InnerCardWrapper = ({ children }: { children: ReactNode }) => (
  <View style={styles.column}>{children}</View>
);

const styles = StyleSheet.create({ column: { flex: 1, width: '100%', alignItems: 'center' } });
