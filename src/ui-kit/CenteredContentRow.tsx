/*
 * Centres its children between two spacers that share the free width equally. `styles.row` comes
 * after `style`, so a caller can't change the direction, wrapping or justification.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = { children?: ReactNode; style?: StyleProp<ViewStyle> };

export const CenteredContentRow = ({ children, style }: Props) => (
  <View style={[style, styles.row]}>
    <View style={styles.spacer} />
    {children}
    <View style={styles.spacer} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'nowrap', justifyContent: 'center' },
  spacer: { flex: 1 },
});
