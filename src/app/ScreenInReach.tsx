import { useIsFocused } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { outOfReach } from '#/platform/outOfReach';

/** The screens below the shown one are still drawn, but neither read out nor reached by keyboard. */
export const ScreenInReach = ({ children }: { children: ReactElement }) => (
  <View style={styles.fill} {...outOfReach(!useIsFocused())}>
    {children}
  </View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
