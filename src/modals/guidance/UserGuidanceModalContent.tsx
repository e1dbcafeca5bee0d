/*
 * Stacks an icon, centred in its row, over one text; both arrive ready from the caller, so no
 * translation or state is looked up here.
 */
import type { ReactElement } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { guidanceStyles } from './guidanceStyles';

export const UserGuidanceModalContent = ({ icon, text }: { icon: ReactElement; text: string }) => (
  <View style={guidanceStyles.sheet}>
    <View style={styles.icon}>{icon}</View>
    <Text style={guidanceStyles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({ icon: { flexDirection: 'row', justifyContent: 'center' } });
