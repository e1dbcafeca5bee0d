/*
 * Draws one pressable card with a title and a subtitle on a background colour picked by the
 * caller.
 */
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { config } from '#/ui-kit/config';
import { globalStyles } from '#/ui-kit/globalStyles';
import { palette } from '#/ui-kit/palette';

type Props = { title: string; subtitle: string; color: string; onPress: () => void };

/**
 * The colour stands in a second style object because it differs by card, while the rest of the
 * look is shared.
 */
export const VersionCard = ({ title, subtitle, color, onPress }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    onPress={onPress}
    style={[styles.card, { backgroundColor: color }]}
  >
    <Text style={styles.title}>{title}</Text>
    <Text style={styles.subtitle}>{subtitle}</Text>
  </TouchableOpacity>
);

/**
 * With flex 1, cards side by side in a row get equal widths whatever the length of their texts.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    gap: 8,
    paddingHorizontal: 14,
    paddingVertical: 18,
    borderRadius: 16,
    ...globalStyles.shadowLight,
  },
  title: {
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: 20,
    lineHeight: 28,
    textAlign: 'center',
  },
  subtitle: {
    color: palette.shark,
    fontFamily: config.font,
    fontSize: 15,
    lineHeight: 21,
    textAlign: 'center',
  },
});
