/*
 * Layout shared by the practice views, with gaps between children instead of margins.
 */
import { StyleSheet } from 'react-native';

export const practiceStyles = StyleSheet.create({
  view: { flex: 1 },
  content: { gap: 20, paddingHorizontal: 20, paddingTop: 8, paddingBottom: 30 },
  lines: { gap: 10 },
  centred: { alignItems: 'center' },
});
