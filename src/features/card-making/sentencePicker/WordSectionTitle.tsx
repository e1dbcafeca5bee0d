import { StyleSheet, Text } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';

export const WordSectionTitle = ({ title }: { title?: string }) =>
  title ? <Text style={styles.title}>{title}</Text> : null;

const styles = StyleSheet.create({
  title: {
    marginTop: 14,
    marginBottom: 10,
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: 18,
  },
});
